import { useState } from 'react';
import type { PaymentMethod } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import {
  checkIfAllPaymentMethodsRequireInput,
  findAPaymentMethodWhichDoesNotRequireInput,
  paymentMethodRequiresInput,
} from '@/ui-kit/rules/paymentMethods';
import { usePhoneNumberForPayment } from '@/ui-kit/rules/usePhoneNumberForPayment';
import { getAmountDue } from '../../rules/getAmountDue';

/** By which method the order is paid, and on whose phone. With nothing left to pay nobody is asked. */
export function usePaymentChoice() {
  const order = useAppSelector((state) => state.orders.order);
  const reservations = useAppSelector((state) => state.orders.reservationsForOrder);
  const methods = useAppSelector((state) => state.businessUnits.paymentMethods);
  const facility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const entered = useAppSelector((state) => state.subscription.personalData?.mobilePhone);
  const known = useAppSelector((state) => state.customer.customerProfile?.mobilePhone);
  const phone = entered ?? known;
  const payer = usePhoneNumberForPayment(phone?.number, phone?.countryCode, facility);
  const [chosen, setChosen] = useState<PaymentMethod>();

  const isDue = getAmountDue(order, reservations) > 0 || checkIfAllPaymentMethodsRequireInput(methods);
  const method = isDue ? (chosen ?? methods[0]) : findAPaymentMethodWhichDoesNotRequireInput(methods);
  const needsPhone = isDue && paymentMethodRequiresInput(method);
  return {
    methods: isDue ? methods : [],
    method,
    setMethod: setChosen,
    payer,
    needsPhone,
    isValid: !needsPhone || payer.isValidPhoneNumber,
    getChoice: () => ({ paymentMethodId: method?.id, payerAlias: payer.getPayerAlias() }),
  };
}
