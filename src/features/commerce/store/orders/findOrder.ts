import { OrdersService } from '@/foundation/api/OrdersService';
import { getErrorMessage } from '@/foundation/util/errors';

/** Null for an order that the club no longer knows. */
export const findOrder = (orderId: number) =>
  OrdersService.getOrder(orderId).catch((error) => {
    if (getErrorMessage(error).code === 'ID_NOT_FOUND') return null;
    throw error;
  });
