import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { selectCustomerProfile } from '../../store/customer/selectors';

/** Disables the back key, because the previous page would show the last question again. */
const ignoreBack = () => {};

export function useOnboardingCompleted() {
  const { popToTop } = useAppNavigation();
  const { filtered } = useRouteParams('OnboardingCompleted');
  const returnHome = useReturnHome();
  useHardwareBack(ignoreBack);
  return {
    profile: useAppSelector(selectCustomerProfile) ?? undefined,
    showCustomerImage: Boolean(useSetting('showCustomerImage')),
    /** With `filtered`, the member came from the profile page to answer the remaining questions, and returns there. */
    finish: filtered ? popToTop : returnHome,
  };
}
