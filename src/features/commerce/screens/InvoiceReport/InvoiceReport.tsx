/*
 * Requests the report of the invoice from the route and reads the result from the store, not from
 * the request's return value. The store value decides between the PDF and the error card.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useLoad } from '@/foundation/store/useLoad';
import { useTranslation } from '@/foundation/util/translator';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { MPDFView } from '@/ui-kit/receipts/MPDFView/MPDFView';
import { getTestID } from '@/ui-kit/util/a11y';
import { getInvoiceReport } from '../../store/services/operations';

/** Shows an invoice as a PDF, which the server creates on request. If there is none, the member can try again. */
export function InvoiceReport() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { invoiceDetails: invoice } = useRouteParams('InvoiceReport');
  const memberId = useAppSelector((state) => state.auth.customerId);
  const report = useAppSelector((state) => state.services.invoiceReport);
  // The invoice's own customer goes before the logged-in member: with customer 12 on the invoice
  // and member 42 logged in, the report is requested for 12. `useCallback` keeps the loader the
  // same until the invoice or the member changes.
  const { isLoading, reload } = useLoad(
    useCallback(
      () => dispatch(getInvoiceReport(invoice?.customer?.id ?? memberId ?? 0, invoice?.id ?? 0)),
      [dispatch, invoice, memberId],
    ),
  );
  return (
    <Page
      title={t('transactions:invoiceDetails')}
      header={{ backButtonName: 'report_view_back_button' }}
      isLoading={isLoading}
    >
      <View style={styles.document} testID={getTestID('invoice_report_view')}>
        {report ? <MPDFView url={report} /> : <LoadErrorCard onTryAgain={reload} />}
      </View>
    </Page>
  );
}

/**
 * Lets the container fill the page, so that the PDF gets the remaining height.
 */
const styles = StyleSheet.create({ document: { flex: 1 } });
