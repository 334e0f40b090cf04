import { type AccessibilityRole, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { useIsEnglish } from '@/ui-kit/util/useIsEnglish';
import { type ButtonColors, getButtonLook, type MButtonType } from './buttonStyles';

export type MButtonProps = ButtonColors & {
  title?: string;
  buttonType?: MButtonType;
  disabled?: boolean;
  onPress?: () => void;
  /** Where the button stands: its look is the type's. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityHint?: string;
  accessibilityRole?: AccessibilityRole;
};

/** Low buttons are easier to hit than they look. */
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
  ...chosenColors
}: MButtonProps) {
  const { t } = useTranslation();
  const look = getButtonLook(buttonType, disabled, chosenColors, useThemeColors());
  const isEnglish = useIsEnglish();
  const clickable = t('accessibility:buttonLabelHint', { clickable: disabled ? 'disabled' : 'enabled' });
  const hint = isEnglish ? `${accessibilityHint} ${clickable}`.trim() : accessibilityHint;
  return (
    <Pressable
      {...a11yButton({ label: title, hint, disabled })}
      accessibilityRole={accessibilityRole}
      disabled={disabled}
      hitSlop={TOUCH_MARGIN}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed ? look.pressedBox : look.box, style]}
      testID={testID}
    >
      <View style={[styles.label, buttonType === 'primary_link' && styles.link, { borderColor: look.labelColor }]}>
        <MText
          accessible={false}
          type={look.textType}
          color={look.labelColor}
          numberOfLines={2}
          style={{ opacity: look.labelOpacity }}
          textAlign="center"
          title={title}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 10, width: '100%' },
  label: { maxWidth: '100%' },
  link: { borderBottomWidth: 2, opacity: 0.8, paddingBottom: 10 },
});
