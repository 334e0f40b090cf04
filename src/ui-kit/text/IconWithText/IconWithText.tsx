/*
 * Puts an icon and its text in a row that can shrink, so that a long text ends in an ellipsis
 * instead of making the row wider than `maxWidth` allows.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Icon, type IconName } from '@/ui-kit/pictures/Icon/Icon';
import { MText } from '../MText/MText';

type Props = { icon: IconName; text: string; color?: string; maxWidth?: DimensionValue; testID?: string };

/** A small icon next to one line of text, for the details on a card. */
export function IconWithText({ icon, text, color, maxWidth, testID }: Props) {
  const { gray } = useThemeColors();
  return (
    <View style={[styles.line, { maxWidth }]}>
      <Icon name={icon} size={12} color={color ?? gray[100]} />
      <MText
        type="secondary2XsRegular"
        color={color ?? gray[100]}
        numberOfLines={1}
        style={styles.text}
        testID={testID}
        title={text}
      />
    </View>
  );
}

/**
 * Both styles need `flexShrink`, which is 0 by default in React Native. Without it, the text would
 * keep its full width and overflow.
 */
const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 6 },
  text: { flexShrink: 1 },
});
