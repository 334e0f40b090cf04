import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLinkButton } from '@/ui-kit/util/a11y';
import { widenTouch } from '@/ui-kit/util/widenTouch';

type Props = {
  title: string;
  /** Tells one link from the next to a member who hears them. */
  subject?: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Opens the text of what a member is asked to agree to. */
export function ReadMoreLink({ title, subject, onPress, disabled, style, testID }: Props) {
  const colors = useThemeColors();
  return (
    <TouchableOpacity
      {...a11yLinkButton({ label: title, hint: subject, disabled })}
      disabled={disabled}
      onPress={onPress}
      style={[styles.link, style]}
      testID={testID}
    >
      <MText accessible={false} type="secondary3XsBold" color={colors.primary[100]} numberOfLines={1} title={title} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: widenTouch(15),
});
