import { ProductsService } from '@/foundation/api/ProductsService';
import { GET_ALL_GROUP_ACTIVITY_PRODUCTS } from './actions';

export const getAllGroupActivityProducts = (
  customerId?: number,
  webCategoryId?: number,
  businessUnitId?: number,
  noCache?: boolean,
) =>
  GET_ALL_GROUP_ACTIVITY_PRODUCTS.run(() =>
    ProductsService.getAllGroupActivityProducts(customerId, webCategoryId, businessUnitId, noCache),
  );
