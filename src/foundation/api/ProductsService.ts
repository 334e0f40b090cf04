/*
 * Reads the club's products and their prices: group activities, services, value cards, events and
 * subscriptions. Several queries that take a customer pass through one helper, which chooses
 * between a request with the member's token and one without. The response is then unpacked as a
 * list or a single record, and for some kinds of product missing fields are filled in, so that
 * callers needn't check for them.
 */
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
} from '../models/records';
import { extractList, extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { path, type QueryParams } from './urls';
import { withDefaults, withListDefaults } from './withDefaults';

type OptionalId = number | null;

class ProductsApi extends MemberApiService {
  /** Sends the member's token if the query names a customer, because some products and prices differ between members
   * and guests. */
  private getWithAuthIfCustomer<Data>(url: string, query: QueryParams, noCache = false) {
    // A customer of null or 0 means a guest. Both become undefined, which leaves the parameter out
    // of the URL: customer 0 with business unit 5 gives `?businessUnit=5`, sent without a token.
    const params = { ...query, customer: query.customer || undefined };
    return params.customer
      ? this.getWithAuth<Data>(url, params, { noCache })
      : this.get<Data>(url, params, { noCache });
  }

  getGroupActivityProduct = (productId: number, customer?: OptionalId, businessUnit?: OptionalId, noCache?: boolean) =>
    extractRecord(
      this.getWithAuthIfCustomer<GroupActivityProduct>(
        path`/products/groupactivities/${productId}`,
        { customer, businessUnit },
        noCache,
      ),
    );

  getAllGroupActivityProducts = (
    customer?: OptionalId,
    webCategory?: OptionalId,
    businessUnit?: OptionalId,
    noCache?: boolean,
  ) =>
    extractList(
      this.getWithAuthIfCustomer<GroupActivityProduct[]>(
        '/products/groupactivities',
        { customer, businessUnit, webCategory },
        noCache,
      ),
    );

  /**
   * Calls the other method through an arrow function because that field is assigned further down:
   * a direct reference here would still be undefined when the object is created.
   */
  getSingleServiceDetails = (serviceId: number) => this.getSpecificServiceProduct(serviceId);

  getServiceResources = (serviceId: number, businessUnit: number, onlyMainResourceRequirement?: boolean) =>
    extractList(
      this.get<ServiceResources[]>(path`/products/services/${serviceId}/resources`, {
        businessUnit,
        onlyMainResourceRequirement,
      }),
    );

  /**
   * A value card without a name gets `-` as its name.
   */
  getValueCardProducts = () =>
    withListDefaults(extractList(this.get<ValueCardProduct[]>('/products/valuecards')), { name: '-' });

  getSpecificValueCard = (productId: number) =>
    extractRecord(this.get<ValueCardProduct>(path`/products/valuecards/${productId}`));

  /**
   * The requested id stands in if the response has none.
   */
  getSpecificServiceProduct = async (productId: number) =>
    withDefaults(await extractRecord(this.get<ServiceProduct>(path`/products/services/${productId}`)), {
      id: productId,
    });

  getBookedEventProduct = (productId: number, businessUnit: number) =>
    extractRecord(this.get<EventProduct>(path`/products/events/${productId}`, { businessUnit }));

  getValueCardProductsInAWebCategory = (webCategory: number, businessUnit?: OptionalId) =>
    withListDefaults(extractList(this.get<ValueCardProduct[]>('/products/valuecards', { webCategory, businessUnit })), {
      name: '-',
    });

  getSubscriptionProducts = (
    customerType?: OptionalId,
    customer?: OptionalId,
    businessUnit?: OptionalId,
    webCategory?: OptionalId,
  ) =>
    extractList(
      this.getWithAuthIfCustomer<SubscriptionProduct[]>('/products/subscriptions', {
        customerType,
        customer,
        businessUnit,
        webCategory,
      }),
    );

  /**
   * A `customerType` or `businessUnit` of 0 is left out of the query here, because the query code
   * itself would send a 0. `getSubscriptionProducts` passes both on unchanged.
   */
  getProductAdditionsForASubscription = (
    productId: number,
    customerType?: OptionalId,
    customer?: OptionalId,
    businessUnit?: OptionalId,
  ) =>
    withListDefaults(
      extractList(
        this.getWithAuthIfCustomer<ProductAddition[]>(path`/products/subscriptions/${productId}/additions`, {
          customer,
          customerType: customerType || undefined,
          businessUnit: businessUnit || undefined,
        }),
      ),
      { selectOptions: {} },
      'addition',
    );

  /**
   * Sends no token even if `customer` is given: here the customer is just a query parameter,
   * unlike in `getPriceForEvent`.
   */
  getServiceProductPrice = (
    serviceId: number,
    businessUnit: number,
    start: string,
    customer?: OptionalId,
    resources?: OptionalId,
    quantity?: number,
  ) =>
    extractList(
      this.get<ServicePrice[]>(path`/products/services/${serviceId}/prices`, {
        businessUnit,
        start,
        customer,
        resources,
        quantity,
      }),
    );

  /**
   * Although the path ends in `prices`, the response is read as one amount, not a list.
   */
  getPriceForEvent = (
    productId: number,
    event: number,
    businessUnit: number,
    customer: OptionalId | undefined,
    quantity: number,
  ) =>
    extractRecord(
      this.getWithAuthIfCustomer<Money>(path`/products/events/${productId}/prices`, {
        event,
        customer,
        businessUnit,
        quantity,
      }),
    );
}

export const ProductsService = new ProductsApi();
