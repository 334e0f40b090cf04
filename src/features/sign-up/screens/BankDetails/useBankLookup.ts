import { useState } from 'react';
import { MAX_DIGITS_OF_CLEARING_NUMBER, MIN_DIGITS_OF_CLEARING_NUMBER } from '@/foundation/config/constants';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getFieldErrorMessageOrGenericErrorMessage, type OwnErrorCode } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { lookupBankUsingClearingNumber } from '../../store/payment/operations';

export const isClearingNumber = ({ length }: string) =>
  length >= MIN_DIGITS_OF_CLEARING_NUMBER && length <= MAX_DIGITS_OF_CLEARING_NUMBER;

/** The bank of the number in the field, looked up as soon as that may be whole. */
export function useBankLookup(clearingNumber: string) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const bank = useAppSelector((state) => state.payment.lookupBank);
  const error = useAppSelector((state) => state.payment.errorOnFetchingLookupBank);
  const errorOptions = useAppSelector((state) => state.payment.errorOptionsOnFetchingLookupBank);
  const fieldErrors = useAppSelector((state) => state.payment.fieldErrorsOnFetchingLookupBank);
  const [asked, setAsked] = useState<string>();

  const lookUp = (typed: string) => {
    if (!isClearingNumber(typed)) return;
    setAsked(typed);
    void dispatch(lookupBankUsingClearingNumber(typed));
  };
  const isAsked = asked === clearingNumber;
  const isUnknown = isAsked && bank?.status === 'NOT_FOUND';
  return {
    bankName: isAsked && bank?.status === 'FOUND' ? bank.bankName : undefined,
    message: isAsked
      ? getFieldErrorMessageOrGenericErrorMessage(
          'bankClearing',
          isUnknown ? ('CLEARINGNUMBER_INVALID' satisfies OwnErrorCode) : error,
          errorOptions,
          fieldErrors,
          t,
        )
      : null,
    lookUp,
    /** For somebody who comes by a number whose bank could not be asked for. */
    retry: () => {
      if (isAsked && error) lookUp(clearingNumber);
    },
  };
}
