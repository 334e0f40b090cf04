/*
 * Wraps `MText` for read-only fields. Unless a test id is given, it is built from the prefix and
 * the text: "Court 1" with the prefix "field_title" becomes "test:id/field_title_Court_1".
 */
import { useThemeColors } from '@/foundation/store/theme';
import { getTestID } from '@/ui-kit/util/a11y';
import { MText } from '../MText/MText';
import type { MTextType } from '../MText/textTypes';

export type FieldTextProps = { text?: string; numberOfLines?: number; accessibilityHelper?: string; testID?: string };

type Props = FieldTextProps & { type: MTextType; testIDPrefix: string };

/** The title or the value of a read-only field, in one line. */
export function FieldText({
  text = '',
  testIDPrefix,
  testID = getTestID(`${testIDPrefix}_${text}`),
  ...textProps
}: Props) {
  const { gray } = useThemeColors();
  // The caller's props come last, so a given `numberOfLines` replaces the 1.
  return <MText color={gray[100]} numberOfLines={1} title={text} testID={testID} {...textProps} />;
}
