import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';

type Props = { label: string; value: string; valueTestID?: string };

/** Two of them side by side share the row. A value too long for its half goes on below: a paper must not hide one. */
export function Detail({ label, value, valueTestID }: Props) {
  const { gray } = useThemeColors();
  return (
    <View style={styles.detail}>
      <MText type="secondarySmRegular" color={gray[500]} numberOfLines={1} title={label} />
      <LightText type="secondarySmRegular" numberOfLines={2} testID={valueTestID} title={value} />
    </View>
  );
}

const styles = StyleSheet.create({ detail: { flex: 1 } });
