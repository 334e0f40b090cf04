import { useThemeColors } from '@/foundation/store/theme';
import { getTestID } from '@/ui-kit/util/a11y';
import { MText } from '../MText/MText';
import type { MTextType } from '../MText/textTypes';

export type FieldTextProps = { text?: string; numberOfLines?: number; accessibilityHelper?: string; testID?: string };

type Props = FieldTextProps & { type: MTextType; name: string };

/** One line of a field that only shows: its title or its value. */
export function FieldText({ text = '', name, testID = getTestID(`${name}_${text}`), ...rest }: Props) {
  const { gray } = useThemeColors();
  return <MText color={gray[100]} numberOfLines={1} title={text} testID={testID} {...rest} />;
}
