/*
 * Lays out the payment of a single invoice: the invoice, the buyer, the total and the payer's
 * fields inside `PayPage`, with a success dialog next to it. State and actions come from
 * `useInvoicePaymentConfirm`, and this component only formats amounts and passes callbacks on.
 * Once the hook reports `isPaid`, the dialog offers the way back to the invoices or home.
 */
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { MTotalInfo } from '@/ui-kit/receipts/MTotalInfo/MTotalInfo';
import { getTestID } from '@/ui-kit/util/a11y';
import { BuyerDetails } from '../../payment/BuyerDetails';
import { PayerFields } from '../../payment/PayerFields';
import { PayPage } from '../../payment/PayPage';
import { InvoiceDetails, InvoiceInCart } from './InvoiceDetails';
import { useInvoicePaymentConfirm } from './useInvoicePaymentConfirm';

export function InvoicePaymentConfirm() {
  const { t } = useTranslation('transactions');
  const { getFormattedPrice, getAlternativeFormattedPrice } = useCurrencyFormatter();
  // The invoice can be undefined, so its two sections are rendered conditionally and the amounts
  // are read with optional chaining.
  const { invoice, ...screen } = useInvoicePaymentConfirm();
  // An invoice has no separate discount here, so the same text serves as both `total` and
  // `totalCost` below.
  const total = getFormattedPrice(invoice?.totalAmount);
  const alternativeTotal = getAlternativeFormattedPrice(invoice?.totalAmount);
  return (
    <>
      <PayPage
        title={t('confirm').toUpperCase()}
        payment={screen.payment}
        loading={screen.loading}
        onConfirm={screen.confirm}
        onLeaveAfterFailure={screen.goBack}
        testIDs={{ form: getTestID('payment_confirm_scroll_view'), confirm: getTestID('pay_confirm_button') }}
      >
        {invoice && <InvoiceDetails invoice={invoice} />}
        <BuyerDetails buyer={screen.profile} />
        {invoice && <InvoiceInCart invoice={invoice} />}
        <MTotalInfo
          total={total}
          totalCost={total}
          totalInAlternativePrice={alternativeTotal}
          totalCostInAlternativePrice={alternativeTotal}
          defaultCurrencyCode={invoice?.totalAmount?.currency}
        />
        <PayerFields payer={screen.payer} />
      </PayPage>
      <MConfirmationModal
        isOpenModal={screen.isPaid}
        title={t('successTitle').toUpperCase()}
        description={t('successDescription')}
        descriptionTextType="secondaryMdRegular"
        confirmText={t('backToTransactions').toUpperCase()}
        cancelText={t('exploreMore').toUpperCase()}
        onConfirm={screen.returnToInvoices}
        onCancel={screen.returnHome}
      />
    </>
  );
}
