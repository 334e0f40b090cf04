import { refuse, serve } from '@/foundation/api/fakeClub';
import { vyrOrderDataManager } from '@/foundation/api/storedRecords';
import type { Order, PaymentLink } from '@/foundation/models/records';
import type { Outcome } from '@/foundation/store/operation';
import { initialState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import { resetCart } from '../../store/orders/actions';
import { requestCartLink } from './requestCartLink';

const order = { id: 7, preliminary: true } as Order;
const claim = 'PUT /orders/7';

const confirm = async (answers: Record<string, unknown> = { [claim]: order }) => {
  const asked = serve(answers);
  await vyrOrderDataManager.setOrderId(order.id);
  const store = createReduxStore({
    ...initialState,
    auth: { ...initialState.auth, customerId: 42 },
    orders: { ...initialState.orders, cartDetails: order },
  });
  let answer = (_: Outcome<PaymentLink>) => {};
  const requestLink = jest.fn(
    () =>
      new Promise<Outcome<PaymentLink>>((resolve) => {
        answer = resolve;
      }),
  );
  const outcome = store.dispatch(requestCartLink({ order, eventUpdates: [], requestLink, onUpdateFailed: jest.fn() }));
  await new Promise(setImmediate);
  return { store, asked, requestLink, outcome, answer: (link: Outcome<PaymentLink>) => answer(link) };
};

afterEach(() => jest.restoreAllMocks());

it.each([
  { ending: 'comes', link: { result: { url: 'https://bank.test' } } },
  { ending: 'fails', link: { error: { code: 'SOMETHING_WENT_WRONG', options: {} } } },
])('lets a start find the cart again as soon as the link $ending', async ({ link }) => {
  const { asked, outcome, answer } = await confirm();
  expect(asked).toEqual([claim]);
  expect(await vyrOrderDataManager.getOrderId()).toBeNull();
  answer(link);
  expect(await outcome).toBe(link);
  expect(await vyrOrderDataManager.getOrderId()).toBe(7);
});

it('does not bring back a cart that has ended meanwhile', async () => {
  const { store, outcome, answer } = await confirm();
  store.dispatch(resetCart());
  answer({ result: { url: 'https://bank.test' } });
  await outcome;
  expect(await vyrOrderDataManager.getOrderId()).toBeNull();
});

it('asks for nothing while the order can’t be given to its member', async () => {
  const { outcome, requestLink } = await confirm({
    [claim]: () => refuse(409, { errorCode: 'ORDER_NOT_PRELIMINARY' }),
  });
  expect(await outcome).toMatchObject({ error: { code: 'ORDER_NOT_PRELIMINARY' } });
  expect(requestLink).not.toHaveBeenCalled();
  expect(await vyrOrderDataManager.getOrderId()).toBe(7);
});
