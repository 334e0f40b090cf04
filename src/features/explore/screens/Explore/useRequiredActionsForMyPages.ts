import { useCallback, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { afterDrawing } from '@/foundation/util/afterNextFrame';
import { useTranslation } from '@/foundation/util/translator';
import { getMessageForRequiredActionsPrompt, getScreenForRequiredActions } from '../../rules/requiredActionsPrompt';
import { useLoadRequiredActionsInMyPages } from '../../useLoadRequiredActionsInMyPages';

/** Whether the banner shows, its text, and what a press does: it also hides the banner until another member comes. */
export function useRequiredActionsForMyPages() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const actions = useAppSelector((state) => state.payment.requiredActionsForMyPages, shallowEqual);
  const [isHidden, setIsHidden] = useState(false);
  const loadRequiredActions = useLoadRequiredActionsInMyPages();

  useEffect(() => {
    setIsHidden(false);
    return afterDrawing(loadRequiredActions);
  }, [loadRequiredActions]);

  const openRequiredActions = useCallback(() => {
    if (!customerId || actions.length === 0) return;
    navigate(getScreenForRequiredActions(actions));
    setIsHidden(true);
  }, [customerId, actions, navigate]);

  return [
    actions.length > 0 && !isHidden,
    getMessageForRequiredActionsPrompt(actions, t),
    openRequiredActions,
  ] as const;
}
