/*
 * Creates the subscriptions that members already have, in different stages: running, frozen,
 * terminated, and new with a contract to sign. They are built in layers, from `everyDay` through a
 * version for each member to the single record, and later layers replace earlier values.
 */
import type { StoredSubscription } from '../records';
import type { Calendar } from './calendar';
import { toMoney } from './money';

export const createSubscriptions = ({ inMonths, today }: Calendar): StoredSubscription[] => {
  const everyDay = {
    subscriptionProduct: { id: 701, name: 'Every Day' },
    businessUnit: { id: 1, name: 'Apple Yard' },
    price: toMoney(299),
    terminationTime: { numberOf: 1, unit: 'MONTH' },
    statuses: [],
  };
  const annasSubscription = { ...everyDay, owner: 1001, actions: ['CREATE_PAYMENT_CERTIFICATE' as const] };
  // Started two months ago and bound for ten more, which makes the twelve months of the product.
  const nilsSubscription = {
    ...everyDay,
    owner: 1004,
    subscriptionProduct: { id: 706, name: 'Fjord Monthly' },
    price: toMoney(279, 'NOK'),
    start: inMonths(-2),
    boundUntil: inMonths(10),
    actions: ['CREATE_DIRECTDEBITCONSENT_NO' as const],
  };
  // Names and prices are copies of those in the subscription products, so they must change
  // together. The freeze of 9302 began a month ago and lasts two more, so it covers today.
  return [
    { ...annasSubscription, id: 9301, start: inMonths(-8), boundUntil: inMonths(4), debitedUntil: inMonths(1) },
    {
      ...annasSubscription,
      id: 9302,
      subscriptionProduct: { id: 703, name: 'Card Monthly' },
      price: toMoney(329),
      start: inMonths(-14),
      freeze: { period: { start: inMonths(-1), end: inMonths(2) } },
      statuses: [{ code: 'FROZEN' }],
    },
    {
      ...annasSubscription,
      id: 9303,
      subscriptionProduct: { id: 707, name: 'Quarterly' },
      price: toMoney(799),
      start: inMonths(-30),
      debitedUntil: inMonths(1),
      statuses: [{ code: 'TERMINATED' }],
    },
    { ...everyDay, id: 9311, owner: 1002, start: today, boundUntil: inMonths(12), actions: ['SIGN_CONTRACT'] },
    { ...nilsSubscription, id: 9321, businessUnit: { id: 6, name: 'Fern Fjord' } },
    { ...nilsSubscription, id: 9322, businessUnit: { id: 7, name: 'Ginger Inlet' } },
  ];
};
