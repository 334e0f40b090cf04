import { StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { SERVICE_HEADER_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { Shade } from '@/ui-kit/pictures/Shade/Shade';
import { MServiceSummary, type ServiceSummary } from '../MServiceSummary/MServiceSummary';

type Props = ServiceSummary & {
  height?: number;
  imageAsset?: ImageAsset | null;
  serviceSummaryPaddingHorizontal?: number;
};

/** The picture of a class, with its name and places over its lower part. */
export function MServiceHeader({ height = 275, imageAsset, serviceSummaryPaddingHorizontal = 24, ...summary }: Props) {
  const { black } = useThemeColors();
  return (
    <View style={{ height }}>
      <MImage imageAsset={imageAsset} imageHeight={height} imagePlaceHolder={SERVICE_HEADER_PLACEHOLDER} />
      <Shade colors={[black[0], black[600]]} locations={[0.25, 0.85]} style={StyleSheet.absoluteFill} />
      <Shade colors={[black[600], black[0]]} locations={[0, 0.5]} style={StyleSheet.absoluteFill} />
      <View
        style={[styles.summary, { paddingHorizontal: serviceSummaryPaddingHorizontal }]}
        testID="image header group activity"
      >
        <MServiceSummary {...summary} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ summary: { bottom: 20, left: 0, position: 'absolute', right: 0 } });
