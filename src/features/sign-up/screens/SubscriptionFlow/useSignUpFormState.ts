import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { forgetApplicant } from '@/features/accounts/store/subscription/actions';
import { resetCreatedOrder } from '@/features/commerce/store/orders/actions';
import { useAppDispatch } from '@/foundation/store/hooks';
import type { ChosenAddition } from '../../rules/additions';
import { cancelSignUpOperations } from '../../store/joining/queueSignUpOperation';
import { clearDirectDebitDetails, type PbsConsentInfo } from '../../store/payment/actions';

/** Holds the data that one step enters and another one needs. `purchaseKey` stands for the selected facility,
 * membership and customer type. When it changes, or when the sign-up closes, all entered data is cleared, also in the
 * store. */
export function useSignUpFormState(purchaseKey: string) {
  const dispatch = useAppDispatch();
  const [additions, setAdditions] = useState<ChosenAddition[] | null>(null);
  const [alreadyHavePbsConsent, setAlreadyHavePbsConsent] = useState(false);
  const [pbsConsentInfo, setPbsConsentInfo] = useState<PbsConsentInfo | null>(null);
  const [resetForKey, setResetForKey] = useState<string>();

  const resetSignUp = useCallback(() => {
    cancelSignUpOperations();
    dispatch(clearDirectDebitDetails());
    dispatch(resetCreatedOrder());
    dispatch(forgetApplicant());
  }, [dispatch]);
  // Returns `resetSignUp` instead of calling it, so that it runs when the sign-up closes.
  useEffect(() => resetSignUp, [resetSignUp]);

  // A layout effect, so that the page doesn't flash: the steps stay hidden until it has run.
  useLayoutEffect(() => {
    setAdditions(null);
    setAlreadyHavePbsConsent(false);
    setPbsConsentInfo(null);
    resetSignUp();
    setResetForKey(purchaseKey);
  }, [resetSignUp, purchaseKey]);

  return {
    /** False until the data of the previous key has been cleared. */
    isReady: resetForKey === purchaseKey,
    additions,
    setAdditions,
    alreadyHavePbsConsent,
    setAlreadyHavePbsConsent,
    pbsConsentInfo,
    setPbsConsentInfo,
  };
}
