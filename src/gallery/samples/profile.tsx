/*
 * Collects preview entries for components around a member's profile: places left in a class,
 * avatars, tooltips, card texts and a bar chart. Each entry has a title and a Draw function, and
 * nearly all of them render one fixed set of props. The chart entry is the exception, as it keeps
 * state and steps through the data sets in periods, which toBars builds when the module loads. One
 * picture URL is shared by the avatar entries that show a photo.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { FlameIcon } from '@/ui-kit/cards/MAvailability/FlameIcon';
import { MAvailability } from '@/ui-kit/cards/MAvailability/MAvailability';
import { MCardDescription } from '@/ui-kit/cards/MCardDescription/MCardDescription';
import { MCardTitle } from '@/ui-kit/cards/MCardTitle/MCardTitle';
import { MBarChart } from '@/ui-kit/charts/MBarChart/MBarChart';
import { MAvatarCard } from '@/ui-kit/pages/MAvatarCard/MAvatarCard';
import { MAvatar } from '@/ui-kit/pictures/MAvatar/MAvatar';
import { MAvatarContent } from '@/ui-kit/pictures/MAvatarContent/MAvatarContent';
import { MAvatarProfile } from '@/ui-kit/pictures/MAvatarProfile/MAvatarProfile';
import { MTooltipIcon } from '@/ui-kit/text/MTooltipIcon/MTooltipIcon';
import type { Samples } from '../types';
import { Interrupted } from './Interrupted';
import { drawPicture } from './pictures';

const { contentUrl } = drawPicture(300, 300, 50, 50);

/**
 * The labels decide how many bars there are. A label without a count gets 0, and counts beyond the
 * last label are dropped. toBars([2, 1], ['31', '32']) gives a bar of 2 for 31 and a bar of 1 for
 * 32.
 */
const toBars = (counts: number[], labels: string[]) =>
  labels.map((columnLabel, index) => ({ columnLabel, count: counts[index] ?? 0 }));
/**
 * The sets shrink from seven bars to three, two, one and none, so the chart is also seen with a
 * single bar and with an empty array. The chart entry below steps through them with a literal 5,
 * which has to follow the length of this list.
 */
const periods = [
  toBars([4, 8, 1, 12, 9, 6, 3], ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul']),
  toBars([30, 8, 15], ['2024', '2025', '2026']),
  toBars([2, 1], ['31', '32']),
  toBars([2], ['2026']),
  [],
];

export const samples: Samples = {
  MAvailability: [
    { title: 'places', Draw: () => <MAvailability count={5} totalBookable={20} /> },
    { title: 'many places', Draw: () => <MAvailability count={120} totalBookable={150} /> },
    { title: 'the own place in the queue', Draw: () => <MAvailability isWaitingListBooking waitingListPosition={3} /> },
    { title: 'the queue', Draw: () => <MAvailability onlyQueueAvailable waitingListPopulation={4} /> },
    {
      title: 'dropping in',
      // The message has the namespace:key form of an i18next translation key, so it is not the
      // wording a member reads.
      Draw: () => (
        <MAvailability isDropInOnly dropingSpots={2} fullyBookedMessage="groupActivityDetailsPage:slotsDropIn" />
      ),
    },
    { title: 'no places, lower, without the flame', Draw: () => <MAvailability height={28} showIcon={false} /> },
  ],
  FlameIcon: [{ title: 'large', Draw: () => <FlameIcon width={56} height={68} /> }],
  MAvatar: [
    {
      title: 'an icon, a picture, none yet',
      Draw: () => (
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
          <MAvatar percentage={0.3} />
          <MAvatar percentage={0.75} showCustomerImage imageUri={contentUrl} resizeMode="cover" />
          <MAvatar percentage={1} showCustomerImage />
        </View>
      ),
    },
  ],
  MAvatarCard: [
    {
      title: 'a member with a picture',
      // The picture needs both parts: the URL inside profile and the showCustomerImage flag beside
      // it.
      Draw: () => (
        <MAvatarCard
          profile={{
            firstName: 'Åsa',
            lastName: 'Lindqvist',
            customerNumber: '50001',
            profileImage: { imageUrl: contentUrl },
          }}
          showCustomerImage
          percentage={0.4}
        />
      ),
    },
    {
      title: 'a member without one',
      Draw: () => <MAvatarCard profile={{ firstName: 'Bo', lastName: 'Buttons', customerNumber: '50002' }} />,
    },
    { title: 'a guest', Draw: () => <MAvatarCard isGuestMode /> },
    {
      title: 'everything answered',
      // Only a first name is given, so the card is also drawn without a last name, customer number
      // or picture.
      Draw: () => <MAvatarCard profile={{ firstName: 'Bo' }} percentage={1} disableSettings disableContent />,
    },
  ],
  MAvatarProfile: [
    {
      title: 'an icon, a picture, none yet',
      Draw: () => (
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <MAvatarProfile />
          <MAvatarProfile showCustomerImage imageUri={contentUrl} resizeMode="cover" />
          <MAvatarProfile showCustomerImage />
        </View>
      ),
    },
  ],
  MAvatarContent: [{ title: 'plain', Draw: () => <MAvatarContent name="Åsa Lindqvist" memberNumber="100234" /> }],
  MTooltipIcon: [
    {
      title: 'at the right edge',
      // Aligned to the right edge, the icon leaves no room beside it for a tooltip 200 wide, so
      // the tooltip has to open towards the left to stay visible.
      Draw: () => (
        <View style={{ alignItems: 'flex-end' }}>
          <MTooltipIcon
            icon="help-circle"
            iconSize={20}
            tooltipHeight={60}
            tooltipText="Ask your club for the code."
            tooltipWidth={200}
          />
        </View>
      ),
    },
    {
      title: 'gives way to the no-internet screen',
      // The two seconds are only words in the tooltip text. No duration is passed here, so the
      // text has to be kept in step with the component by hand.
      Draw: () => (
        <Interrupted>
          <MTooltipIcon
            icon="info"
            tooltipHeight={60}
            tooltipText="This closes after two seconds."
            tooltipWidth={220}
          />
        </Interrupted>
      ),
    },
  ],
  MCardTitle: [
    {
      title: 'a long one',
      Draw: () => <MCardTitle color="#FFFFFF" text="Personal training with Åsa Lindqvist on Mondays" />,
    },
  ],
  MCardDescription: [
    {
      title: 'a long one',
      Draw: () => (
        <MCardDescription
          color="#FFFFFF"
          text="Train with a coach who knows your goals. You meet once a week, plan the next days together and talk about what went well. Ten meetings, to be used within a year, at any of our clubs."
        />
      ),
    },
  ],
  MBarChart: [
    {
      title: 'the visits of each period',
      // Draw holds a hook, so it must be mounted as a component and not called as a plain
      // function. shown is an index into periods: each press adds one, and from 4 the remainder of
      // 5 by 5 leads back to 0. Without the wrap the chart would be handed undefined. The two axis
      // names must match the fields that toBars writes.
      Draw: function Draw() {
        const [shown, setShown] = useState(0);
        return (
          <View style={{ gap: 12 }}>
            <MButton buttonType="cta_1_outlined" title="Other period" onPress={() => setShown((shown + 1) % 5)} />
            <MBarChart xaxis="columnLabel" yaxis="count" data={periods[shown]} />
          </View>
        );
      },
    },
  ],
};
