import { StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MText, type MTextProps } from '@/ui-kit/text/MText/MText';

export type FieldLabelProps = MTextProps & { title: string };

/** The line above a field, also for screens that name a group of fields or choices. */
export function FieldLabel({ style, ...text }: FieldLabelProps) {
  const colors = useThemeColors();
  return (
    <MText
      type="secondaryBaseRegular"
      color={colors.gray[100]}
      textAlign="left"
      {...text}
      style={[styles.label, style]}
    />
  );
}

const styles = StyleSheet.create({ label: { paddingBottom: 8, paddingLeft: 8 } });
