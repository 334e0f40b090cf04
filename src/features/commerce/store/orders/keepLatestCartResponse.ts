import { OrdersService } from '@/foundation/api/OrdersService';
import type { Order } from '@/foundation/models/records';
import { keepToSession, watchSession } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';

/** Answers about the cart overtake each other, and an older one must not hide what a newer one has told. So an answer counts
 * only if nothing else has changed the cart since it was asked for; else the order is read anew, which is asked like
 * anything else. That ends: only another answer, which has come by then, can make it ask again.
 *
 * Gives the cart as it is now. What is said of one that is over meanwhile changes nothing. */
export const askAboutCart =
  (ask: (checkSession: () => void) => Promise<Order | null>): AppThunk<Promise<Order | null>> =>
  async (dispatch, getState) => {
    const isSameSession = watchSession(getState);
    const held = getState().orders.cartDetails;
    const answer = await ask(keepToSession(getState));
    const cart = getState().orders.cartDetails;
    if (cart === held || !isSameSession()) return answer;
    const isOver = !answer || (answer.id === held?.id && answer.id !== cart?.id);
    return isOver ? cart : dispatch(askAboutCart(() => OrdersService.getOrder(answer.id)));
  };
