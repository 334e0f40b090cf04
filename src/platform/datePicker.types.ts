/*
 * Declares the props of the date dialog. The caller owns `isVisible`, so it has to hide the dialog
 * after `onConfirm` or `onCancel`.
 */
import type { ComponentType } from 'react';

export type DatePickerDialogProps = {
  isVisible: boolean;
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** A BCP 47 language tag, such as `en-US`. */
  locale: string;
  confirmLabel: string;
  cancelLabel: string;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

export type DatePickerDialogComponent = ComponentType<DatePickerDialogProps>;
