import { useEffect, useRef, useState } from 'react';
import type { AutogiroConsent } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { type ErrorMessage, getFieldErrorMessageOrGenericErrorMessage, ownError } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import {
  clearBankLookupDetailsForMyPaymentDetails,
  clearUpdatingSwedishDirectDebitInfoInPaymentDetails,
} from '../../store/payment/actions';
import {
  lookupBankForMyPaymentDetails,
  updateSwedishDirectDebitConsentInMyPayamentDetails,
} from '../../store/payment/operations';
import { isClearingNumber } from '../BankDetails/useBankLookup';

const toastPlace = { bottom: 50 };
const noSuchBank = ownError('CLEARINGNUMBER_INVALID');

/** Lets the member name another account for one of the Swedish consents, in its place in the list. */
export function useAccountChange() {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const consents = useAppSelector((state) => state.customer.autogiroConsents);
  const bank = useAppSelector((state) => state.payment.bankDetailsForMyPages);
  const isLookingUp = useAppSelector((state) => state.payment.loadingBankDetailsForMyPages) ?? false;
  const lookupError = useAppSelector((state) => state.payment.errorLoadingBankDetailsForMyPages);
  const isSaving = useAppSelector((state) => state.payment.updatingAutogiroConsentInMyPages) ?? false;
  const savingError = useAppSelector((state) => state.payment.errorUpdatingAutogiroConsentInMyPages);
  const [consentId, setConsentId] = useState<number>();
  const [account, setAccount] = useState<AutogiroConsent['bankAccount']>();

  /** What was found for one consent is nothing to the next. */
  const shownId = useRef<number>(undefined);
  useEffect(() => {
    shownId.current = consentId;
    return () => {
      shownId.current = undefined;
      dispatch(clearBankLookupDetailsForMyPaymentDetails());
      dispatch(clearUpdatingSwedishDirectDebitInfoInPaymentDetails());
    };
  }, [dispatch, consentId]);

  const getMessage = (field: string, error: ErrorMessage | null) =>
    getFieldErrorMessageOrGenericErrorMessage(field, error?.code, error?.options, error?.fieldErrors, t);

  const save = useOneAtATime(async () => {
    const consent = consents.find(({ id }) => id === consentId);
    if (!customerId || !consent || !account) return;
    const isSameBank = account.clearingNumber === consent.bankAccount?.clearingNumber;
    const bankAccount = isSameBank ? { ...account, bankName: consent.bankAccount.bankName } : account;
    const changed = { ...consent, bankAccount };
    const { error } = await dispatch(
      updateSwedishDirectDebitConsentInMyPayamentDetails(customerId, consent.id, changed),
    );
    if (!error) showToast(t('profilePage:successfullyUpdatedTheDetails'), 'success', toastPlace);
    else if (shownId.current !== consent.id) showToast(t('profilePage:updatingDetailsFailed'), 'error', toastPlace);
  });

  return {
    consentId,
    open: setConsentId,
    close: () => {
      setConsentId(undefined);
      setAccount(undefined);
    },
    canSave: Boolean(account) && !isSaving,
    save,
    form: {
      lookedUpBankName: bank?.bankName,
      updatingConsent: isSaving,
      validatingClearingNumber: isLookingUp,
      clearingFieldErrorMessage: getMessage('bankClearing', bank?.status === 'NOT_FOUND' ? noSuchBank : lookupError),
      accountNumberFieldErrorMessage: getMessage('bankAccount', savingError),
      onUpdateClearingNumber: (clearingNumber: string) => {
        if (isClearingNumber(clearingNumber)) void dispatch(lookupBankForMyPaymentDetails(clearingNumber));
        else dispatch(clearBankLookupDetailsForMyPaymentDetails());
      },
      onChangeSubmittableValues: setAccount,
    },
  };
}
