/*
 * Fills the space of an image with a grey rectangle as wide as its parent, or with a circle.
 */
import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';

export enum PlaceholderShape {
  RECTANGLE,
  CIRCLE,
}

type Props = { height: number; shape?: PlaceholderShape };

export function MImagePlaceholder({ height, shape = PlaceholderShape.RECTANGLE }: Props) {
  const { gray } = useThemeColors();
  // A height of 40 gives a width of 40 and a radius of 20.
  const circle = shape === PlaceholderShape.CIRCLE && { borderRadius: height / 2, width: height };
  return <View style={[{ alignSelf: 'stretch', backgroundColor: gray[100], height }, circle]} />;
}
