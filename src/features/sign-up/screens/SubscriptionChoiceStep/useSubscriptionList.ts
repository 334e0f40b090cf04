import { useCallback, useEffect } from 'react';
import {
  getCategorizedSubscriptionProducts,
  getSubscriptionProducts,
} from '@/features/commerce/store/products/operations';
import type { SubscriptionProduct } from '@/foundation/models/records';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useCurrentLanguage } from '@/foundation/util/translator';
import { getFilteredId, getSubscriptionCategories } from '../../rules/filters';

export type SubscriptionGroup = { title?: string; data: SubscriptionProduct[] };

/** The filters that the member asked to see results for; leaving their page otherwise takes none of them along. */
const useActiveFilters = () => {
  const asked = useRouteParams('Subscription');
  const type = useAppSelector((state) => state.subscription.selectedCustomerType);
  const category = useAppSelector((state) => state.subscription.selectedSubscriptionCategory);
  const plan = useAppSelector((state) => state.subscription.selectedPaymentPlan);
  return {
    customerType: (type && getFilteredId(asked.selectedCustomerType)) ?? null,
    category: category && getFilteredId(asked.selectedSubscriptionCategory) ? asked.selectedSubscriptionCategory : null,
    plan: (plan && asked.selectedPaymentPlan) ?? null,
  };
};

/** The memberships that the chosen facility sells: those of one category, or all of them by category. */
export function useSubscriptionList(webCategoryId?: number) {
  const dispatch = useAppDispatch();
  const language = useCurrentLanguage();
  const { customerType, category, plan } = useActiveFilters();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const categories = useAppSelector((state) => state.webCategories.webCategories);
  const products = useAppSelector((state) => state.products);
  const onlyCategory = webCategoryId ?? category?.id;

  // biome-ignore lint/correctness/useExhaustiveDependencies: names and prices come in the language that was asked for
  const load = useCallback(() => {
    const filters = [customerType, customerId, facilityId, plan] as const;
    if (onlyCategory) void dispatch(getSubscriptionProducts(onlyCategory, ...filters));
    else void dispatch(getCategorizedSubscriptionProducts(getSubscriptionCategories(categories), ...filters));
  }, [dispatch, onlyCategory, customerType, customerId, facilityId, plan, categories, language]);
  useEffect(load, [load]);

  const groups: SubscriptionGroup[] = onlyCategory
    ? [{ data: products.subscriptionProducts }]
    : products.categorizedSubscriptionProducts.map(({ webCategory, subscriptionProducts }) => ({
        title: webCategory.name,
        data: subscriptionProducts,
      }));
  return {
    isSingleList: Boolean(onlyCategory),
    categoryName: category?.name,
    groups: groups.filter(({ data }) => data.length > 0),
    isLoading:
      (onlyCategory ? products.isSubscriptionProductsLoading : products.isCategorizedSubscriptionProductsLoading) !==
      false,
    hasFailed: Boolean(
      onlyCategory ? products.subscriptionProductsError : products.categorizedSubscriptionProductsError,
    ),
    load,
  };
}
