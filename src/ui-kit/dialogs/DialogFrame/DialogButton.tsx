import { StyleSheet, View } from 'react-native';
import { MButton, type MButtonProps } from '@/ui-kit/buttons/MButton/MButton';

type Props = Omit<MButtonProps, 'buttonType'> & { look: 'contained' | 'outlined' };

/** One answer of a dialog, as wide as its panel. */
export function DialogButton({ look, disabled = false, ...rest }: Props) {
  return (
    <View style={styles.row}>
      <MButton buttonType={`${look}_${disabled ? 'disabled' : 'enabled'}`} disabled={disabled} {...rest} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { padding: 10, width: '100%' } });
