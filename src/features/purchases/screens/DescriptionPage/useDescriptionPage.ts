import { useRef, useState } from 'react';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';

const MS_BETWEEN_REFUSALS = 5000;

export function useDescriptionPage() {
  const { t } = useTranslation('subscription');
  const showToast = useShowToast();
  const { goBack } = useAppNavigation();
  const { selected = false, onPressSelect, ...shown } = useRouteParams('DescriptionPage');
  const [isSelected, setIsSelected] = useState(selected);
  const refusedAt = useRef(-Infinity);
  useHardwareBack(goBack);

  const refuse = () => {
    if (Date.now() - refusedAt.current < MS_BETWEEN_REFUSALS) return;
    refusedAt.current = Date.now();
    showToast(t('notEligibleForSubscription'), 'error');
  };
  const pressSelect = () => {
    if (!onPressSelect) return;
    if (!isSelected && shown.item?.allowedToOrder === false) {
      refuse();
      return;
    }
    onPressSelect(!isSelected);
    setIsSelected(!isSelected);
  };
  return { ...shown, isSelected, pressSelect, goBack };
}
