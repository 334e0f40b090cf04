import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';

type Props = { label: string; value: string | number | undefined; numberOfLines?: number; valueTestID?: string };

/** A label with its value, to be used in a `DetailRow`. By default, a long value wraps instead of being cut off,
 * because a receipt must show it in full. */
export function Detail({ label, value, numberOfLines, valueTestID }: Props) {
  const { gray } = useThemeColors();
  return (
    <View style={styles.detail}>
      <MText type="secondarySmRegular" color={gray[500]} numberOfLines={1} title={label} />
      <LightText
        type="secondarySmRegular"
        numberOfLines={numberOfLines}
        testID={valueTestID}
        title={String(value ?? '-')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ detail: { flex: 1 } });
