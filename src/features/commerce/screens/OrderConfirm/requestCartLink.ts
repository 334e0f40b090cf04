import { OrdersService } from '@/foundation/api/OrdersService';
import type { Order, PaymentLink } from '@/foundation/models/records';
import { keepToSession, type Outcome } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { type ErrorMessage, getErrorMessage } from '@/foundation/util/errors';
import { type EventItemUpdate, updateEventItemOnOrder } from '../../store/orders/operations';

type Cart = {
  order: Order;
  /** What its participants agreed to. */
  eventUpdates: EventItemUpdate[];
  requestLink: () => Promise<Outcome<PaymentLink>>;
  /** The bank's page comes all the same: it was asked for before. */
  onUpdateFailed: (error: ErrorMessage) => void;
};

/** A cart that was filled before the login belongs to nobody until it is paid. */
const claimOrder =
  ({ id, customer }: Order): AppThunk<Promise<ErrorMessage | undefined>> =>
  async (_, getState) => {
    const { customerId } = getState().auth;
    if (customer || !customerId) return undefined;
    try {
      await OrdersService.updateOrderCustomer(id, customerId);
      return undefined;
    } catch (error) {
      return getErrorMessage(error);
    }
  };

/** Asks for the page on which the cart is paid or confirmed. */
export const requestCartLink =
  ({ order, eventUpdates, requestLink, onUpdateFailed }: Cart): AppThunk<Promise<Outcome<PaymentLink>>> =>
  async (dispatch, getState) => {
    const checkSession = keepToSession(getState);
    const error = await dispatch(claimOrder(order));
    checkSession();
    if (error) return { error };

    const request = requestLink();
    if (eventUpdates.length > 0) {
      void dispatch(updateEventItemOnOrder(order, eventUpdates)).then((update) => {
        if (update.error) onUpdateFailed(update.error);
      });
    }
    return request;
  };
