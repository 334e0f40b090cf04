import { useEffect, useState } from 'react';
import { getOwnDefinedParameterValues } from '@/features/accounts/store/customer/operations';
import { getOwnDefinedParameters } from '@/features/accounts/store/ownDefinedParameters/operations';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { trackEvent } from '@/foundation/util/analytics';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getPurchaseStatus, type PaymentReturnParams, type PurchaseStatus } from '../../rules/getPurchaseStatus';
import { useClearSignUp, useLeaveSignUp } from '../../useLeaveSignUp';
import { useOpenWhenLoaded } from '../../useOpenWhenLoaded';
import { useAvtalegiro } from './useAvtalegiro';
import { usePurchase } from './usePurchase';

/** Back would return to the sign-up, which is over. */
const ignoreBack = () => {};

/** Finds out how the purchase of a membership ended, and offers what the member can do next. */
export function usePaymentResult() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const paymentParams: PaymentReturnParams = useRouteParams('PaymentResult');
  const customerId = useAppSelector((state) => state.auth.customerId);
  const needsOnboarding = useAppSelector(
    ({ customer, ownDefinedParameters }) =>
      ownDefinedParameters.ownDefinedParameters.length > 0 && customer.ownDefinedParameterValues.length === 0,
  );
  /** What the bank's page for Avtalegiro has returned. Replaces the same parameters of the payment page. */
  const [registrationParams, setRegistrationParams] = useState<Pick<PaymentReturnParams, 'error' | 'created'>>();
  /** The status whose dialog the member has closed. A new status opens the dialog again. */
  const [dismissedStatus, setDismissedStatus] = useState<PurchaseStatus | null>();
  const returnParams = { ...paymentParams, ...registrationParams };

  const purchase = usePurchase(Number(returnParams.receiptID) || null, Number(returnParams.orderID) || null);
  const avtalegiro = useAvtalegiro(returnParams, ({ error, created }) => {
    setRegistrationParams({ error, created });
    setDismissedStatus(undefined);
    purchase.reload();
  });
  const purchaseStatus = getPurchaseStatus(returnParams, avtalegiro.consentOutcome);

  useEffect(() => {
    void dispatch(getOwnDefinedParameters());
    if (customerId) void dispatch(getOwnDefinedParameterValues(customerId));
  }, [dispatch, customerId]);
  const isPaid = Boolean(paymentParams.receiptID) && !paymentParams.error;
  useEffect(() => {
    if (isPaid) void trackEvent('Successfully purchased a subscription', 'Subscription', 'Click');
  }, [isPaid]);
  useHardwareBack(ignoreBack);

  const leave = useLeaveSignUp();
  const clearSignUp = useClearSignUp();
  const { openWhenLoaded: openPaymentDetails } = useOpenWhenLoaded(() => {
    navigate('PaymentDetails');
    clearSignUp();
  });
  const { openWhenLoaded: openOnboarding } = useOpenWhenLoaded(() => {
    navigate('Onboarding');
    clearSignUp();
  });
  const closeDialog = () => {
    setDismissedStatus(purchaseStatus);
    purchase.ignoreLateOrder();
  };
  return {
    ...purchase,
    page: avtalegiro.page,
    purchaseStatus,
    isDialogOpen: purchaseStatus !== null && purchaseStatus !== dismissedStatus,
    closeDialog,
    leave,
    setUpAvtalegiro: () => {
      closeDialog();
      if (purchaseStatus === 'TO_SETTLE') openPaymentDetails();
      else avtalegiro.openRegistrationPage();
    },
    /** Opens the club's own questions first if the member hasn't answered any of them. */
    returnToMenu: needsOnboarding ? openOnboarding : leave,
  };
}
