import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { getAgeLimits } from '../../rules/getBirthDateError';
import { useFilteredCustomerType } from '../../useCustomerType';

/** Returns the minimum and maximum age of the applicant. The limits of a membership don't count if only an account is
 * created. */
export function useAgeLimits(isAccountOnly: boolean) {
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const subscription = useAppSelector((state) => state.subscription.selectedSubscription);
  const customerType = useFilteredCustomerType();
  const registerCustomerMinAge = useSetting('registerCustomerMinAge', facilityId);
  const signAutogiroMinAge = useSetting('signAutogiroMinAge', facilityId);
  const youthMaxAge = useSetting('youthMaxAge', facilityId);
  return isAccountOnly
    ? { minAge: registerCustomerMinAge }
    : getAgeLimits(subscription, customerType, { registerCustomerMinAge, signAutogiroMinAge, youthMaxAge });
}
