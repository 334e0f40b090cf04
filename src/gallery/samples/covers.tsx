/*
 * Shows the two header images with everything filled in and with the slogan alone. Bundled
 * pictures are turned into URIs once, when the module loads, and the entries share them.
 */
import { Asset } from 'expo-asset';
import { View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { MHeaderImage } from '@/ui-kit/pictures/MHeaderImage/MHeaderImage';
import { MHeaderImageCard } from '@/ui-kit/pictures/MHeaderImageCard/MHeaderImageCard';
import type { Samples } from '../types';

/**
 * The focal point is in percent of the picture's size: 50 and 30 on 1080 by 1080 give the point
 * 540, 324.
 */
const picture: ImageAsset = {
  type: 'MAIN',
  imageWidth: 1080,
  imageHeight: 1080,
  contentUrl: Asset.fromModule(require('@/assets/images/app-link-category-image.png')).uri,
  focalPointX: 50,
  focalPointY: 30,
};
const logoUrl = Asset.fromModule(require('@/assets/images/app/logo.png')).uri;

/**
 * Negative margins widen the header by 16 on either side of its parent's content: 358 wide becomes
 * 390.
 */
const edgeToEdge = { marginHorizontal: -16 };

export const samples: Samples = {
  MHeaderImage: [
    {
      title: 'with the club’s picture',
      Draw: () => (
        <View style={edgeToEdge}>
          <MHeaderImage slogan="Welcome to Kobalune, your club on Söder" image={picture} />
        </View>
      ),
    },
    {
      title: 'without a picture',
      Draw: () => (
        <View style={edgeToEdge}>
          <MHeaderImage slogan="WELCOME" />
        </View>
      ),
    },
  ],
  MHeaderImageCard: [
    {
      title: 'with logo and shading',
      // The logo's width and height are passed along with its URL, 704 to 224, a ratio of about
      // 3.14.
      Draw: () => (
        <View style={edgeToEdge}>
          <MHeaderImageCard
            slogan="Train with us, wherever you are and whenever it suits you"
            image={picture}
            logoUrl={logoUrl}
            logoWidth={704}
            logoHeight={224}
            shading
          />
        </View>
      ),
    },
    {
      title: 'the slogan alone',
      Draw: () => (
        <View style={edgeToEdge}>
          <MHeaderImageCard slogan="Train with us" />
        </View>
      ),
    },
  ],
};
