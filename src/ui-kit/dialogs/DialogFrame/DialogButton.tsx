/*
 * Puts an `MButton` in a padded row and derives its `buttonType`: "contained" with `disabled` set
 * gives "contained_disabled".
 */
import { StyleSheet, View } from 'react-native';
import { MButton, type MButtonProps } from '@/ui-kit/buttons/MButton/MButton';

/**
 * `buttonType` is left out because the remaining props are spread last and would replace the
 * derived one.
 */
type Props = Omit<MButtonProps, 'buttonType'> & { variant: 'contained' | 'outlined' };

/** A button that is as wide as the dialog. */
export function DialogButton({ variant, disabled = false, ...buttonProps }: Props) {
  return (
    <View style={styles.row}>
      <MButton buttonType={`${variant}_${disabled ? 'disabled' : 'enabled'}`} disabled={disabled} {...buttonProps} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { padding: 10, width: '100%' } });
