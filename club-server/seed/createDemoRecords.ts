/*
 * Builds the whole starting data of the club in one call. Records that others depend on are
 * created first and passed on, so that ids, names and dates match across collections. Each list
 * then goes into a Collection of its own, except the products, which are gathered from six sources
 * into one. Nothing is read from outside but `now`, which reaches the dated records through the
 * calendar.
 */
import { Collection } from '../core/collection';
import type { Records } from '../records';
import { createApps } from './app';
import { createArticles } from './articles';
import { createClassBookings, createEventBookings, createOrders, createServiceBookings } from './bookings';
import { createCalendar } from './calendar';
import { createClasses } from './classes';
import { createClassProducts } from './classProducts';
import { createCompanies } from './companies';
import { createConsents, createSignatureCases } from './consents';
import { createCoupons } from './coupons';
import { createDoors } from './doors';
import { createEventProducts, createEvents, createOffers } from './events';
import { createFacilities } from './facilities';
import { createInvoices } from './invoices';
import { createAnswers, createDevices, createWorkouts } from './memberActivity';
import { createMembers } from './members';
import { createMessages } from './messages';
import { createPaymentMethods } from './paymentMethods';
import { createConsentTypes, createCustomerTypes, createQuestions } from './profileOptions';
import { createReceipts } from './receipts';
import { createResources } from './resources';
import { createServices } from './services';
import { createAdditions, createSubscriptionProducts } from './subscriptionProducts';
import { createSubscriptions } from './subscriptions';
import { createValueCardProducts, createValueCards } from './valueCards';
import { createWebCategories } from './webCategories';

/** Creates the records with which the demo club starts. Their dates are relative to `now`. */
export function createDemoRecords(now: number): Records {
  // One calendar serves all the dated records, so they share the same today. A second one made
  // with another time could put a class and its booking on different days.
  const calendar = createCalendar(now);
  // Needed before the classes, products, members and receipts, which all take this list as an
  // argument.
  const facilities = createFacilities();
  // The same list is stored and handed to createClassBookings and createOrders, which look up
  // their classes in it by id and copy name, time and price from there.
  const classes = createClasses(calendar, facilities);
  const articles = createArticles();
  // Subscription products and articles are used twice: as products, and as the input from which
  // the additions are made. Keeping them in variables avoids building two separate sets of
  // objects.
  const subscriptionProducts = createSubscriptionProducts();
  // All kinds of products share one collection, so their ids must not overlap: classes use 201 to
  // 206, events 401 to 406, and articles start at 721. The page links start empty.
  return {
    app: new Collection(createApps()),
    facilities: new Collection(facilities),
    companies: new Collection(createCompanies()),
    webCategories: new Collection(createWebCategories()),
    messages: new Collection(createMessages()),
    resources: new Collection(createResources()),
    customerTypes: new Collection(createCustomerTypes()),
    consentTypes: new Collection(createConsentTypes()),
    questions: new Collection(createQuestions()),
    members: new Collection(createMembers(calendar, facilities)),
    classes: new Collection(classes),
    events: new Collection(createEvents(calendar)),
    products: new Collection([
      ...createClassProducts(facilities),
      ...createServices(calendar, facilities),
      ...createEventProducts(),
      ...createValueCardProducts(),
      ...subscriptionProducts,
      ...articles,
    ]),
    additions: new Collection(createAdditions([...subscriptionProducts, ...articles])),
    classBookings: new Collection(createClassBookings(classes)),
    serviceBookings: new Collection(createServiceBookings(calendar)),
    eventBookings: new Collection(createEventBookings()),
    offers: new Collection(createOffers()),
    orders: new Collection(createOrders(calendar, classes)),
    coupons: new Collection(createCoupons(calendar)),
    paymentMethods: new Collection(createPaymentMethods()),
    valueCards: new Collection(createValueCards(calendar)),
    subscriptions: new Collection(createSubscriptions(calendar)),
    invoices: new Collection(createInvoices(calendar)),
    receipts: new Collection(createReceipts(calendar, facilities)),
    consents: new Collection(createConsents(calendar)),
    signatureCases: new Collection(createSignatureCases()),
    devices: new Collection(createDevices(calendar)),
    answers: new Collection(createAnswers()),
    workouts: new Collection(createWorkouts(calendar)),
    doors: new Collection(createDoors()),
    pageLinks: new Collection([]),
  };
}
