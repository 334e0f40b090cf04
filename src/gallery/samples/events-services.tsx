/*
 * Shows the cards, headers, dialogs and time filter for events and services. Facts common to the
 * cards sit in shared objects, which entries spread and then extend or override. Two factories
 * build the header and cancellation variants, the latter opened through OpenedByButton. The time
 * filter is the one piece here with its own selection state.
 */
import { Asset } from 'expo-asset';
import { useState } from 'react';
import { View } from 'react-native';
import { MEventCard } from '@/features/events-services/components/MEventCard/MEventCard';
import { MServiceAddedSuccessModal } from '@/features/events-services/components/MServiceAddedSuccessModal/MServiceAddedSuccessModal';
import { MServiceCancellationModal } from '@/features/events-services/components/MServiceCancellationModal/MServiceCancellationModal';
import { MServiceCard } from '@/features/events-services/components/MServiceCard/MServiceCard';
import { MServiceDetailHeader } from '@/features/events-services/components/MServiceDetailHeader/MServiceDetailHeader';
import { MTimeBlock } from '@/features/events-services/components/MTimeBlock/MTimeBlock';
import { MTimeFilterOption } from '@/features/events-services/components/MTimeFilterOption/MTimeFilterOption';
import type { ServiceCancelType } from '@/features/events-services/rules/getServiceCancelType';
import { getTimesOfDay } from '@/features/events-services/rules/timesOfDay';
import type { ImageAsset } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import type { Samples } from '../types';
import { OpenedByButton } from './OpenedByButton';

const image: ImageAsset = {
  type: 'MAIN',
  imageWidth: 1080,
  imageHeight: 1080,
  contentUrl: Asset.fromModule(require('@/assets/images/app-link-category-image.png')).uri,
  focalPointX: 50,
  focalPointY: 30,
};

/**
 * Shared by the service cards and, through eventCardProps, the event cards, so an edit here
 * reaches both. The name is missing because each card sets its own.
 */
const serviceCardProps = {
  startTime: '09:00',
  startDate: '03/01/2027',
  duration: '60 min',
  location: 'Apple Yard',
  price: { amount: 45000, currency: 'SEK' },
  // Does nothing, so pressing a card leaves the gallery where it is.
  onPress: () => undefined,
};

/**
 * Adds the end date, name and occasion to the shared facts; start date, time, place and price come
 * from the spread.
 */
const eventCardProps = { ...serviceCardProps, endDate: '04/10/2027', bookingName: 'Climbing Evenings', occasion: '6' };

/**
 * Sessions and image are optional and passed on as undefined when left out, which is how “without
 * places” differs from a count of 0. The negative margin lets the header reach 16 further on
 * either side.
 */
const headerSample = (title: string, name: string, sessions?: number, imageAsset?: ImageAsset) => ({
  title,
  Preview: () => (
    <View style={{ marginHorizontal: -16 }}>
      <MServiceDetailHeader title={name} sessions={sessions} imageAsset={imageAsset} />
    </View>
  ),
});

/**
 * The title labels both the entry and its button, while type is what tells the dialog which
 * cancellation it deals with. The busy flag is fixed for the entry: with true the dialog stays in
 * its cancelling state as long as it is open, since no request runs that could end it.
 */
const cancellationSample = (title: string, type: ServiceCancelType, isServiceCancelling = false) => ({
  title,
  Preview: () => (
    <OpenedByButton title={title}>
      {(isOpen, close) => (
        <MServiceCancellationModal
          cancellationModalOpen={isOpen}
          setCancellationModalOpen={close}
          cancelServiceType={type}
          isServiceCancelling={isServiceCancelling}
          primaryText="Do you want to cancel a debited booking?"
          secondaryText="Are you sure you want to cancel this booking?"
          cancelService={close}
          closeCancelModal={close}
        />
      )}
    </OpenedByButton>
  ),
});

function StatefulTimeFilter() {
  const { t } = useTranslation();
  // The state holds the translated word, not a neutral key. It must equal the session of one item
  // from getTimesOfDay for that item to appear chosen at first. If the language changes while this
  // is mounted, the state keeps the old word.
  const [selectedSession, setSelectedSession] = useState(t('services:lunch'));
  const times = getTimesOfDay(t);
  // Sessions serve as keys and as the selection, so they must be distinct; two equal ones would
  // both look chosen. The last item is found by its index: with four times, that is 3.
  return times.map((item, index) => (
    <MTimeFilterOption
      key={item.session}
      item={item}
      selected={item.session === selectedSession}
      isLastItem={index === times.length - 1}
      onPressFilterResource={({ session }) => setSelectedSession(session)}
    />
  ));
}

export const samples: Samples = {
  MEventCard: [
    {
      title: 'with all its facts',
      // The occasion of “6” comes from the spread. The next entry puts an empty string after the
      // spread, which wins, and sets availableSlots to 0.
      Preview: () => <MEventCard {...eventCardProps} availableSlots={6} imageAsset={image} />,
    },
    { title: 'once, and full', Preview: () => <MEventCard {...eventCardProps} occasion="" availableSlots={0} /> },
  ],
  MServiceAddedSuccessModal: [
    {
      title: 'a time is in the cart',
      // Booking more and going to the cart both only close the dialog, without navigating.
      Preview: () => (
        <OpenedByButton title="Book">
          {(isOpen, close) => (
            <MServiceAddedSuccessModal
              openSuccessModal={isOpen}
              setOpenCardAddedSuccessModal={close}
              bookMore={close}
              goToCart={close}
            />
          )}
        </OpenedByButton>
      ),
    },
  ],
  MServiceCancellationModal: [
    cancellationSample('Not paid', 'CANCEL'),
    cancellationSample('Paid', 'CANCEL_WITH_REFUND'),
    cancellationSample('Being cancelled', 'CANCEL', true),
  ],
  MServiceCard: [
    {
      title: 'one coach, one place',
      // The single slot and the named member of staff go together here; resourceType tells the
      // card what kind of resource the text names.
      Preview: () => (
        <MServiceCard
          {...serviceCardProps}
          bookingName="Friendly Start"
          availableSlots={1}
          selectableResource="Greta Gosling"
          resourceType="STAFF"
          imageAsset={image}
        />
      ),
    },
    {
      title: 'a choice of courts',
      // Here selectableResource is a prompt instead of a name. The capacity list gives resource 1
      // three places, while availableSlots is 5, so the two figures can be told apart on screen.
      Preview: () => (
        <MServiceCard
          {...serviceCardProps}
          bookingName="Badminton for the whole family"
          availableSlots={5}
          capacity={[{ resourceId: 1, availableCapacity: 3 }]}
          selectableResource="View resources"
          resourceType="ROOM"
          multipleInstructors
        />
      ),
    },
    { title: 'nothing to choose', Preview: () => <MServiceCard {...serviceCardProps} bookingName="Sauna Hour" /> },
  ],
  MServiceDetailHeader: [
    headerSample('with free places', 'Neck Massage', 3, image),
    headerSample('one place, a long name', 'Personal training for the whole family in Södermalm', 1),
    headerSample('without places', 'Picnic Run'),
  ],
  MTimeBlock: [
    {
      title: 'two lines',
      // Both colours are passed explicitly, one for each line of text.
      Preview: () => <MTimeBlock text1="09:00" text2="60 min" color1="#FFFFFF" color2="#FFFFFF" />,
    },
  ],
  MTimeFilterOption: [{ title: 'one chosen', Preview: StatefulTimeFilter }],
};
