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
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { ExpandableView } from '../../components/ExpandableView/ExpandableView';
import { InvoiceStatus } from '../../components/InvoiceStatus/InvoiceStatus';
import { MTable } from '../../components/MTable/MTable';
import { NoPapers } from '../../components/NoTransactions/NoTransactions';
import { PeriodFilter } from '../../components/PeriodFilter/PeriodFilter';
import { tabStyles } from './tabStyles';

const columns = [1.5, 1.5, 2];
const drawStatus = (status: InvoiceStatusKey) => <InvoiceStatus status={status} />;

export function Invoices() {
  const { t } = useTranslation('transactions');
  const invoices = useInvoiceData(drawStatus);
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
  const status = statuses.find(({ id }) => id === statusId);

  const refreshInvoices = () => invoices.changeFilterTimeRange(period.start, period.end);
  const choosePeriod = (chosen: Period) => {
    setPeriod(chosen);
    invoices.changeFilterTimeRange(chosen.start, chosen.end);
  };
  const chooseStatus = ({ id }: { id: InvoiceFilterId }) => {
    setStatusId(id);
    invoices.changeFilterStatus(id);
    setIsDrawerOpen(false);
  };

  const drawList = () => {
    if (invoices.isInvoiceLoading) return <LoadingCard text={t('loading').toUpperCase()} />;
    if (hasFailed) return <FailedCard onTryAgain={refreshInvoices} />;
    return (
      <MTable
        headers={{ id: 0, data: [t('dateTitle'), t('amountTitle'), ''] }}
        tableData={invoices.populateInvoiceTableRowData()}
        coloumnsFlexRatio={columns}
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
        emptyPlaceHolder={<NoPapers />}
      />
    );
  };
  return (
    <View style={tabStyles.tab} testID={getTestID('invoice_page')}>
      <LightText type="secondaryBaseRegular" title={t('invoicesDescription')} />
      <PeriodFilter period={period} onChange={choosePeriod} />
      <MDropdown
        leftIcon="filter"
        selectedOption={status}
        onPress={() => setIsDrawerOpen(true)}
        testID={getTestID('status_filter')}
      />
      {drawList()}
      <MBottomDrawer
        accessibilityLabel={t('allStatus')}
        drawerVisible={isDrawerOpen}
        setDrawerVisible={setIsDrawerOpen}
        isSelectable
        options={statuses}
        selectedOption={status}
        onPressItem={chooseStatus}
        testID={getTestID('status_bottom_drawer')}
      />
    </View>
  );
}
