import type { WebCategory } from '../models/records';
import { path } from './address';
import { extractDataFromResponse } from './BaseApiService';
import { MemberApiService } from './ClubApiService';

class WebCategoriesApi extends MemberApiService {
  getWebCategories = () => extractDataFromResponse(this.getWithAuth<WebCategory[]>('/webcategories'));

  getWebCategory = (webCategoryId: number) =>
    extractDataFromResponse(this.getWithAuth<WebCategory>(path`/webcategories/${webCategoryId}`));
}

export const WebCategories = new WebCategoriesApi();
