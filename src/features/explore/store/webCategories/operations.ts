import { WebCategories } from '@/foundation/api/WebCategories';
import { fetchAppData } from '@/foundation/store/app/operations';
import { GET_WEB_CATEGORIES, GET_WEB_CATEGORY } from '@/foundation/store/webCategories/actions';

/** Loads the list of web categories. The server only sends it together with the other app data. */
export const getWebCategoriesForApp = (api3Url: string, appId: number, noCache = false) =>
  GET_WEB_CATEGORIES.run(async () => (await fetchAppData(api3Url, appId, { noCache })).webCategories);

export const getSpecificWebCategory = (webCategoryId: number) =>
  GET_WEB_CATEGORY.runLatest(() => WebCategories.getWebCategory(webCategoryId));
