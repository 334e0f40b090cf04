/*
 * Creates the bookings and orders with which the members start. Class bookings and orders both
 * come from the table `bookedClasses`, which is joined with the generated classes by class id, so
 * the two agree on class, price and time. A row whose class does not exist yields neither a
 * booking nor an order. Service and event bookings are written out by hand and must be kept in
 * step with the products, events and resources that they name.
 */
import type { ClassBooking, ClubClass, StoredEventBooking, StoredOrder, StoredServiceBooking } from '../records';
import type { Calendar } from './calendar';
import { toMoney } from './money';

/** The classes that Anna (1001) and Bo (1002) have booked. The first one starts tomorrow evening. */
const bookedClasses = [
  { id: 9001, owner: 1001, classId: 10105 },
  { id: 9002, owner: 1001, classId: 10503, order: 499 },
  { id: 9003, owner: 1001, classId: 10603, order: 500, refundFails: true },
  { id: 9004, owner: 1001, classId: 10202, waitingListPosition: 2 },
  { id: 9011, owner: 1002, classId: 10105 },
];

/** Returns `bookedClasses`, each with the record of its class. */
const findBookedClasses = (classes: ClubClass[]) =>
  bookedClasses.flatMap((booked) =>
    classes.filter(({ id }) => id === booked.classId).map((clubClass) => ({ ...booked, clubClass })),
  );

/**
 * Class 10503 is Garden Yoga at facility 1 on day 5. Its row has order 499, so booking 9002 is
 * debited and carries that order id.
 */
export const createClassBookings = (classes: ClubClass[]): ClassBooking[] =>
  findBookedClasses(classes).map(({ id, owner, clubClass, order, refundFails, waitingListPosition }) => {
    const { businessUnit, duration, price } = clubClass;
    // Price and refundFails are spread in only when they are set, so a free class gives a booking
    // without a price key.
    const booking = {
      id,
      owner,
      groupActivity: { id: clubClass.id, name: clubClass.name },
      businessUnit,
      duration,
      isDebited: order !== undefined,
      ...(price && { price }),
      ...(refundFails && { refundFails }),
    };
    // A position makes it a waiting list booking: 9004 has position 2, in a class without places
    // left. Positions have to start at 1, because 0 would count as an ordinary booking.
    return waitingListPosition
      ? { ...booking, type: 'waitingListBooking', waitingListBooking: { id, waitingListPosition } }
      : {
          ...booking,
          type: 'groupActivityBooking',
          groupActivityBooking: { id, ...(order && { order: { id: order } }) },
        };
  });

/** Creates the orders for the classes that Anna has paid for. */
export const createOrders = ({ timeOnDay }: Calendar, classes: ClubClass[]): StoredOrder[] =>
  findBookedClasses(classes).flatMap(({ id, clubClass, order }) =>
    order === undefined
      ? []
      : {
          id: order,
          number: order,
          created: timeOnDay(-2, '10:00'),
          customer: { id: 1001 },
          businessUnit: clubClass.businessUnit,
          preliminary: false,
          leftToPay: toMoney(0),
          couponDiscount: toMoney(0),
          articleItems: [],
          entryItems: [],
          valueCardItems: [],
          serviceItems: [],
          groupActivityItems: [
            {
              id,
              product: { id: clubClass.groupActivityProduct.id, name: clubClass.name },
              quantity: 1,
              price: clubClass.price ?? toMoney(0),
              duration: clubClass.duration,
              groupActivityItemId: clubClass.id,
            },
          ],
          eventItems: [],
          subscriptionItems: [],
          reservations: [],
        },
  );

/**
 * The three bookings differ in what a cancellation meets: 9101 is not debited, 9102 is debited
 * with automatic refund, and 9103 is the same but marked with refundFails.
 */
export const createServiceBookings = ({ periodOnDay }: Calendar): StoredServiceBooking[] => {
  const businessUnit = { id: 1, name: 'Apple Yard' };
  // The fields that the two massage bookings share. The spread below is shallow, so both also hold
  // the same price and occupies objects, and a change inside one would show in the other.
  const massage = {
    owner: 1001,
    serviceProduct: { id: 302, name: 'Neck Massage' },
    businessUnit,
    price: toMoney(600),
    isDebited: true,
    shouldAutoRefundOnCancel: true,
    selectedResource: { type: 'STAFF', name: 'Olive Oakley' },
    occupies: { resource: 813, places: 1 },
  };
  // The resources in `occupies` are instructors of the timetable as well: 811 is Greta Gosling and
  // 813 is Olive Oakley.
  return [
    {
      id: 9101,
      owner: 1001,
      serviceProduct: { id: 301, name: 'Friendly Start' },
      businessUnit,
      duration: periodOnDay(2, '15:00', '16:00'),
      price: toMoney(450),
      isDebited: false,
      shouldAutoRefundOnCancel: false,
      selectedResource: { type: 'STAFF', name: 'Greta Gosling' },
      occupies: { resource: 811, places: 1 },
    },
    { ...massage, id: 9102, duration: periodOnDay(3, '15:00', '16:00') },
    { ...massage, id: 9103, duration: periodOnDay(6, '15:00', '16:00'), refundFails: true },
  ];
};

/**
 * Event 502 belongs to product 402, as event products have the id of their event minus 100. The
 * price repeats that of the event plan.
 */
export const createEventBookings = (): StoredEventBooking[] => [
  {
    id: 9201,
    owner: 1001,
    event: { id: 502, name: 'Climbing Evenings' },
    product: { id: 402 },
    businessUnit: { id: 1, name: 'Apple Yard' },
    price: toMoney(900),
    quantity: 1,
    participants: [
      {
        id: 1,
        firstName: 'Anna',
        lastName: 'Applegate',
        ssn: '19900514-2387',
        birthDate: '1990-05-14',
        customer: 1001,
        isSelected: true,
      },
    ],
  },
];
