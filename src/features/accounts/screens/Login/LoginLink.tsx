/*
 * Renders a centred text that can be pressed like a link. The label for screen readers is on the
 * outer `Pressable`, and the inner text is hidden from them, so that the title isn't offered
 * twice.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/MText/MText';
import { a11yLinkButton, getTestID } from '@/ui-kit/util/a11y';

type Props = { name: string; title: string; hint?: string; color?: string; onPress: () => void };

export function LoginLink({ name, title, hint, color, onPress }: Props) {
  const colors = useThemeColors();
  return (
    <Pressable
      testID={getTestID(name)}
      style={styles.link}
      onPress={onPress}
      {...a11yLinkButton({ label: title, hint })}
    >
      <MText
        type="secondaryXsMedium"
        color={color ?? colors.primary[100]}
        textAlign="center"
        accessible={false}
        testID={getTestID(name)}
        title={title}
      />
    </Pressable>
  );
}

/**
 * The minimum height keeps the touch area large enough, although the text is small.
 */
const styles = StyleSheet.create({ link: { justifyContent: 'center', minHeight: 44 } });
