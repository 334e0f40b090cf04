import { SubscriptionAction } from '@/foundation/config/enums';
import type { CustomerSubscription } from '@/foundation/models/records';
import { getSubscriptionMenu } from './subscriptionMenu';
import { groupSubscriptions } from './subscriptionStatus';

const certificate: CustomerSubscription['actions'] = ['CREATE_PAYMENT_CERTIFICATE'];

it('groups subscriptions by status, with the required actions at the top', () => {
  const [terminated, frozen] = [{ code: 'TERMINATED' }, { code: 'FROZEN' }];
  const signContract: CustomerSubscription['actions'] = ['SIGN_CONTRACT'];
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

describe('the menu of a subscription on 2027-03-02', () => {
  beforeAll(() => jest.useFakeTimers({ now: new Date('2027-03-02T00:30:00') }));
  afterAll(() => jest.useRealTimers());

  it.each([
    { start: '2027-03-01', actions: certificate, entryIds: [SubscriptionAction.CREATE_PAYMENT_CERTIFICATE] },
    { start: undefined, actions: certificate, entryIds: [SubscriptionAction.CREATE_PAYMENT_CERTIFICATE] },
    { start: '2027-03-02', actions: certificate, entryIds: [] },
    { start: '2027-03-01', actions: [], entryIds: [] },
    {
      start: '2027-03-02',
      actions: ['SIGN_CONTRACT' as const, 'CREATE_DIRECTDEBITCONSENT_NO' as const],
      entryIds: [SubscriptionAction.CREATE_AVTALEGIRO_CONSENT, SubscriptionAction.SIGN],
    },
  ])(
    'has the entries $entryIds if the server allows $actions and the subscription starts on $start',
    ({ entryIds, ...subscription }) => {
      expect(getSubscriptionMenu(subscription).map(({ id }) => id)).toEqual(entryIds);
    },
  );
});
