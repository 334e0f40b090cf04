import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import { CustomerTypes } from '@/foundation/config/enums';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { getFilteredId } from './rules/filters';

/** The kind of customer whose memberships were asked for, if any. A filter that was only looked at makes nobody a youth. */
export function useAskedCustomerType() {
  const asked = useRouteParams('Subscription').selectedCustomerType;
  const isFiltered = useAppSelector((state) => Boolean(state.subscription.selectedCustomerType));
  return isFiltered ? getFilteredId(asked) : undefined;
}

/** As what kind of customer somebody joins. Who does not say it stays what he is. */
export function useCustomerType(): number {
  const own = useAppSelector((state) => selectCustomerProfile(state)?.customerType?.id);
  return useAskedCustomerType() ?? own ?? CustomerTypes.REGULAR;
}
