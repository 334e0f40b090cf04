/*
 * Shows an info icon with a message beside it. The message is cut off after one line unless the
 * caller allows more.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = { message?: string; numberOfLines?: number };

/** The club's message to members about a class. */
export function MClassExternalMessage({ message, numberOfLines = 1 }: Props) {
  const { gray } = useThemeColors();
  // The row renders even without a message, so the parent decides whether to show it.
  return (
    <View style={styles.row}>
      <Icon name="info" size={14} color={gray[100]} style={styles.icon} />
      <LightText
        type="secondary2XsBold"
        numberOfLines={numberOfLines}
        style={styles.message}
        testID={getTestID('class_external_message')}
        title={message}
      />
    </View>
  );
}

/**
 * Aligning to the top keeps the icon beside the first line of a longer message. `flexShrink` keeps
 * the text within the row, so that it wraps or is cut off instead of running past the edge.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', flexDirection: 'row', gap: 6 },
  icon: { marginTop: 1 },
  message: { flexShrink: 1 },
});
