import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { OrderPaymentImmediacy } from '@/foundation/config/enums';
import { PAYMENT_RESULT_URL } from '@/foundation/config/settings';
import type { PaymentMethod, Phone } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getFieldErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import type { Located } from '@/ui-kit/rules/facilityCountry';
import {
  checkIfAllPaymentMethodsRequireInput,
  findAPaymentMethodWhichDoesNotRequireInput,
  paymentMethodRequiresInput,
} from '@/ui-kit/rules/paymentMethods';
import { usePhoneNumberForPayment } from '@/ui-kit/rules/usePhoneNumberForPayment';
import { focusField } from '@/ui-kit/util/focusField';
import { generatePaymentOrConfirmLink } from '../store/services/operations';

type Options = {
  /** What the bank will take, in whole minor units. */
  amountDue: number;
  /** Whose country the payer's number is taken to be from. */
  facility: Located;
  mobilePhone?: Phone | null;
  /** Paid at the club: neither a method nor a number is asked for. */
  isPaidLater?: boolean;
};

type Receipt = { receiptEmail?: string[]; isOrder?: boolean };

/** How an order or an invoice is paid, and by whom. `PayerFields` shows it. */
export function usePayer({ amountDue, facility, mobilePhone, isPaidLater = false }: Options) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const offered = useAppSelector((state) => state.businessUnits.paymentMethods);

  const [chosen, setChosen] = useState<PaymentMethod>();
  const method = offered.find(({ id }) => id === chosen?.id) ?? offered[0];
  if (method?.id !== chosen?.id) setChosen(method);

  /** With nothing to pay, the first method that asks nothing will do. */
  const isMethodNeeded = amountDue > 0 || checkIfAllPaymentMethodsRequireInput(offered);
  const methodId = (isMethodNeeded ? method : findAPaymentMethodWhichDoesNotRequireInput(offered))?.id;

  const phone = usePhoneNumberForPayment(mobilePhone?.number, mobilePhone?.countryCode, facility);
  const phoneField = useRef<TextInput>(null);
  const [refusal, setRefusal] = useState<string | null>(null);
  const hasPhoneField = isMethodNeeded && !isPaidLater && paymentMethodRequiresInput(method);

  const requestLink = async (id: number, { receiptEmail, isOrder }: Receipt = {}) => {
    setRefusal(null);
    const outcome = await dispatch(
      generatePaymentOrConfirmLink(
        id,
        isPaidLater ? `${PAYMENT_RESULT_URL}?payLater=true` : PAYMENT_RESULT_URL,
        methodId,
        phone.getPayerAlias(),
        receiptEmail,
        isPaidLater ? OrderPaymentImmediacy.PAY_LATER : OrderPaymentImmediacy.PAY_NOW,
        isOrder,
      ),
    );
    setRefusal(getFieldErrorMessage('payerAlias', outcome.error?.fieldErrors, t));
    return outcome;
  };

  return {
    methods: isMethodNeeded ? offered : [],
    method,
    chooseMethod: setChosen,
    /** The fields of `MPhoneNumber`, while the method needs them. */
    phone: hasPhoneField
      ? {
          ref: phoneField,
          phoneNumber: phone.phoneNumberForPayment,
          onChangePhoneNumber: (number: string) => {
            setRefusal(null);
            phone.setPhoneNumberForPayment(number);
          },
          countryCode: phone.selectedCountryCode,
          onChangeCountryCode: phone.setSelectedCountryCode,
          errorMessage: phone.phoneNumberValidationError || refusal,
        }
      : undefined,
    /** Whether the number that has to be there can be used. The payer is led to one that cannot: it may be out of sight. */
    checkPhoneNumber: () => {
      const isUsable = !hasPhoneField || phone.isValidPhoneNumber;
      if (!isUsable) focusField(phoneField.current);
      return isUsable;
    },
    methodId,
    getPayerAlias: phone.getPayerAlias,
    requestLink,
  };
}

export type Payer = ReturnType<typeof usePayer>;
