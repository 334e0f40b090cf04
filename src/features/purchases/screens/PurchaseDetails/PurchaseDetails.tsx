import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { useReceipt } from '../../useReceipt';
import { PurchaseReceipt } from './PurchaseReceipt';

/** A receipt of the past, with all that an employer or a tax office asks for. */
export function PurchaseDetails() {
  const { t } = useTranslation('transactions');
  const { goBack } = useAppNavigation();
  const { receiptId } = useRouteParams('PurchaseDetails');
  const { receipt, isReceiptLoading, reload } = useReceipt(receiptId);
  return (
    <Page
      title={`${t('purchase')} #${receiptId ?? 0}`.toUpperCase()}
      isLoading={isReceiptLoading}
      footer={receipt ? <MButton buttonType="large_contained" title={t('goBack')} onPress={goBack} /> : null}
    >
      {receipt ? (
        <PageForm tabIndex={0}>
          <PurchaseReceipt receipt={receipt} />
        </PageForm>
      ) : (
        <FailedCard onTryAgain={reload} />
      )}
    </Page>
  );
}
