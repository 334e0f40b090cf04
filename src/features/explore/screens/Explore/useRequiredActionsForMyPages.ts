import { useCallback, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { afterNextFrame } from '@/foundation/util/afterNextFrame';
import { useTranslation } from '@/foundation/util/translator';
import { getMessageForRequiredActionsPrompt, getScreenForRequiredActions } from '../../rules/requiredActionsPrompt';
import { useLoadRequiredActionsInMyPages } from '../../useLoadRequiredActionsInMyPages';

/** Loads what the member still has to do, such as signing a contract. Returns whether the banner about it is visible,
 * the banner's text, and its press handler. A press also hides the banner until the next login. */
export function useRequiredActionsForMyPages() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const actions = useAppSelector((state) => state.payment.requiredActionsForMyPages, shallowEqual);
  const [isHidden, setIsHidden] = useState(false);
  const loadRequiredActions = useLoadRequiredActionsInMyPages();

  // Runs again after a login, because `loadRequiredActions` changes then.
  useEffect(() => {
    setIsHidden(false);
    return afterNextFrame(loadRequiredActions);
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
