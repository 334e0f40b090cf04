import type { RootState } from '@/foundation/store/types';

export const selectOrderForCart = (state: RootState) => state.orders.cartDetails;
/** True while an event, a service or a value card is on its way into the cart. */
export const selectLoadingOrderForCart = (state: RootState) => state.orders.isCreatedOrderForCartLoading;
