import type { SubscriptionAction } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { StoredOrder, StoredSubscription } from '../records';
import { avtalegiroWith } from './avtalegiro';
import { productOf } from './productKinds';
import { contractsOf, openSignatureCase } from './signing';

/** Its contract may have been signed before. One that is debited from a Swedish account never goes without. */
function contractFor(club: Club, { id }: StoredOrder, owner: number, debitMethod: string) {
  const contract = contractsOf(club, id).find(({ subscription }) => subscription === undefined);
  if (contract || debitMethod !== 'DIRECT_DEBIT_SE') return contract;
  return openSignatureCase(club, owner, { order: { id } });
}

/** What was ordered begins today. */
export function startSubscriptions(club: Club, order: StoredOrder, owner: number) {
  const { subscriptions } = club.records;
  for (const { product, price, boundUntil, initialPaymentPeriod, payRecurring } of order.subscriptionItems) {
    const id = subscriptions.nextId();
    const { debitMethod } = productOf(club, 'SUBSCRIPTION', product.id);
    const contract = contractFor(club, order, owner, debitMethod);
    if (contract) contract.subscription = id;
    const actions: SubscriptionAction[] = [];
    if (contract?.signed === false) actions.push('SIGN_CONTRACT');
    if (debitMethod === 'DIRECT_DEBIT_NO') actions.push('CREATE_DIRECTDEBITCONSENT_NO');
    subscriptions.add({
      id,
      owner,
      subscriptionProduct: product,
      businessUnit: order.businessUnit,
      start: club.clock.today(),
      boundUntil,
      debitedUntil: initialPaymentPeriod?.end,
      price: payRecurring?.price ?? price,
      terminationTime: { numberOf: 1, unit: 'MONTH' },
      statuses: [],
      actions,
    });
  }
}

/** Nobody is asked for a direct debit consent that is there already. */
export function shownSubscription(club: Club, subscription: StoredSubscription): StoredSubscription {
  const { owner, businessUnit, actions } = subscription;
  const company = club.records.facilities.get(businessUnit.id).company.id;
  if (!avtalegiroWith(club, owner, company)) return subscription;
  return { ...subscription, actions: actions.filter((action) => action !== 'CREATE_DIRECTDEBITCONSENT_NO') };
}
