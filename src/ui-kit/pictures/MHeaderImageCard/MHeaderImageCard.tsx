/*
 * Layers a header from back to front: the image, one or two gradients that darken it, and a block
 * with the logo and slogan. The image and gradients fill the outer view, whose height is
 * `coverImageHeight`. The block is anchored to the bottom and grows upwards with its content, so
 * its height is only known after layout and is then passed to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_IMG_HEIGHT_PERCENT, HEADER_MAX_HEIGHT } from '@/foundation/config/constants';
import type { ImageAsset } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yAccessible, a11yLabelAndHint, getTestID } from '@/ui-kit/util/a11y';
import { getImageHeight, getLogoResizedDimensions } from '@/ui-kit/util/imageSize';
import { MImage } from '../MImage/MImage';
import { SERVICE_HEADER_PLACEHOLDER } from '../MImage/placeholders';

type Props = {
  slogan?: string;
  image?: ImageAsset | null;
  /**
   * If this is missing or empty, the logo is left out together with its label for screen readers,
   * and only the slogan remains.
   */
  logoUrl?: string;
  /** Only the ratio of `logoWidth` to `logoHeight` matters. */
  logoWidth?: number;
  logoHeight?: number;
  coverImageHeight?: number;
  /** Darkens the upper right corner as well as the bottom. */
  shading?: boolean;
  /** Receives the height of the part that stays visible when the header scrolls away: the logo and the slogan. */
  onLogoSloganContainerHeightChange?: (height: number) => void;
};

/** The club's picture with its logo and slogan, for the top of the Explore and Info pages. */
export function MHeaderImageCard({
  slogan = '',
  image,
  logoUrl,
  logoWidth = 300,
  logoHeight = 300,
  coverImageHeight = getImageHeight(HEADER_IMG_HEIGHT_PERCENT, HEADER_MAX_HEIGHT),
  shading = false,
  onLogoSloganContainerHeightChange,
}: Props) {
  const { t } = useTranslation();
  const { black } = useThemeColors();
  // Keeps the logo and slogan below the status bar or notch. As padding, it is part of the height
  // that `onLayout` reports.
  const { top } = useSafeAreaInsets();
  const appName = useAppSelector((state) => state.app.appName);
  // Shared by both gradients. The first starts to darken at 47.5% of the height and reaches its
  // final colour at 85%. `as const` keeps the colours a tuple, because `Gradient` requires at
  // least two and a plain array type doesn't guarantee that.
  const gradient = { colors: [black[0], black[600]] as const, style: styles.gradient };
  return (
    <View style={{ height: coverImageHeight }} testID={getTestID('app_header_image')}>
      <MImage imageAsset={image} imagePlaceHolder={SERVICE_HEADER_PLACEHOLDER} opaquePlaceholderBackground />
      <Gradient {...gradient} locations={[0.475, 0.85]} />
      {shading ? <Gradient {...gradient} towardsTopRight locations={[0.5, 1]} /> : null}
      <View
        onLayout={({ nativeEvent }) => onLogoSloganContainerHeightChange?.(nativeEvent.layout.height)}
        style={[styles.logoAndSlogan, { paddingTop: top }]}
      >
        {logoUrl ? (
          <View
            {...a11yAccessible()}
            {...a11yLabelAndHint({
              label: appName ?? t('accessibility:headerImage'),
              hint: t('accessibility:headerImageHint', { slogan }),
            })}
            accessibilityRole="image"
          >
            <Logo url={logoUrl} width={logoWidth} height={logoHeight} />
          </View>
        ) : null}
        <LightText
          type="primaryLgBold"
          lineHeight={30}
          numberOfLines={2}
          testID={getTestID('app_slogan')}
          title={slogan}
        />
      </View>
    </View>
  );
}

/**
 * Fits the logo into a display area computed from its proportions. The image sits at the bottom of
 * that area, so any spare height ends up above it, not between logo and slogan.
 */
function Logo({ url, width: imageWidth, height: imageHeight }: { url: string; width: number; height: number }) {
  const { width, height, displayAreaWidth, displayAreaHeight } = getLogoResizedDimensions(imageWidth, imageHeight);
  return (
    <View style={[styles.logo, { height: displayAreaHeight + SPACE_UNDER_LOGO, width: displayAreaWidth }]}>
      <MImage source={url} imageHeight={height} imageWidth={width} style={styles.logoImage} hideLoader />
    </View>
  );
}

/**
 * Added to the height of the logo's box and also used as its bottom padding, so the image keeps
 * the full display area: an area 60 high gives a box of 68, of which 60 remain.
 */
const SPACE_UNDER_LOGO = 8;

const styles = StyleSheet.create({
  gradient: { bottom: -1, left: 0, position: 'absolute', right: 0, top: 0 },
  logoAndSlogan: { bottom: 16, left: 19, position: 'absolute', right: 10 },
  logo: { justifyContent: 'flex-end', paddingBottom: SPACE_UNDER_LOGO },
  logoImage: { resizeMode: 'contain' },
});
