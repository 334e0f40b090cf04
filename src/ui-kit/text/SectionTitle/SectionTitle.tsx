/*
 * Shows a section's title in uppercase and marks it as a header for screen readers.
 */
import { LightText } from '@/ui-kit/text/LightText/LightText';

export function SectionTitle({ title, testID }: { title: string; testID?: string }) {
  return <LightText accessibilityRole="header" type="primarySmBoldUpper" testID={testID} title={title} />;
}
