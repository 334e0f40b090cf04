import type { ClassProduct, Facility } from '../records';
import { sellersAmong } from './facilities';
import { kronor } from './money';
import { infoPictures, mainPictures } from './pictures';
import { category } from './webCategories';

const classProduct = (
  id: number,
  name: string,
  description: string,
  more: Partial<ClassProduct> = {},
): Omit<ClassProduct, 'businessUnits'> => ({
  id,
  name,
  description: `<p>${description}</p>`,
  assets: mainPictures(name),
  participantsMustPay: Boolean(more.price),
  kind: 'GROUP_ACTIVITY',
  categories: [category.allClasses],
  ...more,
});

const gardenYogaInfo = [...infoPictures('garden-yoga-mat', 1), ...infoPictures('garden-yoga-tree', 2)];

const everywhere = [201, 203];
const inSweden = [1, 2, 3, 4];

export const classProducts = (facilities: Facility[]): ClassProduct[] => {
  const products = [
    classProduct(201, 'Sunrise Stretch', 'Wake up slowly, from the toes to the ears.'),
    classProduct(202, 'Easy Cycling', 'A ride without a single hill.'),
    classProduct(203, 'Garden Yoga', 'Breathe like a plant, stand like a tree.', {
      price: kronor(100),
      categories: [category.allClasses, category.yoga],
    }),
    classProduct(204, 'Family Dance', 'For everyone who can stand, and everyone who cannot sit still.'),
    classProduct(205, 'Box and Smile', 'Hit the bag, never the neighbour.'),
    classProduct(206, 'Quiet Breathing', 'Forty-five minutes of almost nothing.', { price: kronor(50) }),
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
