import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getProductIdsInCart } from '../../rules/cartItems';
import { selectOrderForCart } from '../../store/orders/selectors';
import {
  getEventsProductsForCart,
  getSpecificGroupActivitiesList,
  getSpecificServiceProductsList,
  getSpecificValueCardsList,
} from '../../store/products/operations';

/** Loads the product of each item in the cart, because the page shows the products' images and descriptions. */
export function useProductsInCart() {
  const dispatch = useAppDispatch();
  const order = useAppSelector(selectOrderForCart);
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    if (!order) return;
    const { valueCards, services, classes, events } = getProductIdsInCart(order);
    const loads = [
      dispatch(getSpecificValueCardsList(valueCards)),
      dispatch(getSpecificServiceProductsList(services)),
      dispatch(getSpecificGroupActivitiesList(classes)),
      dispatch(getEventsProductsForCart(events)),
    ];
    void Promise.all(loads).then(() => setIsLoading(false));
  }, [dispatch, order]);
  return {
    /** Only true during the first load. After that, the list stays visible while the products are reloaded. */
    isLoading,
    products: {
      valueCardProducts: useAppSelector((state) => state.products.valueCards),
      serviceProducts: useAppSelector((state) => state.products.serviceProducts),
      groupActivityProducts: useAppSelector((state) => state.products.groupActivities),
      eventsProducts: useAppSelector((state) => state.products.eventsProducts),
    },
  };
}
