/*
 * Tests the grouping of subscriptions and the entries of their menu. The grouping depends only on
 * the input, while the certificate entry also depends on today's date, so the clock is fixed just
 * for the menu tests.
 */
import { SubscriptionAction } from '@/foundation/config/enums';
import type { CustomerSubscription } from '@/foundation/models/records';
import { getSubscriptionMenu } from './subscriptionMenu';
import { groupSubscriptions } from './subscriptionStatus';

/**
 * Allows a certificate but requires nothing from the member, so it also serves as the action that
 * leaves a subscription active.
 */
const certificate: CustomerSubscription['actions'] = ['CREATE_PAYMENT_CERTIFICATE'];

it('groups subscriptions by status, with those that require an action at the top', () => {
  const [terminated, frozen] = [{ code: 'TERMINATED' }, { code: 'FROZEN' }];
  const signContract: CustomerSubscription['actions'] = ['SIGN_CONTRACT'];
  // Subscriptions 1 and 2 each match two groups and show which one wins: terminated beats frozen,
  // and frozen beats a required action. Subscription 5 has neither field and tests the defaults.
  const subscriptions = [
    { id: 1, statuses: [frozen, terminated] },
    { id: 2, statuses: [frozen], actions: signContract },
    { id: 3, actions: certificate },
    { id: 4, statuses: [], actions: signContract },
    { id: 5 },
    { id: 6, actions: ['CREATE_DIRECTDEBITCONSENT_NO' as const] },
  ];
  expect(groupSubscriptions(subscriptions).map(({ status, data }) => [status, data.map(({ id }) => id)])).toEqual([
    ['ACTION REQUIRED', [4, 6]],
    ['ACTIVE', [3, 5]],
    ['FROZEN', [2]],
    ['CANCELLED', [1]],
  ]);
});

describe('the menu of a subscription', () => {
  // The time has no zone and is therefore local, half an hour after midnight. Only whole days
  // count: a start on 1 March is before today and gives the entry, while a start on 2 March does
  // not, although that day has already begun.
  beforeAll(() => jest.useFakeTimers({ now: new Date('2027-03-02T00:30:00') }));
  // Restores the real clock so that the fixed date does not reach tests outside this block.
  afterAll(() => jest.useRealTimers());

  // The certificate cases expect an entry only if the feature is enabled in the test setup. The
  // last case lists the actions in the opposite order to the expected entries, because the menu
  // keeps its own order.
  it.each([
    {
      entries: 'a payment certificate',
      situation: 'the subscription started yesterday',
      start: '2027-03-01',
      actions: certificate,
      entryIds: [SubscriptionAction.CREATE_PAYMENT_CERTIFICATE],
    },
    {
      entries: 'a payment certificate',
      situation: 'the start of the subscription is unknown',
      start: undefined,
      actions: certificate,
      entryIds: [SubscriptionAction.CREATE_PAYMENT_CERTIFICATE],
    },
    {
      entries: 'no payment certificate',
      situation: 'the subscription starts today',
      start: '2027-03-02',
      actions: certificate,
      entryIds: [],
    },
    {
      entries: 'no payment certificate',
      situation: 'the server does not allow it',
      start: '2027-03-01',
      actions: [],
      entryIds: [],
    },
    {
      entries: 'direct debit and the signature',
      situation: 'the server requires both',
      start: '2027-03-02',
      actions: ['SIGN_CONTRACT' as const, 'CREATE_DIRECTDEBITCONSENT_NO' as const],
      entryIds: [SubscriptionAction.CREATE_AVTALEGIRO_CONSENT, SubscriptionAction.SIGN],
    },
  ])('offers $entries if $situation', ({ entryIds, ...subscription }) => {
    // `entries` and `situation` stay in `subscription` but have no effect, since the menu reads
    // only `actions` and `start`.
    expect(getSubscriptionMenu(subscription).map(({ id }) => id)).toEqual(entryIds);
  });
});
