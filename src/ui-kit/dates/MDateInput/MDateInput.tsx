import { useTranslation } from '@/foundation/util/translator';
import { DateField } from '../DateField/DateField';

type Props = {
  label: string;
  placeholder: string;
  /** "YYYY-MM-DD", or empty. */
  selectedDate?: string | null;
  setSelectedDate: (date: string) => void;
};

/** A field for any date. The picker always opens at today, even if the member has already selected another date. */
export function MDateInput(props: Props) {
  const { t } = useTranslation();
  return (
    <DateField
      {...props}
      accessibilityHint={t('accessibility:dateInput')}
      pickerDate={new Date()}
      pickerTestID="dateTimePicker"
    />
  );
}
