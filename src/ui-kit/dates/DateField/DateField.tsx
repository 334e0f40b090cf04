import { useState } from 'react';
import { useThemeColors } from '@/foundation/store/theme';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import { useCurrentLanguage, useTranslation } from '@/foundation/util/translator';
import { DatePickerDialog } from '@/platform/datePicker';
import { FieldButton } from '@/ui-kit/fields/FieldButton/FieldButton';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLabel, getTestID } from '@/ui-kit/util/a11y';

type Props = {
  /** "YYYY-MM-DD", or empty. */
  selectedDate?: string | null;
  setSelectedDate?: (date: string) => void;
  placeholder: string;
  /** What the date is for, such as "Date of birth", for screen readers. */
  label?: string;
  disabled?: boolean;
  accessibilityHint: string;
  /** The date at which the picker opens. */
  pickerDate: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  pickerTestID: string;
};

/** A field that opens a date picker when it is pressed. */
export function DateField({
  selectedDate,
  setSelectedDate,
  placeholder,
  label,
  disabled,
  accessibilityHint,
  pickerDate,
  minimumDate,
  maximumDate,
  pickerTestID,
}: Props) {
  const colors = useThemeColors();
  const language = useCurrentLanguage();
  const { t } = useTranslation();
  const { getLocaleDate } = useDateTimeHelper();
  /** Null while the picker is closed. Kept in state, because `pickerDate` can change on every render, which would reset
   * an open picker on Android. */
  const [initialPickerDate, setInitialPickerDate] = useState<Date | null>(null);
  const text = selectedDate ? getLocaleDate(selectedDate) : placeholder;
  return (
    <>
      <FieldButton
        label={label}
        value={text}
        hint={accessibilityHint}
        disabled={disabled}
        onPress={() => setInitialPickerDate(pickerDate)}
        testID={getTestID('date_input')}
      >
        <MText
          accessible={false}
          type="secondaryBaseRegular"
          color={selectedDate && !disabled ? colors.gray[100] : colors.gray[400]}
          numberOfLines={1}
          title={text}
        />
      </FieldButton>
      {initialPickerDate ? (
        <DatePickerDialog
          isVisible
          date={initialPickerDate}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          locale={language ?? 'en-US'}
          confirmLabel={t('common:okay')}
          cancelLabel={t('common:cancel')}
          {...a11yLabel(label ?? t('accessibility:dateTimePicker'))}
          testID={pickerTestID}
          onConfirm={(date) => {
            setInitialPickerDate(null);
            setSelectedDate?.(getDateWithAPIFormat(date));
          }}
          onCancel={() => setInitialPickerDate(null)}
        />
      ) : null}
    </>
  );
}
