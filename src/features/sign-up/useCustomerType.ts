import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { getCustomerType } from './rules/filters';

/** As what kind of customer somebody joins: the one whose memberships were asked for. A filter that was only looked at
 * makes nobody a youth. */
export function useCustomerType() {
  const asked = useRouteParams('Subscription').selectedCustomerType;
  const isFiltered = useAppSelector((state) => Boolean(state.subscription.selectedCustomerType));
  return getCustomerType(isFiltered ? asked : null);
}
