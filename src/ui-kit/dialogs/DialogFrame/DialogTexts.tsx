/*
 * Provides the heading and the body text that the dialogs share. Both spread the caller's props
 * last, so these replace defaults such as the colour.
 */
import { useThemeColors } from '@/foundation/store/theme';
import { MText, type MTextProps } from '@/ui-kit/text/MText/MText';

/**
 * A `style` from the caller replaces the horizontal padding instead of adding to it.
 */
export function DialogTitle(props: MTextProps) {
  const { gray } = useThemeColors();
  return (
    <MText
      accessibilityRole="header"
      type="primaryLgBold"
      color={gray[100]}
      style={{ paddingHorizontal: 10 }} // like the dialog's buttons
      textAlign="center"
      {...props}
    />
  );
}

export function DialogText(props: MTextProps) {
  const { gray } = useThemeColors();
  return <MText type="secondaryBaseRegular" color={gray[100]} textAlign="center" {...props} />;
}
