/*
 * Shows a text cut off after three lines and also uses that text as the test ID of its container,
 * so tests find it by its wording.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { MText } from '@/ui-kit/text/MText/MText';

type Props = {
  text?: string;
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

export function MCardDescription({ text, color, containerStyle }: Props) {
  return (
    <View style={containerStyle} testID={text}>
      <MText type="secondarySmRegular" color={color} numberOfLines={3}>
        {text}
      </MText>
    </View>
  );
}
