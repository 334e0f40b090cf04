import { Asset } from 'expo-asset';
import { View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { RoundPicture } from '@/ui-kit/pictures/Avatar/Avatar';
import { CloseCircleIcon } from '@/ui-kit/pictures/CloseCircleIcon/CloseCircleIcon';
import { CoverPicture } from '@/ui-kit/pictures/CoverImage/CoverImage';
import { Disc } from '@/ui-kit/pictures/Disc/Disc';
import { FadeIn } from '@/ui-kit/pictures/FadeIn/FadeIn';
import { Shade } from '@/ui-kit/pictures/Gradient/Gradient';
import { Icon, iconNames } from '@/ui-kit/pictures/Icon/Icon';
import { MAvatar } from '@/ui-kit/pictures/MAvatar/MAvatar';
import { MAvatarContent } from '@/ui-kit/pictures/MAvatarContent/MAvatarContent';
import { MAvatarProfile } from '@/ui-kit/pictures/MAvatarProfile/MAvatarProfile';
import { MCartIcon } from '@/ui-kit/pictures/MCartIcon/MCartIcon';
import { MFirstLetterAvatar } from '@/ui-kit/pictures/MFirstLetterAvatar/MFirstLetterAvatar';
import { MGroupTrainingImageThumb } from '@/ui-kit/pictures/MGroupTrainingImageThumb/MGroupTrainingImageThumb';
import { MHeaderImage } from '@/ui-kit/pictures/MHeaderImage/MHeaderImage';
import { MHeaderImageCard } from '@/ui-kit/pictures/MHeaderImageCard/MHeaderImageCard';
import type { MImageProps } from '@/ui-kit/pictures/MImage/MImage';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import {
  BOOKING_CARD_PLACEHOLDER,
  PROFILE_PLACEHOLDER,
  SERVICE_HEADER_PLACEHOLDER,
  WEB_CATEGORY_PLACEHOLDER,
} from '@/ui-kit/pictures/MImage/placeholders';
import { MImagePlaceholder, PlaceholderShape } from '@/ui-kit/pictures/MImagePlaceholder/MImagePlaceholder';
import { TurningIcon } from '@/ui-kit/pictures/SpinningIcon/SpinningIcon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { Samples } from '../types';
import { drawPicture } from './createSampleImage';

const picture: ImageAsset = {
  type: 'MAIN',
  imageWidth: 1080,
  imageHeight: 1080,
  contentUrl: Asset.fromModule(require('@/assets/images/app-link-category-image.png')).uri,
  focalPointX: 50,
  focalPointY: 30,
};

const edgeToEdge = { marginHorizontal: -16 };

const logoUrl = Asset.fromModule(require('@/assets/images/app/logo.png')).uri;

const row = (...pictures: MImageProps[]) => (
  <View style={{ flexDirection: 'row', gap: 12, height: 100 }}>
    {pictures.map((props) => (
      <View key={JSON.stringify(props)} style={{ flex: 1 }}>
        <MImage {...props} />
      </View>
    ))}
  </View>
);

const { contentUrl } = drawPicture(300, 300, 50, 50);

export const samples: Samples = {
  CloseCircleIcon: [{ title: 'plain', Draw: () => <CloseCircleIcon /> }],
  CoverPicture: [
    {
      title: 'behind the head of a page',
      Draw: () => (
        <View style={{ height: 240 }}>
          <CoverPicture image={drawPicture(1080, 1080, 50, 50)} height="100%" fadeHeight="60%" />
        </View>
      ),
    },
  ],
  Disc: [
    {
      title: 'a count',
      Draw: () => (
        <Disc size={48} color="#8E59FF">
          <LightText type="secondaryLgBold" title="+3" />
        </Disc>
      ),
    },
  ],
  FadeIn: [
    {
      title: 'when it is first drawn',
      Draw: () => (
        <FadeIn duration={1000}>
          <LightText type="secondaryBaseRegular" title="Here I am" />
        </FadeIn>
      ),
    },
  ],
  Icon: [
    { title: 'one of many', Draw: () => <Icon name="calendar" size={24} color="white" /> },
    {
      title: 'all, by name',
      Draw: () => (
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {iconNames.map((name) => (
            <View key={name} style={{ alignItems: 'center', gap: 4, width: 80 }}>
              <Icon name={name} size={24} color="white" />
              <LightText type="secondary3XsRegular" textAlign="center" title={name} />
            </View>
          ))}
        </View>
      ),
    },
  ],
  MAvatar: [
    {
      title: 'an icon, a picture, none yet',
      Draw: () => (
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
          <MAvatar percentage={0.3} />
          <MAvatar percentage={0.75} showCustomerImage imageUri={contentUrl} resizeMode="cover" />
          <MAvatar percentage={1} showCustomerImage />
        </View>
      ),
    },
  ],
  MAvatarContent: [{ title: 'plain', Draw: () => <MAvatarContent name="Åsa Lindqvist" memberNumber="100234" /> }],
  MAvatarProfile: [
    {
      title: 'an icon, a picture, none yet',
      Draw: () => (
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <MAvatarProfile />
          <MAvatarProfile showCustomerImage imageUri={contentUrl} resizeMode="cover" />
          <MAvatarProfile showCustomerImage />
        </View>
      ),
    },
  ],
  MCartIcon: [
    {
      title: 'with two things in the cart, and empty',
      Draw: () => (
        <View style={{ flexDirection: 'row', gap: 40, paddingTop: 30 }}>
          <MCartIcon cartItemCount={2} />
          <MCartIcon cartItemCount={0} />
        </View>
      ),
    },
  ],
  MFirstLetterAvatar: [
    { title: 'plain', Draw: () => <MFirstLetterAvatar text="Å" /> },
    { title: 'small', Draw: () => <MFirstLetterAvatar text="M" size={48} /> },
    { title: 'nothing done', Draw: () => <MFirstLetterAvatar text="Å" percentage={0} /> },
    { title: 'a third done', Draw: () => <MFirstLetterAvatar text="Å" percentage={1 / 3} /> },
    { title: 'all done', Draw: () => <MFirstLetterAvatar text="Å" percentage={1} /> },
  ],
  MGroupTrainingImageThumb: [
    {
      title: 'as under a class',
      Draw: () => <MGroupTrainingImageThumb imageAsset={drawPicture(600, 300, 80, 50)} width={100} height={100} />,
    },
  ],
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
  MImage: [
    {
      title: 'wide pictures, their focus at the left, in the middle and at the right',
      Draw: () => row(...[10, 50, 90].map((x) => ({ imageAsset: drawPicture(1200, 300, x, 50) }))),
    },
    {
      title: 'tall pictures, their focus at the top, in the middle and at the bottom',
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
      Draw: () =>
        row(
          { source: drawPicture(300, 900, 50, 50).contentUrl, style: { resizeMode: 'contain' } },
          { imageAsset: drawPicture(300, 300, 50, 50), grayscale: true },
          { source: 'data:image/png,broken' },
          { opaquePlaceholderBackground: true },
        ),
    },
  ],
  MImagePlaceholder: [
    { title: 'a block', Draw: () => <MImagePlaceholder height={40} /> },
    { title: 'a disc', Draw: () => <MImagePlaceholder height={60} shape={PlaceholderShape.CIRCLE} /> },
  ],
  RoundPicture: [
    {
      title: 'a picture, a letter, nobody in particular, and a ring',
      Draw: () => (
        <View style={{ alignItems: 'center', flexDirection: 'row', gap: 12 }}>
          <RoundPicture name="Yoga" image={drawPicture(300, 300, 50, 50)} size={64} />
          <RoundPicture name="Åsa" color="#8E59FF" size={64} />
          <RoundPicture isAnonymous color="white" size={64} />
          <RoundPicture name="Åsa" percentage={0.4} />
        </View>
      ),
    },
  ],
  Shade: [
    {
      title: 'under a text',
      Draw: () => (
        <Shade colors={['#1AAE9F', '#121212']} style={{ height: 80, justifyContent: 'flex-end' }}>
          <LightText type="secondaryBaseBold" title="Yoga på Söder" />
        </Shade>
      ),
    },
  ],
  TurningIcon: [
    { title: 'while something loads', Draw: () => <TurningIcon name="loader" size={40} color="white" isRotating /> },
  ],
};
