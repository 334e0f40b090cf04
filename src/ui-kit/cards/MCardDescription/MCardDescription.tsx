import { type StyleProp, View, type ViewStyle } from 'react-native';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yAccessible, a11yLabelAndHint } from '@/ui-kit/util/a11y';

type Props = {
  text?: string;
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** What a screen reader says in place of the text. */
  accessText?: string;
};

export function MCardDescription({ text, color, containerStyle, accessText = text }: Props) {
  return (
    <View
      {...a11yAccessible()}
      {...a11yLabelAndHint({ label: accessText, hint: accessText })}
      style={containerStyle}
      testID={accessText}
    >
      <MText type="secondarySmRegular" color={color} numberOfLines={3}>
        {text}
      </MText>
    </View>
  );
}
