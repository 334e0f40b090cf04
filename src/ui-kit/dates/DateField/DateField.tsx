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
  /** What the day is, for the screen reader. */
  label?: string;
  disabled?: boolean;
  accessibilityHint: string;
  /** Where the picker starts, and between which days it moves. */
  pickerDate: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  pickerTestID: string;
};

/** A day that is picked, not typed. */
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
  const [openedWith, setOpenedWith] = useState<Date | null>(null);
  const text = selectedDate ? getLocaleDate(selectedDate) : placeholder;
  return (
    <>
      <FieldButton
        label={label}
        value={text}
        hint={accessibilityHint}
        disabled={disabled}
        onPress={() => setOpenedWith(pickerDate)}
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
      {openedWith ? (
        <DatePickerDialog
          isVisible
          date={openedWith}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          locale={language ?? 'en-US'}
          confirmLabel={t('common:okay')}
          cancelLabel={t('common:cancel')}
          {...a11yLabel(label ?? t('accessibility:dateTimePicker'))}
          testID={pickerTestID}
          onConfirm={(date) => {
            setOpenedWith(null);
            setSelectedDate?.(getDateWithAPIFormat(date));
          }}
          onCancel={() => setOpenedWith(null)}
        />
      ) : null}
    </>
  );
}
