import type { PaymentPlan } from '@/features/accounts/store/subscription/actions';
import { eventsService } from '@/foundation/api/eventsService';
import { ProductsService } from '@/foundation/api/ProductsService';
import type { Instant, WebCategory } from '@/foundation/models/records';
import { createSessionCheck } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { getErrorMessage } from '@/foundation/util/errors';
import { getFilteredSubscriptionProducts } from '../../rules/paymentPlans';
import * as actions from './actions';

type OptionalId = number | null;

/** Fetches one item after another, and throws at the first error. */
const fetchEach = async <Key, Item>(keys: Key[], fetchItem: (key: Key) => Promise<Item>) => {
  const items: Item[] = [];
  for (const key of keys) items.push(await fetchItem(key));
  return items;
};

export const getValueCardProducts = () =>
  actions.GET_VALUE_CARD_PRODUCTS.runLatest(ProductsService.getValueCardProducts);

export const getSpecificValueCardsList = (productIds: number[]) =>
  actions.GET_SPECIFIC_VALUE_CARDS.runLatest(() => fetchEach(productIds, ProductsService.getSpecificValueCard));

export const getValueCardProductsInAWebCategory = (webCategory: number, businessUnit?: OptionalId) =>
  actions.GET_VALUE_CARD_PRODUCTS_FOR_CATEGORY.runLatest(() =>
    ProductsService.getValueCardProductsInAWebCategory(webCategory, businessUnit),
  );

export const getSpecificGroupActivitiesList = (productIds: number[]) =>
  actions.GET_SPECIFIC_GROUP_ACTIVITY_PRODUCTS.runLatest(() =>
    fetchEach(productIds, (productId) => ProductsService.getGroupActivityProduct(productId)),
  );

export const getEventsProductsList = () =>
  actions.GET_BOOKED_EVENTS_PRODUCTS.runLatest(() => eventsService.getEventsProductList());

export const getEventsProductsForCart = (products: { productId: number; businessUnitId: number }[]) =>
  actions.GET_BOOKED_EVENTS_PRODUCTS.runLatest(() =>
    fetchEach(products, ({ productId, businessUnitId }) =>
      ProductsService.getBookedEventProduct(productId, businessUnitId),
    ),
  );

/** Loads the price of an event. `quantity` is the number of participants. */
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
    fetchEach(productIds, ProductsService.getSpecificServiceProduct),
  );

/** Identifies the latest call of `getServiceDetails`, so that the responses to earlier calls can be ignored. */
let latestServiceRequest = {};

/** Loads the details of a service, and then its resources at the facility. */
export const getServiceDetails =
  (serviceId: number, businessUnit: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const thisRequest = {};
    latestServiceRequest = thisRequest;
    const isSameSession = createSessionCheck(getState);
    const isCurrent = () => latestServiceRequest === thisRequest && isSameSession();
    dispatch(actions.GET_SERVICE_DETAILS.started());
    try {
      const details = await ProductsService.getSingleServiceDetails(serviceId);
      if (isCurrent()) dispatch(actions.GET_SERVICE_DETAILS.succeeded(details));
      const resources = await ProductsService.getServiceResources(serviceId, businessUnit);
      if (isCurrent()) dispatch(actions.GET_SERVICE_RESOURCES_SUCCESS(resources));
    } catch (error) {
      // If only the resources failed to load, the details stay in the store.
      if (isCurrent()) dispatch(actions.GET_SERVICE_DETAILS.failed(getErrorMessage(error)));
    }
  };

/** Loads the price of a service at a certain time. `resources` is the id of a single resource: the coach or the room
 * that would be booked. */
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

/** Loads the subscriptions that match the given filters. A filter that is left out or null allows all subscriptions. */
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

/** Loads the subscriptions of each category. Leaves out categories without any subscriptions. A category whose
 * subscriptions all have another payment plan stays, with an empty list. */
export const getCategorizedSubscriptionProducts = (
  webCategories: WebCategory[],
  customerType?: OptionalId,
  customer?: OptionalId,
  businessUnit?: OptionalId,
  paymentPlan?: PaymentPlan | null,
) =>
  actions.GET_CATEGORIZED_SUBSCRIPTION_PRODUCTS.runLatest(async () => {
    const groups = await fetchEach(webCategories, async (webCategory) => ({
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
