import type { ClassProduct, Facility } from '../records';
import { sellersAmong } from './facilities';
import { kronor } from './money';
import { infoPictures, mainPictures } from './pictures';
import { category } from './webCategories';

const classProduct = (
  id: number,
  name: string,
  colour: string,
  description: string,
  more: Partial<ClassProduct> = {},
): Omit<ClassProduct, 'businessUnits'> => ({
  id,
  name,
  description: `<p>${description}</p>`,
  assets: mainPictures(name, { colour }),
  participantsMustPay: Boolean(more.price),
  kind: 'GROUP_ACTIVITY',
  categories: [category.allClasses],
  ...more,
});

const gardenYogaInfo = [
  ...infoPictures('garden-yoga-mat', 1, { colour: '7fa650' }),
  ...infoPictures('garden-yoga-tree', 2, { colour: '50a67f' }),
];

const everywhere = [201, 203];
const inSweden = [1, 2, 3, 4];

export const classProducts = (facilities: Facility[]): ClassProduct[] => {
  const products = [
    classProduct(201, 'Sunrise Stretch', 'e9a23b', 'Wake up slowly, from the toes to the ears.'),
    classProduct(202, 'Easy Cycling', '3b7be9', 'A ride without a single hill.'),
    classProduct(203, 'Garden Yoga', '6a994e', 'Breathe like a plant, stand like a tree.', {
      price: kronor(100),
      categories: [category.allClasses, category.yoga],
    }),
    classProduct(204, 'Family Dance', 'd1495b', 'For everyone who can stand, and everyone who cannot sit still.'),
    classProduct(205, 'Box and Smile', '8d5a97', 'Hit the bag, never the neighbour.'),
    classProduct(206, 'Quiet Breathing', '4a7c8c', 'Forty-five minutes of almost nothing.', { price: kronor(50) }),
  ];
  return products.map((product) => {
    const soldAt = everywhere.includes(product.id) ? undefined : inSweden;
    return {
      ...product,
      assets: product.id === 203 ? [...product.assets, ...gardenYogaInfo] : product.assets,
      soldAt,
      businessUnits: sellersAmong(facilities, soldAt),
    };
  });
};
