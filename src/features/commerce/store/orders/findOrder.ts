import { OrdersService } from '@/foundation/api/OrdersService';
import { getErrorMessage } from '@/foundation/util/errors';

/** Fetches an order, or returns null if it no longer exists on the server. */
export const findOrder = (orderId: number) =>
  OrdersService.getOrder(orderId).catch((error) => {
    if (getErrorMessage(error).code === 'ID_NOT_FOUND') return null;
    throw error;
  });
