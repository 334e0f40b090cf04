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
import { useFocalPointStyles } from './useFocalPointStyles';

/** A URL, an image bundled with the app (`require`), or an object with a `uri`. */
export type ImageSource = string | number | { uri: string };

export type MImageProps = {
  imageAsset?: ImageAsset | null;
  /** Shown if there is no `imageAsset`. */
  imagePlaceHolder?: ImageSource;
  /** Shown if there is neither an `imageAsset` nor a placeholder. */
  source?: ImageSource;
  /** Shows `source` even if there is an `imageAsset` or a placeholder. */
  forceSource?: boolean;
  imageWidth?: DimensionValue;
  imageHeight?: DimensionValue;
  borderRadius?: number;
  /** The props `imageWidth`, `imageHeight` and `borderRadius` override the same values in `style`. */
  style?: StyleProp<ImageStyle>;
  grayscale?: boolean;
  /** Shows nothing while the image loads, instead of a grey area. */
  hideLoader?: boolean;
  /** Hides what is behind the image while it loads. By default, the grey area is half transparent. */
  opaquePlaceholderBackground?: boolean;
  /** Replaces an image that can't be loaded. Without a fallback, the space stays empty. */
  fallback?: ReactNode;
  testID?: string;
};

const FADE_IN_MS = 100;

const fitByResizeMode: Partial<Record<ImageResizeMode, PictureProps['fit']>> = {
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  none: 'none',
};

const getNumericSize = (width: DimensionValue, height: DimensionValue) =>
  typeof width === 'number' && typeof height === 'number' ? { width, height } : null;

/** Whether the URL contains a member's token. Such an image must not be cached, because it would stay on the phone
 * after a logout. */
const isPrivate = (image: string | number) => String(image).includes('access_token=');

/** Renders nearly all images in the app. An `imageAsset` is cropped so that its focal point stays visible. */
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
  const [loadedImage, setLoadedImage] = useState<string | number>();
  const [failedImage, setFailedImage] = useState<string | number>();
  const { resizeMode = 'cover', ...imageStyle } = StyleSheet.flatten(style) ?? {};
  const frameStyle = {
    width: imageWidth || imageStyle.width || '100%',
    height: imageHeight || imageStyle.height || '100%',
    borderRadius: borderRadius || imageStyle.borderRadius || 0,
  };
  const selectedSource = (forceSource && source) || imageAsset?.contentUrl || imagePlaceHolder || source;
  const image = typeof selectedSource === 'object' ? selectedSource.uri : selectedSource;
  const focalAsset = image && image === imageAsset?.contentUrl ? imageAsset : null;
  const focalPointStyles = useFocalPointStyles(focalAsset, getNumericSize(frameStyle.width, frameStyle.height));
  const hasLoaded = Boolean(image) && image === loadedImage;
  const hasFailed = Boolean(image) && image === failedImage;
  if (hasFailed && fallback) return fallback;
  return (
    <FadeIn
      duration={FADE_IN_MS}
      onLayout={focalPointStyles.onLayout}
      style={[styles.container, frameStyle, focalPointStyles.frameStyle, grayscale && styles.grayscale]}
      testID={testID}
    >
      {image && !hasFailed ? (
        <Picture
          cache={!isPrivate(image)}
          fit={focalPointStyles.imageStyle ? 'cover' : (fitByResizeMode[resizeMode] ?? 'cover')}
          onError={() => setFailedImage(image)}
          onLoad={() => setLoadedImage(image)}
          source={image}
          style={[
            !grayscale && imageStyle,
            styles.image,
            { borderRadius: frameStyle.borderRadius },
            focalPointStyles.imageStyle,
          ]}
        />
      ) : null}
      {!hideLoader && !hasLoaded && !hasFailed && <Skeleton isOpaque={opaquePlaceholderBackground} />}
    </FadeIn>
  );
}

/** A grey area in place of an image that is loading. It lets touches through, because a browser loses a press if the
 * pressed element disappears. */
function Skeleton({ isOpaque }: { isOpaque: boolean }) {
  const { black, gray } = useThemeColors();
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, isOpaque && { backgroundColor: black[600] }]}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: gray[100], opacity: 0.5 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  image: { height: '100%', marginLeft: 0, marginTop: 0, width: '100%' },
  grayscale: { filter: 'grayscale(1)' },
});
