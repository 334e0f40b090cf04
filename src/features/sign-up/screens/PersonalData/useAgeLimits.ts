import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { getAgeLimits } from '../../rules/getBirthDateError';
import { useAskedCustomerType } from '../../useCustomerType';

/** How old somebody has to be, and may be. An account alone asks for no more than the club does of everybody. */
export function useAgeLimits(isAccountOnly: boolean) {
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const subscription = useAppSelector((state) => state.subscription.selectedSubscription);
  const customerType = useAskedCustomerType();
  const registerCustomerMinAge = useSetting('registerCustomerMinAge', facilityId);
  const signAutogiroMinAge = useSetting('signAutogiroMinAge', facilityId);
  const youthMaxAge = useSetting('youthMaxAge', facilityId);
  return isAccountOnly
    ? { minAge: registerCustomerMinAge }
    : getAgeLimits(subscription, customerType, { registerCustomerMinAge, signAutogiroMinAge, youthMaxAge });
}
