import { type DimensionValue, StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { Shade } from '@/ui-kit/pictures/Gradient/Gradient';
import { MImage } from '../MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '../MImage/placeholders';

type Props = {
  image?: ImageAsset | null;
  height: DimensionValue;
  /** From 0 to 1: how dark it is at its top. */
  topShade?: number;
  /** From where on it goes over into the page. */
  fadeHeight: DimensionValue;
};

/** Lies behind the head of a page, whose title must be readable on any picture. */
export function CoverPicture({ image, height, topShade = 0.6, fadeHeight }: Props) {
  const { black } = useThemeColors();
  return (
    <View style={[styles.picture, { height }]}>
      <MImage imageAsset={image} imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER} />
      <Shade colors={[setOpacity(black[600], topShade), black[0]]} style={styles.shade} />
      <Shade colors={[black[0], black[600]]} style={[styles.fade, { height: fadeHeight }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { left: 0, position: 'absolute', right: 0, top: 0 },
  shade: { height: 145, left: 0, position: 'absolute', right: 0, top: 0 },
  fade: { bottom: 0, left: 0, position: 'absolute', right: 0 },
});
