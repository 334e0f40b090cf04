import { AppsService } from '@/foundation/api/AppsService';
import { WebCategories } from '@/foundation/api/WebCategories';
import { GET_WEB_CATEGORIES, GET_WEB_CATEGORY } from '@/foundation/store/webCategories/actions';

/** The list has no address of its own: it comes with what the installation says of itself. */
export const getWebCategoriesForApp = (api3Url: string, appId: number, noCache = false) =>
  GET_WEB_CATEGORIES.run(async () => {
    const { webCategories } = await AppsService.getAppInfo(api3Url, appId, noCache);
    return webCategories ?? [];
  });

export const getSpecificWebCategory = (webCategoryId: number) =>
  GET_WEB_CATEGORY.runLatest(() => WebCategories.getWebCategory(webCategoryId));
