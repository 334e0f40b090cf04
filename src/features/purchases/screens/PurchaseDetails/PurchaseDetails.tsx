/*
 * Loads one receipt by the id in the route and hands it to `PurchaseReceipt`. If there is no
 * receipt, an error card that can repeat the request takes its place.
 */
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { useReceipt } from '../../useReceipt';
import { PurchaseReceipt } from './PurchaseReceipt';

/** Shows the complete receipt of an earlier purchase, including the seller and the VAT. */
export function PurchaseDetails() {
  const { t } = useTranslation('transactions');
  const { goBack } = useAppNavigation();
  const { receiptId } = useRouteParams('PurchaseDetails');
  const { receipt, isReceiptLoading, reload } = useReceipt(receiptId);
  // The title is built from the route's id, not from the receipt, so it is there during loading. A
  // missing id gives `#0`. The footer button appears only together with a receipt.
  return (
    <Page
      title={`${t('purchase')} #${receiptId ?? 0}`.toUpperCase()}
      isLoading={isReceiptLoading}
      footer={receipt ? <MButton buttonType="large_contained" title={t('goBack')} onPress={goBack} /> : null}
    >
      {receipt ? (
        <PageScrollView tabIndex={0}>
          <PurchaseReceipt receipt={receipt} />
        </PageScrollView>
      ) : (
        <LoadErrorCard onTryAgain={reload} />
      )}
    </Page>
  );
}
