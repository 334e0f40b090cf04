import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { selectCustomerProfile } from '../../store/customer/selectors';

/** The one way out is the button: going back would ask the last question again. */
const stay = () => {};

export function useOnboardingCompleted() {
  const { popToTop } = useAppNavigation();
  const { filtered } = useRouteParams('OnboardingCompleted');
  const returnHome = useReturnHome();
  useHardwareBack(stay);
  return {
    profile: useAppSelector(selectCustomerProfile) ?? undefined,
    showCustomerImage: Boolean(useSetting('showCustomerImage')),
    finish: filtered ? popToTop : returnHome,
  };
}
