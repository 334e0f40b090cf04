import { WebCategories } from '@/foundation/api/WebCategories';
import { fetchAppData } from '@/foundation/store/app/operations';
import { GET_WEB_CATEGORIES, GET_WEB_CATEGORY } from '@/foundation/store/webCategories/actions';

/** The list has no address of its own: it comes with what the installation says of itself. */
export const getWebCategoriesForApp = (api3Url: string, appId: number, noCache = false) =>
  GET_WEB_CATEGORIES.run(async () => (await fetchAppData(api3Url, appId, noCache)).webCategories);

export const getSpecificWebCategory = (webCategoryId: number) =>
  GET_WEB_CATEGORY.runLatest(() => WebCategories.getWebCategory(webCategoryId));
