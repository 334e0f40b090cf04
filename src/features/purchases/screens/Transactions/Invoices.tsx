/*
 * Shows invoices that the member can narrow by period and by status. useInvoiceData supplies the
 * rows and takes the filter changes, while this component keeps its own copy of the chosen period
 * and status for the two filter controls. Both copies have to change together, which is why the
 * controls go through selectPeriod and selectStatus. A failure is read from the store and not from
 * the hook. The status is picked in a bottom drawer that the dropdown opens.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useInvoiceData } from '@/features/commerce/invoices/useInvoiceData';
import { InvoiceFilterId } from '@/features/commerce/rules/invoices';
import type { InvoiceStatusKey } from '@/foundation/config/enums';
import type { Period } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { MBottomDrawer } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { MDropdown } from '@/ui-kit/choices/MDropdown/MDropdown';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { ExpandableView } from '../../components/ExpandableView/ExpandableView';
import { InvoiceStatus } from '../../components/InvoiceStatus/InvoiceStatus';
import { MTable } from '../../components/MTable/MTable';
import { NoTransactions } from '../../components/NoTransactions/NoTransactions';
import { PeriodFilter } from '../../components/PeriodFilter/PeriodFilter';
import { tabStyles } from './tabStyles';

/**
 * Flex ratios for date, amount and the column without a header. They add up to 5, so the last
 * column gets 2/5 of the width, or 40%, and the other two get 30% each.
 */
const columnFlex = [1.5, 1.5, 2];
/**
 * Declared outside the component so that the hook receives the same function on every render.
 */
const renderStatus = (status: InvoiceStatusKey) => <InvoiceStatus status={status} />;

/** The tab with the member's invoices. Rows expand to show buttons for the PDF and the payment. */
export function Invoices() {
  const { t } = useTranslation('transactions');
  const invoices = useInvoiceData(renderStatus);
  // Null alone means success here. Any other value, even undefined, counts as a failure.
  const hasFailed = useAppSelector((state) => state.customer.invoicesError !== null);
  const [period, setPeriod] = useState<Period>(invoices.defaultTimeRange);
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const [statusId, setStatusId] = useState<number>(InvoiceFilterId.UNPAID);
  const statuses = [
    { id: InvoiceFilterId.ALL, name: t('allStatus') },
    { id: InvoiceFilterId.PAST_DUE_DATE, name: t('pastDueDateStatus') },
    { id: InvoiceFilterId.UNPAID, name: t('unPaidStatus') },
    { id: InvoiceFilterId.PENDING, name: t('pendingStatus') },
    { id: InvoiceFilterId.PAID, name: t('paidStatus') },
  ];
  // The state holds the id and not the option, because the options are rebuilt with translated
  // names on every render. Looking the option up keeps its label in step with the language.
  const status = statuses.find(({ id }) => id === statusId);

  // Asks again for the period that is already selected. The retry button, the table and the
  // expanded rows share it, so none of them changes the filters.
  const refreshInvoices = () => invoices.changeFilterTimeRange(period.start, period.end);
  // Passes on newPeriod and not the state, because `period` keeps its old value until the next
  // render.
  const selectPeriod = (newPeriod: Period) => {
    setPeriod(newPeriod);
    invoices.changeFilterTimeRange(newPeriod.start, newPeriod.end);
  };
  const selectStatus = ({ id }: { id: InvoiceFilterId }) => {
    setStatusId(id);
    invoices.changeFilterStatus(id);
    setIsDrawerOpen(false);
  };

  // Loading is checked before failure, so an error that is still in the store doesn't cover the
  // loading card during a new attempt. The table's empty placeholder is therefore reached only
  // when nothing is loading and no error is stored.
  const renderList = () => {
    if (invoices.isInvoiceLoading) return <LoadingCard text={t('loading').toUpperCase()} />;
    if (hasFailed) return <LoadErrorCard onTryAgain={refreshInvoices} />;
    return (
      <MTable
        headers={{ id: 0, data: [t('dateTitle'), t('amountTitle'), ''] }}
        tableData={invoices.populateInvoiceTableRowData()}
        coloumnsFlexRatio={columnFlex}
        expandable
        showRightArrow
        expandableView={(id) => (
          <ExpandableView
            isPayableInvoice={invoices.isPayableInvoice(id)}
            invoiceDetails={invoices.getInvoiceById(id)}
            refreshInvoices={refreshInvoices}
          />
        )}
        handleRefresh={refreshInvoices}
        emptyPlaceHolder={<NoTransactions />}
      />
    );
  };
  return (
    <View style={tabStyles.tab} testID={getTestID('invoice_page')}>
      <LightText type="secondaryBaseRegular" title={t('invoicesDescription')} />
      <PeriodFilter period={period} onChange={selectPeriod} />
      <MDropdown
        leftIcon="filter"
        selectedOption={status}
        onPress={() => setIsDrawerOpen(true)}
        testID={getTestID('status_filter')}
      />
      {renderList()}
      <MBottomDrawer
        accessibilityLabel={t('allStatus')}
        drawerVisible={isDrawerOpen}
        setDrawerVisible={setIsDrawerOpen}
        isSelectable
        options={statuses}
        selectedOption={status}
        onPressItem={selectStatus}
        testID={getTestID('status_bottom_drawer')}
      />
    </View>
  );
}
