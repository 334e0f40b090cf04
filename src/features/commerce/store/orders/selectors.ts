import type { RootState } from '@/foundation/store/types';

/** Returns the current cart. Despite the name, it doesn't read the field `orderForCart`, which no screen uses. */
export const selectOrderForCart = (state: RootState) => state.orders.cartDetails;
/** True while an event, a service or a value card is being added to the cart. */
export const selectLoadingOrderForCart = (state: RootState) => state.orders.isCreatedOrderForCartLoading;
/** True while a request is running that may change the amount to pay. The displayed amount may then be out of date. */
export const selectIsCartChanging = ({ orders }: RootState) =>
  [
    orders.isCreatedOrderForCartLoading,
    orders.isItemAddingToCart,
    orders.isCartDetailsLoading,
    orders.isApplyCouponLoading,
    orders.isReserveValueCardLoading,
    orders.isSearchValueCardLoading,
    orders.isRemoveReservationLoading,
    orders.isReservationsForOrderLoading,
  ].some(Boolean);
