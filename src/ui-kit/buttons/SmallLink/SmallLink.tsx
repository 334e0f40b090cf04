import { StyleSheet, TouchableOpacity } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLinkButton } from '@/ui-kit/util/a11y';

type Props = { title: string; color?: string; hint?: string; testID: string; onPress?: () => void };

/** A quiet way on under the buttons of a page or dialog, but as easy to hit as they are. */
export function SmallLink({ title, color, hint, testID, onPress }: Props) {
  const { primary } = useThemeColors();
  return (
    <TouchableOpacity {...a11yLinkButton({ label: title, hint })} onPress={onPress} style={styles.link} testID={testID}>
      <MText
        accessible={false}
        type="secondaryXsMedium"
        color={color ?? primary[100]}
        textAlign="center"
        testID={testID}
        title={title}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ link: { justifyContent: 'center', minHeight: 44 } });
