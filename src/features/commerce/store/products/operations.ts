import type { PaymentPlan } from '@/features/accounts/store/subscription/actions';
import { eventsService } from '@/foundation/api/eventsService';
import { ProductsService } from '@/foundation/api/ProductsService';
import type { Instant, WebCategory } from '@/foundation/models/records';
import { watchSession } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { getErrorMessage } from '@/foundation/util/errors';
import { getFilteredSubscriptionProducts } from '../../rules/paymentPlans';
import * as actions from './actions';

type OptionalId = number | null;

/** One request at a time; the first refusal ends the reading. */
const readEach = async <Key, Item>(keys: Key[], read: (key: Key) => Promise<Item>) => {
  const items: Item[] = [];
  for (const key of keys) items.push(await read(key));
  return items;
};

export const getValueCardProducts = () =>
  actions.GET_VALUE_CARD_PRODUCTS.runLatest(ProductsService.getValueCardProducts);

export const getSpecificValueCardsList = (productIds: number[]) =>
  actions.GET_SPECIFIC_VALUE_CARDS.runLatest(() => readEach(productIds, ProductsService.getSpecificValueCard));

export const getValueCardProductsInAWebCategory = (webCategory: number, businessUnit?: OptionalId) =>
  actions.GET_VALUE_CARD_PRODUCTS_FOR_CATEGORY.runLatest(() =>
    ProductsService.getValueCardProductsInAWebCategory(webCategory, businessUnit),
  );

export const getSpecificGroupActivitiesList = (productIds: number[]) =>
  actions.GET_SPECIFIC_GROUP_ACTIVITY_PRODUCTS.runLatest(() =>
    readEach(productIds, (productId) => ProductsService.getGroupActivityProduct(productId)),
  );

export const getEventsProductsList = () =>
  actions.GET_BOOKED_EVENTS_PRODUCTS.runLatest(() => eventsService.getEventsProductList());

export const getEventsProductsForCart = (products: { productId: number; businessUnitId: number }[]) =>
  actions.GET_BOOKED_EVENTS_PRODUCTS.runLatest(() =>
    readEach(products, ({ productId, businessUnitId }) =>
      ProductsService.getBookedEventProduct(productId, businessUnitId),
    ),
  );

export const getPriceForEvent = (
  productId: number,
  event: number,
  businessUnit: number,
  customer: OptionalId | undefined,
  quantity: number,
) =>
  actions.GET_PRICE_FOR_EVENT.runLatest(() =>
    ProductsService.getPriceForEvent(productId, event, businessUnit, customer, quantity),
  );

export const getSpecificServiceProductsList = (productIds: number[]) =>
  actions.GET_SPECIFIC_SERVICE_PRODUCTS.runLatest(() =>
    readEach(productIds, ProductsService.getSpecificServiceProduct),
  );

let latestService = {};

export const getServiceDetails =
  (serviceId: number, businessUnit: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const question = {};
    latestService = question;
    const isSameSession = watchSession(getState);
    const isAwaited = () => latestService === question && isSameSession();
    dispatch(actions.GET_SERVICE_DETAILS.started());
    try {
      const details = await ProductsService.getSingleServiceDetails(serviceId);
      if (isAwaited()) dispatch(actions.GET_SERVICE_DETAILS.succeeded(details));
      const resources = await ProductsService.getServiceResources(serviceId, businessUnit);
      if (isAwaited()) dispatch(actions.GET_SERVICE_RESOURCES_SUCCESS(resources));
    } catch (error) {
      if (isAwaited()) dispatch(actions.GET_SERVICE_DETAILS.failed(getErrorMessage(error)));
    }
  };

export const getServiceProductPrice = (
  serviceId: number,
  businessUnit: number,
  start: Instant,
  customer?: OptionalId,
  resources?: OptionalId,
  quantity?: number,
) =>
  actions.GET_SERVICE_PRODUCT_PRICE.runLatest(() =>
    ProductsService.getServiceProductPrice(serviceId, businessUnit, start, customer, resources, quantity),
  );

const allPlans = { key: 'ALL' };

export const getSubscriptionProducts = (
  webCategory?: OptionalId,
  customerType?: OptionalId,
  customer?: OptionalId,
  businessUnit?: OptionalId,
  paymentPlan?: PaymentPlan | null,
) =>
  actions.GET_SUBSCRIPTION_PRODUCTS.runLatest(async () => {
    const products = await ProductsService.getSubscriptionProducts(customerType, customer, businessUnit, webCategory);
    return getFilteredSubscriptionProducts(products, paymentPlan ?? allPlans);
  });

/** A category that sells nothing here is left out; one whose products all have another payment plan stays, empty. */
export const getCategorizedSubscriptionProducts = (
  webCategories: WebCategory[],
  customerType?: OptionalId,
  customer?: OptionalId,
  businessUnit?: OptionalId,
  paymentPlan?: PaymentPlan | null,
) =>
  actions.GET_CATEGORIZED_SUBSCRIPTION_PRODUCTS.runLatest(async () => {
    const groups = await readEach(webCategories, async (webCategory) => ({
      webCategory,
      subscriptionProducts: await ProductsService.getSubscriptionProducts(
        customerType,
        customer,
        businessUnit,
        webCategory.id,
      ),
    }));
    return groups
      .filter(({ subscriptionProducts }) => subscriptionProducts.length > 0)
      .map(({ webCategory, subscriptionProducts }) => ({
        webCategory,
        subscriptionProducts: getFilteredSubscriptionProducts(subscriptionProducts, paymentPlan ?? allPlans),
      }));
  });

export const getProductAdditionsForASubscription = (
  productId: number,
  customerType?: OptionalId,
  customer?: OptionalId,
  businessUnit?: OptionalId,
) =>
  actions.GET_PRODUCT_ADDITIONS_FOR_A_SUBSCRIPTION.runLatest(() =>
    ProductsService.getProductAdditionsForASubscription(productId, customerType, customer, businessUnit),
  );
