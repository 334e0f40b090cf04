import type { SubscriptionAction } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { StoredOrder, StoredSubscription } from '../records';
import { findAvtalegiro } from './avtalegiro';
import { getProductOfKind } from './productKinds';
import { createSignatureCase, getOrderContracts } from './signing';

/** Returns a contract that was created before the payment and has no subscription yet, if there is one. Otherwise
 * creates a contract, but only for Swedish direct debit, because other subscriptions don't need one. */
function findOrCreateContract(club: Club, { id }: StoredOrder, owner: number, debitMethod: string) {
  const contract = getOrderContracts(club, id).find(({ subscription }) => subscription === undefined);
  if (contract || debitMethod !== 'DIRECT_DEBIT_SE') return contract;
  return createSignatureCase(club, owner, { order: { id } });
}

/** Creates the subscriptions that were ordered. They start today. */
export function startSubscriptions(club: Club, order: StoredOrder, owner: number) {
  const { subscriptions } = club.records;
  for (const { product, price, boundUntil, initialPaymentPeriod, payRecurring } of order.subscriptionItems) {
    const id = subscriptions.nextId();
    const { debitMethod } = getProductOfKind(club, 'SUBSCRIPTION', product.id);
    const contract = findOrCreateContract(club, order, owner, debitMethod);
    if (contract) contract.subscription = id;
    // What the member still has to do: the app offers these actions in the subscription's menu.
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

/** Removes the action for creating an Avtalegiro consent if the member already has one. */
export function withOpenActions(club: Club, subscription: StoredSubscription): StoredSubscription {
  const { owner, businessUnit, actions } = subscription;
  const companyId = club.records.facilities.get(businessUnit.id).company.id;
  if (!findAvtalegiro(club, owner, companyId)) return subscription;
  return { ...subscription, actions: actions.filter((action) => action !== 'CREATE_DIRECTDEBITCONSENT_NO') };
}
