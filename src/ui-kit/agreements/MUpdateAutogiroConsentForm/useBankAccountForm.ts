import { useEffect, useEffectEvent, useState } from 'react';
import { type AccountNumbers, isCompleteAccount, isSameAccount, parseAccountNumbers } from './accountNumbers';

export type BankAccountFormProps = {
  initialClearingNumber: string;
  initialAccountNumber: string;
  /** The bank that the parent has found for the entered clearing number. */
  lookedUpBankName?: string;
  clearingFieldErrorMessage?: string | null;
  accountNumberFieldErrorMessage?: string | null;
  validatingClearingNumber?: boolean;
  updatingConsent?: boolean;
  onUpdateClearingNumber: (clearingNumber: string) => void;
  /** Called with the new account when it can be submitted, and with undefined when it can't. */
  onChangeSubmittableValues?: (account?: AccountNumbers & { bankName: string }) => void;
};

/** Returns the parent's latest message, and a function that hides it, to be called when the member edits the field. */
const useMessageUntilEdited = (givenMessage?: string | null) => {
  const [message, setMessage] = useState(givenMessage);
  useEffect(() => setMessage(givenMessage), [givenMessage]);
  return [message, () => setMessage(null)] as const;
};

/** Keeps what the member types, and reports the new account to the parent once it is complete and valid. */
export function useBankAccountForm({
  initialClearingNumber,
  initialAccountNumber,
  lookedUpBankName = '',
  clearingFieldErrorMessage,
  accountNumberFieldErrorMessage,
  validatingClearingNumber = false,
  updatingConsent = false,
  onUpdateClearingNumber,
  onChangeSubmittableValues,
}: BankAccountFormProps) {
  const [clearingText, setClearingText] = useState(initialClearingNumber);
  const [accountText, setAccountText] = useState(initialAccountNumber);
  const [clearingMessage, clearClearingMessage] = useMessageUntilEdited(clearingFieldErrorMessage);
  const [accountMessage, clearAccountMessage] = useMessageUntilEdited(accountNumberFieldErrorMessage);

  const account = parseAccountNumbers(clearingText, accountText);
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
  // Hides old messages when the account is being saved, and when the member enters the initial account again.
  useEffect(() => {
    if (updatingConsent) clearMessages();
  }, [updatingConsent]);
  useEffect(() => {
    if (isUnchanged) clearMessages();
  }, [isUnchanged]);

  const reportAccount = useEffectEvent((values?: AccountNumbers & { bankName: string }) =>
    onChangeSubmittableValues?.(values),
  );
  useEffect(() => {
    reportAccount(isSubmittable ? { clearingNumber, accountNumber, bankName: lookedUpBankName } : undefined);
  }, [clearingNumber, accountNumber, lookedUpBankName, isSubmittable]);

  return {
    clearingText,
    accountText,
    clearingMessage,
    accountMessage,
    isInitialBankOutdated: clearingNumber !== initialClearingNumber || Boolean(lookedUpBankName),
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
