/*
 * Shows a dialog with a calendar for choosing a period, and hands the chosen days to the parent.
 * The selection lives in one state object here: the calendar reads and replaces it, two read-only
 * fields above the calendar display it, and the proceed button passes both ends on. The dialog
 * doesn't hide itself. The parent controls its visibility, and also what disables the buttons.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Day } from '@/foundation/models/records';
import { makeStyles } from '@/foundation/store/theme';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import type { DateInput } from '@/foundation/util/dayjs';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import type { DateRange } from '@/ui-kit/dates/MCalendar/dateRange';
import { DialogFrame } from '@/ui-kit/dialogs/DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '@/ui-kit/dialogs/DialogFrame/DialogTexts';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getScreenHeight, getScreenWidth } from '@/ui-kit/util/screen';
import { PeriodCalendar } from '../PeriodCalendar/PeriodCalendar';

type Props = {
  isOpenModal?: boolean;
  title: string;
  description?: string;
  startDateLabel?: string;
  endDateLabel?: string;
  minimumDate?: DateInput;
  maximumDate?: DateInput;
  hideOnNoInternet?: boolean;
  /**
   * Disables the proceed button only. The cancel button has its own flag, so the member can still
   * leave while something is loading.
   */
  loading?: boolean;
  proceedButtonDisabled?: boolean;
  /**
   * Replaces the default text of the button. The fallback uses `??`, so only a missing title gets
   * the default, whereas an empty string would be shown as it is.
   */
  proceedButtonTitle?: string;
  /** `end` is empty if the member has selected only one day. */
  onProceed: (start: Day, end: Day) => void;
  cancelButtonDisabled?: boolean;
  cancelButtonTitle?: string;
  /**
   * Called by the cancel button and also when the dialog frame asks to be closed.
   * `cancelButtonDisabled` blocks only the button.
   */
  onCancel?: () => void;
};

/**
 * Caps the width on large screens. A screen 400 wide gives a panel of 380 (95%), while a screen
 * 800 wide would give 760 and is cut to 480.
 */
const MAX_WIDTH = 480;

/** A dialog in which the member selects a period. The parent must close it in `onProceed` and `onCancel`. */
export function MDateRangeSelectModal({
  isOpenModal = false,
  title,
  description,
  startDateLabel,
  endDateLabel,
  minimumDate,
  maximumDate,
  hideOnNoInternet = true,
  loading = false,
  proceedButtonDisabled = false,
  proceedButtonTitle,
  onProceed,
  cancelButtonDisabled = false,
  cancelButtonTitle,
  onCancel,
}: Props) {
  const { t } = useTranslation();
  // Both ends are empty until a day is selected. The state belongs to this component, so the
  // selection is kept for as long as the parent leaves it mounted, even if `isOpenModal` turns
  // false in between.
  const [range, setRange] = useState<DateRange>({ start: '', end: '' });
  return (
    <DialogFrame
      accessibilityLabel={title}
      hideOnNoInternet={hideOnNoInternet}
      isOpen={isOpenModal}
      onRequestClose={onCancel}
      panelStyle={{ alignItems: 'stretch', maxHeight: getScreenHeight() * 0.85, padding: 0 }}
      panelWidth={Math.min(getScreenWidth() * 0.95, MAX_WIDTH)}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <DialogTitle title={title} />
        {description ? <DialogText title={description} /> : null}
        <ChosenDay label={startDateLabel ?? t('subscription:selectStartDate')} day={range.start} />
        <ChosenDay label={endDateLabel ?? t('subscription:selectEndDate')} day={range.end} />
        <PeriodCalendar dateRange={range} setDateRange={setRange} minimumDate={minimumDate} maximumDate={maximumDate} />
        <MButton
          buttonType="large_contained"
          disabled={loading || proceedButtonDisabled}
          title={proceedButtonTitle ?? t('subscription:requestCertificate')}
          onPress={() => onProceed(range.start, range.end)}
        />
        <MButton
          buttonType="large_outlined"
          disabled={cancelButtonDisabled}
          title={cancelButtonTitle ?? t('subscription:cancel')}
          onPress={onCancel}
        />
      </ScrollView>
    </DialogFrame>
  );
}

/**
 * A labelled box that displays one end of the period. It can't be pressed, because days are
 * selected in the calendar only.
 */
function ChosenDay({ label, day }: { label: string; day: Day }) {
  const { getDescriptiveLocaleDate } = useDateTimeHelper();
  const fieldStyles = useFieldStyles();
  return (
    <View>
      <LightText type="secondarySmRegular" title={label} />
      <View style={fieldStyles.field}>
        <LightText type="secondaryBaseRegular" title={getDescriptiveLocaleDate(day)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 12, padding: 16 } });

/**
 * The height is fixed, so the box keeps its size and the calendar below doesn't move when a date
 * is filled in.
 */
const useFieldStyles = makeStyles((colors) => ({
  field: {
    backgroundColor: colors.gray[200],
    borderRadius: 2,
    height: 44,
    justifyContent: 'center',
    marginTop: 4,
    paddingHorizontal: 16,
  },
}));
