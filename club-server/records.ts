import type {
  AppInfoRestModel,
  AutogiroConsent,
  AvtalegiroConsent,
  BookingResource,
  BusinessUnit,
  CardConsent,
  ClubEvent,
  Company,
  ConsentType,
  CustomerDevice,
  CustomerProfile,
  CustomerSubscription,
  CustomerValueCard,
  Day,
  EventBooking,
  EventOffer,
  EventProduct,
  GroupActivity,
  GroupActivityBooking,
  GroupActivityProduct,
  InstallationMessage,
  Instant,
  Invoice,
  Named,
  Order,
  OrderItem,
  OwnDefinedParameter,
  OwnDefinedParameterValue,
  PaymentMethod,
  PbsDirectDebitConsent,
  Product,
  ProductAddition,
  ReceiptData,
  ServiceBooking,
  ServiceOrderItem,
  ServiceProduct,
  SignatureCase,
  SubscriptionOrderItem,
  SubscriptionProduct,
  ValueCardOrderItem,
  ValueCardProduct,
  ValueCardReservation,
  WebCategory,
  Workout,
} from '@/foundation/models/records';
import type { Collection } from './core/collection';
import type { Settings } from './seed/settings';

/** Fields that only the demo club uses. They are removed from every response to the app, at any depth, so a new one
 * needs a name that no field in the app's records has. */
export const privateFields = new Set([
  'owner',
  'orderItem',
  'password',
  'wrongLogins',
  'noShows',
  'bookableFrom',
  'refundFails',
  'refuses',
  'kind',
  'soldAt',
  'categories',
  'schedule',
  'customerTypes',
  'newcomersOnly',
  'boundMonths',
  'unitsOnCard',
  'paysFor',
  'reservations',
  'coupon',
  'buyerType',
  'comesWith',
  'occupies',
  'pays',
]);

/** A record that belongs to the member with the id `owner`. */
type Owned = { owner: number };

export type App = Omit<AppInfoRestModel, 'appSettings' | 'businessUnits' | 'webCategories'> & {
  id: number;
  code: string;
  settings: Settings;
};
export type Facility = Omit<BusinessUnit, 'settings'> & { settings: Partial<Settings> };
export type Message = InstallationMessage & { id: number; type: string; facility?: number };
export type Member = CustomerProfile & { password: string; wrongLogins: number; noShows: number };

export type ClubClass = GroupActivity & { bookableFrom?: Instant };
/** With `refundFails`, cancelling the booking succeeds, but the refund doesn't. */
export type ClassBooking = GroupActivityBooking & Owned & { id: number; refundFails?: boolean };
/** A number of places of one resource, such as a court. `resource` is absent if the service has no resources to choose
 * from. */
export type ResourcePlaces = { resource?: number; places: number };
/** `orderItem` is the id of the item in the member's order, and `occupies` the places that the booking reserves. */
export type StoredServiceBooking = ServiceBooking &
  Owned & { orderItem?: number; occupies?: ResourcePlaces; refundFails?: boolean };
export type StoredEventBooking = EventBooking & Owned;
export type Offer = EventOffer & Owned;

/** Where a product is for sale: `categories` are the web categories that list it, and `soldAt` the facilities that sell
 * it. Without `soldAt`, every facility does. */
type Availability = { categories: number[]; soldAt?: number[] };
export type ClassProduct = GroupActivityProduct & Availability & { kind: 'GROUP_ACTIVITY' };
/** When a service can be booked, and by how many people at a time. `places` is only for services without `resources`,
 * because each resource has its own number of places. */
export type Schedule = {
  minutes: number;
  /** Null if the service can't be booked at all. */
  firstDay: Day | null;
  /** The label above the resources to choose from, such as "Court". Without it, members can't choose. */
  requirement?: string;
  resources: { id: number; places: number }[];
  places: number;
};
export type Service = ServiceProduct & Availability & { kind: 'SERVICE'; schedule: Schedule };
export type StoredEventProduct = EventProduct & Availability & { kind: 'EVENT' };
/** A value card for sale. With `unitsOnCard`, the buyer gets a card with units, otherwise a card with money. It can pay
 * for the products with the ids in `paysFor`. */
export type StoredValueCardProduct = ValueCardProduct &
  Availability & { kind: 'VALUE_CARD'; unitsOnCard?: number; paysFor: number[] };
/** A subscription for sale; `StoredSubscription` is one that a member has. Without `customerTypes`, customers of any
 * type can buy it. */
export type Subscription = SubscriptionProduct &
  Availability & { kind: 'SUBSCRIPTION'; boundMonths: number; customerTypes?: number[]; newcomersOnly?: boolean };
export type Article = Product & Availability & { kind: 'ARTICLE'; price: { amount: number; currency: string } };
export type AnyProduct = ClassProduct | Service | StoredEventProduct | StoredValueCardProduct | Subscription | Article;
/** An extra product that is sold together with the subscription product with the id `subscription`. */
export type Addition = ProductAddition & { subscription: number };

/** If the item is a mandatory addition to a subscription, `comesWith` is the id of the subscription's item. */
type Bundled = { comesWith?: number };
type StoredArticleItem = OrderItem & Bundled;
type StoredValueCardItem = ValueCardOrderItem & Bundled;
type StoredServiceItem = ServiceOrderItem & { occupies: ResourcePlaces };
/** Fields such as `payRecurring` are optional, because a subscription that is paid only once has no payment periods. */
export type StoredSubscriptionItem = OrderItem &
  Pick<SubscriptionOrderItem, 'subscription'> &
  Partial<SubscriptionOrderItem> &
  Pick<Subscription, 'boundMonths'> &
  Bundled;
/** A value card that will pay for part of an order. `pays` lists how much money the card covers for each item. A card
 * with units loses one unit per item, whatever the item costs. */
export type Reservation = ValueCardReservation & { pays: { item: number; amount: number }[] };
/** `buyerType` is the customer type that a guest will have after becoming a member. */
export type StoredOrder = Omit<Order, 'articleItems' | 'valueCardItems' | 'serviceItems' | 'subscriptionItems'> & {
  articleItems: StoredArticleItem[];
  valueCardItems: StoredValueCardItem[];
  serviceItems: StoredServiceItem[];
  subscriptionItems: StoredSubscriptionItem[];
  reservations: Reservation[];
  coupon?: number;
  buyerType?: number;
};
/** `products` are the ids of the products that the coupon applies to. Without them, it applies to all products. */
export type Coupon = Named & { percent: number; startDate: Day; endDate: Day; products?: number[] };
export type StoredPaymentMethod = PaymentMethod & { soldAt: number[] };
/** A card has no owner if a guest bought it or if it was a gift. */
export type ValueCard = CustomerValueCard & { owner: number | null };
export type StoredSubscription = CustomerSubscription & Owned;
export type Receipt = ReceiptData & { owner: number | null };

export type Autogiro = AutogiroConsent & Owned & { kind: 'AUTOGIRO' };
export type Avtalegiro = AvtalegiroConsent & Owned & { kind: 'AVTALEGIRO' };
export type Pbs = PbsDirectDebitConsent & Owned & { kind: 'PBS' };
export type PaymentCard = CardConsent & Owned & { kind: 'CARD' };
export type PaymentConsent = Autogiro | Avtalegiro | Pbs | PaymentCard;
export type StoredSignatureCase = SignatureCase & Owned;

export type Device = CustomerDevice & Owned;
export type Answer = OwnDefinedParameterValue & Owned;
export type Visit = Workout & Owned & { id: number };
/** With `refuses`, the door rejects every attempt to open it. */
export type Door = Named & { major: number; minor: number; refuses?: boolean };
/** `paymentMethod` is the name that members see, such as "Credit card". */
export type PaymentDetails = { paymentMethod: string; receiptEmails: string[] };
type PageTarget =
  | ({ page: 'payment'; order: number } & PaymentDetails)
  | ({ page: 'invoice'; invoice: number } & PaymentDetails)
  | { page: 'confirmation'; order: number }
  | { page: 'avtalegiro'; company: number; member: number }
  | { page: 'card'; card: number };
/** A web page on which the member pays, confirms or registers something, and which then redirects to `returnUrl`. The
 * app gets its URL from the `/services/generatelink` routes. */
export type PageLink = { id: number; returnUrl: string } & PageTarget;

/** All records of the demo club. Tests read and change them under these names through the control API. */
export type Records = {
  app: Collection<App>;
  facilities: Collection<Facility>;
  companies: Collection<Company>;
  webCategories: Collection<WebCategory>;
  messages: Collection<Message>;
  resources: Collection<BookingResource>;
  customerTypes: Collection<Named>;
  consentTypes: Collection<ConsentType & { text: string }>;
  questions: Collection<OwnDefinedParameter>;
  members: Collection<Member>;
  classes: Collection<ClubClass>;
  events: Collection<ClubEvent>;
  products: Collection<AnyProduct>;
  additions: Collection<Addition>;
  classBookings: Collection<ClassBooking>;
  serviceBookings: Collection<StoredServiceBooking>;
  eventBookings: Collection<StoredEventBooking>;
  offers: Collection<Offer>;
  orders: Collection<StoredOrder>;
  coupons: Collection<Coupon>;
  paymentMethods: Collection<StoredPaymentMethod>;
  valueCards: Collection<ValueCard>;
  subscriptions: Collection<StoredSubscription>;
  invoices: Collection<Invoice>;
  receipts: Collection<Receipt>;
  consents: Collection<PaymentConsent>;
  signatureCases: Collection<StoredSignatureCase>;
  devices: Collection<Device>;
  answers: Collection<Answer>;
  workouts: Collection<Visit>;
  doors: Collection<Door>;
  pageLinks: Collection<PageLink>;
};
