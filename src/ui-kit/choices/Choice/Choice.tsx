import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { describeElement } from '@/platform/hintProps';
import { MText, type MTextProps } from '@/ui-kit/text/MText/MText';

type Props = {
  role?: 'checkbox' | 'radio';
  isChosen: boolean;
  onPress?: () => void;
  disabled?: boolean;
  /** Stands beside the drawing. */
  title?: string;
  titleProps?: MTextProps;
  /** Box, circle or nothing: what shows whether it is chosen. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** For a choice whose title stands elsewhere. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
};

/** What every answer that is pressed has in common. Its owner keeps the answer. */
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
      {...describeElement(accessibilityHint)}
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
  /** As faint as all else that is pressed. */
  pressed: { opacity: 0.2 },
  title: { flexShrink: 1 },
});
