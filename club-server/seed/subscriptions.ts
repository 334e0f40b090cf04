import type { StoredSubscription } from '../records';
import type { Calendar } from './calendar';
import { kronor } from './money';

export const subscriptions = ({ month, today }: Calendar): StoredSubscription[] => {
  const everyDay = {
    subscriptionProduct: { id: 701, name: 'Every Day' },
    businessUnit: { id: 1, name: 'Apple Yard' },
    price: kronor(299),
    terminationTime: { numberOf: 1, unit: 'MONTH' },
    statuses: [],
  };
  const annas = { ...everyDay, owner: 1001, actions: ['CREATE_PAYMENT_CERTIFICATE' as const] };
  const nils = {
    ...everyDay,
    owner: 1004,
    subscriptionProduct: { id: 706, name: 'Fjord Monthly' },
    price: kronor(279, 'NOK'),
    start: month(-2),
    boundUntil: month(10),
    actions: ['CREATE_DIRECTDEBITCONSENT_NO' as const],
  };
  return [
    { ...annas, id: 9301, start: month(-8), boundUntil: month(4), debitedUntil: month(1) },
    {
      ...annas,
      id: 9302,
      subscriptionProduct: { id: 703, name: 'Card Monthly' },
      price: kronor(329),
      start: month(-14),
      freeze: { period: { start: month(-1), end: month(2) } },
      statuses: [{ code: 'FROZEN' }],
    },
    {
      ...annas,
      id: 9303,
      subscriptionProduct: { id: 707, name: 'Quarterly' },
      price: kronor(799),
      start: month(-30),
      debitedUntil: month(1),
      statuses: [{ code: 'TERMINATED' }],
    },
    { ...everyDay, id: 9311, owner: 1002, start: today, boundUntil: month(12), actions: ['SIGN_CONTRACT'] },
    { ...nils, id: 9321, businessUnit: { id: 6, name: 'Fern Fjord' } },
    { ...nils, id: 9322, businessUnit: { id: 7, name: 'Ginger Inlet' } },
  ];
};
