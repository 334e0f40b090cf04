import { Asset } from 'expo-asset';
import type { ImageAsset, WebCategory } from '@/foundation/models/records';
import { MExploreCard } from '@/ui-kit/cards/MExploreCard/MExploreCard';
import { MFeaturedWebCategory } from '@/ui-kit/cards/MFeaturedWebCategory/MFeaturedWebCategory';
import { MInstructor } from '@/ui-kit/cards/MInstructor/MInstructor';
import { MExpandableDescription } from '@/ui-kit/text/MExpandableDescription/MExpandableDescription';
import type { Samples } from '../types';

const picture: ImageAsset = {
  type: 'MAIN',
  imageWidth: 1170,
  imageHeight: 984,
  contentUrl: Asset.fromModule(require('@/assets/images/placeholders/service_image.png')).uri,
  focalPointX: 50,
  focalPointY: 50,
};
const longText =
  '<p>Slow down after work. We breathe, stretch and balance for an hour, with <b>mats and blocks</b> from the club. Beginners are welcome, and those who have been away for a while.</p>';
const category: WebCategory = {
  id: 1,
  name: ' Yoga on Söder ',
  type: 'CATEGORY',
  productType: 'GROUP_ACTIVITY',
  description: longText,
  sortOrder: 1,
  highlight: true,
  includeInShortcuts: false,
  assets: [picture],
  businessUnit: null,
  company: null,
};
const instructors = [
  { id: 1, name: 'Anna Lindqvist', assets: [picture] },
  { id: 2, name: 'björn Åkesson' },
  { id: 3, name: '' },
  { id: 4, name: 'Maximiliane Oberhuber-Schwarzenbach' },
  { id: 5, name: 'Eskil' },
];
const press = () => undefined;

export const samples: Samples = {
  MExploreCard: [
    { title: 'a category', Draw: () => <MExploreCard image={picture} title="Yoga on Söder" subTitle={longText} /> },
    {
      title: 'with its level',
      Draw: () => (
        <MExploreCard
          image={picture}
          title="Gruppträning för hela familjen"
          categoryLevel="Kobalune Södermalm"
          subTitle={longText}
        />
      ),
    },
    {
      title: 'information, without a picture',
      Draw: () => <MExploreCard information title="Opening hours" subTitle="New hours from Monday" />,
    },
  ],
  MFeaturedWebCategory: [
    {
      title: 'a category',
      Draw: () => <MFeaturedWebCategory index={0} item={category} handlePressWebCategory={press} />,
    },
    {
      title: 'information, with its level',
      Draw: () => (
        <MFeaturedWebCategory
          index={1}
          item={{ ...category, productType: null, assets: [] }}
          information
          categoryLevel="Kobalune Södermalm"
          handlePressWebCategory={press}
        />
      ),
    },
  ],
  MInstructor: [1, 2, 3, 5].map((count) => ({
    title: `${count} of them`,
    Draw: () => <MInstructor name="Anna" avatarSize={62} instructors={instructors.slice(0, count)} />,
  })),
  MExpandableDescription: [
    { title: 'two lines', Draw: () => <MExpandableDescription description={longText.slice(3, 70)} /> },
    { title: 'more', Draw: () => <MExpandableDescription description={longText.replace(/<[^>]+>/g, '')} /> },
  ],
};
