import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';

type Props = { label: string; value: string | number | undefined; numberOfLines?: number; valueTestID?: string };

/** Stands in a `DetailRow`. A value too long for its share of the row goes on below: a paper must not hide one. */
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
