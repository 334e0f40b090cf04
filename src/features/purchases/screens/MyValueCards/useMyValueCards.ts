import { useCallback, useEffect } from 'react';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { getValueCardProducts } from '@/features/commerce/store/products/operations';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useCurrentLanguage } from '@/foundation/util/translator';

/** Loads the member's value cards, and their products for the prices and images. */
export function useMyValueCards() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const language = useCurrentLanguage();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const valueCards = useAppSelector((state) => state.customer.valueCards);
  const webCategoryId = useAppSelector(
    (state) => state.webCategories.webCategories?.find(({ productType }) => productType === 'VALUE_CARD')?.id,
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: the server responds in the member's language
  const load = useCallback(() => {
    void dispatch(getValueCardProducts());
    if (customerId) void dispatch(getCustomerValueCards(customerId));
  }, [dispatch, customerId, language]);
  useEffect(load, [load]);

  return {
    /** `isValueCardsLoading` is null before the first request, which counts as loading. */
    isLoading: useAppSelector(
      ({ customer, products }) =>
        customer.isValueCardsLoading !== false || Boolean(products.isValueCardProductsLoading),
    ),
    /** A failed reload doesn't count while the page can still show the cards from before. */
    hasFailed: useAppSelector(({ customer }) => customer.valueCardsError !== null) && valueCards.length === 0,
    load,
    valueCards,
    valueCardProducts: useAppSelector((state) => state.products.valueCardProducts),
    /** Undefined if the club sells no value cards in the app. */
    openShop: webCategoryId ? () => navigate('ValueCardFacility', { webCategoryId }) : undefined,
  };
}
