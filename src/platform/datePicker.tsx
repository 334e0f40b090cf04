/*
 * Shows the phone's own date dialog. Each label is passed twice, because iOS and Android read them
 * from different props.
 */
import DateTimePickerModal from 'react-native-modal-datetime-picker';
import type { DatePickerDialogComponent } from './datePicker.types';

export const DatePickerDialog: DatePickerDialogComponent = ({ confirmLabel, cancelLabel, ...dialog }) => (
  <DateTimePickerModal
    {...dialog}
    mode="date"
    confirmTextIOS={confirmLabel}
    cancelTextIOS={cancelLabel}
    positiveButton={{ label: confirmLabel }}
    negativeButton={{ label: cancelLabel }}
  />
);
