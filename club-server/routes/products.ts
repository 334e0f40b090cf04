/*
 * Defines the routes that list products, return a single product, and calculate prices. Four kinds
 * of product share the handlers made by `listProducts` and `getProduct`, while subscriptions have
 * a list of their own because it also depends on the customer type. Lists are first reduced to
 * what is on sale, and then each product gets the prices of the requested facility. The price
 * routes instead calculate an amount for a facility and a quantity.
 */
import { loginOptional, noLogin } from '../core/access';
import { count, number, optional, parseFields } from '../core/parseFields';
import { get, type Route, type RouteRequest } from '../core/router';
import { getProductsOnSale, withLocalPrices } from '../rules/onSale';
import { getPriceAtFacility } from '../rules/prices';
import { getProductOfKind, type ProductKind } from '../rules/productKinds';
import { canBuySubscription } from '../rules/subscriptionItems';

/**
 * Shared by the lists, the single products and the additions, so that they read the facility from
 * the same query parameter. Both filters may be absent.
 */
const filterFields = { businessUnit: optional(number), webCategory: optional(number) };

/** Creates the handler of a route that returns all products of a kind, or those of a facility or web category. */
const listProducts =
  (kind: ProductKind) =>
  ({ club, query }: Pick<RouteRequest, 'club' | 'query'>) => {
    // Parsed once, because the facility is used twice: to choose the products and to set their
    // prices.
    const filters = parseFields(query, filterFields);
    return getProductsOnSale(club, kind, filters).map((product) =>
      withLocalPrices(club, filters.businessUnit, product),
    );
  };

/** Creates the handler of a route that returns a single product. */
const getProduct =
  (kind: ProductKind) =>
  ({ club, query, params }: Pick<RouteRequest, 'club' | 'query'> & { params: { product: number } }) =>
    withLocalPrices(club, parseFields(query, filterFields).businessUnit, getProductOfKind(club, kind, params.product));

/**
 * Each handler is created once, when the module loads, with its kind of product fixed. The kind
 * has to match the path, since nothing else ties the two together.
 */
const catalogueRoutes: Route[] = [
  get('/products/groupactivities', loginOptional, listProducts('GROUP_ACTIVITY')),
  get('/products/groupactivities/{product}', loginOptional, getProduct('GROUP_ACTIVITY')),
  get('/products/services', noLogin, listProducts('SERVICE')),
  get('/products/services/{product}', noLogin, getProduct('SERVICE')),
  get('/products/events', noLogin, listProducts('EVENT')),
  get('/products/events/{product}', noLogin, getProduct('EVENT')),
  get('/products/valuecards', noLogin, listProducts('VALUE_CARD')),
  get('/products/valuecards/{product}', noLogin, getProduct('VALUE_CARD')),
];

const subscriptionRoutes: Route[] = [
  get('/products/subscriptions', loginOptional, ({ club, member, query }) => {
    const filters = parseFields(query, { ...filterFields, customerType: optional(number) });
    // The type of a logged-in member takes precedence over the query, so a member of type 1 who
    // asks for `customerType=2` still gets the list for type 1. The query counts only for guests,
    // and without either the value stays undefined.
    const customerType = member?.customerType.id ?? filters.customerType;
    // Without a customer type, the list includes subscriptions that the customer can't buy, because the app also needs
    // the descriptions of subscriptions that members already have.
    return getProductsOnSale(club, 'SUBSCRIPTION', filters)
      .filter(
        (product) => customerType === undefined || canBuySubscription(product, { memberId: member?.id, customerType }),
      )
      .map((product) => withLocalPrices(club, filters.businessUnit, product));
  }),
  get('/products/subscriptions/{product}/additions', loginOptional, ({ club, params, query }) => {
    const { businessUnit } = parseFields(query, filterFields);
    // Looks up the product as a subscription and uses the id of the result, so the additions below
    // are matched against a subscription and not against just any product.
    const { id } = getProductOfKind(club, 'SUBSCRIPTION', params.product);
    // Takes `subscription` out of each offer, so the link to the parent product isn't part of the
    // response, and replaces `addition` with a copy that has local prices. The other fields of the
    // offer are passed on unchanged.
    return club.records.additions
      .where(({ subscription }) => subscription === id)
      .map(({ subscription, addition, ...offer }) => ({
        ...offer,
        addition: withLocalPrices(club, businessUnit, addition),
      }));
  }),
];

const priceRoutes: Route[] = [
  get('/products/services/{product}/prices', noLogin, ({ club, params, query }) => {
    // The facility is mandatory here, unlike in `filterFields`, because the price is calculated
    // for a facility. The quantity may be left out and is then passed on as undefined.
    const { businessUnit, quantity } = parseFields(query, { businessUnit: number, quantity: optional(count) });
    // The response is a list with one entry, whereas the route for events below returns the price
    // by itself.
    return [
      {
        incVat: getPriceAtFacility(
          club,
          businessUnit,
          getProductOfKind(club, 'SERVICE', params.product).price,
          quantity,
        ),
      },
    ];
  }),
  get('/products/events/{product}/prices', loginOptional, ({ club, query }) => {
    // The price belongs to the event in the query, not to the product in the path, which this
    // handler doesn't read. For example, `/products/events/402/prices?event=502` uses the price of
    // event 502. The quantity is mandatory, unlike for services.
    const { event, businessUnit, quantity } = parseFields(query, {
      event: number,
      businessUnit: number,
      quantity: count,
    });
    return getPriceAtFacility(club, businessUnit, club.records.events.get(event).price, quantity);
  }),
];

/**
 * The only export: a route added to one of the three lists is included without a change here.
 */
export const productsRoutes: Route[] = [...catalogueRoutes, ...subscriptionRoutes, ...priceRoutes];
