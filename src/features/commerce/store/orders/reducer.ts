import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Order } from '@/foundation/models/records';
import { LOAD_ORDER_FOR_SHOPPING_CART, VALIDATE_CART_ORDER } from './actions';

/** `cartDetails` is the cart: a preliminary order on the server. */
export const ordersInitialState = { cartDetails: null as Order | null };

export const ordersReducer = createReducer(ordersInitialState, (builder) => {
  builder.addMatcher(
    isAnyOf(LOAD_ORDER_FOR_SHOPPING_CART.succeeded, VALIDATE_CART_ORDER.succeeded),
    (state, { payload }) => {
      state.cartDetails = payload;
    },
  );
});
