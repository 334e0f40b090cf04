/*
 * Offers the PDF of an invoice and, if it is payable, its payment. Both buttons only navigate: the
 * invoice travels along as a route parameter, and the next screen does the rest.
 */
import { StyleSheet, View } from 'react-native';
import type { Invoice } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { getTestID } from '@/ui-kit/util/a11y';

/**
 * The caller decides whether the invoice is payable. Without `invoiceDetails`, the buttons still
 * appear, but a press does nothing.
 */
type Props = { isPayableInvoice: boolean; invoiceDetails?: Invoice; refreshInvoices?: () => void };

/** The buttons that appear below an invoice when its row is expanded. */
export function ExpandableView({ isPayableInvoice, invoiceDetails, refreshInvoices }: Props) {
  const { t } = useTranslation('transactions');
  const { navigate } = useAppNavigation();
  const viewPdf = () => {
    if (invoiceDetails) navigate('InvoiceReport', { invoiceDetails });
  };
  const payNow = () => {
    // Needs both values, because the payment screen also receives the function that reloads the
    // invoices.
    if (invoiceDetails && refreshInvoices) navigate('InvoicePaymentConfirm', { invoiceDetails, refreshInvoices });
  };
  return (
    <View style={styles.strip}>
      <MButton
        buttonType="cta_5_outlined"
        title={t('viewPdf').toUpperCase()}
        onPress={viewPdf}
        style={styles.button}
        testID={getTestID('view_pdf_button')}
      />
      {isPayableInvoice ? (
        <MButton
          buttonType="cta_5_contained"
          title={t('payNow').toUpperCase()}
          onPress={payNow}
          style={styles.button}
          testID={getTestID('pay_now_button')}
        />
      ) : null}
    </View>
  );
}

/**
 * `flex-end` keeps the PDF button at the right when it is alone. Two buttons take 120 + 12 + 120 =
 * 252.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: 12, justifyContent: 'flex-end', paddingBottom: 12 },
  button: { width: 120 },
});
