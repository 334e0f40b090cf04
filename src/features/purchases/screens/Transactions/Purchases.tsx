/*
 * Lists receipts for a period that the member can change. useReceiptsData supplies the rows, the
 * loading and failure flags and the default period, and this component keeps the chosen period for
 * the filter control. A new period goes through selectPeriod, which updates the control and the
 * hook together. Pressing a row passes the receipt's id to the details page.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import type { Period } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useTranslation } from '@/foundation/util/translator';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { MTable } from '../../components/MTable/MTable';
import { NoTransactions } from '../../components/NoTransactions/NoTransactions';
import { PeriodFilter } from '../../components/PeriodFilter/PeriodFilter';
import { useReceiptsData } from '../../useReceiptsData';
import { tabStyles } from './tabStyles';

/**
 * Equal ratios, so each of the three columns gets a third of the width.
 */
const columnFlex = [2, 2, 2];

/** The tab with the member's receipts. Pressing a row opens the receipt. */
export function Purchases() {
  const { t } = useTranslation('transactions');
  const { navigate } = useAppNavigation();
  const receipts = useReceiptsData();
  const [period, setPeriod] = useState<Period>(receipts.defaultTimeRange);
  // Also serves as the retry: called with the current period, it leaves the state as it is and
  // makes the hook apply the same range again.
  const selectPeriod = (newPeriod: Period) => {
    setPeriod(newPeriod);
    receipts.changeFilterTimeRange(newPeriod.start, newPeriod.end);
  };
  // Memoized so that the table gets the same handler until `navigate` changes.
  const openReceipt = useCallback((receiptId: number) => navigate('PurchaseDetails', { receiptId }), [navigate]);

  // Loading takes precedence over failure, and the table is built only when neither applies.
  const renderList = () => {
    if (receipts.isReceiptsLoading) return <LoadingCard text={t('loading').toUpperCase()} />;
    if (receipts.hasFailed) return <LoadErrorCard onTryAgain={() => selectPeriod(period)} />;
    return (
      <MTable
        headers={{ id: 0, data: [t('receiptNo'), t('amountTitle'), t('dateTitle')] }}
        tableData={receipts.populateReceiptsTableRowData()}
        coloumnsFlexRatio={columnFlex}
        showRightArrow
        onRowClick={openReceipt}
        emptyPlaceHolder={<NoTransactions />}
      />
    );
  };
  return (
    <View style={tabStyles.tab} testID={getTestID('purchase_view')}>
      <LightText type="secondaryBaseRegular" title={t('receiptsDescription')} />
      <PeriodFilter period={period} onChange={selectPeriod} />
      {renderList()}
    </View>
  );
}
