/*
 * Derives one display status from the status codes and available actions of a subscription, and
 * uses it to divide a list into titled groups. The order of the groups comes from `statusGroups`,
 * and the order within a group from the input.
 */
import type { CustomerSubscription, SubscriptionAction } from '@/foundation/models/records';
import type { TranslationKey } from '@/translations/tables';

export type SubscriptionDisplayStatus = 'ACTION REQUIRED' | 'ACTIVE' | 'FROZEN' | 'CANCELLED';

/** The groups of the subscription list, from top to bottom. */
const statusGroups: { status: SubscriptionDisplayStatus; title: TranslationKey }[] = [
  { status: 'ACTION REQUIRED', title: 'subscription:actionRequired' },
  { status: 'ACTIVE', title: 'subscription:activeSubscriptions' },
  { status: 'FROZEN', title: 'subscription:frozenSubscriptions' },
  { status: 'CANCELLED', title: 'subscription:cancelSubscriptions' },
];
/**
 * A subscription needs just one of these to count as requiring an action; other actions leave it
 * active.
 */
const requiredActions: SubscriptionAction[] = ['SIGN_CONTRACT', 'CREATE_DIRECTDEBITCONSENT_NO'];

type SubscriptionFields = Partial<Pick<CustomerSubscription, 'statuses' | 'actions'>>;

/**
 * The order of the checks decides between several matches. A subscription that is both frozen and
 * terminated is cancelled, and a frozen one with a contract to sign stays frozen. Without statuses
 * and actions the result is 'ACTIVE'.
 */
export const getSubscriptionStatus = ({
  statuses = [],
  actions = [],
}: SubscriptionFields): SubscriptionDisplayStatus => {
  const hasStatus = (statusCode: string) => statuses.some(({ code }) => code === statusCode);
  if (hasStatus('TERMINATED')) return 'CANCELLED';
  if (hasStatus('FROZEN')) return 'FROZEN';
  return actions.some((action) => requiredActions.includes(action)) ? 'ACTION REQUIRED' : 'ACTIVE';
};

/** Groups subscriptions by status, starting with the subscriptions that require an action. Leaves out empty groups. */
export const groupSubscriptions = <Subscription extends SubscriptionFields>(subscriptions: Subscription[]) =>
  statusGroups
    .map((group) => ({
      ...group,
      data: subscriptions.filter((subscription) => getSubscriptionStatus(subscription) === group.status),
    }))
    .filter(({ data }) => data.length > 0);
