/*
 * Prepares and runs the payment of the invoice that was passed as a route parameter. Payment
 * methods are loaded for the member's facility, `usePayer` keeps the chosen method, and
 * `usePayment` uses it to request the link. A result sets `isPaid`, which opens the success
 * dialog.
 */
import { useCallback, useState } from 'react';
import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { getPaymentMethods } from '@/foundation/store/businessUnits/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useLoad } from '@/foundation/store/useLoad';
import { useTranslation } from '@/foundation/util/translator';
import { fetchInvoiceAsOrder } from '../../invoices/fetchInvoiceAsOrder';
import { usePayer } from '../../payment/usePayer';
import { usePayment } from '../../payment/usePayment';

export function useInvoicePaymentConfirm() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { goBack } = useAppNavigation();
  const returnHome = useReturnHome();
  const { invoiceDetails: invoice, refreshInvoices } = useRouteParams('InvoicePaymentConfirm');
  const profile = useAppSelector(selectCustomerProfile);
  // The facility comes from the member's profile, not from the invoice.
  const facilityId = profile?.businessUnit?.id;
  const [isPaid, setIsPaid] = useState(false);

  // Without a facility no request is made, and the empty outcome carries no error. The callback
  // changes with `facilityId`.
  const loading = useLoad(
    useCallback(async () => (facilityId ? dispatch(getPaymentMethods(facilityId)) : {}), [dispatch, facilityId]),
  );
  const payer = usePayer({
    amountDue: invoice?.totalAmount?.amount ?? 0,
    facility: profile?.businessUnit,
    mobilePhone: profile?.mobilePhone,
  });
  const payment = usePayment({
    payableType: 'invoice',
    // Without an invoice or a chosen method there is nothing to request, so the user gets a
    // message and the payment gets no link.
    requestLink: async () => {
      if (invoice && payer.methodId) return payer.requestLink(invoice.id, { isOrder: false });
      showToast(t('paymentMethod:missingConfiguration'), 'error');
      return undefined;
    },
    fetchOrder: invoice ? ({ isReportedPaid }) => dispatch(fetchInvoiceAsOrder(invoice, isReportedPaid)) : undefined,
    onResult: () => setIsPaid(true),
  });

  return {
    invoice,
    profile,
    loading,
    payer,
    payment,
    confirm: () => {
      // The payment starts only if the phone number passes the check.
      if (payer.checkPhoneNumber()) void payment.pay();
    },
    isPaid,
    goBack,
    // Closes the dialog before navigating. The refresh is optional, as the route parameter may be
    // missing.
    returnToInvoices: () => {
      setIsPaid(false);
      goBack();
      refreshInvoices?.();
    },
    returnHome: () => {
      setIsPaid(false);
      returnHome();
    },
  };
}
