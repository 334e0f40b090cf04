import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getProductsInCart } from '../../rules/cartItems';
import { selectOrderForCart } from '../../store/orders/selectors';
import {
  getEventsProductsForCart,
  getSpecificGroupActivitiesList,
  getSpecificServiceProductsList,
  getSpecificValueCardsList,
} from '../../store/products/operations';

/** The products of what is in the cart, which have its pictures and descriptions. */
export function useProductsInCart() {
  const dispatch = useAppDispatch();
  const order = useAppSelector(selectOrderForCart);
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    if (!order) return;
    const { valueCards, services, classes, events } = getProductsInCart(order);
    const loads = [
      dispatch(getSpecificValueCardsList(valueCards)),
      dispatch(getSpecificServiceProductsList(services)),
      dispatch(getSpecificGroupActivitiesList(classes)),
      dispatch(getEventsProductsForCart(events)),
    ];
    void Promise.all(loads).then(() => setIsLoading(false));
  }, [dispatch, order]);
  return {
    /** Only at first: later the list stays while its products are read again. */
    isLoading,
    products: {
      valueCardProducts: useAppSelector((state) => state.products.valueCards),
      serviceProducts: useAppSelector((state) => state.products.serviceProducts),
      groupActivityProducts: useAppSelector((state) => state.products.groupActivities),
      eventsProducts: useAppSelector((state) => state.products.eventsProducts),
    },
  };
}
