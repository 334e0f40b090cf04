/*
 * Combines a label, a date field with its picker and a message into one input. The minimum age is
 * turned into a date range, which limits the picker and also supplies its opening date when
 * nothing is selected. The component keeps no state: the parent holds the date and passes it back
 * in.
 */
import { View } from 'react-native';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { dayjs } from '@/foundation/util/dayjs';
import { useTranslation } from '@/foundation/util/translator';
import { FieldLabel } from '@/ui-kit/fields/LabelledField/FieldLabel';
import { FieldMessage } from '@/ui-kit/fields/LabelledField/FieldMessage';
import { getTestID } from '@/ui-kit/util/a11y';
import { DateField } from '../DateField/DateField';
import { getBirthDateRange } from './getBirthDateRange';

type Props = {
  /** "YYYY-MM-DD", or empty. */
  selectedDate?: string | null;
  setSelectedDate?: (date: string) => void;
  /**
   * Shown above the field only if it isn't empty, but passed to `DateField` in either case.
   */
  label?: string;
  disabled?: boolean;
  message?: string | null;
  /** In whole years. */
  minAge?: string | null;
};

/** A field for a birth date. The picker opens at the selected date or, without one, at the latest allowed date. */
export function MBirthDateInput({ selectedDate, setSelectedDate, label, disabled, message, minAge }: Props) {
  const { t } = useTranslation();
  const { getLocaleDateFormat } = useDateTimeHelper();
  // Computed again on each render, so the limits follow the current date. A `minAge` that doesn't
  // start with a digit counts as `MIN_AGE`.
  const { earliest, latest } = getBirthDateRange(minAge);
  return (
    <View>
      {label ? <FieldLabel title={label} marginTop={10} /> : null}
      <DateField
        selectedDate={selectedDate}
        setSelectedDate={setSelectedDate}
        label={label}
        placeholder={getLocaleDateFormat()}
        disabled={disabled}
        accessibilityHint={t('accessibility:dateInputHint')}
        pickerDate={selectedDate ? dayjs(selectedDate).toDate() : latest}
        minimumDate={earliest}
        maximumDate={latest}
        pickerTestID={getTestID('date_time_picker_modal')}
      />
      <FieldMessage message={message} />
    </View>
  );
}
