/*
 * Creates the subscriptions that the club sells, and the additions that go with "Every Day".
 * `createAdditions` doesn't create products itself. It looks them up in the list that it is given,
 * which must also contain the articles, because the ids 721 to 726 are not among the subscriptions
 * here.
 */
import type { Addition, Article, Subscription } from '../records';
import { toMoney } from './money';
import { getMainPictures } from './pictures';
import { categoryIds } from './webCategories';

const monthly = { unit: 'MONTH' as const, numberOf: 1 };

/**
 * By default a subscription is paid monthly by manual debit and binds for 12 months. The overrides
 * are not merged deeply, so a new `priceWithInterval` has to repeat the price, as "Quarterly"
 * does. Leaving out the interval, as in "Ten Weeks", gives a price without one.
 */
const subscription = (
  id: number,
  name: string,
  price: number,
  description: string,
  overrides: Partial<Subscription> = {},
): Subscription => ({
  id,
  name,
  description: `<p>${description}</p>`,
  assets: getMainPictures(name),
  priceWithInterval: { price: toMoney(price), interval: monthly },
  allowedToOrder: true,
  debitMethod: 'MANUAL_DEBIT',
  kind: 'SUBSCRIPTION',
  categories: [categoryIds.memberships],
  boundMonths: 12,
  ...overrides,
});

export const createSubscriptionProducts = (): Subscription[] => [
  subscription(701, 'Every Day', 299, 'Train on every day of the week, even on the one after the cake.', {
    debitMethod: 'DIRECT_DEBIT_SE',
    soldAt: [1, 2, 3, 4],
  }),
  subscription(702, 'Ten Weeks', 990, 'Long enough for a habit, short enough for a promise. It ends by itself.', {
    priceWithInterval: { price: toMoney(990) },
    boundMonths: 0,
    categories: [categoryIds.offers],
  }),
  subscription(703, 'Card Monthly', 329, 'Your card remembers to pay. You only have to remember your shoes.', {
    debitMethod: 'RECURRING_CARD_PAYMENT',
  }),
  subscription(704, 'Newcomer Month', 99, 'A month to try everything, and to learn all our names.', {
    newcomersOnly: true,
    boundMonths: 1,
    categories: [categoryIds.offers],
  }),
  subscription(
    705,
    'Quay Monthly',
    249,
    'Training with a view of the water. The gulls watch, but they never count along.',
    { debitMethod: 'DIRECT_DEBIT_DK', soldAt: [5] },
  ),
  subscription(
    706,
    'Fjord Monthly',
    279,
    'Weights inside, mountains outside. You lift the first and look at the second.',
    { debitMethod: 'DIRECT_DEBIT_NO', soldAt: [6, 7] },
  ),
  subscription(707, 'Quarterly', 799, 'One bill for each season, and nothing to think of in between.', {
    priceWithInterval: { price: toMoney(799), interval: { unit: 'MONTH', numberOf: 3 } },
  }),
  subscription(708, 'Student Monthly', 199, 'Bring your student card. The books may stay at home.', {
    customerTypes: [2],
  }),
  // Towel Service and App Access are only sold as additions to other subscriptions.
  subscription(711, 'Towel Service', 40, 'A fresh towel at every visit. Yours stays at home, and dry.', {
    soldAt: [],
    categories: [],
    boundMonths: 0,
  }),
  subscription(712, 'App Access', 0, 'Book from the sofa, then get up from it.', {
    soldAt: [],
    categories: [],
    boundMonths: 0,
  }),
];

/**
 * The position in this list sets the id of the addition: product 711 becomes 801 and product 726
 * becomes 808. A product that is missing from `products` is skipped, but the ids of the others
 * stay the same. The rows cover different combinations of the three flags, including none at all.
 */
const additionOptions: { product: number; mandatory?: boolean; preSelected?: boolean; suggested?: boolean }[] = [
  { product: 711, preSelected: true },
  { product: 721, mandatory: true },
  { product: 722, preSelected: true },
  { product: 723, mandatory: true },
  { product: 712, mandatory: true, preSelected: true },
  { product: 724 },
  { product: 725, suggested: true },
  { product: 726 },
];
/**
 * This addition is offered to new customers only. For its id the condition below is false, and
 * spreading false adds no `SIGN_SUBSCRIPTION` key.
 */
const newcomerAdditionId = 726;

/** Creates the additions that can or must be bought with the "Every Day" subscription. */
export const createAdditions = (products: (Subscription | Article)[]): Addition[] =>
  additionOptions.flatMap(({ product, mandatory = false, preSelected = false, suggested = false }, index) => {
    // Both select options refer to this one object, so changing it in place under one key would
    // change the other, too.
    const options = { mandatory, preSelected, suggested };
    return products
      .filter(({ id }) => id === product)
      .map((added) => ({
        id: 801 + index,
        subscription: 701,
        addition: {
          id: added.id,
          name: added.name,
          description: added.description,
          assets: added.assets,
          allowedToOrder: true,
          debitMethod: 'MANUAL_DEBIT',
          priceWithInterval: added.kind === 'ARTICLE' ? { price: added.price } : added.priceWithInterval,
          productType: added.kind,
        },
        selectOptions: {
          ...(product !== newcomerAdditionId && { SIGN_SUBSCRIPTION: options }),
          NEW_CUSTOMER: options,
        },
      }));
  });
