import type { ClubEvent, EventOffer } from '@/foundation/models/records';
import type { Offer, ProductOfEvents } from '../records';
import type { Calendar } from './calendar';
import { kronor } from './money';
import { mainPictures } from './pictures';
import { category } from './webCategories';

const eventProduct = (id: number, name: string, soldAt: number[], more: Partial<ProductOfEvents> = {}) => ({
  id,
  name,
  description: `<p>${name}, with everyone who likes to come.</p>`,
  assets: mainPictures(name),
  kind: 'EVENT' as const,
  categories: [category.outAndAbout],
  soldAt,
  ...more,
});

export const eventProducts = (): ProductOfEvents[] => [
  eventProduct(401, 'Picnic Run', [1]),
  eventProduct(402, 'Climbing Evenings', [1]),
  eventProduct(403, 'Pancake Brunch', [1]),
  eventProduct(404, 'Island Weekend', [1]),
  eventProduct(405, 'Family Quiz', [1], { requireConsentToBook: { id: 4, name: 'Photos' } }),
  eventProduct(406, 'Lantern Walk', [4]),
];

type Plan = {
  id: number;
  name: string;
  price: number;
  left: number;
  places: number;
  /** The days on which it takes place. */
  days: number[];
  start: string;
  end: string;
  opensOn?: number;
  more?: Partial<ClubEvent>;
};

const plans: Plan[] = [
  { id: 501, name: 'Picnic Run', price: 150, left: 30, places: 40, days: [6], start: '10:00', end: '13:00' },
  {
    id: 502,
    name: 'Climbing Evenings',
    price: 900,
    left: 6,
    places: 12,
    days: [5, 12, 19, 26, 33, 40],
    start: '18:00',
    end: '20:00',
    more: { minimumAge: 15, registerParticipantAsPerson: true },
  },
  { id: 503, name: 'Pancake Brunch', price: 120, left: 0, places: 20, days: [7], start: '10:00', end: '12:00' },
  {
    id: 504,
    name: 'Island Weekend',
    price: 1800,
    left: 10,
    places: 10,
    days: [30, 31],
    start: '09:00',
    end: '17:00',
    opensOn: 10,
  },
  {
    id: 505,
    name: 'Family Quiz',
    price: 60,
    left: 15,
    places: 24,
    days: [8],
    start: '17:00',
    end: '19:00',
    more: { bookerAsParticipantOnWebPerDefault: true },
  },
  {
    id: 506,
    name: 'Lantern Walk',
    price: 40,
    left: 18,
    places: 20,
    days: [9],
    start: '19:00',
    end: '21:00',
    more: { businessUnit: { id: 4, name: 'Daisy Lane' }, bookerAsParticipantOnWebPerDefault: true },
  },
];

export const events = ({ at, period }: Calendar): ClubEvent[] =>
  plans.map(({ id, name, price, left, places, days, start, end, opensOn = -7, more }) => {
    const times = days.map((day) => period(day, start, end));
    const first = at(days[0] ?? 0, start);
    return {
      id,
      name,
      description: `<p>${name}: bring good shoes and a friend.</p>`,
      eventProduct: { id: id - 100, name },
      businessUnit: { id: 1, name: 'Apple Yard' },
      bookingPeriod: { start: at(opensOn, '08:00'), end: first },
      duration: { start: first, end: at(days.at(-1) ?? 0, end) },
      price: kronor(price),
      occasions: { times, startTime: first, numberOf: times.length },
      slots: { leftToBook: left, totalBookable: places },
      registerParticipantAsPerson: false,
      bookerAsParticipantOnWebPerDefault: false,
      ...more,
    };
  });

const offer = (id: number, participant: EventOffer['participant']): Offer => ({
  id,
  product: { id: 404 },
  participant,
  owner: 1001,
});

/** Priority offers: these people may book Island Weekend before it opens. */
export const offers = (): Offer[] => [
  offer(1, { firstName: 'Anna', lastName: 'Applegate', ssn: '19900514-2387', birthDate: '1990-05-14', customer: 1001 }),
  offer(2, { firstName: 'Alma', lastName: 'Applegate', ssn: null, birthDate: null }),
];
