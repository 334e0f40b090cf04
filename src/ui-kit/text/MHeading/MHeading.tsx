import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = { title?: string; numberOfLines?: number; fontSize?: number; lineHeight?: number; testID?: string };

/** The space below the text, relative to the font size. In this font, letters such as "g" reach below their line, and
 * would be cut off without the space. */
const DESCENDER_RATIO = 0.12;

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
      style={{ fontSize, lineHeight, paddingBottom: DESCENDER_RATIO * fontSize }}
      testID={testID}
      title={title}
    />
  );
}
