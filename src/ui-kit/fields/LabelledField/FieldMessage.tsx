import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/text/MText/MText';

type Props = { message?: string | null; style?: StyleProp<TextStyle>; testID?: string };

/** The error message below a field. The outer view is rendered even without a message, because screen readers only
 * announce a message that appears in an existing view. */
export function FieldMessage({ message, style, testID }: Props) {
  const colors = useThemeColors();
  return (
    <View accessibilityLiveRegion="polite">
      {message ? (
        <MText
          type="secondarySmRegular"
          color={colors.accent[300]}
          style={[styles.message, style]}
          title={message}
          testID={testID}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ message: { paddingLeft: 8, paddingTop: 4 } });
