import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import { useThemeColors } from '@/foundation/store/theme';
import { useAppText } from '@/foundation/store/useAppText';
import { Shade } from '@/ui-kit/pictures/Gradient/Gradient';
import { MHeaderImageCard } from '@/ui-kit/pictures/MHeaderImageCard/MHeaderImageCard';
import { useAppAsset } from '@/ui-kit/pictures/MImage/useAppAsset';
import { getScreenHeight, getScreenWidth } from '@/ui-kit/util/screen';
import type { useHeaderImageLockAnimation } from '@/ui-kit/util/useHeaderImageLockAnimation';

type Props = {
  lock: ReturnType<typeof useHeaderImageLockAnimation>;
  shading?: boolean;
};

const LOGO_SHARE_OF_WIDTH = 0.6;
/** When only the logo and the slogan are left in sight, the logo stays whole, and out of the dark edge of the screen. */
const getSpaceAroundLogo = (statusBarHeight: number) => Math.max(14, 40 - statusBarHeight);

/** The club's picture, logo and slogan, over the top of a page that scrolls. */
export function ClubHeader({ lock, shading }: Props) {
  const [imageOffset, setHeaderHeight, , coverHeight] = lock;
  const [lockedHeight, setLockedHeight] = useState(0);
  const { black } = useThemeColors();
  const { top } = useSafeAreaInsets();
  const { byWidth, byWidthAndHeight } = ImageSelectionOptionsFactory;
  const picture = useAppAsset('MAIN', byWidthAndHeight(getScreenWidth(), getScreenHeight()));
  const logo = useAppAsset('LOGO', byWidth(getScreenWidth() * LOGO_SHARE_OF_WIDTH));
  const keepInSight = (height: number) => {
    setLockedHeight(height + getSpaceAroundLogo(top));
    setHeaderHeight(height + getSpaceAroundLogo(top));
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
            onLogoSloganContainerHeightChange={keepInSight}
            shading={shading}
          />
        </View>
        <Shade colors={[black[600], black[0]]} pointerEvents="none" style={styles.edge} />
      </Animated.View>
      <View collapsable={false} style={[styles.shield, { height: lockedHeight }]} />
    </>
  );
}

/** For browsers: without it they paint the picture anew at every step of the finger. */
const MOVING = { willChange: 'transform' };

/** What scrolls under the header, though it is read after it. */
export function BelowHeader({ children }: { children: ReactNode }) {
  return <View style={styles.below}>{children}</View>;
}

const styles = StyleSheet.create({
  below: { flex: 1, zIndex: -1 },
  layer: { ...MOVING, left: 0, position: 'absolute', right: 0, top: 0 },
  /** Lets the page fade out as it passes below. */
  edge: { height: 10 },
  /** Fingers drag the page by the picture, but must not press what has scrolled away under the logo. */
  shield: { left: 0, position: 'absolute', right: 0, top: 0 },
});
