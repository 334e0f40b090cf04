import { useCallback, useEffect, useState } from 'react';
import { Feature, feature } from '@/foundation/config/features';
import { PAYMENT_RESULT_URL } from '@/foundation/config/settings';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import type { ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { AVTALEGIRO_CREATED, mayNeedAvtalegiro, type PaymentReturn } from '../../rules/getPurchaseStatus';
import { clearAvtalegiroDataForReceiptAction } from '../../store/payment/actions';
import { handleAvtalegiroConsentForReceipt } from '../../store/payment/operations';

/** Where the bank's page sends the member back to: to the same receipt. */
const getReturnAddress = ({ receiptID, orderID }: PaymentReturn) =>
  [
    `${PAYMENT_RESULT_URL}?`,
    receiptID && `receiptid=${receiptID}&`,
    orderID && `orderid=${orderID}&`,
    `created=${AVTALEGIRO_CREATED}`,
  ]
    .filter(Boolean)
    .join('');

/** Looks whether a purchase still wants a Norwegian account, and shows the bank's page on which it is named. The outcome
 * is null until that is known, and missing where it is not asked. */
export function useAvtalegiro(result: PaymentReturn, onReturn: (parameters: ReturnUrlParameters) => void) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const status = useAppSelector((state) => state.payment.avtalegiroConsentStatus);
  const [pageAddress, setPageAddress] = useState<string>();
  const isAsked = feature(Feature.AVTALEGIRO).enabled && Boolean(customerId) && mayNeedAvtalegiro(result);
  const receiptId = Number(result.receiptID);
  const returnAddress = getReturnAddress(result);
  const isPageOpen = pageAddress !== undefined;

  const ask = useCallback(() => {
    if (customerId) void dispatch(handleAvtalegiroConsentForReceipt(customerId, receiptId, returnAddress));
  }, [dispatch, customerId, receiptId, returnAddress]);
  useEffect(() => {
    if (!isAsked || isPageOpen) return undefined;
    ask();
    return () => {
      dispatch(clearAvtalegiroDataForReceiptAction());
    };
  }, [dispatch, isAsked, isPageOpen, ask]);

  const closePage = () => setPageAddress(undefined);
  return {
    outcome: isAsked ? status : undefined,
    openPage: () => {
      if (status?.status === 'web-registration' && status.registrationUrl) setPageAddress(status.registrationUrl);
      else ask();
    },
    page: isPageOpen
      ? {
          url: pageAddress,
          onPressBack: closePage,
          onReturn: (parameters: ReturnUrlParameters) => {
            closePage();
            onReturn(parameters);
            return true;
          },
        }
      : undefined,
  };
}
