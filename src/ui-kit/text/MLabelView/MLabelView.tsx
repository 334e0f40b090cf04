/*
 * Stacks two texts of the same type that differ only in colour: the title uses `gray[500]`, and
 * the value that of `LightText`. A missing text still renders an empty `MText`.
 */
import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '../MText/MText';

type Props = { title?: string; value?: string };

/** A grey title above a value of the same size. */
export function MLabelView({ title, value }: Props) {
  const { gray } = useThemeColors();
  return (
    <View>
      <MText type="secondarySmRegular" color={gray[500]} title={title} />
      <LightText type="secondarySmRegular" title={value} />
    </View>
  );
}
