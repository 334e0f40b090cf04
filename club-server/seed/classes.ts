/*
 * Generates the classes of the coming two weeks from one daily timetable. Each day is combined
 * with each row and then with each facility that has that row, and the class id encodes all three.
 * With the eight facilities of the seed, a day has 32 classes: rows 1 and 3 at all eight, the
 * other four rows at the four Swedish ones. Bookings refer to classes by these ids.
 */
import type { Named } from '@/foundation/models/records';
import type { ClubClass, Facility } from '../records';
import type { Calendar } from './calendar';
import { currencies, toMoney } from './money';

const greta = { id: 811, name: 'Greta Gosling' };
const milo = { id: 812, name: 'Milo Maple' };
const olive = { id: 813, name: 'Olive Oakley' };
const pip = { id: 814, name: 'pip Pebble' };

type TimetableRow = {
  product: Named;
  start: string;
  end: string;
  /**
   * The same for this row on each day and at each facility. Bookings in the seed do not lower it.
   */
  placesLeft: number;
  places: number;
  instructors: Named[];
  room: string;
  /**
   * Extra places on top of `places` that cannot be booked. Family Dance has 25 places and 1
   * drop-in, which gives a total of 26, of which 25 are bookable.
   */
  dropIn?: number;
  /** How many members are on the waiting list. Undefined if the class has no waiting list. */
  waitingCount?: number;
  /**
   * Undefined for a class without a fee. The same number is used at each facility, with the
   * currency of its country.
   */
  price?: number;
  externalMessage?: string;
  /** The days on which the class is cancelled. Day 0 is today. */
  cancelledOn?: number[];
};

/**
 * The position of a row is part of the class ids, and `rowNumbersAbroad` counts on it too. Add new
 * rows at the end, or the seeded bookings will point to other classes.
 */
const timetable: TimetableRow[] = [
  {
    product: { id: 201, name: 'Sunrise Stretch' },
    start: '07:00',
    end: '07:45',
    placesLeft: 12,
    places: 20,
    instructors: [greta],
    room: 'Blue Room',
    waitingCount: 0,
  },
  {
    product: { id: 202, name: 'Easy Cycling' },
    start: '09:00',
    end: '10:00',
    placesLeft: 0,
    places: 15,
    instructors: [milo],
    room: 'Blue Room',
    waitingCount: 3,
  },
  {
    product: { id: 203, name: 'Garden Yoga' },
    start: '12:00',
    end: '12:45',
    placesLeft: 8,
    places: 12,
    instructors: [olive],
    room: 'Blue Room',
    price: 100,
    externalMessage: 'Bring a warm blanket',
  },
  {
    product: { id: 204, name: 'Family Dance' },
    start: '16:30',
    end: '17:30',
    placesLeft: 0,
    places: 25,
    instructors: [pip],
    room: 'Court One',
    dropIn: 1,
  },
  {
    product: { id: 205, name: 'Box and Smile' },
    start: '18:00',
    end: '19:00',
    placesLeft: 5,
    places: 20,
    instructors: [greta, milo, olive, pip],
    room: 'Court Two',
    waitingCount: 0,
    cancelledOn: [3, 10],
  },
  {
    product: { id: 206, name: 'Quiet Breathing' },
    start: '19:30',
    end: '20:15',
    placesLeft: 0,
    places: 10,
    instructors: [olive],
    room: 'Blue Room',
    price: 50,
  },
];

const lastDay = 14;
const dayWithoutClasses = 4;
/**
 * Days 0 to 14 without day 4, which leaves 14 days. A booking for a class on day 4 would find no
 * class.
 */
const days = Array.from({ length: lastDay + 1 }, (_, day) => day).filter((day) => day !== dayWithoutClasses);

/** Facilities outside Sweden only have these rows of the timetable. */
const rowNumbersAbroad = [1, 3];

/** A class id is facility × 10000 + day × 100 + row. */
export const createClasses = ({ timeOnDay, periodOnDay }: Calendar, facilities: Facility[]): ClubClass[] =>
  days.flatMap((day) =>
    timetable.flatMap((row, index) => {
      // Counted from 1, so facility 1, day 1 and the fifth row give 10000 + 100 + 5 = 10105, Box
      // and Smile tomorrow.
      const rowNumber = index + 1;
      const duration = periodOnDay(day, row.start, row.end);
      // Only Sunrise Stretch on the last day is not open for booking yet. It opens on day 7 at
      // 07:00, a week before it starts. Other classes get no bookableFrom at all.
      const opensLate = rowNumber === 1 && day === lastDay;
      const bookableFrom = opensLate ? timeOnDay(day - 7, row.start) : undefined;
      // A waiting count of 0 still means that the class has a waiting list, so hasWaitingList
      // compares with undefined.
      return facilities
        .filter(({ location }) => location === 'SE' || rowNumbersAbroad.includes(rowNumber))
        .map(({ id, name, location }) => ({
          id: id * 10000 + day * 100 + rowNumber,
          name: row.product.name,
          cancelled: row.cancelledOn?.includes(day) ?? false,
          businessUnit: { id, name },
          duration,
          groupActivityProduct: { id: row.product.id },
          instructors: row.instructors,
          slots: {
            leftToBook: row.placesLeft,
            leftToBookIncDropin: row.placesLeft + (row.dropIn ?? 0),
            hasWaitingList: row.waitingCount !== undefined,
            inWaitingList: row.waitingCount ?? 0,
            total: row.places + (row.dropIn ?? 0),
            totalBookable: row.places,
          },
          locations: [{ name: row.room }],
          ...(row.externalMessage && { externalMessage: row.externalMessage }),
          ...(row.price && { price: toMoney(row.price, currencies[location]) }),
          ...(bookableFrom && { bookableFrom }),
        }));
    }),
  );
