/*
 * Describes at compile time which parameters each route accepts, and produces no code.
 * `ScreenParams` lists the routes that take parameters, and `RouteParams` extends this to every
 * name in `ScreenName`. The navigators are typed with the result, so a wrong parameter in a
 * `navigate` call is a compile error. Nothing is checked at runtime, so values from a URL may
 * differ from these types.
 */
import type {
  ClubEvent,
  Day,
  GroupActivity,
  ImageAsset,
  Invoice,
  Named,
  Order,
  ProductAddition,
  ServiceBooking,
  ServiceSlot,
  SubscriptionProduct,
  ValueCardProduct,
} from '../models/records';
import type { VyrValueCard } from '../models/VyrValueCard';
import type { ScreenName } from './ScreenNames';

type Category = { webCategoryId?: number; title?: string };
/**
 * Holds the same id as `Category`, but the text is called `name` instead of `title`. Since all
 * fields are optional, check the key when passing parameters from one kind of page to the other.
 */
type NamedCategory = { webCategoryId?: number; name?: string };
type ServiceListParams = NamedCategory & { facilityId?: number; facilityName?: string };
/** The outcome of a payment, as the bank's page appends it to the return URL. */
type PaymentOutcomeParams = { receiptID?: string; orderID?: string; error?: string };
/**
 * Both ends are strings here, whereas `DateRangeSelector` reports its range as `Day` values, so
 * one has to be converted to the other.
 */
type DayRange = { start: string; end: string };

/**
 * Used for the 'Classes' screen itself and, one level deeper, for 'ClassesStack'. A change here
 * affects both ways to open the schedule.
 */
export type ClassesParams = Category & { page?: 'FILTER'; navigatedTimestamp?: number };
/** The name of the tab to open, and the screen in it with its own parameters. */
export type TabParams = { screen: ScreenName; params?: { screen: ScreenName; params?: object } };

export type SubscriptionFilterName = 'customerType' | 'category' | 'paymentPlan';

/** The parameters of each route. Routes that are missing here have none. */
type ScreenParams = {
  /**
   * Parameters are nested once for each navigator. The schedule, for example, is `{ screen:
   * 'ClassesStack', params: { screen: 'Classes', params: { title: 'Yoga' } } }`. `TabParams`
   * accepts any `ScreenName`, so the compiler doesn't notice a screen that isn't in the given tab.
   */
  BottomTab: TabParams;
  ExploreStack: { screen: 'Explore' };
  ClassesStack: { screen: 'Classes'; params?: ClassesParams };
  MyBookingsStack: { screen: 'MyBookings' };
  ProfileStack: { screen: 'Profile' };
  Classes: ClassesParams;
  InfoDetail: { businessUnitId: number };
  /**
   * `RootNavigator` sets this as the initial parameters, with true only for the logo splash.
   */
  Loading: { showLogo: boolean };
  ForgotPasswordSuccess: { emailDomain: string };
  Subscription: Category & {
    selectedCustomerType?: Named;
    selectedSubscriptionCategory?: Named;
    selectedPaymentPlan?: { key: string; value: string };
  };
  SubscriptionFilter: Category;
  SubscriptionFilterOptions: { filter: SubscriptionFilterName };
  GroupActivityDetails: { groupActivityId: number; businessUnitId: number };
  BookingSuccess: {
    groupActivity: GroupActivity;
    businessUnitId: number;
    isValueCard?: boolean;
    valueCardApplied?: VyrValueCard;
  };
  GroupActivityFilter: { webCategoryId?: number; headerTitle?: string; lastDate?: string; defaultDateRange?: DayRange };
  /**
   * One route serves four kinds of filter. Here `screen` selects the kind and isn't a route name,
   * unlike in the parameters of the tabs.
   */
  GroupClassFilter: {
    data: string[];
    screen: 'FACILITIES' | 'CLASSES' | 'INSTRUCTORS' | 'DATE_RANGE';
    lastDate?: string;
    defaultDateRange?: DayRange;
    webCategoryId?: number;
  };
  PreferredFacilities: Category & { navigateFrom?: 'schedule' | 'groupActivityFilter' | 'settings' };
  BookNowWithValueCards: { groupActivity: GroupActivity };
  ValueCardFacility: { webCategoryId?: number };
  ValueCardDetailScreen: { valueCard: ValueCardProduct; businessUnitId: number };
  PersonalizationQuestion: { filtered?: boolean };
  PaymentResult: PaymentOutcomeParams & { created?: string };
  Receipt: PaymentOutcomeParams & {
    /**
     * This is text, unlike the boolean flags below. A plain truth test would therefore also accept
     * the text 'false'.
     */
    payLater?: string;
    orderDetails?: Order;
    isNoShowFeeOrder?: boolean;
    modalDisplayed?: boolean;
    invoiceDetails?: Invoice;
  };
  /**
   * 'SERVICE_LIST' is a marker and not the route name 'ServiceList'. The second field has the type
   * of that route's parameters, so they can be handed on unchanged.
   */
  Cart: { navigateBackTo?: 'SERVICE_LIST'; navigationPropsForNavigateBackToScreen?: ServiceListParams };
  ServicesBookingSuccess: PaymentOutcomeParams & { payLater?: string };
  Service: NamedCategory;
  ServiceList: ServiceListParams;
  ServiceDetails: {
    item?: ServiceSlot & { serviceId: number; name: string };
    bookingData?: ServiceBooking;
    facilityId?: number;
    facilityName?: string;
    navigatedFromServicesList?: boolean;
    serviceListWebCategoryId?: number;
    serviceListWebCategoryName?: string;
  };
  WebCategoryDetails: { webCategoryId: number };
  DescriptionPage: {
    item: SubscriptionProduct | ProductAddition['addition'];
    image?: ImageAsset;
    interval?: string;
    price?: string;
    isPriceTop?: boolean;
    selected?: boolean;
    /**
     * A function can't be stored in a URL or in a saved navigation state. It works only while the
     * page that passed it is part of the running app.
     */
    onPressSelect?: (selected: boolean) => void;
  };
  OnboardingCompleted: { filtered?: boolean };
  Information: { title: string; description: string };
  DateRangeSelector: {
    title: string;
    description: string;
    proceedButtonTitle: string;
    cancelButtonTitle: string;
    /**
     * Like every function among these parameters, this calls back into the page that opened the
     * route and is lost when the app reloads.
     */
    onProceed: (start: Day, end: Day) => void;
    minimumDate?: Day;
    maximumDate?: Day;
  };
  InvoicePaymentConfirm: { invoiceDetails: Invoice; refreshInvoices?: () => void };
  InvoiceReport: { invoiceDetails: Invoice };
  PurchaseDetails: { receiptId: number };
  EventsFacilitySelection: NamedCategory;
  Events: NamedCategory & { businessUnit?: Named };
  ResetPasswords: { screenFrom?: 'explore' };
  ResetPasswordsConfirmed: { email: string; screenFrom?: 'explore' };
  EventDetails: {
    selectedEvent: ClubEvent;
    /**
     * Accepts `null` as well as a missing value, so test for both.
     */
    image?: ImageAsset | null;
    selectedBusinessUnit?: Named;
    webCategoryId?: number;
  };
  BookEvent: {
    selectedNumberOfParticipants: number;
    updatedSelectedEvent: ClubEvent;
    selectedBusinessUnit?: Named;
    publishedButNotYetBookableEvent?: boolean;
    webCategoryId?: number;
  };
};

/**
 * Goes through `ScreenName`, so a key in `ScreenParams` that isn't a route name is dropped without
 * an error; rename a route in both places. 'InfoDetail' becomes `{ businessUnitId: number } |
 * undefined`, and 'Settings', which isn't listed, becomes `undefined`. Because of the added
 * `undefined`, a route can be opened without parameters even if its fields are required.
 */
export type RouteParams = {
  [Name in ScreenName]: Name extends keyof ScreenParams ? ScreenParams[Name] | undefined : undefined;
};
