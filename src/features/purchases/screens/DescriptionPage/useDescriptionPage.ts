import { useRef, useState } from 'react';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';

/** If the member keeps pressing the button, the error appears at most once in this time. */
const MIN_MS_BETWEEN_ERRORS = 5000;

/** Lets the member select the described item if they are allowed to order it. Reports each change to the previous page
 * through `onPressSelect`. */
export function useDescriptionPage() {
  const { t } = useTranslation('subscription');
  const showToast = useShowToast();
  const { goBack } = useAppNavigation();
  const { selected = false, onPressSelect, ...displayParams } = useRouteParams('DescriptionPage');
  // A copy, because the route's parameters stay the same when the selection changes.
  const [isSelected, setIsSelected] = useState(selected);
  const latestErrorAt = useRef(-Infinity);
  useHardwareBack(goBack);

  const showNotEligibleError = () => {
    if (Date.now() - latestErrorAt.current < MIN_MS_BETWEEN_ERRORS) return;
    latestErrorAt.current = Date.now();
    showToast(t('notEligibleForSubscription'), 'error');
  };
  const toggleSelection = () => {
    if (!onPressSelect) return;
    if (!isSelected && displayParams.item?.allowedToOrder === false) {
      showNotEligibleError();
      return;
    }
    onPressSelect(!isSelected);
    setIsSelected(!isSelected);
  };
  return { ...displayParams, isSelected, toggleSelection, goBack };
}
