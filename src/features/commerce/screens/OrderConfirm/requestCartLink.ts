import { OrdersService } from '@/foundation/api/OrdersService';
import type { Order, PaymentLink } from '@/foundation/models/records';
import { createSessionGuard, type Outcome } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { type ErrorMessage, getErrorMessage } from '@/foundation/util/errors';
import { type EventItemUpdate, updateEventItemOnOrder } from '../../store/orders/operations';

type Params = {
  order: Order;
  /** What the participants of the events in the order have agreed to. */
  eventUpdates: EventItemUpdate[];
  requestLink: () => Promise<Outcome<PaymentLink>>;
  /** Called if `eventUpdates` could not be saved. The payment goes on all the same. */
  onUpdateFailed: (error: ErrorMessage) => void;
};

/** Assigns the order to the member who pays for it, if the cart was filled before the login and has no owner yet.
 * Returns the error if that fails. */
const assignOrderToMember =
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

/** Assigns the order to the member, and then requests the link to the page where they pay for the order or confirm it.
 * Also saves what the participants of events have agreed to, but the payment doesn't wait for that. */
export const requestCartLink =
  ({ order, eventUpdates, requestLink, onUpdateFailed }: Params): AppThunk<Promise<Outcome<PaymentLink>>> =>
  async (dispatch, getState) => {
    const throwIfSessionChanged = createSessionGuard(getState);
    const error = await dispatch(assignOrderToMember(order));
    throwIfSessionChanged();
    if (error) return { error };

    const linkRequest = requestLink();
    if (eventUpdates.length > 0) {
      void dispatch(updateEventItemOnOrder(order, eventUpdates)).then((update) => {
        if (update.error) onUpdateFailed(update.error);
      });
    }
    return linkRequest;
  };
