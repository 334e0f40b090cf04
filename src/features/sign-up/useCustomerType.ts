import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import { CustomerTypes } from '@/foundation/config/enums';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { getFilteredId } from './rules/filters';

/** Returns the id of the customer type that the list of memberships is filtered by, if any. Takes it from the route,
 * because the store also holds choices that haven't been applied yet. If the store holds none, the filter has been
 * reset. */
export function useFilteredCustomerType() {
  const routeFilter = useRouteParams('Subscription').selectedCustomerType;
  const isFiltered = useAppSelector((state) => Boolean(state.subscription.selectedCustomerType));
  return isFiltered ? getFilteredId(routeFilter) : undefined;
}

/** Returns the id of the customer type for the purchase: the one that the memberships are filtered by, otherwise the
 * member's own, otherwise the regular type. */
export function useCustomerType(): number {
  const profileCustomerType = useAppSelector((state) => selectCustomerProfile(state)?.customerType?.id);
  return useFilteredCustomerType() ?? profileCustomerType ?? CustomerTypes.REGULAR;
}
