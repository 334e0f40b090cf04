/*
 * Creates the products behind the classes of the timetable, each with the facilities that sell it.
 * The helper fills in the common fields, and createClassProducts then adds what depends on the
 * product id: extra pictures and sellers.
 */
import type { ClassProduct, Facility } from '../records';
import { getSellers } from './facilities';
import { toMoney } from './money';
import { getInfoPictures, getMainPictures } from './pictures';
import { categoryIds } from './webCategories';

/**
 * Overrides come last and replace whole fields, which is why Garden Yoga repeats the category
 * allClasses. A price among them also sets participantsMustPay.
 */
const classProduct = (
  id: number,
  name: string,
  description: string,
  overrides: Partial<ClassProduct> = {},
): Omit<ClassProduct, 'businessUnits'> => ({
  id,
  name,
  description: `<p>${description}</p>`,
  assets: getMainPictures(name),
  participantsMustPay: Boolean(overrides.price),
  kind: 'GROUP_ACTIVITY',
  categories: [categoryIds.allClasses],
  ...overrides,
});

const gardenYogaInfo = [...getInfoPictures('garden-yoga-mat', 1), ...getInfoPictures('garden-yoga-tree', 2)];

/**
 * These two products are rows 1 and 3 of the timetable, the only rows that facilities abroad have.
 * Change both places together.
 */
const everywhere = [201, 203];
const inSweden = [1, 2, 3, 4];

export const createClassProducts = (facilities: Facility[]): ClassProduct[] => {
  const products = [
    classProduct(201, 'Sunrise Stretch', 'Wake up slowly, from the toes to the ears.'),
    classProduct(202, 'Easy Cycling', 'A ride without a single hill.'),
    classProduct(203, 'Garden Yoga', 'Breathe like a plant, stand like a tree.', {
      price: toMoney(100),
      categories: [categoryIds.allClasses, categoryIds.yoga],
    }),
    classProduct(204, 'Family Dance', 'For everyone who can stand, and everyone who cannot sit still.'),
    classProduct(205, 'Box and Smile', 'Hit the bag, never the neighbour.'),
    classProduct(206, 'Quiet Breathing', 'Forty-five minutes of almost nothing.', { price: toMoney(50) }),
  ];
  return products.map((product) => {
    // Undefined means no restriction, so getSellers returns every facility for 201 and 203.
    const soldAt = everywhere.includes(product.id) ? undefined : inSweden;
    return {
      ...product,
      assets: product.id === 203 ? [...product.assets, ...gardenYogaInfo] : product.assets,
      soldAt,
      businessUnits: getSellers(facilities, soldAt),
    };
  });
};
