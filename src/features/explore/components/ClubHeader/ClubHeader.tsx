import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import { useThemeColors } from '@/foundation/store/theme';
import { useAppText } from '@/foundation/store/useAppText';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
import { MHeaderImageCard } from '@/ui-kit/pictures/MHeaderImageCard/MHeaderImageCard';
import { useAppAsset } from '@/ui-kit/pictures/MImage/useAppAsset';
import { getScreenHeight, getScreenWidth } from '@/ui-kit/util/screen';
import type { useHeaderImageLockAnimation } from '@/ui-kit/util/useHeaderImageLockAnimation';

type Props = {
  headerAnimation: ReturnType<typeof useHeaderImageLockAnimation>;
  /** Darkens the picture's upper right corner as well as the bottom. */
  shading?: boolean;
};

const LOGO_SHARE_OF_WIDTH = 0.6;
/** The space around the logo and the slogan once the picture has scrolled away. Keeps the logo fully visible and below
 * the dark gradient at the top of the screen. */
const getSpaceAroundLogo = (statusBarHeight: number) => Math.max(14, 40 - statusBarHeight);

/** The club's picture, logo and slogan, on top of a page that scrolls. The picture scrolls away with the page, but the
 * logo and the slogan stay. */
export function ClubHeader({ headerAnimation, shading }: Props) {
  const [imageOffset, setHeaderHeight, _onScroll, coverHeight] = headerAnimation;
  /** The height of the part that stays: the logo, the slogan and the space around them. */
  const [lockedHeight, setLockedHeight] = useState(0);
  const { black } = useThemeColors();
  const { top } = useSafeAreaInsets();
  const { byWidth, byWidthAndHeight } = ImageSelectionOptionsFactory;
  const picture = useAppAsset('MAIN', byWidthAndHeight(getScreenWidth(), getScreenHeight()));
  const logo = useAppAsset('LOGO', byWidth(getScreenWidth() * LOGO_SHARE_OF_WIDTH));
  const updateLockedHeight = (logoAndSloganHeight: number) => {
    const height = logoAndSloganHeight + getSpaceAroundLogo(top);
    setLockedHeight(height);
    setHeaderHeight(height);
  };
  return (
    <>
      <Animated.View pointerEvents="box-none" style={[styles.layer, { transform: [{ translateY: imageOffset }] }]}>
        <View pointerEvents="none">
          <MHeaderImageCard
            slogan={useAppText('appSlogan')}
            image={picture}
            logoUrl={logo?.contentUrl}
            logoWidth={logo?.imageWidth}
            logoHeight={logo?.imageHeight}
            coverImageHeight={coverHeight}
            onLogoSloganContainerHeightChange={updateLockedHeight}
            shading={shading}
          />
        </View>
        <Gradient colors={[black[600], black[0]]} pointerEvents="none" style={styles.fadeOut} />
      </Animated.View>
      {/* Blocks presses on content that has scrolled behind the logo and the slogan. React Native would remove this
          empty view if it were collapsable. */}
      <View collapsable={false} style={[styles.pressBlocker, { height: lockedHeight }]} />
    </>
  );
}

/** Puts the picture on a layer of its own in browsers, which would otherwise repaint it on every scroll event. */
const SEPARATE_LAYER = { willChange: 'transform' };

/** Lets the page's content scroll behind the header. The content still comes after the header in the code, so that
 * screen readers read the header first. */
export function BelowHeader({ children }: { children: ReactNode }) {
  return <View style={styles.below}>{children}</View>;
}

const styles = StyleSheet.create({
  below: { flex: 1, zIndex: -1 },
  layer: { ...SEPARATE_LAYER, left: 0, position: 'absolute', right: 0, top: 0 },
  /** Fades out the content that scrolls behind the header. */
  fadeOut: { height: 10 },
  pressBlocker: { left: 0, position: 'absolute', right: 0, top: 0 },
});
