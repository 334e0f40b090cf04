/*
 * Combines the slices into one state and handles the two events that reset many of them at once. A
 * logout and a change of club are caught before the slices see them and build a whole new state
 * from `initialState` plus the few parts to keep. Both also replace `session`, which makes
 * operations that are still running drop their results. All other actions go to the slices.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { customerInitialState, customerReducer } from '@/features/accounts/store/customer/reducer';
import {
  ownDefinedParametersInitialState,
  ownDefinedParametersReducer,
} from '@/features/accounts/store/ownDefinedParameters/reducer';
import { subscriptionInitialState, subscriptionReducer } from '@/features/accounts/store/subscription/reducer';
import { bookingsInitialState, bookingsReducer } from '@/features/classes/store/bookings/reducer';
import {
  groupActivityListInitialState,
  groupActivityListReducer,
} from '@/features/classes/store/groupActivities/reducer';
import { ordersInitialState, ordersReducer } from '@/features/commerce/store/orders/reducer';
import { productsInitialState, productsReducer } from '@/features/commerce/store/products/reducer';
import { servicesInitialState, servicesReducer } from '@/features/commerce/store/services/reducer';
import { eventsInitialState, eventsReducer } from '@/features/events-services/store/events/reducer';
import { passageInitialState, passagesReducer } from '@/features/explore/store/passages/reducer';
import { receiptsInitialState, receiptsReducer } from '@/features/purchases/store/receipts/reducer';
import { valueCardsInitialState, valueCardsReducer } from '@/features/purchases/store/valueCards/reducer';
import { paymentInitialState, paymentReducer } from '@/features/sign-up/store/payment/reducer';
import { CHANGE_PROVIDER } from './app/actions';
import { appInitialState, appReducer } from './app/reducer';
import { LOGOUT } from './auth/actions';
import { authInitialState, authReducer, TokenStatus } from './auth/reducer';
import { businessUnitsInitialState, businessUnitsReducer } from './businessUnits/reducer';
import { messageInfoInitialState, messageInfoReducer } from './messageInfo/reducer';
import { toastsInitialState, toastsReducer } from './toasts/reducer';
import { webCategoriesInitialState, webCategoriesReducer } from './webCategories/reducer';

/** All slices of the store. Add a new one here and in `initialState`. */
const sliceReducer = combineReducers({
  /** A new object after each logout and each change to another club. Operations ignore responses that arrive after it
   * has changed. */
  session: (session: object = {}) => session,
  app: appReducer,
  auth: authReducer,
  bookings: bookingsReducer,
  webCategories: webCategoriesReducer,
  groupActivities: groupActivityListReducer,
  customer: customerReducer,
  ownDefinedParameters: ownDefinedParametersReducer,
  subscription: subscriptionReducer,
  businessUnits: businessUnitsReducer,
  messageInfo: messageInfoReducer,
  toasts: toastsReducer,
  orders: ordersReducer,
  passages: passagesReducer,
  payment: paymentReducer,
  products: productsReducer,
  services: servicesReducer,
  receipts: receiptsReducer,
  valueCards: valueCardsReducer,
  events: eventsReducer,
});
/**
 * Derived from the slices, so a slice that is missing from `initialState` is a type error.
 */
export type RootState = ReturnType<typeof sliceReducer>;

/**
 * The state of a new store and the base of both resets. Its `session` is a single object that
 * every spread of `initialState` would share, so the resets must set their own. Otherwise a logout
 * during the first session would leave the same object in place, and responses to the former
 * member's requests would still be stored.
 */
export const initialState: RootState = {
  session: {},
  app: appInitialState,
  auth: authInitialState,
  bookings: bookingsInitialState,
  webCategories: webCategoriesInitialState,
  groupActivities: groupActivityListInitialState,
  customer: customerInitialState,
  ownDefinedParameters: ownDefinedParametersInitialState,
  subscription: subscriptionInitialState,
  businessUnits: businessUnitsInitialState,
  messageInfo: messageInfoInitialState,
  toasts: toastsInitialState,
  orders: ordersInitialState,
  passages: passageInitialState,
  payment: paymentInitialState,
  products: productsInitialState,
  services: servicesInitialState,
  receipts: receiptsInitialState,
  valueCards: valueCardsInitialState,
  events: eventsInitialState,
};

/** Clears the member's data. Keeps the club's data, the preferences on this phone, and the visible toasts. */
const afterLogout = ({ app, businessUnits, webCategories, toasts }: RootState): RootState => ({
  ...initialState,
  session: {},
  app: { ...app, loadedInitialDataStatus: null, loadingInitalDataError: null },
  auth: { ...authInitialState, tokenStatus: TokenStatus.CLEARED },
  businessUnits: {
    ...businessUnitsInitialState,
    businessUnits: businessUnits.businessUnits,
    currentBusinessUnitId: businessUnits.businessUnits?.[0]?.id ?? null,
  },
  webCategories: { ...webCategoriesInitialState, webCategories: webCategories.webCategories },
  toasts,
});

/**
 * Drops more than a logout does: the facilities, the web categories, the visible toasts and the
 * rest of `app` belong to the former club or its screens. Only the language stays.
 */
const afterChangeOfInstallation = ({ app }: RootState): RootState => ({
  ...initialState,
  session: {},
  app: { ...appInitialState, currentLanguage: app.currentLanguage },
});

/**
 * A slice never receives `LOGOUT` or `CHANGE_PROVIDER`, so a case for either in a slice's reducer
 * would not run. What a slice should keep has to be listed in the two functions above.
 */
export const rootReducer = (state: RootState = initialState, action: UnknownAction): RootState => {
  if (LOGOUT.match(action)) return afterLogout(state);
  if (CHANGE_PROVIDER.match(action)) return afterChangeOfInstallation(state);
  // Returns the same state object if no slice has changed. `session` stays the same here for every
  // action, a login included, so an operation that logs the member in can still report its own
  // success.
  return sliceReducer(state, action);
};
