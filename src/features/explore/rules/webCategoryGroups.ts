import { Feature, feature } from '@/foundation/config/features';
import type { CategoryProductType, WebCategory } from '@/foundation/models/records';
import type { Translate } from '@/foundation/util/translator';

export type WebCategoryGroup = { title: string | null; webCategories: WebCategory[] };
type IsOn = (wanted: Feature) => boolean;

const isOnInThisBuild: IsOn = (wanted) => feature(wanted).enabled;

/** Every club has classes. */
const productFeatures: Record<Exclude<CategoryProductType, 'GROUP_ACTIVITY'>, Feature> = {
  SUBSCRIPTION: Feature.SUBSCRIPTION,
  VALUE_CARD: Feature.VALUE_CARDS,
  SERVICE: Feature.SERVICES,
  EVENT: Feature.EVENTS,
};

const isServed = ({ productType, type }: WebCategory, isOn: IsOn) => {
  if (productType === 'GROUP_ACTIVITY') return true;
  return (productType && isOn(productFeatures[productType])) || (type === 'INFORMATION' && isOn(Feature.INFO));
};

const inOrder = (categories: WebCategory[]) => [...categories].sort((a, b) => a.sortOrder - b.sortOrder);

/** What the app has a screen for. */
export const getSortedWebCategoriesForApp = (categories: WebCategory[] | null | undefined, isOn = isOnInThisBuild) =>
  inOrder((categories ?? []).filter((category) => isServed(category, isOn)));

/** Headings stand behind their equals: what shares a heading's place belongs to the group before it. */
export const getFilteredAndSortedWebCategoriesForExplorePage = (
  categories: WebCategory[] | null | undefined,
  isOn = isOnInThisBuild,
) =>
  inOrder([
    ...getSortedWebCategoriesForApp(categories, isOn),
    ...(categories ?? []).filter(({ type }) => type === 'HEADER'),
  ]);

const createAppLinkGroup = (t: Translate): WebCategoryGroup => ({
  title: t('explorePage:appLinkCategoryGroupTitle'),
  webCategories: [
    {
      id: Number.MAX_SAFE_INTEGER,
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

/** Each heading opens a group; what comes before the first one stands in a group without a title. */
export const getWebCategoryGroups = (
  categories: WebCategory[] | null | undefined,
  isAppLinkOn = false,
  t?: Translate,
) => {
  const groups: WebCategoryGroup[] = [{ title: null, webCategories: [] }];
  getFilteredAndSortedWebCategoriesForExplorePage(categories).forEach((category, position) => {
    if (category.type !== 'HEADER') {
      groups.at(-1)?.webCategories.push(category);
      return;
    }
    if (position === 0) groups.pop();
    groups.push({ title: category.name || null, webCategories: [] });
  });
  return isAppLinkOn && t ? [...groups, createAppLinkGroup(t)] : groups;
};
