import { useRef, useState } from 'react';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';

/** Repeated presses don't show the same error again during this time. */
const MIN_MS_BETWEEN_ERRORS = 5000;

export function useDescriptionPage() {
  const { t } = useTranslation('subscription');
  const showToast = useShowToast();
  const { goBack } = useAppNavigation();
  const { selected = false, onPressSelect, ...displayParams } = useRouteParams('DescriptionPage');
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
