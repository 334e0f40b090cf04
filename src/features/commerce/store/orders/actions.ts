import { createAction } from '@reduxjs/toolkit';
import type { Order } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';

export const LOAD_ORDER_FOR_SHOPPING_CART = operation<Order | null>('LOAD_ORDER_FOR_SHOPPING_CART');
/** Ends well only when the cart is over: its order is paid or confirmed. */
export const VALIDATE_CART_ORDER = operation<null>('VALIDATE_CART_ORDER');
/** The dialogs that follow a value card into the cart are over. */
export const resetValueCardModals = createAction('RESET_VALUE_CARD_MODALS');
