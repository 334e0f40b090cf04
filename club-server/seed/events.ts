import type { ClubEvent, EventOffer, Named } from '@/foundation/models/records';
import type { Offer, ProductOfEvents } from '../records';
import type { Calendar } from './calendar';
import { kronor } from './money';
import { mainPictures } from './pictures';
import { category } from './webCategories';

type Plan = {
  id: number;
  name: string;
  description: string;
  price: number;
  left: number;
  places: number;
  /** The days on which it takes place. */
  days: number[];
  start: string;
  end: string;
  opensOn?: number;
  businessUnit?: Named;
  requireConsentToBook?: Named;
  more?: Partial<ClubEvent>;
};

const appleYard = { id: 1, name: 'Apple Yard' };

const plans: Plan[] = [
  {
    id: 501,
    name: 'Picnic Run',
    description: 'Five slow kilometres, with a blanket and sandwiches at the end of them.',
    price: 150,
    left: 30,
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
    left: 6,
    places: 12,
    days: [5, 12, 19, 26, 33, 40],
    start: '18:00',
    end: '20:00',
    more: { minimumAge: 15, registerParticipantAsPerson: true },
  },
  {
    id: 503,
    name: 'Pancake Brunch',
    description: 'We flip, you eat. Whoever wants to run it off knows where the treadmills are.',
    price: 120,
    left: 0,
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
    description: 'Grandma knows the songs, the children know the dinosaurs. The winners get their picture on the wall.',
    price: 60,
    left: 15,
    places: 24,
    days: [8],
    start: '17:00',
    end: '19:00',
    requireConsentToBook: { id: 4, name: 'Photos' },
    more: { bookerAsParticipantOnWebPerDefault: true },
  },
  {
    id: 506,
    name: 'Lantern Walk',
    description: 'Two hours through the dark, with a light in your hand. Owls walk for free.',
    price: 40,
    left: 18,
    places: 20,
    days: [9],
    start: '19:00',
    end: '21:00',
    businessUnit: { id: 4, name: 'Daisy Lane' },
    more: { bookerAsParticipantOnWebPerDefault: true },
  },
];

const productIdOf = (event: number) => event - 100;

export const eventProducts = (): ProductOfEvents[] =>
  plans.map(({ id, name, description, businessUnit = appleYard, requireConsentToBook }) => ({
    id: productIdOf(id),
    name,
    description: `<p>${description}</p>`,
    assets: mainPictures(name),
    kind: 'EVENT',
    categories: [category.outAndAbout],
    soldAt: [businessUnit.id],
    ...(requireConsentToBook && { requireConsentToBook }),
  }));

export const events = ({ at, period }: Calendar): ClubEvent[] =>
  plans.map((plan) => {
    const { id, name, description, price, left, places, days, start, end, opensOn = -7, more } = plan;
    const times = days.map((day) => period(day, start, end));
    const first = at(days[0] ?? 0, start);
    return {
      id,
      name,
      description: `<p>${description}</p>`,
      eventProduct: { id: productIdOf(id), name },
      businessUnit: plan.businessUnit ?? appleYard,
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
