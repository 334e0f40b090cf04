import { OrdersService } from '@/foundation/api/OrdersService';
import { vyrOrderDataManager } from '@/foundation/api/storedRecords';
import type { Order } from '@/foundation/models/records';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import type { AppThunk } from '@/foundation/store/types';
import { getErrorMessage } from '@/foundation/util/errors';
import { logProblem } from '@/foundation/util/log';
import { LOAD_ORDER_FOR_SHOPPING_CART, VALIDATE_CART_ORDER } from './actions';

/** The stored cart outlives a logout, so the next member may not be the one who filled it. */
const mayResume = (order: Order, customerId: number | null) => {
  const cart = new VyrOrder(order);
  return (
    cart.isPreliminary() && !cart.isItemsForCartEmpty() && (cart.isAnonymous() || order.customer?.id === customerId)
  );
};

const resumeCart = async (orderId: number, customerId: number | null) => {
  try {
    const order = await OrdersService.getOrder(orderId);
    if (mayResume(order, customerId)) {
      if (customerId && new VyrOrder(order).isAnonymous()) await OrdersService.updateOrderCustomer(orderId, customerId);
      return order;
    }
  } catch (error) {
    logProblem('The cart could not be resumed:', error);
  }
  await vyrOrderDataManager.clear();
  return null;
};

export const loadOrderForShoppingCart = () =>
  LOAD_ORDER_FOR_SHOPPING_CART.run(async (_, getState) => {
    const { customerId } = getState().auth;
    const orderId = await vyrOrderDataManager.getOrderId();
    return orderId ? resumeCart(orderId, customerId) : null;
  });

/** A cart that has been paid or confirmed, perhaps elsewhere, is no cart any more. */
export const validateCartOrder =
  (orderId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(VALIDATE_CART_ORDER.started());
    try {
      const order = await OrdersService.getOrder(orderId);
      if (new VyrOrder(order).isPreliminary()) return;
      dispatch(VALIDATE_CART_ORDER.succeeded(null));
      await vyrOrderDataManager.clear();
    } catch (error) {
      dispatch(VALIDATE_CART_ORDER.failed(getErrorMessage(error)));
    }
  };
