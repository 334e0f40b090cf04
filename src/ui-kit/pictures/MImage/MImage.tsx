import { useState } from 'react';
import {
  type DimensionValue,
  type ImageResizeMode,
  type ImageStyle,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { Picture } from '@/platform/picture';
import type { PictureProps } from '@/platform/picture.types';
import { FadeIn } from '@/ui-kit/pictures/FadeIn/FadeIn';
import { calculateImageObjectPosition } from './calculateImageObjectPosition';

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
  testID?: string;
};

const FADE_IN_MS = 100;

const fits: Partial<Record<ImageResizeMode, PictureProps['fit']>> = {
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  none: 'none',
};

type Box = Pick<LayoutRectangle, 'width' | 'height'>;

/** Who knows the size in points spares the picture measuring itself, which counts in long lists. */
const getGivenBox = (width: DimensionValue, height: DimensionValue): Box | null =>
  typeof width === 'number' && typeof height === 'number' ? { width, height } : null;

/** Sized so that the picture covers its box, and shifted to its focal point. */
const getPlacement = (asset: ImageAsset | null | undefined, box: Box | null): ImageStyle | null => {
  const position = asset && box && calculateImageObjectPosition(asset, box.width, box.height);
  if (!position) return null;
  const ratio = asset.imageWidth / asset.imageHeight;
  return position.dimension === 'x'
    ? { height: box.height, marginLeft: position.value, width: box.height * ratio }
    : { height: box.width / ratio, marginTop: position.value, width: box.width };
};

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
  testID,
}: MImageProps) {
  const [measuredBox, setMeasuredBox] = useState<Box | null>(null);
  const [loadedPicture, setLoadedPicture] = useState<string | number>();
  const { resizeMode = 'cover', ...ownStyle } = StyleSheet.flatten(style) ?? {};
  const frame = {
    width: imageWidth || ownStyle.width || '100%',
    height: imageHeight || ownStyle.height || '100%',
    borderRadius: borderRadius || ownStyle.borderRadius || 0,
  };
  const givenBox = getGivenBox(frame.width, frame.height);
  const box = givenBox ?? measuredBox;
  const chosen = (forceSource && source) || imageAsset?.contentUrl || imagePlaceHolder || source;
  const picture = typeof chosen === 'object' ? chosen.uri : chosen;
  const hasFocus = picture !== undefined && picture === imageAsset?.contentUrl;
  const placement = hasFocus ? getPlacement(imageAsset, box) : null;
  return (
    <FadeIn
      duration={FADE_IN_MS}
      onLayout={givenBox ? undefined : ({ nativeEvent }) => setMeasuredBox(nativeEvent.layout)}
      style={[styles.box, frame, grayscale && styles.grayscale]}
      testID={testID}
    >
      {picture ? (
        <Picture
          cache={!isPrivate(picture)}
          fit={placement ? 'cover' : (fits[resizeMode] ?? 'cover')}
          onLoadEnd={() => setLoadedPicture(picture)}
          source={picture}
          style={[
            !grayscale && ownStyle,
            styles.picture,
            { borderRadius: frame.borderRadius },
            placement,
            hasFocus && !box && styles.unplaced,
          ]}
        />
      ) : null}
      {!hideLoader && (!picture || picture !== loadedPicture) && <Skeleton isOpaque={opaquePlaceholderBackground} />}
    </FadeIn>
  );
}

function Skeleton({ isOpaque }: { isOpaque: boolean }) {
  const { black, gray } = useThemeColors();
  return (
    <View style={[StyleSheet.absoluteFill, isOpaque && { backgroundColor: black[600] }]}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: gray[100], opacity: 0.5 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  picture: { height: '100%', marginLeft: 0, marginTop: 0, width: '100%' },
  /** Or it would be seen to jump. */
  unplaced: { opacity: 0 },
  grayscale: { filter: 'grayscale(1)' },
});
