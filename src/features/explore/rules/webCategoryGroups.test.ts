/*
 * Checks which categories a build shows and how they are split into groups under their headings.
 * The first table passes its own feature check, so its results don't depend on the configuration
 * of the build. The grouping cases use classes, which need no feature, because
 * `getWebCategoryGroups` offers no way to replace that check.
 */
import { Feature } from '@/foundation/config/features';
import type { WebCategory } from '@/foundation/models/records';
import { getSortedWebCategoriesForApp, getWebCategoryGroups } from './webCategoryGroups';

/**
 * The id equals the sort order, so a case only has to state the name and the position.
 */
const createCategory = (name: string, sortOrder: number, changes: Partial<WebCategory> = {}): WebCategory => ({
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
/**
 * `productType` must be null here. A heading that kept GROUP_ACTIVITY would count as a supported
 * category as well, and would be listed twice.
 */
const createHeading = (name: string, sortOrder: number) =>
  createCategory(name, sortOrder, { type: 'HEADER', productType: null });

it.each([
  { content: 'classes', builds: 'all builds', productType: 'GROUP_ACTIVITY', requiredFeature: null },
  {
    content: 'memberships',
    builds: 'builds with this feature only',
    productType: 'SUBSCRIPTION',
    requiredFeature: Feature.SUBSCRIPTION,
  },
  {
    content: 'value cards',
    builds: 'builds with this feature only',
    productType: 'VALUE_CARD',
    requiredFeature: Feature.VALUE_CARDS,
  },
  {
    content: 'services',
    builds: 'builds with this feature only',
    productType: 'SERVICE',
    requiredFeature: Feature.SERVICES,
  },
  { content: 'events', builds: 'builds with this feature only', productType: 'EVENT', requiredFeature: Feature.EVENTS },
  {
    content: 'information',
    builds: 'builds with this feature only',
    productType: null,
    type: 'INFORMATION',
    requiredFeature: Feature.INFO,
  },
  {
    content: 'an app link from the server',
    builds: 'no build',
    productType: null,
    type: 'CUSTOM_APP_LINK',
    requiredFeature: 'never shown',
  },
  {
    content: 'an unknown type',
    builds: 'no build',
    productType: null,
    type: 'TREASURE_MAP',
    requiredFeature: 'never shown',
  },
] as const)('shows a category with $content in $builds', ({ requiredFeature, content: _, builds: __, ...changes }) => {
  // `changes` holds only the fields of the category, because the texts for the test's title have
  // been taken out of it.
  const countCategories = (isFeatureEnabled: (name: Feature) => boolean) =>
    getSortedWebCategoriesForApp([createCategory('Any', 1, changes)], isFeatureEnabled).length;
  expect(countCategories(() => true)).toBe(requiredFeature === 'never shown' ? 0 : 1);
  // Turns on every feature except the required one. A class has null there, so nothing is turned
  // off and it stays visible.
  expect(countCategories((name) => name !== requiredFeature)).toBe(requiredFeature === null ? 1 : 0);
});

/**
 * Sorted, these are Dry 1, Yoga 2, Water 3 and Swimming 4. The cases list them in other sequences
 * to show that the position in the input doesn't matter.
 */
const [yoga, swimming, water, dry] = [
  createCategory('Yoga', 2),
  createCategory('Swimming', 4),
  createHeading('Water', 3),
  createHeading('Dry', 1),
];

// Each expected group starts with its title, followed by the names of its categories. Without
// categories there is still one group, untitled and empty. With equal sort orders, Yoga comes
// before the heading Dry and so lands in the untitled group.
it.each([
  { situation: 'there are no categories', categories: null, groups: [[null]] },
  {
    situation: 'the first entry is a heading',
    categories: [swimming, water, yoga, dry],
    groups: [
      ['Dry', 'Yoga'],
      ['Water', 'Swimming'],
    ],
  },
  {
    situation: 'the first entry is not a heading',
    categories: [water, swimming, yoga],
    groups: [
      [null, 'Yoga'],
      ['Water', 'Swimming'],
    ],
  },
  {
    situation: 'two headings follow each other',
    categories: [dry, water, swimming],
    groups: [['Dry'], ['Water', 'Swimming']],
  },
  { situation: 'a heading has no name', categories: [createHeading('', 1), yoga], groups: [[null, 'Yoga']] },
  {
    situation: 'a heading and a category have the same sort order',
    categories: [createHeading('Dry', 2), yoga, swimming],
    groups: [
      [null, 'Yoga'],
      ['Dry', 'Swimming'],
    ],
  },
])('groups categories under their headings when $situation', ({ categories, groups }) => {
  const webCategoryGroups = getWebCategoryGroups(categories);
  expect(
    webCategoryGroups.map(({ title, webCategories }) => [title, ...webCategories.map(({ name }) => name)]),
  ).toEqual(groups);
});

it('ends with a group that links to another app, if app links are enabled', () => {
  // The translator is required for the link: without it no group is added, even if links are
  // enabled.
  const groups = getWebCategoryGroups([yoga], true, (key: string) => key);
  expect(groups.map(({ webCategories }) => webCategories.map(({ type }) => type))).toEqual([
    ['CATEGORY'],
    ['CUSTOM_APP_LINK'],
  ]);
});
