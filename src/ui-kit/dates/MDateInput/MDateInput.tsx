import { useTranslation } from '@/foundation/util/translator';
import { DateField } from '../DateField/DateField';

type Props = {
  label: string;
  placeholder: string;
  /** "YYYY-MM-DD", or empty. */
  selectedDate?: string | null;
  setSelectedDate: (date: string) => void;
};

/** Any day; the picker starts with today, whatever was chosen before. */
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
