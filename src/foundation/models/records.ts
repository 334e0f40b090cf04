// The records that the app exchanges with the server. Any field of a response may be missing, even if its type says
// otherwise. Fields that are null have been removed from responses.

/** A point in time as ISO text, usually in UTC with milliseconds. */
export type Instant = string;
/** A date such as `2025-03-05`. */
export type Day = string;
export type Money = { amount: number; currency: string };
export type Period = { start: Instant; end: Instant };
export type DayPeriod = { start: Day; end: Day };
export type Id = { id: number };
export type Named = { id: number; name: string };

export type ImageAsset = {
  type: 'MAIN' | 'CENTERED' | 'INFO' | 'LOGO';
  theme?: 'dark';
  imageWidth: number;
  imageHeight: number;
  contentUrl: string;
  /** The most important point of the image, in percent of its width and height. */
  focalPointX: number;
  focalPointY: number;
  /** Equal for all renditions of the same INFO picture. */
  reference?: number;
};

export type Tokens = { username: string; access_token: string; refresh_token: string; expires_in?: number };
/** The colour and font that a club has chosen for the dark or the light appearance. */
export type ThemeConfig = { primaryColor?: string; primaryFont?: { family?: string } };
export type SystemSetting = { key: string; value: unknown };
export type Currency = { code: string; displayText: string; displayPosition: 'BEFORE' | 'AFTER' };
export type AppTexts = { appSlogan: string | null; loginGreeting: string | null; usernamePlaceholder: string | null };
/** The app directory's response to the code of a club. Empty if the code is unknown. */
export type AppUrlRestModel = { api3Url: string; appId: number }[];
export type AppInfoRestModel = {
  appName: string;
  themes: { light?: ThemeConfig; dark?: ThemeConfig };
  assets: ImageAsset[];
  texts: AppTexts;
  appSettings: SystemSetting[];
  businessUnits: BusinessUnit[];
  webCategories: WebCategory[];
  currency: Currency;
};
export type CountryCode = 'SE' | 'DK' | 'NO' | 'HR';
export type BusinessUnit = Named & {
  region?: Named;
  address: { street: string; postalCode: string; city: string };
  location: CountryCode;
  company: Named;
  /** Overrides the club's settings, even with `false` or null. */
  settings: Record<string, unknown>;
  /** The article that a member buys to pay the no-show fee. */
  releaseSuspensionProduct?: Id;
};
export type Company = Named & {
  organizationNumber: string;
  directDebitAccountNumber: string;
  settings: { useDirectDebitNoWebRegistration?: boolean };
};
export type CategoryProductType = 'GROUP_ACTIVITY' | 'SUBSCRIPTION' | 'VALUE_CARD' | 'SERVICE' | 'EVENT';
export type WebCategory = Named & {
  /** HEADER, INFORMATION or CUSTOM_APP_LINK; others are ordinary categories. */
  type: string;
  productType: CategoryProductType | null;
  description?: string;
  sortOrder: number;
  highlight: boolean;
  includeInShortcuts: boolean;
  assets: ImageAsset[];
  businessUnit: Named | null;
  company: Named | null;
};
/** `body` is HTML, like all descriptions in this file. */
export type InstallationMessage = { title: string; body: string };
/** `type` is STAFF or ROOM. */
export type BookingResource = Named & { type: string; assets: ImageAsset[] };

export type Phone = { number: string; countryCode: number };
export type Address = {
  street: string;
  careOf?: string;
  postalCode: string;
  city: string;
  country: { alpha2: string; name: string };
};
export type Sex = 'male' | 'female' | 'other';
export type CustomerProfile = {
  id: number;
  customerNumber: string;
  firstName: string;
  lastName: string;
  email: string;
  ssn: string | null;
  birthDate: Day | null;
  sex: Sex | null;
  customerType: Named;
  shippingAddress: Address | null;
  businessUnit: Named & { location: string; region?: Named };
  mobilePhone: Phone | null;
  profileImage: Id | null;
  memberJoinDate: Day;
  lastPasswordChangedTime: Instant;
  acceptedRegistrationTerms: Instant | null;
  acceptedBookingTerms: boolean;
  haveParentalConsent: boolean;
  /** The types of the consents that the member has given. */
  consents: Id[];
};
export type CustomerRegistrationData = {
  customerType: number;
  businessUnit: number;
  firstName: string;
  lastName: string;
  email: string;
  ssn?: string;
  /** "-" or "" if no date is given. */
  birthDate?: string;
  sex?: string;
  mobilePhone?: Phone;
  /** `country` is a two-letter code here, such as "SE". */
  shippingAddress?: Omit<Address, 'country'> & { country: string };
  billingAddress?: unknown;
  acceptedRegistrationTerms?: Instant | null;
  haveParentalConsent?: boolean;
  password?: string;
  allowMassSendEmail?: boolean;
  allowMassSendMail?: boolean;
  allowMassSendSms?: boolean;
  consents?: Record<string, boolean> | Record<string, boolean>[];
};
export type CustomerUpdate = Partial<CustomerRegistrationData> & {
  acceptedBookingTerms?: boolean;
  oldPassword?: string;
};
export type PersonLookupResult = {
  status: 'FOUND' | 'NOT_FOUND' | 'EXISTS_IN_VYR' | 'NOT_ACTIVATED' | 'SSN_INVALID_SE';
  data?: Partial<CustomerProfile>;
};
export type SsnValidationResult = { isValid: boolean; existsInVyr: boolean; birthDate?: Day; sex?: string };
export type ConsentType = Named & {
  title: string;
  type: string;
  canBeGivenInAPI: boolean;
  canBeTakenBackInAPI: boolean;
};
export type OwnDefinedParameterType = 'TEXT' | 'TEXT_AREA' | 'NUMBER' | 'DAY' | 'BOOLEAN' | 'LIST' | 'MULTI_LIST';
export type OwnDefinedParameter = Named & {
  type: OwnDefinedParameterType;
  required: boolean;
  options?: { name: string }[];
  usedOnPerson: boolean;
  sortIndex: number;
};
export type OwnDefinedParameterValue = {
  id: number;
  parameter: number;
  value?: string | number | boolean | { name: string } | { name: string }[];
};
export type CustomerDevice = {
  id: number;
  deviceId: string;
  deviceModel: string;
  platform: string;
  /** The server spells it like this. */
  manufaturer: string;
  firebaseToken: string;
  lastBecamePrimary?: Instant | null;
};
export type Workout = { timepoint: Instant };
export type Month = 'jan' | 'feb' | 'mar' | 'apr' | 'may' | 'jun' | 'jul' | 'aug' | 'sep' | 'oct' | 'nov' | 'dec';
export type WorkoutYear = { year: number; total: number } & Record<Month, number>;

export type GroupActivity = Named & {
  cancelled: boolean;
  businessUnit: Named;
  duration: Period;
  groupActivityProduct: Id;
  instructors: Named[];
  slots: {
    leftToBook: number;
    leftToBookIncDropin: number;
    hasWaitingList: boolean;
    inWaitingList: number;
    total: number;
    totalBookable: number;
  };
  /** The first one is the room. */
  locations: { name: string }[];
  externalMessage?: string;
  /** Missing if the class is free, because the app treats even an amount of 0 as a price. */
  price?: Money;
};
export type GroupActivityBooking = {
  type: 'groupActivityBooking' | 'waitingListBooking';
  groupActivity: Named;
  businessUnit: Named;
  duration: Period;
  isDebited: boolean;
  price?: Money;
  waitingListBooking?: { id: number; waitingListPosition: number };
  /** `order` exists only if the class has a price. */
  groupActivityBooking?: { id: number; order?: Id };
};
export type ServiceBooking = {
  id: number;
  serviceProduct: Named;
  businessUnit: Named;
  duration: Period;
  price: Money;
  isDebited: boolean;
  shouldAutoRefundOnCancel: boolean;
  selectedResource?: { type: string; name: string };
};
export type ClubEvent = Named & {
  description: string;
  eventProduct: Named;
  businessUnit: Named;
  bookingPeriod: Period;
  duration: Period;
  price: Money;
  occasions: { times: Period[]; startTime: Instant; numberOf: number };
  slots: { leftToBook: number; totalBookable: number };
  minimumAge?: number;
  registerParticipantAsPerson: boolean;
  bookerAsParticipantOnWebPerDefault: boolean;
};
export type Person = {
  firstName: string;
  lastName: string;
  ssn: string | null;
  birthDate: string | null;
  customer?: number;
};
export type EventParticipant = Person & { id: number; isSelected: boolean };
/** `refundResult` exists only if the member got money back. */
export type ServiceCancellation = { refundResult?: unknown };
export type EventBooking = {
  id: number;
  event: Named;
  product: Id;
  businessUnit: Named;
  price: Money;
  quantity: number;
  participants: EventParticipant[];
};
export type ParticipantTerms = { needAcceptRegistrationTerms: boolean; needParentalConsent: boolean };
export type EventOffer = { id: number; product: Id; participant: Person };

export type Product = Named & {
  description: string;
  assets: ImageAsset[];
  imageBanner?: { text: string; backgroundColor: string };
};
export type GroupActivityProduct = Product & { businessUnits: Named[]; participantsMustPay: boolean; price?: Money };
export type ServiceProduct = Product & { businessUnits: Named[]; price?: Money; requireConsentToBook?: Named };
export type ServiceResources = {
  resourceRequirement: { id: number; label: string };
  resources: BookingResource[];
};
export type ServiceSlot = {
  duration: Period;
  availableSlots: number;
  price: Money;
  capacity?: { resourceId: number; availableCapacity: number }[];
  /** Missing, instead of empty, if the member can't choose a resource. */
  selectableResources?: BookingResource[];
};
export type ServicePrice = { incVat: Money };
export type EventProduct = Product & { requireConsentToBook?: Named };
export type ValueCardProduct = Product & {
  price: Money | null;
  allowOptionalAmount: boolean;
  requirePersonConnectionOnInternet: boolean;
};
export type PriceInterval = { unit: 'WEEK' | 'MONTH' | 'YEAR'; numberOf: number };
export type DebitMethod =
  'MANUAL_DEBIT' | 'DIRECT_DEBIT_SE' | 'DIRECT_DEBIT_DK' | 'DIRECT_DEBIT_NO' | 'RECURRING_CARD_PAYMENT';
export type SubscriptionProduct = Product & {
  priceWithInterval: { price: Money; interval?: PriceInterval };
  allowedToOrder: boolean;
  debitMethod: DebitMethod;
};
export type SelectOption = { mandatory: boolean; preSelected: boolean; suggested: boolean };
export type ProductAddition = {
  id: number;
  addition: SubscriptionProduct & { productType: 'SUBSCRIPTION' | 'VALUE_CARD' | 'ARTICLE' };
  /** `SIGN_SUBSCRIPTION` applies when a member buys a subscription, `NEW_CUSTOMER` when a new member joins. */
  selectOptions: { SIGN_SUBSCRIPTION?: SelectOption; NEW_CUSTOMER?: SelectOption };
};

/** `price` is the price of the whole quantity. */
export type OrderItem = { id: number; product: Named; quantity: number; price: Money };
export type ValueCardOrderItem = OrderItem & { validUntil: Day; receiverTarget?: string };
export type ServiceOrderItem = OrderItem & { duration: Period };
/** `groupActivityItemId` is the id of the class. */
export type GroupActivityOrderItem = OrderItem & { duration: Period; groupActivityItemId: number };
export type EventOrderItem = OrderItem & { event: Id; businessUnit: Id; participants: EventParticipant[] };
export type SubscriptionOrderItem = OrderItem & {
  subscription: { name: string };
  /** The end of the commitment period, if there is one. */
  boundUntil?: Day;
  /** Missing if the member pays only once. */
  initialPaymentPeriod?: DayPeriod;
  /** Missing if the member pays only once. */
  payRecurring?: { price: Money; interval: PriceInterval };
};
export type Order = {
  id: number;
  number: number;
  created: Instant;
  /** Missing in a guest's order. */
  customer?: Id;
  businessUnit: Named;
  preliminary: boolean;
  leftToPay: Money;
  couponDiscount: Money;
  /** What is left to pay, plus the later payments of the commitment period. Missing if the order contains no
   * subscriptions. */
  totalCost?: Money;
  articleItems: OrderItem[];
  entryItems: OrderItem[];
  valueCardItems: ValueCardOrderItem[];
  serviceItems: ServiceOrderItem[];
  groupActivityItems: GroupActivityOrderItem[];
  eventItems: EventOrderItem[];
  subscriptionItems: SubscriptionOrderItem[];
};
export type PaymentMethodType =
  'SWISH' | 'VIPPS' | 'KLARNA' | 'CARD_CREDIT' | 'CARD_DEBIT' | 'BANK' | 'CUSTOMER_ACCOUNT';
export type PaymentMethod = { id: number; type: PaymentMethodType };
export type PayerAlias = Phone;
/** `url` is the web page on which the member pays, confirms or registers a payment method. */
export type PaymentLink = { url: string };
export type CustomerValueCard = {
  id: number;
  number: string;
  type: 'UNIT' | 'AMOUNT';
  unitsLeft?: number;
  allowNegativeUnits?: boolean;
  amountLeft?: Money;
  validUntil?: Day;
  isValid: boolean;
  validForProducts: Id[];
  valueCardProduct: Named;
};
export type ValueCardReservation = { id: number; valueCard: CustomerValueCard; amountUsed: Money };
export type SubscriptionAction = 'SIGN_CONTRACT' | 'CREATE_DIRECTDEBITCONSENT_NO' | 'CREATE_PAYMENT_CERTIFICATE';
export type CustomerSubscription = {
  id: number;
  subscriptionProduct: Named;
  businessUnit: Named;
  start: Day;
  boundUntil?: Day;
  debitedUntil?: Day;
  price: Money;
  freeze?: { period: DayPeriod };
  terminationTime: { numberOf: number; unit: string };
  /** The app looks only for TERMINATED and FROZEN. */
  statuses: { code: string }[];
  actions: SubscriptionAction[];
};
export type Invoice = {
  id: number;
  number: number;
  created: Instant;
  dueDate: Instant;
  totalAmount: Money;
  customer: Id;
  state: string;
};
export type ReceiptData = {
  id: number;
  number: number;
  created: Instant;
  orders: { number: number }[];
  paymentMethod: string;
  amount: Money;
  vatSums: { rate: number; amount: Money }[];
  payments: { id: number; paymentMethod: string; amount: Money; valueCard?: Id }[];
  items: { id: number; product: { name: string }; quantity: number; price: Money }[];
  sellerDetails: {
    company: Named;
    address: Address;
    organizationNumber: string;
    email: string;
    phoneNumber: Phone;
  };
  debitConsents: { required: string[]; directDebitNo?: Id };
};

export type BankLookupResult = { status: 'FOUND' | 'NOT_FOUND'; bankName?: string };
export type AutogiroConsent = {
  id: number;
  company: Named;
  payerNumber: string;
  statuses: { code: string }[];
  validActions: string[];
  bankAccount: { clearingNumber: string; accountNumber: string; bankName: string };
  customerHasSignedContract: boolean;
};
export type AvtalegiroConsent = { id: number; company: Named; kid: string; status: { code: string } };
export type PbsDirectDebitConsent = { id: number; company: Named };
export type CardConsent = {
  id: number;
  cardNumber: string;
  issuingNetwork: string;
  expirationDay: Day;
  company: Named;
  businessUnit: Id;
};
/** A document that the member signs on a web page, for an order, a subscription or a Swedish direct debit consent. */
export type SignatureCase = {
  id: number;
  signed: boolean;
  documentUrl: string;
  order?: Id;
  subscription?: number;
  directDebitConsentSe?: number;
};
