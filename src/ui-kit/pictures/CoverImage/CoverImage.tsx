import { type DimensionValue, StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
import { MImage } from '../MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '../MImage/placeholders';

type Props = {
  image?: ImageAsset | null;
  height: DimensionValue;
  /** From 0 to 1: how much the top edge is darkened. */
  topDarkness?: number;
  /** The height of the lower part, which fades into the page. */
  fadeHeight: DimensionValue;
};

/** Shows an image behind the top of a page, darkened so that the page's title stays readable. */
export function CoverImage({ image, height, topDarkness = 0.6, fadeHeight }: Props) {
  const { black } = useThemeColors();
  return (
    <View style={[styles.container, { height }]}>
      <MImage imageAsset={image} imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER} />
      <Gradient colors={[setOpacity(black[600], topDarkness), black[0]]} style={styles.topGradient} />
      <Gradient colors={[black[0], black[600]]} style={[styles.bottomGradient, { height: fadeHeight }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { left: 0, position: 'absolute', right: 0, top: 0 },
  topGradient: { height: 145, left: 0, position: 'absolute', right: 0, top: 0 },
  bottomGradient: { bottom: 0, left: 0, position: 'absolute', right: 0 },
});
