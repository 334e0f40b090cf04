import { StyleSheet, View } from 'react-native';
import { HEADER_IMG_HEIGHT_PERCENT } from '@/foundation/config/constants';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yAccessible, useA11yFocusOnMount } from '@/ui-kit/util/a11y';
import { getImageHeight } from '@/ui-kit/util/imageSize';
import { noOutline } from '@/ui-kit/util/noOutline';
import { MImage } from '../MImage/MImage';
import { SERVICE_HEADER_PLACEHOLDER } from '../MImage/placeholders';

type Props = {
  slogan?: string;
  image?: ImageAsset | null;
  /** Makes screen readers start with the slogan when the screen opens. */
  a11yFirstFocusPoint?: boolean;
};

const MINIMUM_HEIGHT = 180;

/** The image at the top of the login page, with a greeting in front of it. */
export function MHeaderImage({ slogan, image, a11yFirstFocusPoint = false }: Props) {
  const { black } = useThemeColors();
  const sloganContainer = useA11yFocusOnMount();
  const height = getImageHeight(HEADER_IMG_HEIGHT_PERCENT, MINIMUM_HEIGHT);
  return (
    <View style={{ height }}>
      <MImage imageAsset={image} imageHeight={height} imagePlaceHolder={SERVICE_HEADER_PLACEHOLDER} />
      <Gradient
        colors={[setOpacity(black[600], 0.67), black[0], black[0], black[600]]}
        locations={[0, 0.2, 0.45, 0.85]}
        style={StyleSheet.absoluteFill}
      />
      <View ref={a11yFirstFocusPoint ? sloganContainer : null} style={styles.sloganContainer} {...a11yAccessible()}>
        <LightText type="secondaryXlExtraBold" numberOfLines={3} textAlign="center" title={slogan} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sloganContainer: {
    alignSelf: 'center',
    bottom: 0,
    height: 115,
    justifyContent: 'center',
    ...noOutline, // the slogan only has the focus for screen readers, so browsers must not outline it
    position: 'absolute',
    width: '75%',
  },
});
