/*
 * Creates the events, their products and the priority offers. Events and event products are both
 * mapped from `plans`, so name, description and facility are written once, and the product id
 * follows from the event id. Days in a plan are offsets from today, which the calendar turns into
 * periods. Offers stand apart and refer to a product by its number.
 */
import type { ClubEvent, EventOffer, Named } from '@/foundation/models/records';
import type { Offer, StoredEventProduct } from '../records';
import type { Calendar } from './calendar';
import { toMoney } from './money';
import { getMainPictures } from './pictures';
import { categoryIds } from './webCategories';

type EventPlan = {
  id: number;
  name: string;
  description: string;
  price: number;
  placesLeft: number;
  /**
   * The seeded event booking is not subtracted from anything here, so `placesLeft` has to be set
   * by hand to fit.
   */
  places: number;
  /** The days on which the event takes place. Day 0 is today. */
  days: number[];
  start: string;
  end: string;
  /** The day on which booking opens, by default a week ago. */
  opensOnDay?: number;
  /**
   * Apple Yard by default. It is also the only facility that sells the product of the event.
   */
  businessUnit?: Named;
  /**
   * Goes to the event product, not to the event.
   */
  requireConsentToBook?: Named;
  /**
   * Spread over the finished event at the end, so it wins over the defaults, such as
   * registerParticipantAsPerson being false.
   */
  overrides?: Partial<ClubEvent>;
};

const appleYard = { id: 1, name: 'Apple Yard' };

/**
 * List the days of a plan in ascending order, because the first and the last entry set the start
 * and end of the whole event.
 */
const plans: EventPlan[] = [
  {
    id: 501,
    name: 'Picnic Run',
    description: 'Five slow kilometres, with a blanket and sandwiches at the end of them.',
    price: 150,
    placesLeft: 30,
    places: 40,
    days: [6],
    start: '10:00',
    end: '13:00',
  },
  {
    id: 502,
    name: 'Climbing Evenings',
    description: 'Six evenings on the wall. On the first you look up, on the last you look down and wave.',
    price: 900,
    placesLeft: 6,
    places: 12,
    days: [5, 12, 19, 26, 33, 40],
    start: '18:00',
    end: '20:00',
    overrides: { minimumAge: 15, registerParticipantAsPerson: true },
  },
  {
    id: 503,
    name: 'Pancake Brunch',
    description: 'We flip, you eat. Whoever wants to run it off knows where the treadmills are.',
    price: 120,
    placesLeft: 0,
    places: 20,
    days: [7],
    start: '10:00',
    end: '12:00',
  },
  {
    id: 504,
    name: 'Island Weekend',
    description: 'Two days of paddles, tents and soup from one pot. There are more stars than bars of signal.',
    price: 1800,
    placesLeft: 10,
    places: 10,
    days: [30, 31],
    start: '09:00',
    end: '17:00',
    opensOnDay: 10,
  },
  {
    id: 505,
    name: 'Family Quiz',
    description: 'Grandma knows the songs, the children know the dinosaurs. The winners get their picture on the wall.',
    price: 60,
    placesLeft: 15,
    places: 24,
    days: [8],
    start: '17:00',
    end: '19:00',
    requireConsentToBook: { id: 4, name: 'Photos' },
    overrides: { bookerAsParticipantOnWebPerDefault: true },
  },
  {
    id: 506,
    name: 'Lantern Walk',
    description: 'Two hours through the dark, with a light in your hand. Owls walk for free.',
    price: 40,
    placesLeft: 18,
    places: 20,
    days: [9],
    start: '19:00',
    end: '21:00',
    businessUnit: { id: 4, name: 'Daisy Lane' },
    overrides: { bookerAsParticipantOnWebPerDefault: true },
  },
];

/**
 * Event 504 has product 404. The seeded offers and the event booking contain such product ids as
 * plain numbers, so they must be changed along with this rule.
 */
const getProductId = (eventId: number) => eventId - 100;

export const createEventProducts = (): StoredEventProduct[] =>
  plans.map(({ id, name, description, businessUnit = appleYard, requireConsentToBook }) => ({
    id: getProductId(id),
    name,
    description: `<p>${description}</p>`,
    assets: getMainPictures(name),
    kind: 'EVENT',
    categories: [categoryIds.outAndAbout],
    soldAt: [businessUnit.id],
    ...(requireConsentToBook && { requireConsentToBook }),
  }));

export const createEvents = ({ timeOnDay, periodOnDay }: Calendar): ClubEvent[] =>
  plans.map((plan) => {
    // Without opensOnDay, booking opened seven days ago at 08:00. Island Weekend sets 10, so it
    // cannot be booked until day 10, while it takes place on days 30 and 31.
    const { id, name, description, price, placesLeft, places, days, start, end, opensOnDay = -7, overrides } = plan;
    // One period for each day. Climbing Evenings has six, on days 5 to 40, each from 18:00 to
    // 20:00.
    const times = days.map((day) => periodOnDay(day, start, end));
    // Serves as the start of the event, the start of its first occasion and the end of the booking
    // period, so booking closes when the event begins. A plan without days would fall back to
    // today.
    const firstStart = timeOnDay(days[0] ?? 0, start);
    return {
      id,
      name,
      description: `<p>${description}</p>`,
      eventProduct: { id: getProductId(id), name },
      businessUnit: plan.businessUnit ?? appleYard,
      bookingPeriod: { start: timeOnDay(opensOnDay, '08:00'), end: firstStart },
      duration: { start: firstStart, end: timeOnDay(days.at(-1) ?? 0, end) },
      price: toMoney(price),
      occasions: { times, startTime: firstStart, numberOf: times.length },
      slots: { leftToBook: placesLeft, totalBookable: places },
      registerParticipantAsPerson: false,
      bookerAsParticipantOnWebPerDefault: false,
      ...overrides,
    };
  });

/**
 * Each offer is for product 404, Island Weekend, and belongs to member 1001, even if the
 * participant is someone else. The second participant has no customer number, for instance.
 */
const offer = (id: number, participant: EventOffer['participant']): Offer => ({
  id,
  product: { id: 404 },
  participant,
  owner: 1001,
});

/** Priority offers, with which Anna can book these participants for Island Weekend before booking opens. */
export const createOffers = (): Offer[] => [
  offer(1, { firstName: 'Anna', lastName: 'Applegate', ssn: '19900514-2387', birthDate: '1990-05-14', customer: 1001 }),
  offer(2, { firstName: 'Alma', lastName: 'Applegate', ssn: null, birthDate: null }),
];
