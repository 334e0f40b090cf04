/*
 * Maps each route of the root stack to its component, which `RootNavigator` looks up by name. Most
 * entries give `lazyScreen` a function that imports a module and picks its named export, and this
 * function runs only when the screen is first shown or preloaded. `Login` and `LoadingPage` are
 * imported directly, so they appear without waiting for a download. A static import of another
 * screen here would move its code into the first download as well. Route and component names can
 * differ: 'Service' shows `ServiceSelection`, and 'ServiceList' shows `Services`.
 */
import { Login } from '@/features/accounts/screens/Login/Login';
import { LoadingPage } from './LoadingPage';
import { lazyScreen, type ScreenComponent } from './lazyScreen';
import type { homeRoutes, loginRoutes } from './routeGroups';

/**
 * Derived from the route groups, so a name added to `loginRoutes` or `homeRoutes` makes the table
 * below fail to compile until it has a screen. The other direction holds too: an entry for a name
 * outside this union is an error. The two names written out here belong to no group, because
 * `getRoutes` returns each of them alone during the startup. The tabs and their inner screens are
 * absent, as they are reached through 'BottomTab'.
 */
export type RootRoute =
  'Loading' | 'InstallationSelection' | (typeof loginRoutes)[number] | (typeof homeRoutes)[number];

/** The screen of each route. The screens of the tabs are in `tabScreens.ts`. All code is loaded on demand, except for
 * the loading page and the login page. */
export const screens: Record<RootRoute, ScreenComponent> = {
  AccountInfo: lazyScreen(
    async () => (await import('@/features/accounts/screens/AccountInfo/AccountInfo')).AccountInfo,
  ),
  AgreementsConsents: lazyScreen(
    async () => (await import('@/features/accounts/screens/AgreementsConsents/AgreementsConsents')).AgreementsConsents,
  ),
  BookEvent: lazyScreen(async () => (await import('@/features/events-services/screens/BookEvent/BookEvent')).BookEvent),
  BookingSuccess: lazyScreen(
    async () => (await import('@/features/classes/screens/BookingSuccess/BookingSuccess')).BookingSuccess,
  ),
  BottomTab: lazyScreen(async () => (await import('./BottomTabNavigator')).BottomTabNavigator),
  BookNowWithValueCards: lazyScreen(
    async () =>
      (await import('@/features/purchases/screens/ValueCardsForProduct/ValueCardsForProduct')).ValueCardsForProduct,
  ),
  BtConnect: lazyScreen(async () => (await import('@/features/explore/screens/Connection/Connection')).Connection),
  Cart: lazyScreen(async () => (await import('@/features/commerce/screens/Cart/Cart')).Cart),
  CreateAccount: lazyScreen(
    async () => (await import('@/features/sign-up/screens/CreateAccountFlow/CreateAccountFlow')).CreateAccountFlow,
  ),
  DateRangeSelector: lazyScreen(
    async () => (await import('@/features/purchases/screens/DateRangeSelector/DateRangeSelector')).DateRangeSelector,
  ),
  DeleteAccount: lazyScreen(
    async () => (await import('@/features/accounts/screens/DeleteAccount/DeleteAccount')).DeleteAccount,
  ),
  DescriptionPage: lazyScreen(
    async () => (await import('@/features/purchases/screens/DescriptionPage/DescriptionPage')).DescriptionPage,
  ),
  EditProfile: lazyScreen(
    async () => (await import('@/features/accounts/screens/EditProfile/EditProfile')).EditProfile,
  ),
  EventDetails: lazyScreen(
    async () => (await import('@/features/events-services/screens/EventDetails/EventDetails')).EventDetails,
  ),
  Events: lazyScreen(async () => (await import('@/features/events-services/screens/Events/Events')).Events),
  EventsFacilitySelection: lazyScreen(
    async () =>
      (await import('@/features/events-services/screens/EventsFacilitySelection/EventsFacilitySelection'))
        .EventsFacilitySelection,
  ),
  ForgotPassword: lazyScreen(
    async () => (await import('@/features/accounts/screens/ForgotPassword/ForgotPassword')).ForgotPassword,
  ),
  ForgotPasswordSuccess: lazyScreen(
    async () =>
      (await import('@/features/accounts/screens/ForgotPasswordSuccess/ForgotPasswordSuccess')).ForgotPasswordSuccess,
  ),
  GroupActivityDetails: lazyScreen(
    async () =>
      (await import('@/features/classes/screens/GroupActivityDetails/GroupActivityDetails')).GroupActivityDetails,
  ),
  GroupActivityFilter: lazyScreen(
    async () =>
      (await import('@/features/classes/screens/GroupActivityFilter/GroupActivityFilter')).GroupActivityFilter,
  ),
  GroupClassFilter: lazyScreen(
    async () => (await import('@/features/classes/screens/GroupClassFilter/GroupClassFilter')).GroupClassFilter,
  ),
  InfoDetail: lazyScreen(async () => (await import('@/features/explore/screens/InfoDetail/InfoDetail')).InfoDetail),
  Information: lazyScreen(async () => (await import('@/features/explore/screens/Information/Information')).Information),
  InstallationSelection: lazyScreen(
    async () => (await import('../startup/InstallationSelection/InstallationSelection')).InstallationSelection,
  ),
  InvoicePaymentConfirm: lazyScreen(
    async () =>
      (await import('@/features/commerce/screens/InvoicePaymentConfirm/InvoicePaymentConfirm')).InvoicePaymentConfirm,
  ),
  InvoiceReport: lazyScreen(
    async () => (await import('@/features/commerce/screens/InvoiceReport/InvoiceReport')).InvoiceReport,
  ),
  Loading: LoadingPage,
  LogIn: Login,
  MySubscriptions: lazyScreen(
    async () => (await import('@/features/purchases/screens/MySubscriptions/MySubscriptions')).MySubscriptions,
  ),
  MyValueCards: lazyScreen(
    async () => (await import('@/features/purchases/screens/MyValueCards/MyValueCards')).MyValueCards,
  ),
  NoShowFeeOrderConfirm: lazyScreen(
    async () =>
      (await import('@/features/commerce/screens/NoShowFeeOrderConfirm/NoShowFeeOrderConfirm')).NoShowFeeOrderConfirm,
  ),
  NotificationPermission: lazyScreen(
    async () =>
      (await import('@/features/accounts/screens/NotificationPermission/NotificationPermission'))
        .NotificationPermission,
  ),
  Onboarding: lazyScreen(async () => (await import('@/features/accounts/screens/Onboarding/Onboarding')).Onboarding),
  OnboardingCompleted: lazyScreen(
    async () =>
      (await import('@/features/accounts/screens/OnboardingCompleted/OnboardingCompleted')).OnboardingCompleted,
  ),
  OrderConfirm: lazyScreen(
    async () => (await import('@/features/commerce/screens/OrderConfirm/OrderConfirm')).OrderConfirm,
  ),
  OrderValueCards: lazyScreen(
    async () => (await import('@/features/purchases/screens/OrderValueCards/OrderValueCards')).OrderValueCards,
  ),
  PaymentDetails: lazyScreen(
    async () => (await import('@/features/sign-up/screens/PaymentDetails/PaymentDetails')).PaymentDetails,
  ),
  PaymentResult: lazyScreen(
    async () => (await import('@/features/sign-up/screens/PaymentResult/PaymentResult')).PaymentResult,
  ),
  PersonalizationQuestion: lazyScreen(
    async () =>
      (await import('@/features/accounts/screens/PersonalizationQuestion/PersonalizationQuestion'))
        .PersonalizationQuestion,
  ),
  PreferredFacilities: lazyScreen(
    async () =>
      (await import('@/features/accounts/screens/PreferredFacilities/PreferredFacilities')).PreferredFacilities,
  ),
  PurchaseDetails: lazyScreen(
    async () => (await import('@/features/purchases/screens/PurchaseDetails/PurchaseDetails')).PurchaseDetails,
  ),
  Receipt: lazyScreen(async () => (await import('@/features/purchases/screens/Receipt/Receipt')).Receipt),
  ResetPasswords: lazyScreen(
    async () => (await import('@/features/accounts/screens/ResetPasswords/ResetPasswords')).ResetPasswords,
  ),
  ResetPasswordsConfirmed: lazyScreen(
    async () =>
      (await import('@/features/accounts/screens/ResetPasswordsConfirmed/ResetPasswordsConfirmed'))
        .ResetPasswordsConfirmed,
  ),
  Service: lazyScreen(
    async () => (await import('@/features/events-services/screens/ServiceSelection/ServiceSelection')).ServiceSelection,
  ),
  ServiceDetails: lazyScreen(
    async () => (await import('@/features/events-services/screens/ServiceDetails/ServiceDetails')).ServiceDetails,
  ),
  ServiceFilterFacility: lazyScreen(
    async () => (await import('@/features/events-services/screens/FacilityFilter/FacilityFilter')).FacilityFilter,
  ),
  ServiceFilterService: lazyScreen(
    async () => (await import('@/features/events-services/screens/ServiceFilter/ServiceFilter')).ServiceFilter,
  ),
  ServiceFilterTime: lazyScreen(
    async () => (await import('@/features/events-services/screens/TimeFilter/TimeFilter')).TimeFilter,
  ),
  ServiceList: lazyScreen(async () => (await import('@/features/events-services/screens/Services/Services')).Services),
  ServicesBookingSuccess: lazyScreen(
    async () =>
      (await import('@/features/events-services/screens/ServicesBookingSuccess/ServicesBookingSuccess'))
        .ServicesBookingSuccess,
  ),
  Settings: lazyScreen(async () => (await import('@/features/accounts/screens/Settings/Settings')).Settings),
  Subscription: lazyScreen(
    async () => (await import('@/features/sign-up/screens/SubscriptionFlow/SubscriptionFlow')).SubscriptionFlow,
  ),
  SubscriptionFilter: lazyScreen(
    async () => (await import('@/features/sign-up/screens/SubscriptionFilter/SubscriptionFilter')).SubscriptionFilter,
  ),
  SubscriptionFilterOptions: lazyScreen(
    async () =>
      (await import('@/features/sign-up/screens/SubscriptionFilterOptions/SubscriptionFilterOptions'))
        .SubscriptionFilterOptions,
  ),
  Transactions: lazyScreen(
    async () => (await import('@/features/purchases/screens/Transactions/Transactions')).Transactions,
  ),
  ValueCard: lazyScreen(async () => (await import('@/features/purchases/screens/ValueCard/ValueCard')).ValueCard),
  ValueCardDetailScreen: lazyScreen(
    async () => (await import('@/features/purchases/screens/ValueCardsDetails/ValueCardsDetails')).ValueCardsDetails,
  ),
  ValueCardFacility: lazyScreen(
    async () => (await import('@/features/purchases/screens/FacilitySelection/FacilitySelection')).FacilitySelection,
  ),
  ValueCardsScreen: lazyScreen(
    async () => (await import('@/features/purchases/screens/ValueCards/ValueCards')).ValueCards,
  ),
  WebCategoryDetails: lazyScreen(
    async () => (await import('@/features/explore/screens/WebCategoryDetails/WebCategoryDetails')).WebCategoryDetails,
  ),
};
