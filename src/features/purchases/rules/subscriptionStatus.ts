import type { CustomerSubscription, SubscriptionAction } from '@/foundation/models/records';
import type { TranslationKey } from '@/translations/tables';

export type SubscriptionDisplayStatus = 'ACTION REQUIRED' | 'ACTIVE' | 'FROZEN' | 'CANCELLED';

/** In the order in which the member is shown them. */
const groups: { status: SubscriptionDisplayStatus; title: TranslationKey }[] = [
  { status: 'ACTION REQUIRED', title: 'subscription:actionRequired' },
  { status: 'ACTIVE', title: 'subscription:activeSubscriptions' },
  { status: 'FROZEN', title: 'subscription:frozenSubscriptions' },
  { status: 'CANCELLED', title: 'subscription:cancelSubscriptions' },
];
const requiredActions: SubscriptionAction[] = ['SIGN_CONTRACT', 'CREATE_DIRECTDEBITCONSENT_NO'];

type Facts = Partial<Pick<CustomerSubscription, 'statuses' | 'actions'>>;

export const getSubscriptionStatus = ({ statuses = [], actions = [] }: Facts): SubscriptionDisplayStatus => {
  const has = (wanted: string) => statuses.some(({ code }) => code === wanted);
  if (has('TERMINATED')) return 'CANCELLED';
  if (has('FROZEN')) return 'FROZEN';
  return actions.some((action) => requiredActions.includes(action)) ? 'ACTION REQUIRED' : 'ACTIVE';
};

/** What needs the member comes first; a group without subscriptions is left out. */
export const groupSubscriptions = <Subscription extends Facts>(subscriptions: Subscription[]) =>
  groups
    .map((group) => ({
      ...group,
      data: subscriptions.filter((subscription) => getSubscriptionStatus(subscription) === group.status),
    }))
    .filter(({ data }) => data.length > 0);
