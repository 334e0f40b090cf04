import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { OrderPaymentImmediacy } from '@/foundation/config/enums';
import { PAYMENT_RESULT_URL } from '@/foundation/config/settings';
import type { PaymentMethod, Phone } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getFieldErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import type { FacilityLocation } from '@/ui-kit/rules/facilityCountry';
import {
  checkIfAllPaymentMethodsRequireInput,
  findAPaymentMethodWhichDoesNotRequireInput,
  paymentMethodRequiresInput,
} from '@/ui-kit/rules/paymentMethods';
import { usePhoneNumberForPayment } from '@/ui-kit/rules/usePhoneNumberForPayment';
import { focusField } from '@/ui-kit/util/focusField';
import { generatePaymentOrConfirmLink } from '../store/services/operations';

type Options = {
  /** What is left to pay, in minor units such as cents. */
  amountDue: number;
  /** The facility's country is the default for the payer's phone number. */
  facility: FacilityLocation;
  mobilePhone?: Phone | null;
  /** True if the member only confirms the order now and pays later. Then no phone number is needed. */
  isPaidLater?: boolean;
};

type LinkOptions = {
  receiptEmail?: string[];
  /** False for an invoice. */
  isOrder?: boolean;
};

/** Holds the payment method and the payer's phone number, which are edited in `PayerFields`. `requestLink` sends them
 * to the server to get the link to the bank's page. */
export function usePayer({ amountDue, facility, mobilePhone, isPaidLater = false }: Options) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const offeredMethods = useAppSelector((state) => state.businessUnits.paymentMethods);

  const [chosenMethod, setChosenMethod] = useState<PaymentMethod>();
  const method = offeredMethods.find(({ id }) => id === chosenMethod?.id) ?? offeredMethods[0];
  // Chooses the first method at the start, and again if the chosen one is no longer offered.
  if (method?.id !== chosenMethod?.id) setChosenMethod(method);

  /** False if there is nothing to pay. The app then uses a method that needs no phone number, so the member needn't
   * choose. If all methods need a phone number, this is true all the same. */
  const isMethodNeeded = amountDue > 0 || checkIfAllPaymentMethodsRequireInput(offeredMethods);
  const methodId = (isMethodNeeded ? method : findAPaymentMethodWhichDoesNotRequireInput(offeredMethods))?.id;

  const phone = usePhoneNumberForPayment(mobilePhone?.number, mobilePhone?.countryCode, facility);
  const phoneField = useRef<TextInput>(null);
  const [phoneError, setPhoneError] = useState<string | null>(null);
  const hasPhoneField = isMethodNeeded && !isPaidLater && paymentMethodRequiresInput(method);

  const requestLink = async (payableId: number, { receiptEmail, isOrder }: LinkOptions = {}) => {
    setPhoneError(null);
    const outcome = await dispatch(
      generatePaymentOrConfirmLink(
        payableId,
        isPaidLater ? `${PAYMENT_RESULT_URL}?payLater=true` : PAYMENT_RESULT_URL,
        methodId,
        phone.getPayerAlias(),
        receiptEmail,
        isPaidLater ? OrderPaymentImmediacy.PAY_LATER : OrderPaymentImmediacy.PAY_NOW,
        isOrder,
      ),
    );
    setPhoneError(getFieldErrorMessage('payerAlias', outcome.error?.fieldErrors, t));
    return outcome;
  };

  return {
    methods: isMethodNeeded ? offeredMethods : [],
    method,
    chooseMethod: setChosenMethod,
    /** The props of `MPhoneNumber`, or undefined if the payment method needs no phone number. */
    phone: hasPhoneField
      ? {
          ref: phoneField,
          phoneNumber: phone.phoneNumberForPayment,
          onChangePhoneNumber: (number: string) => {
            setPhoneError(null);
            phone.setPhoneNumberForPayment(number);
          },
          countryCode: phone.selectedCountryCode,
          onChangeCountryCode: phone.setSelectedCountryCode,
          errorMessage: phone.phoneNumberValidationError || phoneError,
        }
      : undefined,
    /** Returns whether the phone number is valid or not needed. If it is invalid, moves the focus to its field, which
     * may be out of view. */
    checkPhoneNumber: () => {
      const isValid = !hasPhoneField || phone.isValidPhoneNumber;
      if (!isValid) focusField(phoneField.current);
      return isValid;
    },
    methodId,
    getPayerAlias: phone.getPayerAlias,
    requestLink,
  };
}

export type Payer = ReturnType<typeof usePayer>;
