import { StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MText, type MTextProps } from '@/ui-kit/text/MText/MText';

export type FieldLabelProps = MTextProps & { title: string };

/** The label above a field, or above a group of fields or options. */
export function FieldLabel({ style, ...textProps }: FieldLabelProps) {
  const colors = useThemeColors();
  return (
    <MText
      type="secondaryBaseRegular"
      color={colors.gray[100]}
      textAlign="left"
      {...textProps}
      style={[styles.label, style]}
    />
  );
}

const styles = StyleSheet.create({ label: { paddingBottom: 8, paddingLeft: 8 } });
