import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { a11yButton } from '@/ui-kit/util/a11y';

type Props = {
  /** Stands above the field. */
  label?: string;
  /** Is chosen, and stands in it. */
  value?: string;
  hint?: string;
  disabled?: boolean;
  onPress?: () => void;
  testID: string;
  children: ReactNode;
};

/** Looks like a field to type into, but opens what there is to choose from. */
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
