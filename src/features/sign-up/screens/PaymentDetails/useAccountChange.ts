/*
 * Tracks which consent has its form open, looks up the bank for the clearing number being typed,
 * and saves the new account. The form reports an account that can be saved through
 * `onChangeSubmittableValues`, which turns on `canSave`, and `save` then sends the whole consent
 * with that account in it. Results of the lookup and of saving live in the store rather than here,
 * so they are cleared whenever the open consent changes and when the screen goes away.
 */
import { useEffect, useRef, useState } from 'react';
import type { AutogiroConsent } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import {
  createErrorMessage,
  type ErrorMessage,
  getFieldErrorMessageOrGenericErrorMessage,
} from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import {
  clearBankLookupDetailsForMyPaymentDetails,
  clearUpdatingSwedishDirectDebitInfoInPaymentDetails,
} from '../../store/payment/actions';
import {
  lookupBankForMyPaymentDetails,
  updateSwedishDirectDebitConsentInMyPayamentDetails,
} from '../../store/payment/operations';
import { hasClearingNumberLength } from '../BankDetails/useBankLookup';

const toastPosition = { bottom: 50 };
/**
 * A lookup that finds no bank is reported as the status NOT_FOUND on the bank details, not through
 * `lookupError`, so the form needs an error of its own for that case.
 */
const unknownBankError = createErrorMessage('CLEARINGNUMBER_INVALID');

/** Lets the member change the bank account of a consent for Swedish direct debit, right in the list. */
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
  /** The new account. Undefined while it can't be saved, because it is incomplete, invalid or unchanged. */
  const [account, setAccount] = useState<AutogiroConsent['bankAccount']>();

  /** The consent whose form is open. If a change fails after its form was closed, a toast shows the error. */
  const openConsentId = useRef<number>(undefined);
  // The cleanup runs before the effect for the next consent, so the ref goes from the old id
  // through undefined to the new one, and stays undefined after unmounting. Clearing the store
  // here keeps the bank name and the errors of one consent out of the form of the next.
  useEffect(() => {
    openConsentId.current = consentId;
    return () => {
      openConsentId.current = undefined;
      dispatch(clearBankLookupDetailsForMyPaymentDetails());
      dispatch(clearUpdatingSwedishDirectDebitInfoInPaymentDetails());
    };
  }, [dispatch, consentId]);

  const getMessage = (field: string, error: ErrorMessage | null) =>
    getFieldErrorMessageOrGenericErrorMessage(field, error?.code, error?.options, error?.fieldErrors, t);

  const save = useIgnoreWhileRunning(async () => {
    // `consent` is fixed before the request starts, so the check after it still compares against
    // the consent that was saved, even if another form has been opened meanwhile.
    const consent = consents.find(({ id }) => id === consentId);
    if (!customerId || !consent || !account) return;
    // With an unchanged clearing number the bank name is taken from the consent. For example, if
    // only the account number changes and the clearing number stays 5001, the stored name is kept;
    // if it becomes 6001, the account goes out as the form reported it.
    const isSameBank = account.clearingNumber === consent.bankAccount?.clearingNumber;
    const bankAccount = isSameBank ? { ...account, bankName: consent.bankAccount.bankName } : account;
    const changedConsent = { ...consent, bankAccount };
    const { error } = await dispatch(
      updateSwedishDirectDebitConsentInMyPayamentDetails(customerId, consent.id, changedConsent),
    );
    // A failure while the same form is still open gets no toast, because `savingError` already
    // shows up in the account number field.
    if (!error) showToast(t('profilePage:successfullyUpdatedTheDetails'), 'success', toastPosition);
    else if (openConsentId.current !== consent.id)
      showToast(t('profilePage:updatingDetailsFailed'), 'error', toastPosition);
  });

  return {
    consentId,
    open: setConsentId,
    // Closing doesn't cancel a save that is running. `open` doesn't reset `account`, so call
    // `close` before opening another consent, or the account typed for the previous one stays
    // ready to save.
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
      clearingFieldErrorMessage: getMessage(
        'bankClearing',
        bank?.status === 'NOT_FOUND' ? unknownBankError : lookupError,
      ),
      accountNumberFieldErrorMessage: getMessage('bankAccount', savingError),
      // An incomplete number clears the last lookup, so a bank name or error for an earlier number
      // disappears as soon as a digit is deleted.
      onUpdateClearingNumber: (clearingNumber: string) => {
        if (hasClearingNumberLength(clearingNumber)) void dispatch(lookupBankForMyPaymentDetails(clearingNumber));
        else dispatch(clearBankLookupDetailsForMyPaymentDetails());
      },
      onChangeSubmittableValues: setAccount,
    },
  };
}
