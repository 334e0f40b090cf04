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

/**
 * Fields that steer the club and are left out of every answer, wherever they stand.
 * A new one needs a name that no record of the app bears.
 */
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

/** `owner` is the member to whom a record belongs. */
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
export type ClassBooking = GroupActivityBooking & Owned & { id: number; refundFails?: boolean };
/** Places of a service that nobody else can have at that time. `resource` is absent where there is no choice. */
export type Occupied = { resource?: number; places: number };
/** `orderItem` is the one by which it was bought. */
export type StoredServiceBooking = ServiceBooking &
  Owned & { orderItem?: number; occupies?: Occupied; refundFails?: boolean };
export type StoredEventBooking = EventBooking & Owned;
export type Offer = EventOffer & Owned;

/** `categories` are the web categories that show a product, `soldAt` the facilities; absent means all. */
type Shelf = { categories: number[]; soldAt?: number[] };
export type ClassProduct = GroupActivityProduct & Shelf & { kind: 'GROUP_ACTIVITY' };
/** What a service can be booked with: one of `resources`, or `places` an hour where there is no choice. */
export type Schedule = {
  minutes: number;
  /** Null: no time at all. */
  firstDay: Day | null;
  requirement?: string;
  resources: { id: number; places: number }[];
  places: number;
};
export type Service = ServiceProduct & Shelf & { kind: 'SERVICE'; schedule: Schedule };
export type ProductOfEvents = EventProduct & Shelf & { kind: 'EVENT' };
/** `unitsOnCard` and the products it `paysFor` describe the card that a buyer gets. */
export type ValueCardOnSale = ValueCardProduct &
  Shelf & { kind: 'VALUE_CARD'; unitsOnCard?: number; paysFor: number[] };
/** Without `customerTypes` everyone may buy it, a guest included. */
export type Subscription = SubscriptionProduct &
  Shelf & { kind: 'SUBSCRIPTION'; boundMonths: number; customerTypes?: number[]; newcomersOnly?: boolean };
export type Article = Product & Shelf & { kind: 'ARTICLE'; price: { amount: number; currency: string } };
export type AnyProduct = ClassProduct | Service | ProductOfEvents | ValueCardOnSale | Subscription | Article;
/** `subscription` is the product to which something is added. */
export type Addition = ProductAddition & { subscription: number };

/** `comesWith` is the subscription item by which an addition came that nobody can leave out. */
type Addable = { comesWith?: number };
type StoredArticleItem = OrderItem & Addable;
type StoredValueCardItem = ValueCardOrderItem & Addable;
type StoredServiceItem = ServiceOrderItem & { occupies: Occupied };
/** What is paid once is not bound, and has no periods. */
export type StoredSubscriptionItem = OrderItem &
  Pick<SubscriptionOrderItem, 'subscription'> &
  Partial<SubscriptionOrderItem> &
  Pick<Subscription, 'boundMonths'> &
  Addable;
/** `pays` holds what the card gives for each item: an amount, which costs a unit card one unit. */
export type Reservation = ValueCardReservation & { pays: { item: number; amount: number }[] };
/** `buyerType` is the type of customer that a guest is going to be. */
export type StoredOrder = Omit<Order, 'articleItems' | 'valueCardItems' | 'serviceItems' | 'subscriptionItems'> & {
  articleItems: StoredArticleItem[];
  valueCardItems: StoredValueCardItem[];
  serviceItems: StoredServiceItem[];
  subscriptionItems: StoredSubscriptionItem[];
  reservations: Reservation[];
  coupon?: number;
  buyerType?: number;
};
/** `products` are those it fits; absent means all. */
export type Coupon = Named & { percent: number; startDate: Day; endDate: Day; products?: number[] };
export type FacilityPayment = PaymentMethod & { soldAt: number[] };
/** A gift card has no owner until somebody claims it. */
export type ValueCard = CustomerValueCard & { owner: number | null };
export type StoredSubscription = CustomerSubscription & Owned;
export type Receipt = ReceiptData & { owner: number | null };

export type Autogiro = AutogiroConsent & Owned & { kind: 'AUTOGIRO' };
export type Avtalegiro = AvtalegiroConsent & Owned & { kind: 'AVTALEGIRO' };
export type Pbs = PbsDirectDebitConsent & Owned & { kind: 'PBS' };
export type Card = CardConsent & Owned & { kind: 'CARD' };
export type AnyConsent = Autogiro | Avtalegiro | Pbs | Card;
export type StoredSignatureCase = SignatureCase & Owned;

export type Device = CustomerDevice & Owned;
export type Answer = OwnDefinedParameterValue & Owned;
export type Visit = Workout & Owned & { id: number };
export type Door = Named & { major: number; minor: number; refuses?: boolean };
/** What was said when a payment was asked for. */
export type PaymentWish = { paymentMethod: string; receiptEmails: string[] };
type Subject =
  | ({ page: 'payment'; order: number } & PaymentWish)
  | ({ page: 'invoice'; invoice: number } & PaymentWish)
  | { page: 'confirmation'; order: number }
  | { page: 'avtalegiro'; company: number; member: number }
  | { page: 'card'; card: number };
/** A page that ends by loading `returnUrl`, handed out by one of the link services. */
export type PageLink = { id: number; returnUrl: string } & Subject;

/** Everything the club remembers. Tests read and change it by these names. */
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
  paymentMethods: Collection<FacilityPayment>;
  valueCards: Collection<ValueCard>;
  subscriptions: Collection<StoredSubscription>;
  invoices: Collection<Invoice>;
  receipts: Collection<Receipt>;
  consents: Collection<AnyConsent>;
  signatureCases: Collection<StoredSignatureCase>;
  devices: Collection<Device>;
  answers: Collection<Answer>;
  workouts: Collection<Visit>;
  doors: Collection<Door>;
  pageLinks: Collection<PageLink>;
};
