/*
 * Shows a text in the theme's regular style, cut off after one line.
 */
import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/text/MText/MText';

export function MServiceDuration({ title }: { title?: string }) {
  const { black } = useThemeColors();
  return <MText type="secondaryBaseRegular" color={black[100]} numberOfLines={1} title={title} />;
}
