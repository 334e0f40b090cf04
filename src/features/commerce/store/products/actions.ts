/*
 * Defines the Redux actions that carry product data from the thunks in `operations.ts` to the
 * products reducer. An `operation` bundles the started, succeeded and failed actions of one
 * request, and its type parameter is the payload of a success. The plain actions either deliver a
 * further result or clear data without a request.
 */
import { createAction } from '@reduxjs/toolkit';
import type {
  EventProduct,
  GroupActivityProduct,
  Money,
  ProductAddition,
  ServicePrice,
  ServiceProduct,
  ServiceResources,
  SubscriptionProduct,
  ValueCardProduct,
  WebCategory,
} from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';

export type CategorizedSubscriptionProducts = { webCategory: WebCategory; subscriptionProducts: SubscriptionProduct[] };

export const GET_VALUE_CARD_PRODUCTS = operation<ValueCardProduct[]>('GET_VALUE_CARD_PRODUCTS');
export const GET_SPECIFIC_VALUE_CARDS = operation<ValueCardProduct[]>('GET_SPECIFIC_VALUE_CARDS');
export const GET_VALUE_CARD_PRODUCTS_FOR_CATEGORY = operation<ValueCardProduct[]>(
  'GET_VALUE_CARD_PRODUCTS_FOR_CATEGORY',
);
export const GET_SPECIFIC_GROUP_ACTIVITY_PRODUCTS = operation<GroupActivityProduct[]>(
  'GET_SPECIFIC_GROUP_ACTIVITY_PRODUCTS',
);
/**
 * Shared by the loader of all event products and the loader for the cart, so both fill the same
 * state field.
 */
export const GET_BOOKED_EVENTS_PRODUCTS = operation<EventProduct[]>('GET_BOOKED_EVENTS_PRODUCTS');
export const GET_PRICE_FOR_EVENT = operation<Money>('GET_PRICE_FOR_EVENT');

export const GET_SPECIFIC_SERVICE_PRODUCTS = operation<ServiceProduct[]>('GET_SPECIFIC_SERVICE_PRODUCTS');
/** Succeeds once the details are loaded, but can still fail after that if the resources can't be loaded. */
export const GET_SERVICE_DETAILS = operation<ServiceProduct>('GET_SERVICE_DETAILS');
/**
 * Has no failed counterpart: if the resources can't be loaded, `GET_SERVICE_DETAILS.failed` is
 * dispatched.
 */
export const GET_SERVICE_RESOURCES_SUCCESS = createAction<ServiceResources[]>('GET_SERVICE_RESOURCES_SUCCESS');
export const clearServiceData = createAction('CLEAR_SERVICE_DATA');
export const GET_SERVICE_PRODUCT_PRICE = operation<ServicePrice[]>('GET_SERVICE_PRODUCT_PRICE');
/**
 * Leaves the flag `serviceProductPriceFound` as it is.
 */
export const resetResourcePrices = createAction('CLEAR_RESOURCE_PRICING');

export const GET_SUBSCRIPTION_PRODUCTS = operation<SubscriptionProduct[]>('GET_SUBSCRIPTION_PRODUCTS');
export const GET_CATEGORIZED_SUBSCRIPTION_PRODUCTS = operation<CategorizedSubscriptionProducts[]>(
  'GET_CATEGORIZED_SUBSCRIPTION_PRODUCTS',
);
export const GET_PRODUCT_ADDITIONS_FOR_A_SUBSCRIPTION = operation<ProductAddition[]>(
  'GET_PRODUCT_ADDITIONS_FOR_A_SUBSCRIPTION',
);
