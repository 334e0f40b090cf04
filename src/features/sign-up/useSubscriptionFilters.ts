/*
 * Builds the descriptions of the membership filters from the store, with translated texts, sorted
 * options and the current choice. Each `select` turns the chosen option back into the form that
 * the store keeps and dispatches it, after which the selectors give the new choice as `selected`.
 * Customer types and categories are stored as whole records, a payment plan as a key and a value.
 * Filters that don't apply are removed at the end, once all have been built.
 */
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

/**
 * The id is a number or a string because payment plans are identified by keys such as OTP.
 */
export type FilterOption = { id: number | string; name: string; description?: string };
export type SubscriptionFilter = {
  name: SubscriptionFilterName;
  title: string;
  note?: string;
  icon: IconName;
  caption: string;
  selected?: FilterOption;
  /** The first option shows all memberships. */
  options: FilterOption[];
  /** Null removes the filter. */
  select: (option: FilterOption | null) => void;
};

/** The server's name for the customer type that has a maximum age. */
const YOUTH = 'Youth';

/** Returns the filters for the list of memberships. Leaves out filters without options, and the category filter for
 * members. */
export function useSubscriptionFilters(): SubscriptionFilter[] {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { compareFacilityNames: compareNames } = useCompareStrings();
  const isMember = useAppSelector((state) => Boolean(state.auth.customerId));
  const selectedBusinessUnit = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const selectedCustomerType = useAppSelector((state) => state.subscription.selectedCustomerType);
  const selectedSubscriptionCategory = useAppSelector((state) => state.subscription.selectedSubscriptionCategory);
  const selectedPaymentPlan = useAppSelector((state) => state.subscription.selectedPaymentPlan);
  // The fallback stands outside the selector. Inside, it would return a new array each time, which
  // useAppSelector would take for a change.
  const customerTypes = useAppSelector((state) => state.customer.customerTypes) ?? [];
  const categories = getSubscriptionCategories(useAppSelector((state) => state.webCategories.webCategories));
  // The age limit is looked up for the selected facility, so the description can change with the
  // facility.
  const youthMaxAge = useSetting('youthMaxAge', selectedBusinessUnit?.id);

  const allOption = getAllOption(t('subscription:all'));
  // Finds the full record for an option, which may carry only part of it. Null stays null and
  // removes the filter, and an id that is no longer in the list also gives null. Choosing the
  // first option stores allOption itself, not null.
  const findRecord = (records: Named[], option: FilterOption | null) =>
    option && ([allOption, ...records].find(({ id }) => id === option.id) ?? null);
  // Sorts a copy, because sort works in place and the arrays from the store mustn't be changed.
  const sort = (records: Named[]) => [...records].sort(compareNames);
  // Only the youth type gets a description, and only if a maximum age is set.
  const getDescription = ({ name }: Named) =>
    name === YOUTH && youthMaxAge ? t('subscription:youthCardOptionDescription', { youthMaxAge }) : undefined;

  const filters: SubscriptionFilter[] = [
    {
      name: 'customerType',
      title: t('subscription:selectCustomerType'),
      note: t('subscription:onlyShowSelectedMembershipType'),
      icon: 'users',
      caption: t('subscription:membershipType'),
      selected: selectedCustomerType ?? undefined,
      options: [
        allOption,
        ...sort(customerTypes).map((type) => ({ id: type.id, name: type.name, description: getDescription(type) })),
      ],
      select: (option) => dispatch(setSelectedCustomerType(findRecord(customerTypes, option))),
    },
    {
      name: 'category',
      title: t('subscription:selectSubscriptionCategory'),
      icon: 'clipboard',
      caption: t('subscription:category'),
      selected: selectedSubscriptionCategory ?? undefined,
      options: [allOption, ...sort(categories)],
      select: (option) => dispatch(setSelectedSubscriptionCategory(findRecord(categories, option))),
    },
    {
      name: 'paymentPlan',
      title: t('subscription:selectPaymentPlan'),
      note: t('subscription:onlyShowTheSubscriptionsOnSelectedTime'),
      icon: 'shopping-bag',
      caption: t('subscription:paymentPlan'),
      selected: selectedPaymentPlan ? { id: selectedPaymentPlan.key, name: selectedPaymentPlan.value } : undefined,
      options: [
        { id: 'ALL', name: t('subscription:all') },
        { id: 'OTP', name: t('subscription:oneTimePayment') },
        { id: 'RCP', name: t('subscription:recurringPayment') },
      ],
      // Maps id to key and name to value, the reverse of `selected` above: the option with id OTP
      // is stored with the key OTP and its translated name.
      select: (option) => dispatch(setSelectedPaymentPlan(option && { key: String(option.id), value: option.name })),
    },
  ];
  // The payment plan always stays, since its options are fixed. A member for whom no customer
  // types have been loaded sees just that one.
  return filters.filter(({ name }) => {
    if (name === 'customerType') return customerTypes.length > 0;
    if (name === 'category') return !isMember && categories.length > 0;
    return true;
  });
}
