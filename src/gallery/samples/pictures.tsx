/*
 * Supplies the entries that show each picture component in a few typical states, as one object
 * keyed by component name. An entry pairs a title with a Preview function, so the JSX is built
 * when a preview is rendered and not when the module loads. The asset URLs and one generated
 * picture are worked out once on load and shared between previews. Most other pictures come from
 * createSampleImage, which is given a width, a height and a focal point, while renderRow lays out
 * the MImage variants side by side.
 */
import { Asset } from 'expo-asset';
import { View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { Avatar } from '@/ui-kit/pictures/Avatar/Avatar';
import { CloseCircleIcon } from '@/ui-kit/pictures/CloseCircleIcon/CloseCircleIcon';
import { CoverImage } from '@/ui-kit/pictures/CoverImage/CoverImage';
import { Disc } from '@/ui-kit/pictures/Disc/Disc';
import { FadeIn } from '@/ui-kit/pictures/FadeIn/FadeIn';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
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
import { SpinningIcon } from '@/ui-kit/pictures/SpinningIcon/SpinningIcon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { Samples } from '../types';
import { createSampleImage } from './createSampleImage';

/**
 * The size and focal point are typed in, not read from the png, so they have to change together
 * with the file. The focal values are percentages: 50 and 30 on a 1080 by 1080 picture point at
 * 540 across and 324 down, somewhat above the middle. Metro resolves require at build time, so the
 * path must stay a literal string.
 */
const image: ImageAsset = {
  type: 'MAIN',
  imageWidth: 1080,
  imageHeight: 1080,
  contentUrl: Asset.fromModule(require('@/assets/images/app-link-category-image.png')).uri,
  focalPointX: 50,
  focalPointY: 30,
};

/**
 * Negative margins widen the view by 16 on each side, 32 in all, which cancels an equal side
 * padding of the parent. The header previews use it because they are meant to span the full width.
 */
const edgeToEdge = { marginHorizontal: -16 };

const logoUrl = Asset.fromModule(require('@/assets/images/app/logo.png')).uri;

/**
 * Each picture gets an equal share of the row through flex 1 and the full height of 100. The key
 * is the serialised props, so the pictures of one row must differ in something JSON can express;
 * two equal objects would give React duplicate keys. Changed props also mean a new key, which
 * remounts the picture instead of updating it.
 */
const renderRow = (...pictures: MImageProps[]) => (
  <View style={{ flexDirection: 'row', gap: 12, height: 100 }}>
    {pictures.map((props) => (
      <View key={JSON.stringify(props)} style={{ flex: 1 }}>
        <MImage {...props} />
      </View>
    ))}
  </View>
);

/**
 * Made once on load, so MAvatar and MAvatarProfile show the same picture and rendering them again
 * does not build a new one.
 */
const { contentUrl } = createSampleImage(300, 300, 50, 50);

export const samples: Samples = {
  CloseCircleIcon: [{ title: 'plain', Preview: () => <CloseCircleIcon /> }],
  CoverImage: [
    {
      title: 'behind the top of a page',
      // A percentage height needs a parent of known height: the 100% of the cover resolves to the
      // 240 set here.
      Preview: () => (
        <View style={{ height: 240 }}>
          <CoverImage image={createSampleImage(1080, 1080, 50, 50)} height="100%" fadeHeight="60%" />
        </View>
      ),
    },
  ],
  Disc: [
    {
      title: 'a count',
      Preview: () => (
        <Disc size={48} color="#8E59FF">
          <LightText type="secondaryLgBold" title="+3" />
        </Disc>
      ),
    },
  ],
  FadeIn: [
    {
      title: 'when it is first drawn',
      Preview: () => (
        <FadeIn duration={1000}>
          <LightText type="secondaryBaseRegular" title="Here I am" />
        </FadeIn>
      ),
    },
  ],
  Icon: [
    { title: 'one of many', Preview: () => <Icon name="calendar" size={24} color="white" /> },
    {
      title: 'all, by name',
      // The grid follows iconNames, so an icon added there turns up without a change here. With
      // cells of 80 and gaps of 8, a width of 360 holds four in a row (4 × 80 + 3 × 8 = 344). The
      // name is the key and must be unique.
      Preview: () => (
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
      // The last avatar sets showCustomerImage without an imageUri, which is the state of a member
      // who has not chosen a picture yet. The first leaves the flag out.
      Preview: () => (
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
          <MAvatar percentage={0.3} />
          <MAvatar percentage={0.75} showCustomerImage imageUri={contentUrl} resizeMode="cover" />
          <MAvatar percentage={1} showCustomerImage />
        </View>
      ),
    },
  ],
  MAvatarContent: [{ title: 'plain', Preview: () => <MAvatarContent name="Åsa Lindqvist" memberNumber="100234" /> }],
  MAvatarProfile: [
    {
      title: 'an icon, a picture, none yet',
      Preview: () => (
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
      Preview: () => (
        <View style={{ flexDirection: 'row', gap: 40, paddingTop: 30 }}>
          <MCartIcon cartItemCount={2} />
          <MCartIcon cartItemCount={0} />
        </View>
      ),
    },
  ],
  MFirstLetterAvatar: [
    { title: 'plain', Preview: () => <MFirstLetterAvatar text="Å" /> },
    { title: 'small', Preview: () => <MFirstLetterAvatar text="M" size={48} /> },
    { title: 'nothing done', Preview: () => <MFirstLetterAvatar text="Å" percentage={0} /> },
    { title: 'a third done', Preview: () => <MFirstLetterAvatar text="Å" percentage={1 / 3} /> },
    { title: 'all done', Preview: () => <MFirstLetterAvatar text="Å" percentage={1} /> },
  ],
  MGroupTrainingImageThumb: [
    {
      title: 'as under a class',
      // Scaled to cover 100 by 100, this picture becomes 200 wide and half of it is cut away. Its
      // focus at 80% lies at 160, outside the 50 to 150 that a centred crop would keep, so the
      // preview tells the two ways of cropping apart.
      Preview: () => (
        <MGroupTrainingImageThumb imageAsset={createSampleImage(600, 300, 80, 50)} width={100} height={100} />
      ),
    },
  ],
  MHeaderImage: [
    {
      title: 'with the club’s picture',
      Preview: () => (
        <View style={edgeToEdge}>
          <MHeaderImage slogan="Welcome to Kobalune, your club on Söder" image={image} />
        </View>
      ),
    },
    {
      title: 'without a picture',
      Preview: () => (
        <View style={edgeToEdge}>
          <MHeaderImage slogan="WELCOME" />
        </View>
      ),
    },
  ],
  MHeaderImageCard: [
    {
      title: 'with logo and shading',
      // The logo's size is passed by hand next to its URL. 704 by 224 is a ratio of 22 to 7, and
      // both numbers have to be adjusted if the logo gets other proportions.
      Preview: () => (
        <View style={edgeToEdge}>
          <MHeaderImageCard
            slogan="Train with us, wherever you are and whenever it suits you"
            image={image}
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
      Preview: () => (
        <View style={edgeToEdge}>
          <MHeaderImageCard slogan="Train with us" />
        </View>
      ),
    },
  ],
  MImage: [
    {
      title: 'wide pictures, their focus at the left, in the middle and at the right',
      // At a height of 100 a 1200 by 300 picture is 400 wide, more than its share of a phone's
      // row, so the sides are cropped and the three focal points give different cuts.
      Preview: () => renderRow(...[10, 50, 90].map((x) => ({ imageAsset: createSampleImage(1200, 300, x, 50) }))),
    },
    {
      title: 'tall pictures, their focus at the top, in the middle and at the bottom',
      // Here the height overflows: in a cell 100 wide the picture would be 300 tall, three times
      // the row, so only the vertical focus matters.
      Preview: () =>
        renderRow(...[10, 50, 90].map((y) => ({ imageAsset: createSampleImage(300, 900, 50, y), borderRadius: 12 }))),
    },
    {
      title: 'placeholders',
      Preview: () =>
        renderRow(
          { imagePlaceHolder: SERVICE_HEADER_PLACEHOLDER },
          { imagePlaceHolder: PROFILE_PLACEHOLDER },
          { imagePlaceHolder: WEB_CATEGORY_PLACEHOLDER },
          { imagePlaceHolder: BOOKING_CARD_PLACEHOLDER },
        ),
    },
    {
      title: 'fitted inside, in greyscale, missing, loading over its own background',
      // Contained in a height of 100, the 300 by 900 picture shrinks to about 33 wide and leaves
      // the sides empty. The third source is a data URI without valid PNG data, so decoding fails,
      // and the last has no source at all.
      Preview: () =>
        renderRow(
          { source: createSampleImage(300, 900, 50, 50).contentUrl, style: { resizeMode: 'contain' } },
          { imageAsset: createSampleImage(300, 300, 50, 50), grayscale: true },
          { source: 'data:image/png,broken' },
          { opaquePlaceholderBackground: true },
        ),
    },
  ],
  MImagePlaceholder: [
    { title: 'a block', Preview: () => <MImagePlaceholder height={40} /> },
    { title: 'a disc', Preview: () => <MImagePlaceholder height={60} shape={PlaceholderShape.CIRCLE} /> },
  ],
  Avatar: [
    {
      title: 'a picture, a letter, nobody in particular, and a ring',
      // The fourth avatar sets no size, unlike the other three at 64, so the row is centred to
      // keep them level if the heights differ.
      Preview: () => (
        <View style={{ alignItems: 'center', flexDirection: 'row', gap: 12 }}>
          <Avatar name="Yoga" image={createSampleImage(300, 300, 50, 50)} size={64} />
          <Avatar name="Åsa" color="#8E59FF" size={64} />
          <Avatar isAnonymous color="white" size={64} />
          <Avatar name="Åsa" percentage={0.4} />
        </View>
      ),
    },
  ],
  Gradient: [
    {
      title: 'under a text',
      Preview: () => (
        <Gradient colors={['#1AAE9F', '#121212']} style={{ height: 80, justifyContent: 'flex-end' }}>
          <LightText type="secondaryBaseBold" title="Yoga på Söder" />
        </Gradient>
      ),
    },
  ],
  SpinningIcon: [
    {
      title: 'while something loads',
      Preview: () => <SpinningIcon name="loader" size={40} color="white" isRotating />,
    },
  ],
};
