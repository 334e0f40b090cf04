/*
 * Decides which bank account the form shows, and checks it before the next step opens. Typed
 * numbers win over a saved account, which wins over the account of an existing consent. Next first
 * makes sure that the consents are known, then compares the account with them, and asks the server
 * only if something would change. Both requests take time, so a counter tells whether the account
 * is still the one that was submitted. An accepted account is stored before the step changes.
 */
import { useEffect, useRef, useState } from 'react';
import { MAX_DIGITS_OF_CLEARING_NUMBER } from '@/foundation/config/constants';
import type { AutogiroConsent } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { type ErrorMessage, getFieldErrorMessageOrGenericErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { findConsentOfCompany, getConsentChange } from '../../rules/getConsentChange';
import type { StepProps } from '../../rules/steps';
import { updateDirectDebitDetails } from '../../store/payment/actions';
import { fetchExistingDirectDebits, validateDirectDebit } from '../../store/payment/operations';
import { hasClearingNumberLength, useBankLookup } from './useBankLookup';

const MIN_ACCOUNT_DIGITS = 2;
const MAX_ACCOUNT_DIGITS = 10;
const noAccount = { clearingNumber: '', accountNumber: '', bankName: '' };
/** Removes blanks and hyphens first, so that a pasted number doesn't lose its last digits. */
const cleanNumber = (text: string, maxDigits: number) => text.replace(/[\s-]/g, '').slice(0, maxDigits);
type TypedAccount = Pick<typeof noAccount, 'clearingNumber' | 'accountNumber'>;

/** Holds the Swedish bank account from which the fees will be paid. Next lets the server validate it, unless the
 * company already uses this account. */
export function useAutogiroPage({ activeTabIndex, setActiveTabIndex }: StepProps) {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const companyId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.company?.id);
  const debitMethod = useAppSelector((state) => state.subscription.selectedSubscription?.debitMethod);
  const enteredPersonalId = useAppSelector((state) => state.subscription.personalDataFilledValues?.personalIdNumber);
  const profilePersonalId = useAppSelector((state) => state.customer.customerProfile?.ssn);
  const savedAccount = useAppSelector((state) => state.payment.directDebitDetails);
  const consents = useAppSelector((state) => state.payment.directDebits);
  const isLoadingConsents = useAppSelector((state) => state.payment.isFetchingDirectDebits);
  const isValidating = useAppSelector((state) => state.payment.isValidatingDirectDebit);
  /** Undefined until the member types something. After that, accounts that are still loading no longer change the
   * fields. */
  const [typedAccount, setTypedAccount] = useState<TypedAccount>();
  const [validationError, setValidationError] = useState<ErrorMessage>();

  useEffect(() => {
    if (customerId) void dispatch(fetchExistingDirectDebits(customerId));
  }, [dispatch, customerId]);

  // Recomputed on each render, so the fields fill in by themselves once the consents have loaded,
  // as long as nothing has been typed.
  const initialAccount = savedAccount ?? findConsentOfCompany(companyId, consents)?.bankAccount ?? noAccount;
  const { clearingNumber, accountNumber } = typedAccount ?? initialAccount;
  const bank = useBankLookup(clearingNumber);
  // The stored name is only valid for the stored clearing number. With 8327 stored, typing 5001
  // switches to the looked-up name, and typing 8327 again brings the stored name back.
  const bankName = (clearingNumber === initialAccount.clearingNumber && initialAccount.bankName) || bank.bankName || '';
  // Uses `||`, not `??`, so that an empty entered id falls back to the one in the profile.
  const ssn = enteredPersonalId || profilePersonalId || '';

  /** Increased whenever Next is pressed, the account changes or the page closes. A check that started before is then
   * ignored. */
  const latestCheckId = useRef(0);
  useEffect(
    () => () => {
      // Keeps a check that ends after the page has closed from storing the account and switching
      // steps.
      latestCheckId.current += 1;
    },
    [],
  );
  const changeAccount = (changes: Partial<TypedAccount>) => {
    // Makes a running check outdated, because it was started for the previous numbers.
    latestCheckId.current += 1;
    setValidationError(undefined);
    // Copies both numbers that are shown now, so the first edit takes over a loaded account. If
    // 8327 and 1234567 are shown and the account number becomes 7654321, the clearing number stays
    // 8327.
    setTypedAccount({ clearingNumber, accountNumber, ...changes });
  };

  /** Returns the member's existing consents. If they couldn't be loaded before, tries again, and returns undefined if
   * that fails, too. */
  const getOrFetchConsents = async (): Promise<AutogiroConsent[] | undefined> => {
    // An empty list is a valid answer and isn't fetched again. Without a customer there is nobody
    // to fetch for, which counts as having no consents.
    if (consents || !customerId) return consents ?? [];
    const { result, error } = await dispatch(fetchExistingDirectDebits(customerId));
    if (error) showToast(t(`errors:${error.code}`, error.options), 'error');
    return result;
  };

  const next = useIgnoreWhileRunning(async () => {
    latestCheckId.current += 1;
    // A copy, because the ref may move on during the awaits below. The numbers themselves are
    // those of the render in which Next was pressed, so what is validated is also what gets
    // stored.
    const checkId = latestCheckId.current;
    const customerConsents = await getOrFetchConsents();
    if (!customerConsents || !companyId || !debitMethod || checkId !== latestCheckId.current) return;
    const requiredChange = getConsentChange({ companyId, clearingNumber, accountNumber }, customerConsents);
    if (requiredChange.action !== 'NONE') {
      // With an id, the server checks a change to that consent; without one, it checks a new
      // consent.
      const consentId = requiredChange.action === 'UPDATE' ? requiredChange.consentId : undefined;
      const { error } = await dispatch(
        validateDirectDebit(debitMethod, accountNumber, clearingNumber, companyId, ssn, checkId, consentId),
      );
      // Has to come before the error is handled. Otherwise the error for an old number would
      // appear under the new one.
      if (checkId !== latestCheckId.current) return;
      if (error) return setValidationError(error);
    }
    // Also runs if no change was needed, so that later steps find the account in the store either
    // way.
    dispatch(updateDirectDebitDetails({ accountNumber, clearingNumber, bankName, ssn, companyId }));
    setActiveTabIndex(activeTabIndex + 1);
  });

  // A bank name is required, so an unknown clearing number blocks Next even if its length is
  // right. An account number of one digit is too short as well.
  const isComplete =
    Boolean(ssn && bankName) && hasClearingNumberLength(clearingNumber) && accountNumber.length >= MIN_ACCOUNT_DIGITS;
  return {
    ssn,
    clearingNumber,
    accountNumber,
    bankName,
    clearingMessage: bank.message,
    accountMessage: getFieldErrorMessageOrGenericErrorMessage(
      'bankAccount.accountNumber',
      validationError?.code,
      validationError?.options,
      validationError?.fieldErrors,
      t,
    ),
    changeClearingNumber: (text: string) => {
      const number = cleanNumber(text, MAX_DIGITS_OF_CLEARING_NUMBER);
      changeAccount({ clearingNumber: number });
      // Gets the new number directly, because `clearingNumber` still holds the old one until the
      // next render.
      bank.lookUp(number);
    },
    retryLookup: bank.retry,
    changeAccountNumber: (text: string) => changeAccount({ accountNumber: cleanNumber(text, MAX_ACCOUNT_DIGITS) }),
    canGoNext: isComplete && !isValidating && !isLoadingConsents,
    next,
  };
}
