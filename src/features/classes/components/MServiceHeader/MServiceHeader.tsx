/*
 * Stacks an image, two gradients and the summary of a class. The first three fill the header
 * absolutely and add nothing to its height, so the padded summary and `minHeight` determine it.
 * Later siblings are drawn on top, which keeps the text above the gradients and the gradients
 * above the image.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { SERVICE_HEADER_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { MServiceSummary, type ServiceSummary } from '../MServiceSummary/MServiceSummary';

type Props = ServiceSummary & {
  /**
   * A minimum, not a fixed height.
   */
  height?: number;
  imageAsset?: ImageAsset | null;
  serviceSummaryPaddingHorizontal?: number;
};

/**
 * Added to the top safe area inset: with an inset of 47, the summary starts at least 103 below the
 * top edge.
 */
const ROOM_FOR_BACK_BUTTON = 56;

/** The image of a class, with the name and the free places over its lower part. A long name makes the header taller. */
export function MServiceHeader({ height = 275, imageAsset, serviceSummaryPaddingHorizontal = 24, ...summary }: Props) {
  const { black } = useThemeColors();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { minHeight: height }]}>
      <View style={StyleSheet.absoluteFill}>
        <MImage imageAsset={imageAsset} imagePlaceHolder={SERVICE_HEADER_PLACEHOLDER} />
      </View>
      <Gradient colors={[black[0], black[600]]} locations={[0.25, 0.85]} style={StyleSheet.absoluteFill} />
      <Gradient colors={[black[600], black[0]]} locations={[0, 0.5]} style={StyleSheet.absoluteFill} />
      <View
        style={{
          paddingBottom: 20,
          paddingHorizontal: serviceSummaryPaddingHorizontal,
          paddingTop: top + ROOM_FOR_BACK_BUTTON,
        }}
        testID="image header group activity"
      >
        <MServiceSummary {...summary} />
      </View>
    </View>
  );
}

/**
 * Pushes a short summary to the bottom when `minHeight` leaves spare room.
 */
const styles = StyleSheet.create({ header: { justifyContent: 'flex-end' } });
