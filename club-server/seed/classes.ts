import type { Named } from '@/foundation/models/records';
import type { ClubClass, Facility } from '../records';
import type { Calendar } from './calendar';
import { currencies, kronor } from './money';

const greta = { id: 811, name: 'Greta Gosling' };
const milo = { id: 812, name: 'Milo Maple' };
const olive = { id: 813, name: 'Olive Oakley' };
const pip = { id: 814, name: 'pip Pebble' };

type Row = {
  product: Named;
  start: string;
  end: string;
  left: number;
  total: number;
  instructors: Named[];
  room: string;
  dropIn?: number;
  /** How many are waiting; absent where there is no waiting list. */
  waiting?: number;
  price?: number;
  externalMessage?: string;
  cancelledOn?: number[];
};

const timetable: Row[] = [
  {
    product: { id: 201, name: 'Sunrise Stretch' },
    start: '07:00',
    end: '07:45',
    left: 12,
    total: 20,
    instructors: [greta],
    room: 'Blue Room',
    waiting: 0,
  },
  {
    product: { id: 202, name: 'Easy Cycling' },
    start: '09:00',
    end: '10:00',
    left: 0,
    total: 15,
    instructors: [milo],
    room: 'Blue Room',
    waiting: 3,
  },
  {
    product: { id: 203, name: 'Garden Yoga' },
    start: '12:00',
    end: '12:45',
    left: 8,
    total: 12,
    instructors: [olive],
    room: 'Blue Room',
    price: 100,
    externalMessage: 'Bring a warm blanket',
  },
  {
    product: { id: 204, name: 'Family Dance' },
    start: '16:30',
    end: '17:30',
    left: 0,
    total: 25,
    instructors: [pip],
    room: 'Court One',
    dropIn: 1,
  },
  {
    product: { id: 205, name: 'Box and Smile' },
    start: '18:00',
    end: '19:00',
    left: 5,
    total: 20,
    instructors: [greta, milo, olive, pip],
    room: 'Court Two',
    waiting: 0,
    cancelledOn: [3, 10],
  },
  {
    product: { id: 206, name: 'Quiet Breathing' },
    start: '19:30',
    end: '20:15',
    left: 0,
    total: 10,
    instructors: [olive],
    room: 'Blue Room',
    price: 50,
  },
];

const lastDay = 14;
const dayWithoutClasses = 4;
const days = Array.from({ length: lastDay + 1 }, (_, day) => day).filter((day) => day !== dayWithoutClasses);

/** The facilities abroad have only these rows. */
const smallTimetable = [1, 3];

/** A class id is facility × 10000 + day × 100 + row. */
export const classes = ({ at, period }: Calendar, facilities: Facility[]): ClubClass[] =>
  days.flatMap((day) =>
    timetable.flatMap((row, index) => {
      const number = index + 1;
      const duration = period(day, row.start, row.end);
      const opensLate = number === 1 && day === lastDay;
      const bookableFrom = opensLate ? at(day - 7, row.start) : undefined;
      return facilities
        .filter(({ location }) => location === 'SE' || smallTimetable.includes(number))
        .map(({ id, name, location }) => ({
          id: id * 10000 + day * 100 + number,
          name: row.product.name,
          cancelled: row.cancelledOn?.includes(day) ?? false,
          businessUnit: { id, name },
          duration,
          groupActivityProduct: { id: row.product.id },
          instructors: row.instructors,
          slots: {
            leftToBook: row.left,
            leftToBookIncDropin: row.left + (row.dropIn ?? 0),
            hasWaitingList: row.waiting !== undefined,
            inWaitingList: row.waiting ?? 0,
            total: row.total + (row.dropIn ?? 0),
            totalBookable: row.total,
          },
          locations: [{ name: row.room }],
          ...(row.externalMessage && { externalMessage: row.externalMessage }),
          ...(row.price && { price: kronor(row.price, currencies[location]) }),
          ...(bookableFrom && { bookableFrom }),
        }));
    }),
  );
