import { SubscriptionAction } from '@/foundation/config/enums';
import type { CustomerSubscription } from '@/foundation/models/records';
import { getSubscriptionMenu } from './subscriptionMenu';
import { groupSubscriptions } from './subscriptionStatus';

const certificate: CustomerSubscription['actions'] = ['CREATE_PAYMENT_CERTIFICATE'];

it('shows first what needs the member, and a terminated subscription last, frozen or not', () => {
  const [terminated, frozen] = [{ code: 'TERMINATED' }, { code: 'FROZEN' }];
  const sign: CustomerSubscription['actions'] = ['SIGN_CONTRACT'];
  const subscriptions = [
    { id: 1, statuses: [frozen, terminated] },
    { id: 2, statuses: [frozen], actions: sign },
    { id: 3, actions: certificate },
    { id: 4, statuses: [], actions: sign },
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
  beforeAll(() => jest.useFakeTimers({ now: new Date('2027-03-02T00:30:00') }));
  afterAll(() => jest.useRealTimers());

  it.each([
    { start: '2027-03-01', actions: certificate, menu: [SubscriptionAction.CREATE_PAYMENT_CERTIFICATE] },
    { start: undefined, actions: certificate, menu: [SubscriptionAction.CREATE_PAYMENT_CERTIFICATE] },
    { start: '2027-03-02', actions: certificate, menu: [] },
    { start: '2027-03-01', actions: [], menu: [] },
    {
      start: '2027-03-02',
      actions: ['SIGN_CONTRACT' as const, 'CREATE_DIRECTDEBITCONSENT_NO' as const],
      menu: [SubscriptionAction.CREATE_AVTALEGIRO_CONSENT, SubscriptionAction.SIGN],
    },
  ])('holds $menu for $actions from $start', ({ menu, ...subscription }) => {
    expect(getSubscriptionMenu(subscription).map(({ id }) => id)).toEqual(menu);
  });
});
