import { Feature, feature } from '@/foundation/config/features';
import type { CategoryProductType, WebCategory } from '@/foundation/models/records';
import type { Translate } from '@/foundation/util/translator';

export type WebCategoryGroup = { title: string | null; webCategories: WebCategory[] };
type IsFeatureEnabled = (name: Feature) => boolean;

const isEnabledInThisBuild: IsFeatureEnabled = (name) => feature(name).enabled;

/** The feature that each type of product needs. Classes need none, because every club has them. */
const requiredFeatures: Record<Exclude<CategoryProductType, 'GROUP_ACTIVITY'>, Feature> = {
  SUBSCRIPTION: Feature.SUBSCRIPTION,
  VALUE_CARD: Feature.VALUE_CARDS,
  SERVICE: Feature.SERVICES,
  EVENT: Feature.EVENTS,
};

const isSupported = ({ productType, type }: WebCategory, isFeatureEnabled: IsFeatureEnabled) => {
  if (productType === 'GROUP_ACTIVITY') return true;
  return (
    (productType && isFeatureEnabled(requiredFeatures[productType])) ||
    (type === 'INFORMATION' && isFeatureEnabled(Feature.INFO))
  );
};

const sortCategories = (categories: WebCategory[]) => [...categories].sort((a, b) => a.sortOrder - b.sortOrder);

/** Returns the categories for which this build has a screen, sorted by `sortOrder`. Headings are left out. */
export const getSortedWebCategoriesForApp = (
  categories: WebCategory[] | null | undefined,
  isFeatureEnabled = isEnabledInThisBuild,
) => sortCategories((categories ?? []).filter((category) => isSupported(category, isFeatureEnabled)));

/** Like `getSortedWebCategoriesForApp`, but with the headings. A heading comes after the categories with the same
 * `sortOrder`, which therefore belong to the group before it. */
export const getFilteredAndSortedWebCategoriesForExplorePage = (
  categories: WebCategory[] | null | undefined,
  isFeatureEnabled = isEnabledInThisBuild,
) =>
  sortCategories([
    ...getSortedWebCategoriesForApp(categories, isFeatureEnabled),
    ...(categories ?? []).filter(({ type }) => type === 'HEADER'),
  ]);

/** Creates a group whose only category is a link to another app. The server doesn't send this category. */
const createAppLinkGroup = (t: Translate): WebCategoryGroup => ({
  title: t('explorePage:appLinkCategoryGroupTitle'),
  webCategories: [
    {
      id: Number.MAX_SAFE_INTEGER, // differs from the ids of the server's categories
      name: t('explorePage:appLinkCategoryName'),
      description: t('explorePage:appLinkCategoryDescription'),
      sortOrder: 1,
      type: 'CUSTOM_APP_LINK',
      productType: null,
      highlight: false,
      includeInShortcuts: false,
      assets: [],
      businessUnit: null,
      company: null,
    },
  ],
});

/** Splits the categories into groups, each with a heading as its title. Categories before the first heading form a
 * group without a title. With `isAppLinkEnabled` and `t`, adds a group with a link to another app. */
export const getWebCategoryGroups = (
  categories: WebCategory[] | null | undefined,
  isAppLinkEnabled = false,
  t?: Translate,
) => {
  const categoriesAndHeadings = getFilteredAndSortedWebCategoriesForExplorePage(categories);
  const startsWithHeading = categoriesAndHeadings[0]?.type === 'HEADER';
  const groups: WebCategoryGroup[] = startsWithHeading ? [] : [{ title: null, webCategories: [] }];
  for (const category of categoriesAndHeadings) {
    if (category.type === 'HEADER') groups.push({ title: category.name || null, webCategories: [] });
    else groups.at(-1)?.webCategories.push(category);
  }
  return isAppLinkEnabled && t ? [...groups, createAppLinkGroup(t)] : groups;
};
