/*
 * Creates the web categories, which are headers, product lists, information pages and links. Each
 * row states what is special about it, and `createWebCategories` adds a description, a position
 * and pictures before the row's own values replace them. Products refer to the categories through
 * `categoryIds`, which is why those ids have names here.
 */
import type { WebCategory } from '@/foundation/models/records';
import { getDarkPicture, getMainPictures } from './pictures';

/** The ids of the web categories that list products. */
export const categoryIds = {
  allClasses: 3,
  yoga: 4,
  coachesAndCourts: 5,
  outAndAbout: 6,
  memberships: 8,
  offers: 9,
  valueCards: 10,
};

/**
 * Used for rows that bring no description of their own. A row that is in neither place, such as a
 * header, gets undefined.
 */
const descriptions: Record<number, string> = {
  [categoryIds.allClasses]: 'Every class of the week, from the first stretch to the last lap.',
  [categoryIds.yoga]: 'Stretch, breathe, and leave taller than you came.',
  [categoryIds.coachesAndCourts]: 'An hour with a coach, or a court for you and a friend.',
  [categoryIds.outAndAbout]: 'Runs, climbs and weekends with the rest of the club.',
  [categoryIds.memberships]: 'Train as often as you like, from the first day on.',
  [categoryIds.offers]: 'Short ones, for whoever likes to try before they promise.',
  [categoryIds.valueCards]: 'Pay once, come whenever you like. Nice to give, too.',
};

/** Contains scripts, which the app must remove. */
const houseRules = `<p><strong>Shoes off,</strong> <em>smiles on.</em></p>
<script>window.otterTrap = 'script';</script>
<img src="/images/none.png" onerror="window.otterTrap = 'event'">
<p><a href="javascript:window.otterTrap = 'link'">Whisper in the sauna.</a></p>
<ul><li>Bring a towel.</li><li>Put the weights back.</li></ul>`;

/**
 * The order of the rows is the sort order, so the headers "Train" and "Shop" stand right before
 * their categories. "Out and About" sets its own `assets`, which replace the default ones. It
 * therefore has to ask for its main pictures again before it adds the dark one.
 */
const categoryRows: (Pick<WebCategory, 'id' | 'name' | 'type'> & Partial<WebCategory>)[] = [
  { id: 1, name: 'Opening Week', type: 'INFORMATION', description: '<p>Come and say hello.</p>', highlight: true },
  { id: 2, name: 'Train', type: 'HEADER' },
  { id: categoryIds.allClasses, name: 'All Classes', type: 'CATEGORY', productType: 'GROUP_ACTIVITY' },
  { id: categoryIds.yoga, name: 'Yoga', type: 'CATEGORY', productType: 'GROUP_ACTIVITY' },
  { id: categoryIds.coachesAndCourts, name: 'Coaches and Courts', type: 'CATEGORY', productType: 'SERVICE' },
  {
    id: categoryIds.outAndAbout,
    name: 'Out and About',
    type: 'CATEGORY',
    productType: 'EVENT',
    assets: [...getMainPictures('Out and About'), getDarkPicture('out-and-about-at-night')],
  },
  { id: 7, name: 'Shop', type: 'HEADER' },
  { id: categoryIds.memberships, name: 'Memberships', type: 'CATEGORY', productType: 'SUBSCRIPTION' },
  { id: categoryIds.offers, name: 'Offers', type: 'CATEGORY', productType: 'SUBSCRIPTION' },
  { id: categoryIds.valueCards, name: 'Value Cards', type: 'CATEGORY', productType: 'VALUE_CARD' },
  { id: 11, name: 'Coming Soon', type: 'HEADER' },
  { id: 12, name: 'About', type: 'HEADER' },
  { id: 13, name: 'House Rules', type: 'INFORMATION', description: houseRules },
  {
    id: 14,
    name: 'Apple Yard Tips',
    type: 'INFORMATION',
    description: '<p>The quiet hour is at two.</p>',
    businessUnit: { id: 1, name: 'Apple Yard' },
  },
  {
    id: 15,
    name: 'Danish News',
    type: 'INFORMATION',
    description: '<p>The quay has new lamps.</p>',
    company: { id: 3, name: 'Merry Otter Denmark' },
  },
  { id: 16, name: 'Otter Radio', type: 'CUSTOM_APP_LINK' },
  { id: 17, name: 'Treasure Map', type: 'TREASURE_MAP' },
];

/**
 * Pictures are found by the row's name, so 'Out and About' looks for the drawing 'out-and-about',
 * and renaming a row can lose its pictures. Only rows with a product type are included in the
 * shortcuts, unless a row says otherwise.
 */
export const createWebCategories = (): WebCategory[] =>
  categoryRows.map((row, index) => ({
    productType: null,
    description: descriptions[row.id],
    sortOrder: index + 1,
    highlight: false,
    includeInShortcuts: Boolean(row.productType),
    assets: getMainPictures(row.name),
    businessUnit: null,
    company: null,
    ...row,
  }));
