import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/text/MText/MText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { a11yLinkButton } from '@/ui-kit/util/a11y';
import { type TextLinkVariant, textLinkVariants } from './textLinkVariants';

type Props = {
  variant: TextLinkVariant;
  title: string;
  /** Overrides the text type of the variant. */
  type?: MTextType;
  color?: string;
  /** `line` is an ordinary underline. `bar` is thicker and further below the text. */
  underline?: 'bar' | 'line';
  /** For screen readers. Distinguishes links that have the same title. */
  hint?: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  textTestID?: string;
};

/** A text link. `variant` adapts it to the place where it is used. */
export function TextLink({
  variant,
  title,
  type,
  color: customColor,
  underline,
  hint,
  onPress,
  disabled,
  style,
  testID,
  textTestID,
}: Props) {
  const { primary } = useThemeColors();
  const { touchArea, shade, ...textProps } = textLinkVariants[variant];
  const color = customColor ?? primary[shade];
  const text = (
    <MText
      {...textProps}
      {...(type && { type })}
      accessible={false}
      color={color}
      style={underline === 'line' && styles.line}
      testID={textTestID}
      title={title}
    />
  );
  return (
    <TouchableOpacity
      {...a11yLinkButton({ label: title, hint, disabled })}
      disabled={disabled}
      onPress={onPress}
      style={StyleSheet.flatten([touchArea, style])} // a browser would let `touchArea` override `style`
      testID={testID}
    >
      {underline === 'bar' ? <View style={[styles.bar, { borderColor: color }]}>{text}</View> : text}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: { alignSelf: 'flex-start', borderBottomWidth: 2 },
  line: { textDecorationLine: 'underline' },
});
