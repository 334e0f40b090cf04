import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { forgetApplicant } from '@/features/accounts/store/subscription/actions';
import { resetCreatedOrder } from '@/features/commerce/store/orders/actions';
import { useAppDispatch } from '@/foundation/store/hooks';
import type { ChosenAddition } from '../../rules/additions';
import { stopWaiting } from '../../store/joining/queueSignUpOperation';
import { clearDirectDebitDetails, type PbsConsentInfo } from '../../store/payment/actions';

/** What one page leaves for a later one. All of it, also what lies in the store, belongs to one `choice` of facility,
 * membership and customer type: with another one everybody starts anew, before the next page is drawn. Nothing is left
 * behind, either. */
export function useEntries(choice: string) {
  const dispatch = useAppDispatch();
  const [additions, setAdditions] = useState<ChosenAddition[] | null>(null);
  const [alreadyHavePbsConsent, setAlreadyHavePbsConsent] = useState(false);
  const [pbsConsentInfo, setPbsConsentInfo] = useState<PbsConsentInfo | null>(null);
  const [emptiedFor, setEmptiedFor] = useState<string>();

  const forget = useCallback(() => {
    stopWaiting();
    dispatch(clearDirectDebitDetails());
    dispatch(resetCreatedOrder());
    dispatch(forgetApplicant());
  }, [dispatch]);
  useEffect(() => forget, [forget]);

  useLayoutEffect(() => {
    setAdditions(null);
    setAlreadyHavePbsConsent(false);
    setPbsConsentInfo(null);
    forget();
    setEmptiedFor(choice);
  }, [forget, choice]);

  return {
    areReady: emptiedFor === choice,
    additions,
    setAdditions,
    alreadyHavePbsConsent,
    setAlreadyHavePbsConsent,
    pbsConsentInfo,
    setPbsConsentInfo,
  };
}
