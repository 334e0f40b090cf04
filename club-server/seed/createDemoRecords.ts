import { Collection } from '../core/collection';
import type { Records } from '../records';
import { app } from './app';
import { articles as createArticles } from './articles';
import { classBookings, eventBookings, orders, serviceBookings } from './bookings';
import { createCalendar } from './calendar';
import { classes as createClasses } from './classes';
import { classProducts } from './classProducts';
import { companies } from './companies';
import { consents, signatureCases } from './consents';
import { coupons } from './coupons';
import { doors } from './doors';
import { eventProducts, events, offers } from './events';
import { facilities as createFacilities } from './facilities';
import { invoices } from './invoices';
import { answers, devices, workouts } from './memberActivity';
import { members } from './members';
import { messages } from './messages';
import { paymentMethods } from './paymentMethods';
import { consentTypes, customerTypes, questions } from './profileOptions';
import { receipts } from './receipts';
import { resources } from './resources';
import { services } from './services';
import { additions, subscriptionProducts as createSubscriptionProducts } from './subscriptionProducts';
import { subscriptions } from './subscriptions';
import { valueCardProducts, valueCards } from './valueCards';
import { webCategories } from './webCategories';

/** The demo club as it stands on the day of `now`. */
export function laySeed(now: number): Records {
  const calendar = createCalendar(now);
  const clubs = createFacilities();
  const timetable = createClasses(calendar, clubs);
  const goods = createArticles();
  const memberships = createSubscriptionProducts();
  return {
    app: new Collection(app()),
    facilities: new Collection(clubs),
    companies: new Collection(companies()),
    webCategories: new Collection(webCategories()),
    messages: new Collection(messages()),
    resources: new Collection(resources()),
    customerTypes: new Collection(customerTypes()),
    consentTypes: new Collection(consentTypes()),
    questions: new Collection(questions()),
    members: new Collection(members(calendar, clubs)),
    classes: new Collection(timetable),
    events: new Collection(events(calendar)),
    products: new Collection([
      ...classProducts(clubs),
      ...services(calendar, clubs),
      ...eventProducts(),
      ...valueCardProducts(),
      ...memberships,
      ...goods,
    ]),
    additions: new Collection(additions([...memberships, ...goods])),
    classBookings: new Collection(classBookings(timetable)),
    serviceBookings: new Collection(serviceBookings(calendar)),
    eventBookings: new Collection(eventBookings()),
    offers: new Collection(offers()),
    orders: new Collection(orders(calendar, timetable)),
    coupons: new Collection(coupons(calendar)),
    paymentMethods: new Collection(paymentMethods()),
    valueCards: new Collection(valueCards(calendar)),
    subscriptions: new Collection(subscriptions(calendar)),
    invoices: new Collection(invoices(calendar)),
    receipts: new Collection(receipts(calendar, clubs)),
    consents: new Collection(consents(calendar)),
    signatureCases: new Collection(signatureCases()),
    devices: new Collection(devices(calendar)),
    answers: new Collection(answers()),
    workouts: new Collection(workouts(calendar)),
    doors: new Collection(doors()),
    pageLinks: new Collection([]),
  };
}
