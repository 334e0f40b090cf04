import { StyleSheet, View } from 'react-native';
import { HEADER_IMG_HEIGHT_PERCENT } from '@/foundation/config/constants';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { Shade } from '@/ui-kit/pictures/Gradient/Gradient';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yAccessible, useA11yFocusOnMount } from '@/ui-kit/util/a11y';
import { getImageHeight } from '@/ui-kit/util/imageSize';
import { noOutline } from '@/ui-kit/util/noOutline';
import { MImage } from '../MImage/MImage';
import { SERVICE_HEADER_PLACEHOLDER } from '../MImage/placeholders';

type Props = {
  slogan?: string;
  image?: ImageAsset | null;
  /** A screen reader begins with the slogan. */
  a11yFirstFocusPoint?: boolean;
};

const MINIMUM_HEIGHT = 180;

export function MHeaderImage({ slogan, image, a11yFirstFocusPoint = false }: Props) {
  const { black } = useThemeColors();
  const sloganBlock = useA11yFocusOnMount();
  const height = getImageHeight(HEADER_IMG_HEIGHT_PERCENT, MINIMUM_HEIGHT);
  return (
    <View style={{ height }}>
      <MImage imageAsset={image} imageHeight={height} imagePlaceHolder={SERVICE_HEADER_PLACEHOLDER} />
      <Shade
        colors={[setOpacity(black[600], 0.67), black[0], black[0], black[600]]}
        locations={[0, 0.2, 0.45, 0.85]}
        style={StyleSheet.absoluteFill}
      />
      <View ref={a11yFirstFocusPoint ? sloganBlock : null} style={styles.sloganBlock} {...a11yAccessible()}>
        <LightText type="secondaryXlExtraBold" numberOfLines={3} textAlign="center" title={slogan} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sloganBlock: {
    alignSelf: 'center',
    bottom: 0,
    height: 115,
    justifyContent: 'center',
    ...noOutline, // or the browser would frame what a screen reader begins with
    position: 'absolute',
    width: '75%',
  },
});
