import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { getHintProps } from '@/platform/hintProps';
import { MText, type MTextProps } from '@/ui-kit/text/MText/MText';

type Props = {
  role?: 'checkbox' | 'radio';
  isChosen: boolean;
  onPress?: () => void;
  disabled?: boolean;
  title?: string;
  titleProps?: MTextProps;
  /** The box or circle that shows whether the option is chosen. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Defaults to `title`. Required if the text is rendered elsewhere. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
};

/** A checkbox or radio button. The parent keeps the state. */
export function Choice({
  role = 'checkbox',
  isChosen,
  onPress,
  disabled = false,
  title,
  titleProps,
  children,
  style,
  testID,
  accessibilityLabel = title,
  accessibilityHint,
}: Props) {
  const colors = useThemeColors();
  return (
    <Pressable
      role={role}
      aria-checked={isChosen}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      {...getHintProps(accessibilityHint)}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.choice, style, pressed && styles.pressed]}
      testID={testID}
    >
      {children}
      {title ? (
        <MText
          accessible={false}
          type="secondarySmRegular"
          color={colors.gray[100]}
          textAlign="left"
          {...titleProps}
          style={[styles.title, titleProps?.style]}
          title={title}
        />
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  choice: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  /** The same opacity as in a pressed `TouchableOpacity`. */
  pressed: { opacity: 0.2 },
  title: { flexShrink: 1 },
});
