/*
 * Supplies gallery previews for the class and booking components, as a map from component name to
 * titled Preview components. Samples start from shared base objects and spread their differences
 * on top, so a sample shows just what sets it apart, and a changed base value reaches every sample
 * that does not override it. Callbacks are stubbed, so pressing books, cancels or opens nothing.
 * Only the week switcher holds state, because it needs its new dates handed back as props.
 */
import type { ComponentProps } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { MBookingCard } from '@/features/classes/components/MBookingCard/MBookingCard';
import { MGroupActivityActionButton } from '@/features/classes/components/MGroupActivityActionButton/MGroupActivityActionButton';
import { MGroupActivityDetail } from '@/features/classes/components/MGroupActivityDetail/MGroupActivityDetail';
import { MServiceHeader } from '@/features/classes/components/MServiceHeader/MServiceHeader';
import { MServiceSummary } from '@/features/classes/components/MServiceSummary/MServiceSummary';
import { MUpcomingBookingsList } from '@/features/classes/components/MUpcomingBookingsList/MUpcomingBookingsList';
import { MWeekSwitcher } from '@/features/classes/components/MWeekSwitcher/MWeekSwitcher';
import { GroupActivityActions } from '@/features/classes/rules/actionButton';
import type { CustomerValueCard, GroupActivity, GroupActivityProduct } from '@/foundation/models/records';
import { getEndOfDay, getStartOfDay } from '@/foundation/util/dates';
import type { Samples } from '../types';
import { createSampleImage } from './createSampleImage';

/**
 * Derived from the component, so a changed prop of the card shows up here as a type error.
 */
type CardProps = ComponentProps<typeof MBookingCard>;

const noop = () => undefined;

/**
 * Holds spot, drop-in and queue numbers all at once, so that a sample can move from one case to
 * another by changing bookingType alone.
 */
const cardProps: CardProps = {
  startTime: '18:00',
  startTimeFormatted: '18:00',
  duration: '60 min',
  bookingName: 'Sunrise Yoga',
  instructors: [{ name: 'Anna Lindqvist' }],
  location: 'Apple Yard',
  room: 'Lake room',
  index: 1,
  cardType: 'Classes',
  spotCount: 5,
  totalSlots: 20,
  dropInSlots: 2,
  waitingListPosition: 3,
  currentWaitingListPosition: 2,
  onPress: noop,
};

const price = { amount: 9900, currency: 'SEK' };

/**
 * Merges shallowly, so an override replaces a whole value: instructors: [] removes the base
 * instructor instead of adding none to the list. An empty object shows the base card as it is.
 */
const bookingCardSample = (title: string, otherProps: Partial<CardProps>) => ({
  title,
  // The order of the spreads matters: with cardProps last, the overrides would be lost.
  Preview: () => <MBookingCard {...cardProps} {...otherProps} />,
});

/**
 * The three button samples share one action and a handler that does nothing; they differ in label,
 * variant, message and disabled state.
 */
const buttonProps = { buttonAction: GroupActivityActions.JOIN_CLASS, onPressActionButton: noop };

const valueCard: CustomerValueCard = {
  id: 1,
  number: '1',
  type: 'UNIT',
  isValid: true,
  validForProducts: [],
  valueCardProduct: { id: 1, name: 'Ten visits' },
};

/**
 * Shared by the detail and the upcoming bookings samples, so variants must copy it. The times are
 * in UTC and span one hour, and groupActivityProduct.id matches the id of yogaProduct.
 */
const yoga: GroupActivity = {
  id: 1,
  name: 'Sunrise Yoga',
  cancelled: false,
  businessUnit: { id: 1, name: 'Apple Yard' },
  duration: { start: '2027-03-01T17:00:00.000Z', end: '2027-03-01T18:00:00.000Z' },
  groupActivityProduct: { id: 1 },
  instructors: [{ id: 1, name: 'Anna Lindqvist' }],
  slots: {
    leftToBook: 5,
    leftToBookIncDropin: 5,
    hasWaitingList: false,
    inWaitingList: 0,
    total: 20,
    totalBookable: 20,
  },
  locations: [{ name: 'Lake room' }],
};

/**
 * The free version of the product; the paid sample spreads it and adds assets, a price and
 * participantsMustPay. The description is HTML on purpose, to show how markup is rendered.
 */
const yogaProduct: GroupActivityProduct = {
  id: 1,
  name: 'Yoga',
  description: '<p>Slow down after work. We breathe, <b>stretch</b> and balance for an hour.</p>',
  assets: [],
  businessUnits: [],
  participantsMustPay: false,
};

/**
 * Five places left of 20. Samples without free places write spotCount={0} after this spread, since
 * the later prop wins.
 */
const availability = { title: 'Sunrise Yoga', spotCount: 5, totalBookable: 20 };

/**
 * Describes a list that has finished loading, with no product data to look things up in.
 * upcomingBookings is left out, so each sample has to supply its own.
 */
const bookingListProps = {
  listLoading: false,
  handleRefresh: noop,
  onPressGroupActivityBooking: noop,
  onPressServiceBooking: noop,
  handleRedirect: noop,
  groupActivities: null,
  products: null,
  serviceProducts: [],
  eventsProducts: [],
};

/**
 * Both arrows share one handler, because the switcher itself works out the new week and reports
 * its start and end.
 */
function StatefulWeekSwitcher() {
  // Start and end live in one state value, so a change replaces them together and no render sees
  // the start of one week with the end of another.
  const [[start, end], setWeek] = useState([getStartOfDay(0), getEndOfDay(7)]);
  // Gathers the two arguments of the callback into the pair that the state holds.
  const changeWeek = (...week: [string, string]) => setWeek(week);
  return (
    <MWeekSwitcher
      startDate={start}
      endDate={end}
      lastDate={getEndOfDay(15)}
      onPressLeft={changeWeek}
      onPressRight={changeWeek}
    />
  );
}

export const samples: Samples = {
  MBookingCard: [
    bookingCardSample('can be booked', {}),
    bookingCardSample('booked', { bookingType: 'Booked' }),
    bookingCardSample('waited for', { bookingType: 'In queue' }),
    bookingCardSample('full, with a queue', { bookingType: 'Queue', showDuration: true }),
    bookingCardSample('places only for drop-ins', { bookingType: 'Drop in' }),
    bookingCardSample('cancelled', { bookingType: 'Cancelled' }),
    bookingCardSample('to be paid, with a note', {
      participantsMustPay: true,
      price,
      externalMessage: 'Bring a towel, and come ten minutes early the first time',
    }),
    bookingCardSample('can be paid with a value card', {
      bookingName: 'Funktionell styrketräning för hela familjen',
      instructors: [{ name: 'Anna' }, { name: 'Björn' }],
      participantsMustPay: true,
      price,
      appliedValueCards: [
        {
          id: 1,
          number: '1',
          type: 'UNIT',
          isValid: true,
          validForProducts: [],
          valueCardProduct: { id: 1, name: '' },
        },
      ],
    }),
    bookingCardSample('a service among the own bookings', {
      cardType: 'Upcoming',
      bookingName: 'Massage',
      instructors: [],
      serviceResource: { type: 'STAFF', name: 'Maximiliane Oberhuber' },
    }),
  ],
  MGroupActivityActionButton: [
    {
      title: 'a free place',
      Preview: () => (
        <MGroupActivityActionButton {...buttonProps} buttonLabel="JOIN CLASS" buttonVariant="contained_enabled" />
      ),
    },
    {
      title: 'a full class',
      // Variant, disableButton and message are separate props, so the look, the blocked press and
      // the explanation each have to be set.
      Preview: () => (
        <MGroupActivityActionButton
          {...buttonProps}
          buttonLabel="JOIN CLASS"
          buttonVariant="contained_disabled"
          disableButton
          message="Class is fully booked!"
        />
      ),
    },
    {
      title: 'an own booking',
      Preview: () => (
        <MGroupActivityActionButton {...buttonProps} buttonLabel="CANCEL BOOKING" buttonVariant="outlined_error" />
      ),
    },
  ],
  MGroupActivityDetail: [
    { title: 'a free class', Preview: () => <MGroupActivityDetail groupActivity={yoga} product={yogaProduct} /> },
    {
      title: 'to be paid, with all there can be',
      // Copies yoga and yogaProduct, so the free sample keeps its plain data. The four assets
      // share one picture size and differ by reference, 1 to 4, while the instructors take their
      // array index as id, 0 to 3.
      Preview: () => (
        <MGroupActivityDetail
          groupActivity={{ ...yoga, externalMessage: 'Bring a towel, and come ten minutes early the first time' }}
          product={{
            ...yogaProduct,
            assets: [1, 2, 3, 4].map((reference) => ({
              ...createSampleImage(300, 300, 50, 50),
              type: 'INFO',
              reference,
            })),
            participantsMustPay: true,
            price,
          }}
          instructors={['Anna', 'Björn', 'Eskil', 'Maja'].map((name, id) => ({ id, name, type: 'STAFF', assets: [] }))}
          validValueCards={[valueCard]}
        />
      ),
    },
  ],
  MServiceHeader: [{ title: 'without a picture', Preview: () => <MServiceHeader {...availability} /> }],
  MServiceSummary: [
    { title: 'free places', Preview: () => <MServiceSummary {...availability} /> },
    {
      title: 'a place in the queue',
      Preview: () => <MServiceSummary {...availability} spotCount={0} isWaitingListBooking waitingListPosition={2} />,
    },
    {
      title: 'a queue to join',
      // Gives the number of people waiting, 7, where the sample before gives the customer's own
      // position, 2.
      Preview: () => <MServiceSummary {...availability} spotCount={0} onlyQueueAvailable waitingListPopulation={7} />,
    },
    {
      title: 'places only for drop-ins',
      // No ordinary places are left, but three are for drop-ins, and the usual count of places is
      // switched off.
      Preview: () => (
        <MServiceSummary {...availability} spotCount={0} isDropInOnly dropingSpots={3} showAvailableSlots={false} />
      ),
    },
    {
      title: 'says nothing of places',
      Preview: () => <MServiceSummary {...availability} showAvailableSlots={false} />,
    },
  ],
  MUpcomingBookingsList: [
    {
      title: 'a class',
      // The section title is the start time in milliseconds written as a string, here
      // "1803920400000", not text meant for reading. Facility and duration are taken from yoga, so
      // the booking cannot disagree with its class.
      Preview: () => (
        <View style={{ height: 300 }}>
          <MUpcomingBookingsList
            {...bookingListProps}
            upcomingBookings={[
              {
                title: String(Date.parse(yoga.duration.start)),
                data: [
                  {
                    type: 'groupActivityBooking',
                    groupActivity: yoga,
                    businessUnit: yoga.businessUnit,
                    duration: yoga.duration,
                    isDebited: false,
                  },
                ],
              },
            ]}
          />
        </View>
      ),
    },
    {
      title: 'nothing',
      // An empty array, not null, stands for having no bookings.
      Preview: () => (
        <View style={{ height: 500 }}>
          <MUpcomingBookingsList {...bookingListProps} upcomingBookings={[]} />
        </View>
      ),
    },
  ],
  MWeekSwitcher: [{ title: 'three weeks', Preview: StatefulWeekSwitcher }],
};
