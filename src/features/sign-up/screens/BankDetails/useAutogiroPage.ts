import { useEffect, useRef, useState } from 'react';
import { MAX_DIGITS_OF_CLEARING_NUMBER } from '@/foundation/config/constants';
import type { AutogiroConsent } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { type ErrorMessage, getFieldErrorMessageOrGenericErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { findConsentWith, getConsentChange } from '../../rules/getConsentChange';
import type { StepProps } from '../../rules/steps';
import { updateDirectDebitDetails } from '../../store/payment/actions';
import { fetchExistingDirectDebits, validateDirectDebit } from '../../store/payment/operations';
import { isClearingNumber, useBankLookup } from './useBankLookup';

const MIN_ACCOUNT_DIGITS = 2;
const MAX_ACCOUNT_DIGITS = 10;
const noAccount = { clearingNumber: '', accountNumber: '', bankName: '' };
/** What is pasted with blanks or hyphens loses them before it is cut. */
const readNumber = (text: string, maxDigits: number) => text.replace(/[\s-]/g, '').slice(0, maxDigits);
type TypedAccount = Pick<typeof noAccount, 'clearingNumber' | 'accountNumber'>;

export function useAutogiroPage({ activeTabIndex, setActiveTabIndex }: StepProps) {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const companyId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.company?.id);
  const debitMethod = useAppSelector((state) => state.subscription.selectedSubscription?.debitMethod);
  const enteredId = useAppSelector((state) => state.subscription.personalDataFilledValues?.personalIdNumber);
  const knownId = useAppSelector((state) => state.customer.customerProfile?.ssn);
  const kept = useAppSelector((state) => state.payment.directDebitDetails);
  const consents = useAppSelector((state) => state.payment.directDebits);
  const isLoadingConsents = useAppSelector((state) => state.payment.isFetchingDirectDebits);
  const isValidating = useAppSelector((state) => state.payment.isValidatingDirectDebit);
  /** Nothing that arrives later takes the place of what was typed. */
  const [typed, setTyped] = useState<TypedAccount>();
  const [refusal, setRefusal] = useState<ErrorMessage>();

  useEffect(() => {
    if (customerId) void dispatch(fetchExistingDirectDebits(customerId));
  }, [dispatch, customerId]);

  const known = kept ?? findConsentWith(companyId, consents)?.bankAccount ?? noAccount;
  const { clearingNumber, accountNumber } = typed ?? known;
  const bank = useBankLookup(clearingNumber);
  const bankName = (clearingNumber === known.clearingNumber && known.bankName) || bank.bankName || '';
  const ssn = enteredId || knownId || '';

  /** Each press and each change gets the next number: an answer to an earlier one comes too late. */
  const lastCheck = useRef(0);
  useEffect(
    () => () => {
      lastCheck.current += 1;
    },
    [],
  );
  const change = (changed: Partial<TypedAccount>) => {
    lastCheck.current += 1;
    setRefusal(undefined);
    setTyped({ clearingNumber, accountNumber, ...changed });
  };

  /** The member's own list, which a failed load may have left out. */
  const readConsents = async (): Promise<AutogiroConsent[] | undefined> => {
    if (consents || !customerId) return consents ?? [];
    const { result, error } = await dispatch(fetchExistingDirectDebits(customerId));
    if (error) showToast(t(`errors:${error.code}`, error.options), 'error');
    return result;
  };

  const next = useOneAtATime(async () => {
    lastCheck.current += 1;
    const check = lastCheck.current;
    const own = await readConsents();
    if (!own || !companyId || !debitMethod || check !== lastCheck.current) return;
    const needed = getConsentChange({ companyId, clearingNumber, accountNumber }, own);
    if (needed.change !== 'NONE') {
      const account = [accountNumber, clearingNumber, companyId, ssn] as const;
      const consentId = needed.change === 'UPDATE' ? needed.consentId : undefined;
      const { error } = await dispatch(validateDirectDebit(debitMethod, ...account, check, consentId));
      if (check !== lastCheck.current) return;
      if (error) return setRefusal(error);
    }
    dispatch(updateDirectDebitDetails({ accountNumber, clearingNumber, bankName, ssn, companyId }));
    setActiveTabIndex(activeTabIndex + 1);
  });

  const isComplete =
    Boolean(ssn && bankName) && isClearingNumber(clearingNumber) && accountNumber.length >= MIN_ACCOUNT_DIGITS;
  return {
    ssn,
    clearingNumber,
    accountNumber,
    bankName,
    clearingMessage: bank.message,
    accountMessage: getFieldErrorMessageOrGenericErrorMessage(
      'bankAccount.accountNumber',
      refusal?.code,
      refusal?.options,
      refusal?.fieldErrors,
      t,
    ),
    changeClearingNumber: (text: string) => {
      const number = readNumber(text, MAX_DIGITS_OF_CLEARING_NUMBER);
      change({ clearingNumber: number });
      bank.lookUp(number);
    },
    retryLookup: bank.retry,
    changeAccountNumber: (text: string) => change({ accountNumber: readNumber(text, MAX_ACCOUNT_DIGITS) }),
    canGoNext: isComplete && !isValidating && !isLoadingConsents,
    next,
  };
}
