/*
 * Supplies fixed example data for information blocks, list placeholders and page links shown in
 * the gallery. The exported table maps a component's name to titled entries, and an entry's Draw
 * builds its element only when it runs. No entry keeps state: callbacks share one function that
 * does nothing, and the label colours are taken once from the dark theme when the module loads.
 */
import { View } from 'react-native';
import { defaultDarkTheme } from '@/foundation/config/theme';
import { MPageNavigatorItem } from '@/ui-kit/buttons/MPageNavigatorItem/MPageNavigatorItem';
import { MEventBasicInformation } from '@/ui-kit/cards/MEventBasicInformation/MEventBasicInformation';
import { MGroupTrainingLocation } from '@/ui-kit/cards/MGroupTrainingLocation/MGroupTrainingLocation';
import { MGraphStatistics } from '@/ui-kit/charts/MGraphStatistics/MGraphStatistics';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { MField } from '@/ui-kit/text/MField/MField';
import { MInfoTitle } from '@/ui-kit/text/MInfoTitle/MInfoTitle';
import { MLabelBlockOne } from '@/ui-kit/text/MLabelBlockOne/MLabelBlockOne';
import { MLabelBlockWIcon } from '@/ui-kit/text/MLabelBlockWIcon/MLabelBlockWIcon';
import type { Samples } from '../types';

const press = () => undefined;
/**
 * Read outside a component, where a hook could not be called, so these shades stay those of the
 * dark theme even when the app shows another one.
 */
const { gray, primary } = defaultDarkTheme.colors;

/**
 * The const assertion under MInfoTitle keeps the icon names as literal types and the pairs as
 * tuples; without it the names would widen to string. The map then makes one entry per pair,
 * titled by its icon, so the pair of clock and Opening hours becomes the entry "clock".
 */
export const samples: Samples = {
  MInfoTitle: (
    [
      ['clock', 'Opening hours'],
      ['info', 'Information'],
      ['calendar', 'Booking rules'],
      ['no-booking', 'Booking cancellation'],
      ['sand-glass', 'Waiting list'],
      ['x-circle', 'Not showing up to a class you have booked'],
    ] as const
  ).map(([icon, title]) => ({ title: icon, Draw: () => <MInfoTitle iconName={icon} title={title} /> })),
  MGraphStatistics: [
    {
      title: 'the visits of a year',
      // Seven counts become bars labelled 1 to 7, so index 0 gives label "1" with count 10. The
      // two axis props must name the keys of these objects. The totals are typed in, not computed,
      // and have to follow the data by hand: 10 + 30 + 8 + 15 + 25 + 18 + 0 = 106 is the total,
      // and the last bar's 0 is the count.
      Draw: () => (
        <View style={{ marginHorizontal: -16 }}>
          <MGraphStatistics
            chartData={[10, 30, 8, 15, 25, 18, 0].map((count, index) => ({ columnLabel: String(index + 1), count }))}
            chartXAxis="columnLabel"
            chartYAxis="count"
            count="0"
            total="106"
            currentFilter="weeks"
            currentCountBlockLabel="thisWeek"
          />
        </View>
      ),
    },
  ],
  MGroupTrainingLocation: [
    {
      title: 'facility and room',
      Draw: () => <MGroupTrainingLocation facilityName="Kobalune Södermalm" roomName="Studio 2, second floor" />,
    },
    {
      title: 'facility only',
      // Here the room is switched off by showRoomName as well as left out, and the name carries a
      // street address to give a longer line.
      Draw: () => (
        <MGroupTrainingLocation facilityName="Kobalune Södermalm, Medborgarplatsen 25" showRoomName={false} />
      ),
    },
  ],
  MLabelBlockOne: [
    {
      title: 'plain',
      Draw: () => (
        <MLabelBlockOne
          primaryLabel="Filter results"
          secondaryLabel="12 results found"
          primaryColor={gray[100]}
          secondaryColor={primary[100]}
        />
      ),
    },
  ],
  MLabelBlockWIcon: [
    {
      title: 'plain',
      Draw: () => <MLabelBlockWIcon icon="map-pin" primaryLabel="Choose facility" primaryColor={gray[100]} />,
    },
    {
      title: 'two lines',
      Draw: () => (
        <MLabelBlockWIcon
          icon="shopping-bag"
          primaryLabel="Select a service from the whole list"
          primaryColor={gray[100]}
          secondaryLabel="Personal training, massage, nutrition and tests"
          secondaryColor={gray[400]}
        />
      ),
    },
  ],
  MPageNavigatorItem: [
    {
      title: 'the two of the profile',
      // The negative margins let the rows reach 16 units past the parent's content on both sides.
      // Only the first row asks for a top border.
      Draw: () => (
        <View style={{ marginHorizontal: -16 }}>
          <MPageNavigatorItem leftIcon="shopping-bag" title="My subscriptions" hasTopBorder onPress={press} />
          <MPageNavigatorItem leftIcon="gift" title="My value cards" onPress={press} />
        </View>
      ),
    },
    {
      title: 'a long title without an icon',
      Draw: () => <MPageNavigatorItem title="Meine Mitgliedschaften und Zusatzleistungen" onPress={press} />,
    },
  ],
  MField: [{ title: 'plain', Draw: () => <MField title="Date" value="Monday, 12 October" /> }],
  MEventBasicInformation: [
    {
      title: 'with free places',
      Draw: () => (
        <MEventBasicInformation
          startDate="12 Oct 2026 08:00 – 14 Oct 2026 16:00"
          availableSlots="4 of 20"
          facility="Kobalune Södermalm"
          showAvailableEventSlots
        />
      ),
    },
    {
      title: 'without',
      // Leaves out both the slot text and the showAvailableEventSlots flag, which the entry above
      // sets together.
      Draw: () => <MEventBasicInformation startDate="12 Oct 2026 08:00" facility="Kobalune Södermalm" />,
    },
  ],
  MListEmptyCard: [
    {
      title: 'loading',
      Draw: () => <MListEmptyCard iconName="loader" isRotating placeholderTitle="Loading classes" />,
    },
    {
      title: 'a day without classes',
      // The wrapper gives the card a fixed height of 400, so its layout here does not depend on
      // how much room the gallery leaves it.
      Draw: () => (
        <View style={{ height: 400 }}>
          <MListEmptyCard
            dateString="Monday, 12 October"
            iconName="calendar"
            placeholderTitle="No classes on this day"
            placeholderSubTitle="Try another day, or look at what your other facilities offer this week."
            linkButton="Show all facilities"
            linkButtonAction={press}
          />
        </View>
      ),
    },
    {
      title: 'a failure',
      Draw: () => (
        <MListEmptyCard
          iconName="frown"
          iconSize={150}
          placeholderTitle="Something went wrong"
          placeholderSubTitle="Please try again later"
          isShowButton
          buttonLabel="Restart the app"
          onPressButton={press}
        />
      ),
    },
    {
      title: 'the way on',
      // The only entry that sets isPrimaryButton, to be compared with the button of the failure
      // entry above.
      Draw: () => (
        <MListEmptyCard
          iconName="gift"
          placeholderTitle="No value cards yet"
          isShowButton
          isPrimaryButton
          buttonLabel="Explore"
        />
      ),
    },
  ],
};
