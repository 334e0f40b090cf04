/*
 * Reads the club's web categories, as a list or one by its id. Both requests carry the member's
 * token, although they name no customer.
 */
import type { WebCategory } from '../models/records';
import { extractList, extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { path } from './urls';

class WebCategoriesApi extends MemberApiService {
  getWebCategories = () => extractList(this.getWithAuth<WebCategory[]>('/webcategories'));

  getWebCategory = (webCategoryId: number) =>
    extractRecord(this.getWithAuth<WebCategory>(path`/webcategories/${webCategoryId}`));
}

export const WebCategories = new WebCategoriesApi();
