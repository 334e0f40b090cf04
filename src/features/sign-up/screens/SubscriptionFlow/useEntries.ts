import { useLayoutEffect, useState } from 'react';
import { clearIDontHaveSSN, clearPersonalData } from '@/features/accounts/store/subscription/actions';
import { resetCreatedOrder } from '@/features/commerce/store/orders/actions';
import { useAppDispatch } from '@/foundation/store/hooks';
import type { ChosenAddition } from '../../rules/additions';
import { clearDirectDebitDetails, type PbsConsentInfo } from '../../store/payment/actions';

/** What one page leaves for a later one. All of it, also what lies in the store, belongs to one `choice` of facility,
 * membership and customer type: with another one everybody starts anew, before the next page is drawn. */
export function useEntries(choice: string) {
  const dispatch = useAppDispatch();
  const [additions, setAdditions] = useState<ChosenAddition[]>([]);
  const [alreadyHavePbsConsent, setAlreadyHavePbsConsent] = useState(false);
  const [pbsConsentInfo, setPbsConsentInfo] = useState<PbsConsentInfo | null>(null);
  const [emptiedFor, setEmptiedFor] = useState<string>();

  useLayoutEffect(() => {
    setAdditions([]);
    setAlreadyHavePbsConsent(false);
    setPbsConsentInfo(null);
    dispatch(clearDirectDebitDetails());
    dispatch(resetCreatedOrder());
    dispatch(clearPersonalData());
    dispatch(clearIDontHaveSSN());
    setEmptiedFor(choice);
  }, [dispatch, choice]);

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
