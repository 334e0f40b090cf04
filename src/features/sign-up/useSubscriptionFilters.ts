import {
  setSelectedCustomerType,
  setSelectedPaymentPlan,
  setSelectedSubscriptionCategory,
} from '@/features/accounts/store/subscription/actions';
import type { Named } from '@/foundation/models/records';
import type { SubscriptionFilterName } from '@/foundation/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import type { IconName } from '@/ui-kit/pictures/Icon/Icon';
import { useCompareStrings } from '@/ui-kit/rules/useCompareStrings';
import { getAllOption, getSubscriptionCategories } from './rules/filters';

export type FilterOption = { id: number | string; name: string; description?: string };
export type SubscriptionFilter = {
  name: SubscriptionFilterName;
  title: string;
  note?: string;
  icon: IconName;
  caption: string;
  chosen?: FilterOption;
  /** The first one lets everything through. */
  options: FilterOption[];
  /** Nothing takes the filter away. */
  choose: (option: FilterOption | null) => void;
};

/** How the club itself names the type that has an upper age. */
const YOUTH = 'Youth';

/** What narrows the list of memberships, and what each filter has to choose from. A member's own club decides the
 * category. */
export function useSubscriptionFilters(): SubscriptionFilter[] {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { compareFacilityNames: compareNames } = useCompareStrings();
  const isMember = useAppSelector((state) => Boolean(state.auth.customerId));
  const selectedBusinessUnit = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const selectedCustomerType = useAppSelector((state) => state.subscription.selectedCustomerType);
  const selectedSubscriptionCategory = useAppSelector((state) => state.subscription.selectedSubscriptionCategory);
  const selectedPaymentPlan = useAppSelector((state) => state.subscription.selectedPaymentPlan);
  const customerTypes = useAppSelector((state) => state.customer.customerTypes) ?? [];
  const categories = getSubscriptionCategories(useAppSelector((state) => state.webCategories.webCategories));
  const youthMaxAge = useSetting('youthMaxAge', selectedBusinessUnit?.id);

  const all = getAllOption(t('subscription:all'));
  const find = (records: Named[], option: FilterOption | null) =>
    option && ([all, ...records].find(({ id }) => id === option.id) ?? null);
  const sort = (records: Named[]) => [...records].sort(compareNames);
  const describe = ({ name }: Named) =>
    name === YOUTH && youthMaxAge ? t('subscription:youthCardOptionDescription', { youthMaxAge }) : undefined;

  const filters: SubscriptionFilter[] = [
    {
      name: 'customerType',
      title: t('subscription:selectCustomerType'),
      note: t('subscription:onlyShowSelectedMembershipType'),
      icon: 'users',
      caption: t('subscription:membershipType'),
      chosen: selectedCustomerType ?? undefined,
      options: [
        all,
        ...sort(customerTypes).map((type) => ({ id: type.id, name: type.name, description: describe(type) })),
      ],
      choose: (option) => dispatch(setSelectedCustomerType(find(customerTypes, option))),
    },
    {
      name: 'category',
      title: t('subscription:selectSubscriptionCategory'),
      icon: 'clipboard',
      caption: t('subscription:category'),
      chosen: selectedSubscriptionCategory ?? undefined,
      options: [all, ...sort(categories)],
      choose: (option) => dispatch(setSelectedSubscriptionCategory(find(categories, option))),
    },
    {
      name: 'paymentPlan',
      title: t('subscription:selectPaymentPlan'),
      note: t('subscription:onlyShowTheSubscriptionsOnSelectedTime'),
      icon: 'shopping-bag',
      caption: t('subscription:paymentPlan'),
      chosen: selectedPaymentPlan ? { id: selectedPaymentPlan.key, name: selectedPaymentPlan.value } : undefined,
      options: [
        { id: 'ALL', name: t('subscription:all') },
        { id: 'OTP', name: t('subscription:oneTimePayment') },
        { id: 'RCP', name: t('subscription:recurringPayment') },
      ],
      choose: (option) => dispatch(setSelectedPaymentPlan(option && { key: String(option.id), value: option.name })),
    },
  ];
  return filters.filter(({ name }) => {
    if (name === 'customerType') return customerTypes.length > 0;
    return name !== 'category' || (!isMember && categories.length > 0);
  });
}
