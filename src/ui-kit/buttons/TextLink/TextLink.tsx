import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/text/MText/MText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { a11yLinkButton } from '@/ui-kit/util/a11y';
import { type LinkLookName, linkLooks } from './textLinkVariants';

type Props = {
  look: LinkLookName;
  title: string;
  /** In place of the look's own. */
  type?: MTextType;
  color?: string;
  /** A bar stands below the letters, a line touches them. */
  underline?: 'bar' | 'line';
  /** Tells one link from the next of the same name to a member who hears them. */
  hint?: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  textTestID?: string;
};

/** Text that leads on when pressed. */
export function TextLink({
  look,
  title,
  type,
  color: chosenColor,
  underline,
  hint,
  onPress,
  disabled,
  style,
  testID,
  textTestID,
}: Props) {
  const { primary } = useThemeColors();
  const { area, shade, ...textLook } = linkLooks[look];
  const color = chosenColor ?? primary[shade];
  const text = (
    <MText
      {...textLook}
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
      style={StyleSheet.flatten([area, style])} // as a list, a browser would put the plain object last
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
