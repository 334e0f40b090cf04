/*
 * Shows a date dialog built from the browser's own date input in a form. Dates become `YYYY-MM-DD`
 * text for the input, and the chosen text becomes a `Date` again when the form is submitted. Both
 * conversions use local time, so the day stays the same in every time zone.
 */
import { type CSSProperties, type FormEvent, useRef } from 'react';
import { Modal } from 'react-native';
import type { DatePickerDialogComponent } from './datePicker.types';

/** Uses the browser's own dark colours, just as the dialog on a phone uses the phone's. */
const styles = {
  backdrop: {
    alignItems: 'center',
    background: 'color-mix(in srgb, Canvas 70%, transparent)',
    colorScheme: 'dark',
    display: 'flex',
    flex: 1,
    font: '16px system-ui',
    justifyContent: 'center',
  },
  dialog: {
    background: 'color-mix(in srgb, Canvas 88%, CanvasText)',
    borderRadius: 16,
    color: 'CanvasText',
    display: 'flex',
    flexDirection: 'column',
    gap: 24,
    padding: 24,
    width: 280,
  },
  dateInput: { borderRadius: 8, boxSizing: 'border-box', font: '20px system-ui', padding: 12, width: '100%' },
  buttons: { display: 'flex', gap: 8, justifyContent: 'flex-end' },
  button: {
    background: 'none',
    border: 'none',
    borderRadius: 8,
    color: 'inherit',
    cursor: 'pointer',
    font: '600 16px system-ui',
    padding: 12,
  },
} satisfies Record<string, CSSProperties>;

/**
 * Uses the local parts, because `toISOString` would give the day in UTC. For 5 March 2024, the
 * parts 2024, 2 + 1 and 5 become `2024-03-05`. A missing date stays undefined, which leaves out
 * the `min` or `max` attribute.
 */
const toIsoDate = (date: Date | undefined) =>
  date &&
  [date.getFullYear(), date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, '0')).join('-');

/**
 * The time makes this local midnight. A date alone would be read as UTC, which is still the day
 * before in America.
 */
const parseIsoDate = (day: string) => new Date(`${day}T00:00:00`);

export const DatePickerDialog: DatePickerDialogComponent = ({
  isVisible,
  date,
  minimumDate,
  maximumDate,
  locale,
  confirmLabel,
  cancelLabel,
  testID,
  accessibilityLabel,
  accessibilityHint,
  onConfirm,
  onCancel,
}) => {
  // The input keeps its own value, which is read only on confirming. `defaultValue` just fills it
  // in at first, so rendering again doesn't undo the user's choice.
  const dateInput = useRef<HTMLInputElement>(null);

  /** Runs only with a valid date, because the browser checks `required`, `min` and `max` before it submits a form. */
  const confirm = (event: FormEvent) => {
    // Otherwise the browser would submit the form itself and load the page again.
    event.preventDefault();
    if (dateInput.current) onConfirm(parseIsoDate(dateInput.current.value));
  };

  // The cancel button needs `type="button"`, because a button in a form submits it by default.
  return (
    <Modal visible={isVisible} transparent animationType="fade" onRequestClose={onCancel}>
      <div style={styles.backdrop}>
        <form lang={locale} style={styles.dialog} onSubmit={confirm}>
          <input
            ref={dateInput}
            type="date"
            required
            defaultValue={toIsoDate(date)}
            min={toIsoDate(minimumDate)}
            max={toIsoDate(maximumDate)}
            data-testid={testID}
            aria-label={accessibilityLabel}
            aria-description={accessibilityHint}
            style={styles.dateInput}
          />
          <div style={styles.buttons}>
            <button type="button" style={styles.button} onClick={onCancel}>
              {cancelLabel}
            </button>
            <button type="submit" style={styles.button}>
              {confirmLabel}
            </button>
          </div>
        </form>
      </div>
    </Modal>
  );
};
