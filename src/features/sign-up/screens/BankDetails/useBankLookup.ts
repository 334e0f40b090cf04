import { useState } from 'react';
import { MAX_DIGITS_OF_CLEARING_NUMBER, MIN_DIGITS_OF_CLEARING_NUMBER } from '@/foundation/config/constants';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { type AppErrorCode, getFieldErrorMessageOrGenericErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { lookupBankUsingClearingNumber } from '../../store/payment/operations';

export const hasClearingNumberLength = ({ length }: string) =>
  length >= MIN_DIGITS_OF_CLEARING_NUMBER && length <= MAX_DIGITS_OF_CLEARING_NUMBER;

/** Finds the bank that a clearing number belongs to. Call `lookUp` whenever the number changes. */
export function useBankLookup(clearingNumber: string) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const bank = useAppSelector((state) => state.payment.lookupBank);
  const error = useAppSelector((state) => state.payment.errorOnFetchingLookupBank);
  const errorOptions = useAppSelector((state) => state.payment.errorOptionsOnFetchingLookupBank);
  const fieldErrors = useAppSelector((state) => state.payment.fieldErrorsOnFetchingLookupBank);
  const [requestedNumber, setRequestedNumber] = useState<string>();

  const lookUp = (typed: string) => {
    if (!hasClearingNumberLength(typed)) return;
    setRequestedNumber(typed);
    void dispatch(lookupBankUsingClearingNumber(typed));
  };
  // The store may still have the result for an earlier number.
  const isResultCurrent = requestedNumber === clearingNumber;
  const errorCode = bank?.status === 'NOT_FOUND' ? ('CLEARINGNUMBER_INVALID' satisfies AppErrorCode) : error;
  return {
    bankName: isResultCurrent && bank?.status === 'FOUND' ? bank.bankName : undefined,
    message: isResultCurrent
      ? getFieldErrorMessageOrGenericErrorMessage('bankClearing', errorCode, errorOptions, fieldErrors, t)
      : null,
    lookUp,
    /** Repeats the lookup if it has failed. Call this when the field loses focus. */
    retry: () => {
      if (isResultCurrent && error) lookUp(clearingNumber);
    },
  };
}
