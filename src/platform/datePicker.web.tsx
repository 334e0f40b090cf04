import { type CSSProperties, type FormEvent, useRef } from 'react';
import { Modal } from 'react-native';
import type { DatePickerDialogComponent } from './datePicker.types';

/** The browser's own dark colours, as the phone's dialog has the system's. */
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
  day: { borderRadius: 8, boxSizing: 'border-box', font: '20px system-ui', padding: 12, width: '100%' },
  answers: { display: 'flex', gap: 8, justifyContent: 'flex-end' },
  answer: {
    background: 'none',
    border: 'none',
    borderRadius: 8,
    color: 'inherit',
    cursor: 'pointer',
    font: '600 16px system-ui',
    padding: 12,
  },
} satisfies Record<string, CSSProperties>;

const toDay = (date: Date | undefined) =>
  date &&
  [date.getFullYear(), date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, '0')).join('-');

const fromDay = (day: string) => new Date(`${day}T00:00:00`);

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
  const day = useRef<HTMLInputElement>(null);

  /** The browser lets a form through only with a day between the two limits. */
  const confirm = (form: FormEvent) => {
    form.preventDefault();
    if (day.current) onConfirm(fromDay(day.current.value));
  };

  return (
    <Modal visible={isVisible} transparent animationType="fade" onRequestClose={onCancel}>
      <div style={styles.backdrop}>
        <form lang={locale} style={styles.dialog} onSubmit={confirm}>
          <input
            ref={day}
            type="date"
            required
            defaultValue={toDay(date)}
            min={toDay(minimumDate)}
            max={toDay(maximumDate)}
            data-testid={testID}
            aria-label={accessibilityLabel}
            aria-description={accessibilityHint}
            style={styles.day}
          />
          <div style={styles.answers}>
            <button type="button" style={styles.answer} onClick={onCancel}>
              {cancelLabel}
            </button>
            <button type="submit" style={styles.answer}>
              {confirmLabel}
            </button>
          </div>
        </form>
      </div>
    </Modal>
  );
};
