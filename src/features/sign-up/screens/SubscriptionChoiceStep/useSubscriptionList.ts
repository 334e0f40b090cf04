import { useCallback, useEffect } from 'react';
import {
  getCategorizedSubscriptionProducts,
  getSubscriptionProducts,
} from '@/features/commerce/store/products/operations';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useCurrentLanguage } from '@/foundation/util/translator';
import { getFilteredId, getSubscriptionCategories } from '../../rules/filters';
import { useFilteredCustomerType } from '../../useCustomerType';

/** Returns the filters that the member has applied. Their values are in the route. The store only tells whether a filter
 * has been reset since, because it also holds choices that haven't been applied yet. */
const useActiveFilters = () => {
  const { selectedSubscriptionCategory: category, selectedPaymentPlan: plan } = useRouteParams('Subscription');
  const customerType = useFilteredCustomerType();
  const isCategoryReset = useAppSelector((state) => !state.subscription.selectedSubscriptionCategory);
  const isPlanReset = useAppSelector((state) => !state.subscription.selectedPaymentPlan);
  const isOneCategory = Boolean(getFilteredId(category)); // false for the option "All"
  return {
    customerType: customerType ?? null,
    category: isOneCategory && !isCategoryReset ? category : null,
    plan: plan && !isPlanReset ? plan : null,
  };
};

/** Loads the memberships that the selected facility sells: those of one category, or all of them, grouped by
 * category. */
export function useSubscriptionList(webCategoryId?: number) {
  const dispatch = useAppDispatch();
  const language = useCurrentLanguage();
  const { customerType, category, plan } = useActiveFilters();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const categories = useAppSelector((state) => state.webCategories.webCategories);
  const products = useAppSelector((state) => state.products);
  const singleCategoryId = webCategoryId ?? category?.id;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the server returns names in the current language
  const load = useCallback(() => {
    const filters = [customerType, customerId, facilityId, plan] as const;
    if (singleCategoryId) void dispatch(getSubscriptionProducts(singleCategoryId, ...filters));
    else void dispatch(getCategorizedSubscriptionProducts(getSubscriptionCategories(categories), ...filters));
  }, [dispatch, singleCategoryId, customerType, customerId, facilityId, plan, categories, language]);
  useEffect(load, [load]);

  const list = singleCategoryId
    ? {
        groups: [{ title: undefined, data: products.subscriptionProducts }],
        isLoading: products.isSubscriptionProductsLoading,
        error: products.subscriptionProductsError,
      }
    : {
        groups: products.categorizedSubscriptionProducts.map(({ webCategory, subscriptionProducts }) => ({
          title: webCategory.name,
          data: subscriptionProducts,
        })),
        isLoading: products.isCategorizedSubscriptionProductsLoading,
        error: products.categorizedSubscriptionProductsError,
      };
  return {
    isSingleList: Boolean(singleCategoryId),
    categoryName: category?.name,
    groups: list.groups.filter(({ data }) => data.length > 0),
    // Null means that nothing has been requested yet, which counts as loading.
    isLoading: list.isLoading !== false,
    hasFailed: Boolean(list.error),
    load,
  };
}
