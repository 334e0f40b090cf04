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
import { drawPicture } from './createSampleImage';

type CardProps = ComponentProps<typeof MBookingCard>;

const press = () => undefined;

const card: CardProps = {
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
  onPress: press,
};

const price = { amount: 9900, currency: 'SEK' };

const drawCard = (title: string, changes: Partial<CardProps>) => ({
  title,
  Draw: () => <MBookingCard {...card} {...changes} />,
});

const button = { buttonAction: GroupActivityActions.JOIN_CLASS, onPressActionButton: press };

const valueCard: CustomerValueCard = {
  id: 1,
  number: '1',
  type: 'UNIT',
  isValid: true,
  validForProducts: [],
  valueCardProduct: { id: 1, name: 'Ten visits' },
};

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

const yogaProduct: GroupActivityProduct = {
  id: 1,
  name: 'Yoga',
  description: '<p>Slow down after work. We breathe, <b>stretch</b> and balance for an hour.</p>',
  assets: [],
  businessUnits: [],
  participantsMustPay: false,
};

const places = { title: 'Sunrise Yoga', spotCount: 5, totalBookable: 20 };

const ownBookings = {
  listLoading: false,
  handleRefresh: press,
  onPressGroupActivityBooking: press,
  onPressServiceBooking: press,
  handleRedirect: press,
  groupActivities: null,
  products: null,
  serviceProducts: [],
  eventsProducts: [],
};

function Weeks() {
  const [[start, end], setWeek] = useState([getStartOfDay(0), getEndOfDay(7)]);
  const takeWeek = (...week: [string, string]) => setWeek(week);
  return (
    <MWeekSwitcher
      startDate={start}
      endDate={end}
      lastDate={getEndOfDay(15)}
      onPressLeft={takeWeek}
      onPressRight={takeWeek}
    />
  );
}

export const samples: Samples = {
  MBookingCard: [
    drawCard('can be booked', {}),
    drawCard('booked', { bookingType: 'Booked' }),
    drawCard('waited for', { bookingType: 'In queue' }),
    drawCard('full, with a queue', { bookingType: 'Queue', showDuration: true }),
    drawCard('places for who drops in', { bookingType: 'Drop in' }),
    drawCard('cancelled', { bookingType: 'Cancelled' }),
    drawCard('to be paid, with a note', {
      participantsMustPay: true,
      price,
      externalMessage: 'Bring a towel, and come ten minutes early the first time',
    }),
    drawCard('can be paid with a value card', {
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
    drawCard('a service among the own bookings', {
      cardType: 'Upcoming',
      bookingName: 'Massage',
      instructors: [],
      serviceResource: { type: 'STAFF', name: 'Maximiliane Oberhuber' },
    }),
  ],
  MGroupActivityActionButton: [
    {
      title: 'a free place',
      Draw: () => <MGroupActivityActionButton {...button} buttonLabel="JOIN CLASS" buttonVariant="contained_enabled" />,
    },
    {
      title: 'a full class',
      Draw: () => (
        <MGroupActivityActionButton
          {...button}
          buttonLabel="JOIN CLASS"
          buttonVariant="contained_disabled"
          disableButton
          message="Class is fully booked!"
        />
      ),
    },
    {
      title: 'an own booking',
      Draw: () => (
        <MGroupActivityActionButton {...button} buttonLabel="CANCEL BOOKING" buttonVariant="outlined_error" />
      ),
    },
  ],
  MGroupActivityDetail: [
    { title: 'a free class', Draw: () => <MGroupActivityDetail groupActivity={yoga} product={yogaProduct} /> },
    {
      title: 'to be paid, with all there can be',
      Draw: () => (
        <MGroupActivityDetail
          groupActivity={{ ...yoga, externalMessage: 'Bring a towel, and come ten minutes early the first time' }}
          product={{
            ...yogaProduct,
            assets: [1, 2, 3, 4].map((reference) => ({ ...drawPicture(300, 300, 50, 50), type: 'INFO', reference })),
            participantsMustPay: true,
            price,
          }}
          instructors={['Anna', 'Björn', 'Eskil', 'Maja'].map((name, id) => ({ id, name, type: 'STAFF', assets: [] }))}
          validValueCards={[valueCard]}
        />
      ),
    },
  ],
  MServiceHeader: [{ title: 'without a picture', Draw: () => <MServiceHeader {...places} /> }],
  MServiceSummary: [
    { title: 'free places', Draw: () => <MServiceSummary {...places} /> },
    {
      title: 'a place in the queue',
      Draw: () => <MServiceSummary {...places} spotCount={0} isWaitingListBooking waitingListPosition={2} />,
    },
    {
      title: 'a queue to join',
      Draw: () => <MServiceSummary {...places} spotCount={0} onlyQueueAvailable waitingListPopulation={7} />,
    },
    {
      title: 'places for who drops in',
      Draw: () => (
        <MServiceSummary {...places} spotCount={0} isDropInOnly dropingSpots={3} showAvailableSlots={false} />
      ),
    },
    { title: 'says nothing of places', Draw: () => <MServiceSummary {...places} showAvailableSlots={false} /> },
  ],
  MUpcomingBookingsList: [
    {
      title: 'a class',
      Draw: () => (
        <View style={{ height: 300 }}>
          <MUpcomingBookingsList
            {...ownBookings}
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
      Draw: () => (
        <View style={{ height: 500 }}>
          <MUpcomingBookingsList {...ownBookings} upcomingBookings={[]} />
        </View>
      ),
    },
  ],
  MWeekSwitcher: [{ title: 'three weeks', Draw: Weeks }],
};
