import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = { title?: string; numberOfLines?: number; fontSize?: number; lineHeight?: number; testID?: string };

/** The letters of this font reach below their line, where a limited number of lines would cut them off. */
const DEPTH_BELOW_LINE = 0.12;

export function MHeading({
  title,
  numberOfLines = 2,
  fontSize = 45,
  lineHeight = 50,
  testID = getTestID('heading_title'),
}: Props) {
  return (
    <LightText
      accessibilityRole="header"
      type="primary2XlBold"
      numberOfLines={numberOfLines}
      style={{ fontSize, lineHeight, paddingBottom: DEPTH_BELOW_LINE * fontSize }}
      testID={testID}
      title={title}
    />
  );
}
