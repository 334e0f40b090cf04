import { useState } from 'react';
import type { Period } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { MDropdown } from '@/ui-kit/choices/MDropdown/MDropdown';
import { getTestID } from '@/ui-kit/util/a11y';
import { MDateRangeSelectModal } from '../MDateRangeSelectModal/MDateRangeSelectModal';

type Props = { period: Period; onChange: (period: Period) => void };

/** Shows the period of the listed invoices or receipts, and lets the member select another period. */
export function PeriodFilter({ period, onChange }: Props) {
  const { t } = useTranslation('transactions');
  const { getDescriptiveLocaleDate } = useDateTimeHelper();
  const [isOpen, setIsOpen] = useState(false);
  /** If the member has selected only one day, `end` is empty and the period is that day. */
  const selectPeriod = (start: string, end: string) => {
    setIsOpen(false);
    onChange({ start, end: end || start });
  };
  return (
    <>
      <MDropdown
        leftIcon="calendar"
        selectedOption={{
          name: `${getDescriptiveLocaleDate(period.start)} - ${getDescriptiveLocaleDate(period.end)}`,
        }}
        onPress={() => setIsOpen(true)}
        testID={getTestID('date_filter')}
      />
      <MDateRangeSelectModal
        isOpenModal={isOpen}
        title={t('filterByDate').toUpperCase()}
        description={t('filterByDateDescription')}
        proceedButtonTitle={t('applyFilter').toUpperCase()}
        onProceed={selectPeriod}
        onCancel={() => setIsOpen(false)}
      />
    </>
  );
}
