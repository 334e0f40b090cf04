import { type ReactNode, useState } from 'react';
import {
  type DimensionValue,
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { Picture } from '@/platform/picture';
import type { PictureProps } from '@/platform/picture.types';
import { FadeIn } from '@/ui-kit/pictures/FadeIn/FadeIn';
import { usePlacement } from './useFocalPointStyles';

/** An address, a picture of the app itself (by `require`), or either in a record. */
export type PictureSource = string | number | { uri: string };

export type MImageProps = {
  imageAsset?: ImageAsset | null;
  /** Shown when there is no asset. */
  imagePlaceHolder?: PictureSource;
  source?: PictureSource;
  /** Puts `source` before the asset. */
  forceSource?: boolean;
  imageWidth?: DimensionValue;
  imageHeight?: DimensionValue;
  borderRadius?: number;
  /** Its size and corners serve where none are given. */
  style?: StyleProp<ImageStyle>;
  grayscale?: boolean;
  hideLoader?: boolean;
  opaquePlaceholderBackground?: boolean;
  /** Takes the place of a picture that can't be loaded; otherwise nothing does. */
  fallback?: ReactNode;
  testID?: string;
};

const FADE_IN_MS = 100;

const fits: Partial<Record<ImageResizeMode, PictureProps['fit']>> = {
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  none: 'none',
};

const getGivenBox = (width: DimensionValue, height: DimensionValue) =>
  typeof width === 'number' && typeof height === 'number' ? { width, height } : null;

/** A picture that only its member's token opens must not stay on the phone after a logout. */
const isPrivate = (picture: string | number) => String(picture).includes('access_token=');

/** The one picture of the app: shows its focal point in whatever box it is given. */
export function MImage({
  imageAsset,
  imagePlaceHolder,
  source,
  forceSource = false,
  imageWidth,
  imageHeight,
  borderRadius,
  style,
  grayscale = false,
  hideLoader = false,
  opaquePlaceholderBackground = false,
  fallback,
  testID,
}: MImageProps) {
  const [loadedPicture, setLoadedPicture] = useState<string | number>();
  const [failedPicture, setFailedPicture] = useState<string | number>();
  const { resizeMode = 'cover', ...ownStyle } = StyleSheet.flatten(style) ?? {};
  const frame = {
    width: imageWidth || ownStyle.width || '100%',
    height: imageHeight || ownStyle.height || '100%',
    borderRadius: borderRadius || ownStyle.borderRadius || 0,
  };
  const chosen = (forceSource && source) || imageAsset?.contentUrl || imagePlaceHolder || source;
  const picture = typeof chosen === 'object' ? chosen.uri : chosen;
  const placed = picture && picture === imageAsset?.contentUrl ? imageAsset : null;
  const placement = usePlacement(placed, getGivenBox(frame.width, frame.height));
  const hasFailed = Boolean(picture) && picture === failedPicture;
  if (hasFailed && fallback) return fallback;
  return (
    <FadeIn
      duration={FADE_IN_MS}
      onLayout={placement.onLayout}
      style={[styles.box, frame, placement.frame, grayscale && styles.grayscale]}
      testID={testID}
    >
      {picture && !hasFailed ? (
        <Picture
          cache={!isPrivate(picture)}
          fit={placement.picture ? 'cover' : (fits[resizeMode] ?? 'cover')}
          onError={() => setFailedPicture(picture)}
          onLoad={() => setLoadedPicture(picture)}
          source={picture}
          style={[!grayscale && ownStyle, styles.picture, { borderRadius: frame.borderRadius }, placement.picture]}
        />
      ) : null}
      {!hideLoader && !hasFailed && (!picture || picture !== loadedPicture) && (
        <Skeleton isOpaque={opaquePlaceholderBackground} />
      )}
    </FadeIn>
  );
}

/** Fingers reach through it: a browser forgets the press on what is gone when the finger lifts. */
function Skeleton({ isOpaque }: { isOpaque: boolean }) {
  const { black, gray } = useThemeColors();
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, isOpaque && { backgroundColor: black[600] }]}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: gray[100], opacity: 0.5 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  picture: { height: '100%', marginLeft: 0, marginTop: 0, width: '100%' },
  grayscale: { filter: 'grayscale(1)' },
});
