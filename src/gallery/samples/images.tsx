/*
 * Shows pictures cropped around a focus point, placeholders, and images that fail or never load.
 * Most samples pass a list of image props to a helper that lays them out side by side, so that the
 * variants can be compared at the same size.
 */
import { View } from 'react-native';
import { MGroupTrainingImageThumb } from '@/ui-kit/pictures/MGroupTrainingImageThumb/MGroupTrainingImageThumb';
import { MImage, type MImageProps } from '@/ui-kit/pictures/MImage/MImage';
import {
  BOOKING_CARD_PLACEHOLDER,
  PROFILE_PLACEHOLDER,
  SERVICE_HEADER_PLACEHOLDER,
  WEB_CATEGORY_PLACEHOLDER,
} from '@/ui-kit/pictures/MImage/placeholders';
import { MImagePlaceholder, PlaceholderShape } from '@/ui-kit/pictures/MImagePlaceholder/MImagePlaceholder';
import type { Samples } from '../types';
import { drawPicture } from './pictures';

/**
 * Each picture gets an equal share of the width at a height of 100. The key is the serialised
 * props, so two pictures in one row must differ in at least one serialisable prop.
 */
const row = (...pictures: MImageProps[]) => (
  <View style={{ flexDirection: 'row', gap: 12, height: 100 }}>
    {pictures.map((props) => (
      <View key={JSON.stringify(props)} style={{ flex: 1 }}>
        <MImage {...props} />
      </View>
    ))}
  </View>
);

export const samples: Samples = {
  MImage: [
    {
      title: 'wide pictures, their focus at the left, in the middle and at the right',
      // Only the horizontal focus varies, since a picture four times as wide as high loses its
      // sides in a narrower frame.
      Draw: () => row(...[10, 50, 90].map((x) => ({ imageAsset: drawPicture(1200, 300, x, 50) }))),
    },
    {
      title: 'tall pictures, their focus at the top, in the middle and at the bottom',
      // The reverse case: at three times the width, the height is what gets cropped, so only the
      // vertical focus varies.
      Draw: () => row(...[10, 50, 90].map((y) => ({ imageAsset: drawPicture(300, 900, 50, y), borderRadius: 12 }))),
    },
    {
      title: 'placeholders',
      Draw: () =>
        row(
          { imagePlaceHolder: SERVICE_HEADER_PLACEHOLDER },
          { imagePlaceHolder: PROFILE_PLACEHOLDER },
          { imagePlaceHolder: WEB_CATEGORY_PLACEHOLDER },
          { imagePlaceHolder: BOOKING_CARD_PLACEHOLDER },
        ),
    },
    {
      title: 'fitted inside, in greyscale, missing, loading over its own background',
      // The first passes a bare address instead of an asset, the third holds data that cannot be
      // decoded as an image, and the last has no picture at all.
      Draw: () =>
        row(
          { source: drawPicture(300, 900, 50, 50).contentUrl, style: { resizeMode: 'contain' } },
          { imageAsset: drawPicture(300, 300, 50, 50), grayscale: true },
          { source: 'data:image/png,broken' },
          { opaquePlaceholderBackground: true },
        ),
    },
  ],
  MGroupTrainingImageThumb: [
    {
      title: 'as under a class',
      // Filling a square from a 2:1 picture keeps half its width. A centred crop would span 25 to
      // 75 per cent and miss the focus at 80.
      Draw: () => <MGroupTrainingImageThumb imageAsset={drawPicture(600, 300, 80, 50)} width={100} height={100} />,
    },
  ],
  MImagePlaceholder: [
    { title: 'a block', Draw: () => <MImagePlaceholder height={40} /> },
    { title: 'a disc', Draw: () => <MImagePlaceholder height={60} shape={PlaceholderShape.CIRCLE} /> },
  ],
};
