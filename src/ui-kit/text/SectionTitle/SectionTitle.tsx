import { LightText } from '@/ui-kit/text/LightText/LightText';

export function SectionTitle({ title }: { title: string }) {
  return <LightText accessibilityRole="header" type="primarySmBoldUpper" title={title} />;
}
