import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/text/MText/MText';

export function SectionTitle({ title }: { title: string }) {
  const { gray } = useThemeColors();
  return <MText accessibilityRole="header" type="primarySmBoldUpper" color={gray[100]} title={title} />;
}
