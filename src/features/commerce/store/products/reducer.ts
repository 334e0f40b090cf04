/*
 * Keeps the product data that the shop screens read, with loading flags and errors for each
 * request. `addOperation` connects an operation to the state fields that it fills, and the cases
 * before it add what a plain request doesn't cover, such as emptying the resources of a service.
 * Details, resources and prices of a service arrive through separate actions, so one of them can
 * be present while another is missing or has failed.
 */
import { createReducer } from '@reduxjs/toolkit';
import type {
  BookingResource,
  EventProduct,
  GroupActivityProduct,
  Money,
  ProductAddition,
  ServicePrice,
  ServiceProduct,
  ServiceResources,
  SubscriptionProduct,
  ValueCardProduct,
} from '@/foundation/models/records';
import { addOperation } from '@/foundation/store/operation';
import type { ErrorOptions, FieldError } from '@/foundation/util/errors';
import * as actions from './actions';

/**
 * The state without any resources. It is part of the initial state and is spread in again whenever
 * the details of a service start loading or fail.
 */
const noResources = {
  mainServiceResources: [] as BookingResource[],
  mainServiceResourceRequirement: null as ServiceResources['resourceRequirement'] | null,
};

/**
 * `addOperation` gets these fields by name, so a renamed field must be renamed there too. A
 * loading flag that starts as null can be told apart from false, which it becomes after a request
 * has ended.
 */
export const productsInitialState = {
  isValueCardProductsLoading: null as boolean | null,
  valueCardProducts: [] as ValueCardProduct[],
  valueCardProductsError: null as string | null,
  valueCardProductsErrorOptions: {} as ErrorOptions,
  isValueCardsForCategoryLoading: false,
  valueCardProductsForACategory: [] as ValueCardProduct[],

  /** The products of the value cards in the cart. */
  valueCards: [] as ValueCardProduct[],
  isValueCardsForCartLoading: false,
  isGroupActivityProductsLoading: false,
  /** The products of the classes in the cart. */
  groupActivities: [] as GroupActivityProduct[],
  groupActivityProductsError: null as string | null,
  groupActivityProductsErrorOptions: {} as ErrorOptions,
  /** The products of the services in the cart or, after the Bookings page has opened, of the services that the member
   * has booked. */
  serviceProducts: [] as ServiceProduct[],
  isServiceProductsLoading: null as boolean | null,
  serviceProductsError: null as string | null,
  serviceProductsErrorOptions: {} as ErrorOptions,
  /** The products of the events in the cart or, after the Bookings page has opened, all event products. */
  eventsProducts: [] as EventProduct[],
  isEventsProductsLoading: null as boolean | null,
  eventProductError: null as string | null,
  eventProductErrorOptions: {} as ErrorOptions,

  eventPrice: null as Money | null,
  isLoadingEventPrice: null as boolean | null,
  eventPriceError: null as string | null,
  eventPriceErrorOptions: {} as ErrorOptions,

  /** True while the details of a service are loading. */
  isLoading: false,
  serviceDetails: null as ServiceProduct | null,
  serviceDetailsError: null as string | null,
  serviceDetailsFieldErrors: [] as FieldError[],
  ...noResources,
  serviceProductPriceLoading: false,
  serviceProductPrice: [] as ServicePrice[],
  serviceProductPriceFieldErrors: [] as FieldError[],
  serviceProductPriceFound: false,

  isSubscriptionProductsLoading: null as boolean | null,
  subscriptionProducts: [] as SubscriptionProduct[],
  subscriptionProductsError: null as string | null,
  subscriptionProductsErrorOptions: {} as ErrorOptions,
  isCategorizedSubscriptionProductsLoading: null as boolean | null,
  categorizedSubscriptionProducts: [] as actions.CategorizedSubscriptionProducts[],
  categorizedSubscriptionProductsError: null as string | null,
  categorizedSubscriptionProductsErrorOptions: {} as ErrorOptions,
  isProductAdditionsLoading: null as boolean | null,
  productAdditions: [] as ProductAddition[],
  productAdditionsError: null as string | null,
  productAdditionsErrorOptions: {} as ErrorOptions,
};

/**
 * The `addCase` calls must stay ahead of the `addOperation` calls. Some actions are handled in
 * both places, and Redux Toolkit accepts neither a second `addCase` for the same action type nor
 * an `addCase` after a matcher.
 */
export const productsReducer = createReducer(productsInitialState, (builder) => {
  // Starting removes the previous service completely, so its details never appear under the new
  // one. A failure empties only the resources: if the details had already arrived, they stay.
  builder
    .addCase(actions.GET_SERVICE_DETAILS.started, (state) => ({ ...state, ...noResources, serviceDetails: null }))
    .addCase(actions.GET_SERVICE_DETAILS.failed, (state) => ({ ...state, ...noResources }))
    .addCase(actions.GET_SERVICE_RESOURCES_SUCCESS, (state, { payload }) => {
      // Only the first entry of the list is used. `[{ resources: [{ id: 1 }], resourceRequirement:
      // { id: 2 } }]` stores resource 1 and requirement 2, while an empty list gives no resources
      // and a requirement of null.
      state.mainServiceResources = payload?.[0]?.resources ?? [];
      state.mainServiceResourceRequirement = payload?.[0]?.resourceRequirement ?? null;
    })
    .addCase(actions.clearServiceData, (state) => {
      state.serviceDetails = null;
      state.serviceDetailsError = null;
      state.serviceDetailsFieldErrors = [];
      state.mainServiceResources = [];
    })
    .addCase(actions.resetResourcePrices, (state) => {
      // `serviceProductPriceFound` isn't reset here. After a price was found and cleared, the flag
      // is still true although the list is empty.
      state.serviceProductPriceLoading = false;
      state.serviceProductPrice = [];
      state.serviceProductPriceFieldErrors = [];
    })
    .addCase(actions.GET_SERVICE_PRODUCT_PRICE.started, (state) => {
      // A price applies to one time, member and resource, so the old one must not stay visible
      // while the next is loading. The flag below keeps its earlier value until the request ends.
      state.serviceProductPrice = [];
    })
    .addCase(actions.GET_SERVICE_PRODUCT_PRICE.succeeded, (state) => {
      // Any successful response sets this, even one with an empty list.
      state.serviceProductPriceFound = true;
    })
    .addCase(actions.GET_SERVICE_PRODUCT_PRICE.failed, (state) => {
      // The price needn't be cleared here, because the start of the request has already done so.
      state.serviceProductPriceFound = false;
    });
  addOperation(builder, actions.GET_VALUE_CARD_PRODUCTS, {
    loading: 'isValueCardProductsLoading',
    result: 'valueCardProducts',
    error: 'valueCardProductsError',
    errorOptions: 'valueCardProductsErrorOptions',
  });
  // Without an error field, a failure leaves no message in the state. The previous list stays:
  // after cards 3 and 1 were loaded, a failed request for 1, 2 and 3 still leaves 3 and 1.
  addOperation(builder, actions.GET_SPECIFIC_VALUE_CARDS, {
    loading: 'isValueCardsForCartLoading',
    result: 'valueCards',
  });
  addOperation(builder, actions.GET_VALUE_CARD_PRODUCTS_FOR_CATEGORY, {
    loading: 'isValueCardsForCategoryLoading',
    result: 'valueCardProductsForACategory',
  });
  addOperation(builder, actions.GET_SPECIFIC_GROUP_ACTIVITY_PRODUCTS, {
    loading: 'isGroupActivityProductsLoading',
    result: 'groupActivities',
    error: 'groupActivityProductsError',
    errorOptions: 'groupActivityProductsErrorOptions',
  });
  addOperation(builder, actions.GET_BOOKED_EVENTS_PRODUCTS, {
    loading: 'isEventsProductsLoading',
    result: 'eventsProducts',
    error: 'eventProductError',
    errorOptions: 'eventProductErrorOptions',
  });
  // The old price is dropped, because it was calculated for a certain event, member and number of
  // participants.
  addOperation(builder, actions.GET_PRICE_FOR_EVENT, {
    resetTo: { eventPrice: null },
    loading: 'isLoadingEventPrice',
    result: 'eventPrice',
    error: 'eventPriceError',
    errorOptions: 'eventPriceErrorOptions',
  });
  addOperation(builder, actions.GET_SPECIFIC_SERVICE_PRODUCTS, {
    loading: 'isServiceProductsLoading',
    result: 'serviceProducts',
    error: 'serviceProductsError',
    errorOptions: 'serviceProductsErrorOptions',
  });
  // Works together with the two cases at the top. Success is dispatched before the resources are
  // requested, so `isLoading` doesn't cover them, and `serviceDetailsError` can be set while
  // `serviceDetails` is filled.
  addOperation(builder, actions.GET_SERVICE_DETAILS, {
    loading: 'isLoading',
    result: 'serviceDetails',
    error: 'serviceDetailsError',
    fieldErrors: 'serviceDetailsFieldErrors',
  });
  // A general error message isn't stored. A failure shows in `serviceProductPriceFound` and, for
  // single inputs, in the field errors.
  addOperation(builder, actions.GET_SERVICE_PRODUCT_PRICE, {
    loading: 'serviceProductPriceLoading',
    result: 'serviceProductPrice',
    fieldErrors: 'serviceProductPriceFieldErrors',
  });
  // The list arrives already filtered by payment plan, so another plan needs a new request.
  addOperation(builder, actions.GET_SUBSCRIPTION_PRODUCTS, {
    loading: 'isSubscriptionProductsLoading',
    result: 'subscriptionProducts',
    error: 'subscriptionProductsError',
    errorOptions: 'subscriptionProductsErrorOptions',
  });
  // Holds the categories in the sequence in which they were requested. An entry can have an empty
  // list, so a screen must not count on a first subscription.
  addOperation(builder, actions.GET_CATEGORIZED_SUBSCRIPTION_PRODUCTS, {
    loading: 'isCategorizedSubscriptionProductsLoading',
    result: 'categorizedSubscriptionProducts',
    error: 'categorizedSubscriptionProductsError',
    errorOptions: 'categorizedSubscriptionProductsErrorOptions',
  });
  // Additions belong to one subscription, so those of the previous one are dropped and can't be
  // offered with another.
  addOperation(builder, actions.GET_PRODUCT_ADDITIONS_FOR_A_SUBSCRIPTION, {
    resetTo: { productAdditions: [] },
    loading: 'isProductAdditionsLoading',
    result: 'productAdditions',
    error: 'productAdditionsError',
    errorOptions: 'productAdditionsErrorOptions',
  });
});
