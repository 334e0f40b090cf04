/*
 * Draws a full-width button with a centred title of at most two lines. `getButtonStyle` turns the
 * type, the disabled flag and the colour options into styles for the box, the pressed box and the
 * label, and the component applies them and adds the texts for screen readers.
 */
import { type AccessibilityRole, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { useIsEnglish } from '@/ui-kit/util/useIsEnglish';
import { type ButtonColorOptions, getButtonStyle, type MButtonType } from './buttonStyles';

export type MButtonProps = ButtonColorOptions & {
  /**
   * Also the screen reader's label and, unless `testID` is given, the source of the test ID: "BOOK
   * NOW" gives an ID ending in "BOOK_NOW_button".
   */
  title?: string;
  buttonType?: MButtonType;
  /**
   * Blocks presses, but leaves the label's colour alone. `getDisabledProps` gives the matching
   * `state` as well.
   */
  disabled?: boolean;
  onPress?: () => void;
  /** For the button's position and size. The colours and the border come from `buttonType`. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityHint?: string;
  accessibilityRole?: AccessibilityRole;
};

/** Extends the touch area, because some buttons are too small to press easily. */
const TOUCH_MARGIN = { top: 5, bottom: 5 };

export function MButton({
  title = '',
  buttonType,
  disabled = false,
  onPress,
  style,
  testID = getTestID(`${title}_button`),
  accessibilityHint = '',
  accessibilityRole = 'button',
  ...colorOptions
}: MButtonProps) {
  const { t } = useTranslation();
  // The props not named above are the colour options, and they go to `getButtonStyle` rather than
  // to the `Pressable`.
  const buttonStyle = getButtonStyle({ buttonType, disabled, ...colorOptions }, useThemeColors());
  const isEnglish = useIsEnglish();
  const stateText = t('accessibility:buttonLabelHint', { clickable: disabled ? 'disabled' : 'enabled' });
  // The words "enabled" and "disabled" aren't translated, so `stateText` is only used in English.
  const hint = isEnglish ? `${accessibilityHint} ${stateText}`.trim() : accessibilityHint;
  // The order matters: `accessibilityRole` comes after the spread and so replaces a role set by
  // `a11yButton`, and the caller's `style` comes last and so wins over the button's own styles.
  return (
    <Pressable
      {...a11yButton({ label: title, hint, disabled })}
      accessibilityRole={accessibilityRole}
      disabled={disabled}
      hitSlop={TOUCH_MARGIN}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed ? buttonStyle.pressedBox : buttonStyle.box, style]}
      testID={testID}
    >
      <View
        style={[styles.label, buttonType === 'primary_link' && styles.link, { borderColor: buttonStyle.labelColor }]}
      >
        <MText
          accessible={false}
          type={buttonStyle.textType}
          color={buttonStyle.labelColor}
          numberOfLines={2}
          style={{ opacity: buttonStyle.labelOpacity }}
          textAlign="center"
          title={title}
        />
      </View>
    </Pressable>
  );
}

/**
 * A `primary_link` is faded twice: its text has an opacity of 0.8 inside a label of 0.8, which
 * gives 0.64, while its underline stays at 0.8. Other types also get a label border colour, but no
 * border width to show it.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 10, width: '100%' },
  label: { maxWidth: '100%' },
  link: { borderBottomWidth: 2, opacity: 0.8, paddingBottom: 10 },
});
