import { OrdersService } from '@/foundation/api/OrdersService';
import type { Order } from '@/foundation/models/records';
import { createSessionCheck, createSessionGuard } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';

/** Sends a request about the cart, and returns the cart as it is now.
 *
 * Responses about the cart can arrive out of order. If another response has changed the cart since this request was
 * sent, this response may be outdated, so the order is fetched again, by the same rule. That can't go on forever,
 * because each repetition needs another response that changes the cart. */
export const keepLatestCartResponse =
  (request: (throwIfSessionChanged: () => void) => Promise<Order | null>): AppThunk<Promise<Order | null>> =>
  async (dispatch, getState) => {
    const isSameSession = createSessionCheck(getState);
    const cartBefore = getState().orders.cartDetails;
    const order = await request(createSessionGuard(getState));
    const cart = getState().orders.cartDetails;
    if (cart === cartBefore) return order;
    if (!isSameSession()) return order; // never reaches the store, because the member or the club has changed
    if (!order) return cart; // this request found no cart, but another one has changed the cart meanwhile
    const isOrderOfClosedCart = order.id === cartBefore?.id && order.id !== cart?.id;
    if (isOrderOfClosedCart) return cart; // null, or a cart that was started meanwhile
    return dispatch(keepLatestCartResponse(() => OrdersService.getOrder(order.id)));
  };
