import { useEffect, useEffectEvent, useState } from 'react';
import { type AccountNumbers, isCompleteAccount, isSameAccount, readAccountNumbers } from './accountNumbers';

export type BankAccountChangeProps = {
  initialClearingNumber: string;
  initialAccountNumber: string;
  /** Found by the caller for the clearing number now entered. */
  lookedUpBankName?: string;
  clearingFieldErrorMessage?: string | null;
  accountNumberFieldErrorMessage?: string | null;
  validatingClearingNumber?: boolean;
  updatingConsent?: boolean;
  onUpdateClearingNumber: (clearingNumber: string) => void;
  /** Hears nothing while the account cannot be submitted. */
  onChangeSubmittableValues?: (account?: AccountNumbers & { bankName: string }) => void;
};

/** Shows the caller's message until the member edits the field. */
const useMessage = (given?: string | null) => {
  const [message, setMessage] = useState(given);
  useEffect(() => setMessage(given), [given]);
  return [message, () => setMessage(null)] as const;
};

export function useBankAccountChange({
  initialClearingNumber,
  initialAccountNumber,
  lookedUpBankName = '',
  clearingFieldErrorMessage,
  accountNumberFieldErrorMessage,
  validatingClearingNumber = false,
  updatingConsent = false,
  onUpdateClearingNumber,
  onChangeSubmittableValues,
}: BankAccountChangeProps) {
  const [clearingText, setClearingText] = useState(initialClearingNumber);
  const [accountText, setAccountText] = useState(initialAccountNumber);
  const [clearingMessage, clearClearingMessage] = useMessage(clearingFieldErrorMessage);
  const [accountMessage, clearAccountMessage] = useMessage(accountNumberFieldErrorMessage);

  const account = readAccountNumbers(clearingText, accountText);
  const { clearingNumber, accountNumber } = account;
  const isUnchanged = isSameAccount(account, {
    clearingNumber: initialClearingNumber,
    accountNumber: initialAccountNumber,
  });
  const isSubmittable =
    isCompleteAccount(account) &&
    !isUnchanged &&
    !clearingFieldErrorMessage &&
    !validatingClearingNumber &&
    !updatingConsent;

  const clearMessages = useEffectEvent(() => {
    clearClearingMessage();
    clearAccountMessage();
  });
  useEffect(() => {
    if (updatingConsent) clearMessages();
  }, [updatingConsent]);
  useEffect(() => {
    if (isUnchanged) clearMessages();
  }, [isUnchanged]);

  const report = useEffectEvent((values?: AccountNumbers & { bankName: string }) =>
    onChangeSubmittableValues?.(values),
  );
  useEffect(() => {
    report(isSubmittable ? { clearingNumber, accountNumber, bankName: lookedUpBankName } : undefined);
  }, [clearingNumber, accountNumber, lookedUpBankName, isSubmittable]);

  return {
    clearingText,
    accountText,
    clearingMessage,
    accountMessage,
    isOtherBank: clearingNumber !== initialClearingNumber || Boolean(lookedUpBankName),
    changeClearing: (text: string) => {
      setClearingText(text);
      clearClearingMessage();
      onUpdateClearingNumber(text.trim());
    },
    changeAccount: (text: string) => {
      setAccountText(text);
      clearAccountMessage();
    },
  };
}
