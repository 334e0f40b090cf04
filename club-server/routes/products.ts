import { guestOrOwn, open } from '../core/access';
import { count, number, optional, read } from '../core/parseFields';
import { get, type Request, type Route } from '../core/router';
import { pricedAt, productsOnSale } from '../rules/onSale';
import { priceAt } from '../rules/prices';
import { type Kind, productOf } from '../rules/productKinds';
import { mayBuy } from '../rules/subscriptionItems';

const shelf = { businessUnit: optional(number), webCategory: optional(number) };

const list =
  (kind: Kind) =>
  ({ club, query }: Pick<Request, 'club' | 'query'>) => {
    const asked = read(query, shelf);
    return productsOnSale(club, kind, asked).map((product) => pricedAt(club, asked.businessUnit, product));
  };

const one =
  (kind: Kind) =>
  ({ club, query, params }: Pick<Request, 'club' | 'query'> & { params: { product: number } }) =>
    pricedAt(club, read(query, shelf).businessUnit, productOf(club, kind, params.product));

const catalogue: Route[] = [
  get('/products/groupactivities', guestOrOwn, list('GROUP_ACTIVITY')),
  get('/products/groupactivities/{product}', guestOrOwn, one('GROUP_ACTIVITY')),
  get('/products/services', open, list('SERVICE')),
  get('/products/services/{product}', open, one('SERVICE')),
  get('/products/events', open, list('EVENT')),
  get('/products/events/{product}', open, one('EVENT')),
  get('/products/valuecards', open, list('VALUE_CARD')),
  get('/products/valuecards/{product}', open, one('VALUE_CARD')),
];

const subscriptions: Route[] = [
  get('/products/subscriptions', guestOrOwn, ({ club, member, query }) => {
    const asked = read(query, { ...shelf, customerType: optional(number) });
    const customerType = member?.customerType.id ?? asked.customerType;
    // Without a buyer the app wants to know all that there is, to describe what members have.
    return productsOnSale(club, 'SUBSCRIPTION', asked)
      .filter((product) => customerType === undefined || mayBuy(product, { member: member?.id, customerType }))
      .map((product) => pricedAt(club, asked.businessUnit, product));
  }),
  get('/products/subscriptions/{product}/additions', guestOrOwn, ({ club, params, query }) => {
    const { businessUnit } = read(query, shelf);
    const { id } = productOf(club, 'SUBSCRIPTION', params.product);
    return club.records.additions
      .where(({ subscription }) => subscription === id)
      .map(({ subscription, addition, ...offer }) => ({ ...offer, addition: pricedAt(club, businessUnit, addition) }));
  }),
];

const prices: Route[] = [
  get('/products/services/{product}/prices', open, ({ club, params, query }) => {
    const { businessUnit, quantity } = read(query, { businessUnit: number, quantity: optional(count) });
    return [{ incVat: priceAt(club, businessUnit, productOf(club, 'SERVICE', params.product).price, quantity) }];
  }),
  get('/products/events/{product}/prices', guestOrOwn, ({ club, query }) => {
    const { event, businessUnit, quantity } = read(query, { event: number, businessUnit: number, quantity: count });
    return priceAt(club, businessUnit, club.records.events.get(event).price, quantity);
  }),
];

export const productsRoutes: Route[] = [...catalogue, ...subscriptions, ...prices];
