import { OrdersService } from '@/foundation/api/OrdersService';
import type { Order } from '@/foundation/models/records';
import { createSessionCheck, createSessionGuard } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';

/** Sends a request about the cart, and returns the cart as it is now.
 *
 * If another response changes the cart meanwhile, it is unclear which of the two is newer. The order is then fetched
 * again, until no other response changes the cart in between. */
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
    // True if the response is about the previous cart, which has been closed or replaced meanwhile.
    const isAboutPreviousCart = order.id === cartBefore?.id && order.id !== cart?.id;
    if (isAboutPreviousCart) return cart;
    return dispatch(keepLatestCartResponse(() => OrdersService.getOrder(order.id)));
  };
