import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { a11yButton } from '@/ui-kit/util/a11y';

type Props = {
  /** The field's label for screen readers. It isn't rendered. */
  label?: string;
  /** The selected value for screen readers. To make it visible, render it in `children`. */
  value?: string;
  hint?: string;
  disabled?: boolean;
  onPress?: () => void;
  testID: string;
  children: ReactNode;
};

/** A button that looks like a text field. It opens a list of options or a date picker. */
export function FieldButton({ label, value, hint, disabled = false, onPress, testID, children }: Props) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      {...a11yButton({ label: [label, value].filter(Boolean).join(' '), hint, disabled })}
      disabled={disabled}
      onPress={onPress}
      style={styles.field}
      testID={testID}
    >
      {children}
    </TouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  field: {
    alignItems: 'center',
    backgroundColor: colors.gray[200],
    borderRadius: 2,
    flexDirection: 'row',
    gap: 13,
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
}));
