import { Feature } from '@/foundation/config/features';
import type { WebCategory } from '@/foundation/models/records';
import { getSortedWebCategoriesForApp, getWebCategoryGroups } from './webCategoryGroups';

const aCategory = (name: string, sortOrder: number, changes: Partial<WebCategory> = {}): WebCategory => ({
  id: sortOrder,
  name,
  sortOrder,
  type: 'CATEGORY',
  productType: 'GROUP_ACTIVITY',
  highlight: false,
  includeInShortcuts: false,
  assets: [],
  businessUnit: null,
  company: null,
  ...changes,
});
const aHeading = (name: string, sortOrder: number) => aCategory(name, sortOrder, { type: 'HEADER', productType: null });

it.each([
  { kind: 'classes', productType: 'GROUP_ACTIVITY', needs: null },
  { kind: 'memberships', productType: 'SUBSCRIPTION', needs: Feature.SUBSCRIPTION },
  { kind: 'value cards', productType: 'VALUE_CARD', needs: Feature.VALUE_CARDS },
  { kind: 'services', productType: 'SERVICE', needs: Feature.SERVICES },
  { kind: 'events', productType: 'EVENT', needs: Feature.EVENTS },
  { kind: 'information', productType: null, type: 'INFORMATION', needs: Feature.INFO },
  { kind: 'links that the club sends', productType: null, type: 'CUSTOM_APP_LINK', needs: 'never shown' },
  { kind: 'kinds still unknown', productType: null, type: 'TREASURE_MAP', needs: 'never shown' },
] as const)('$kind stand or fall with their feature', ({ needs, kind: _, ...changes }) => {
  const count = (isOn: (wanted: Feature) => boolean) =>
    getSortedWebCategoriesForApp([aCategory('Any', 1, changes)], isOn).length;
  expect(count(() => true)).toBe(needs === 'never shown' ? 0 : 1);
  expect(count((wanted) => wanted !== needs)).toBe(needs === null ? 1 : 0);
});

const [yoga, swimming, water, dry] = [
  aCategory('Yoga', 2),
  aCategory('Swimming', 4),
  aHeading('Water', 3),
  aHeading('Dry', 1),
];

it.each([
  { list: 'nothing', categories: null, groups: [[null]] },
  {
    list: 'a heading first',
    categories: [swimming, water, yoga, dry],
    groups: [
      ['Dry', 'Yoga'],
      ['Water', 'Swimming'],
    ],
  },
  {
    list: 'a heading later',
    categories: [water, swimming, yoga],
    groups: [
      [null, 'Yoga'],
      ['Water', 'Swimming'],
    ],
  },
  { list: 'headings in a row', categories: [dry, water, swimming], groups: [['Dry'], ['Water', 'Swimming']] },
  { list: 'a heading without a name', categories: [aHeading('', 1), yoga], groups: [[null, 'Yoga']] },
  {
    list: 'equals',
    categories: [aHeading('Dry', 2), yoga, swimming],
    groups: [
      [null, 'Yoga'],
      ['Dry', 'Swimming'],
    ],
  },
])('groups $list', ({ categories, groups }) => {
  const found = getWebCategoryGroups(categories);
  expect(found.map(({ title, webCategories }) => [title, ...webCategories.map(({ name }) => name)])).toEqual(groups);
});

it('puts the link to another app last, where the build has one', () => {
  const groups = getWebCategoryGroups([yoga], true, (key: string) => key);
  expect(groups.map(({ webCategories }) => webCategories.map(({ type }) => type))).toEqual([
    ['CATEGORY'],
    ['CUSTOM_APP_LINK'],
  ]);
});
