import { useCallback, useEffect, useState } from 'react';
import { Feature, feature } from '@/foundation/config/features';
import { PAYMENT_RESULT_URL } from '@/foundation/config/settings';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import type { ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { AVTALEGIRO_CREATED, type PaymentReturnParams, shouldCheckAvtalegiro } from '../../rules/getPurchaseStatus';
import { clearAvtalegiroDataForReceiptAction } from '../../store/payment/actions';
import { handleAvtalegiroConsentForReceipt } from '../../store/payment/operations';

/** The URL that leads from the bank's page back to this receipt. */
const getReturnUrl = ({ receiptID, orderID }: PaymentReturnParams) =>
  [
    `${PAYMENT_RESULT_URL}?`,
    receiptID && `receiptid=${receiptID}&`,
    orderID && `orderid=${orderID}&`,
    `created=${AVTALEGIRO_CREATED}`,
  ]
    .filter(Boolean)
    .join('');

/** Checks whether the purchase still needs a consent for Norwegian direct debit (Avtalegiro), and opens the bank's page
 * where the member can register for it. `consentOutcome` is null during the check, and undefined if no check is
 * needed. */
export function useAvtalegiro(returnParams: PaymentReturnParams, onReturn: (parameters: ReturnUrlParameters) => void) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const consentOutcome = useAppSelector((state) => state.payment.avtalegiroConsentStatus);
  const [registrationUrl, setRegistrationUrl] = useState<string>();
  const needsConsentCheck =
    feature(Feature.AVTALEGIRO).enabled && Boolean(customerId) && shouldCheckAvtalegiro(returnParams);
  const receiptId = Number(returnParams.receiptID);
  const returnUrl = getReturnUrl(returnParams);
  const isPageOpen = registrationUrl !== undefined;

  const checkConsent = useCallback(() => {
    if (customerId) void dispatch(handleAvtalegiroConsentForReceipt(customerId, receiptId, returnUrl));
  }, [dispatch, customerId, receiptId, returnUrl]);
  useEffect(() => {
    // Checks again after the bank's page has closed.
    if (!needsConsentCheck || isPageOpen) return undefined;
    checkConsent();
    return () => {
      dispatch(clearAvtalegiroDataForReceiptAction());
    };
  }, [dispatch, needsConsentCheck, isPageOpen, checkConsent]);

  const closePage = () => setRegistrationUrl(undefined);
  return {
    consentOutcome: needsConsentCheck ? consentOutcome : undefined,
    /** If there is no link to the bank's page, for example because the check failed, checks again instead. */
    openRegistrationPage: () => {
      if (consentOutcome?.status === 'web-registration' && consentOutcome.registrationUrl)
        setRegistrationUrl(consentOutcome.registrationUrl);
      else checkConsent();
    },
    page: isPageOpen
      ? {
          url: registrationUrl,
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
