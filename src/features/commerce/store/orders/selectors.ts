import type { RootState } from '@/foundation/store/types';

export const selectOrderForCart = (state: RootState) => state.orders.cartDetails;
/** True while an event, a service or a value card is on its way into the cart. */
export const selectLoadingOrderForCart = (state: RootState) => state.orders.isCreatedOrderForCartLoading;
/** True while the club has been asked for a change, or for what it has led to: it may take another amount than is known. */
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
