import { OrderQueue } from './OrderQueue';
import { OrdersService } from './OrdersService';

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  { what: 'sends a lone request at once', requests: [{ at: 0, lasts: 90 }], starts: [0] },
  {
    what: 'sends requests issued together one after the other',
    requests: [90, 90, 90, 90, 90].map((lasts) => ({ at: 0, lasts })),
    starts: [0, 100, 200, 300, 400],
  },
  {
    what: 'goes on after 5 s without an answer',
    requests: [
      { at: 0, lasts: 9000 },
      { at: 1000, lasts: 90 },
    ],
    starts: [0, 5000],
  },
  {
    what: 'lets a request out that has waited 5 s, which then blocks nobody',
    requests: [
      { at: 0, lasts: 4890 },
      { at: 0, lasts: 4890 },
      { at: 0, lasts: 90 },
      { at: 5100, lasts: 90 },
    ],
    starts: [0, 4900, 5000, 9800],
  },
])('$what', async ({ requests, starts }) => {
  const queue = new OrderQueue();
  const began = Date.now();
  const sent: number[] = [];
  requests.forEach(async ({ at, lasts }, index) => {
    if (at) await wait(at);
    await queue.handleOrderRequest(() => {
      sent[index] = Date.now() - began;
      return wait(lasts);
    });
  });
  await jest.advanceTimersByTimeAsync(20000);
  expect(sent).toEqual(starts);
});

it('tells only the caller of a failed request, and goes on', async () => {
  const queue = new OrderQueue();
  const refusal = new Error('refused');
  const outcomes = Promise.allSettled([
    queue.handleOrderRequest(async () => 'first'),
    queue.handleOrderRequest(() => Promise.reject(refusal)),
    queue.handleOrderRequest(() => {
      throw refusal;
    }),
    queue.handleOrderRequest(async () => 'last'),
  ]);
  await jest.advanceTimersByTimeAsync(150);
  expect(await outcomes).toEqual([
    { status: 'fulfilled', value: 'first' },
    { status: 'rejected', reason: refusal },
    { status: 'rejected', reason: refusal },
    { status: 'fulfilled', value: 'last' },
  ]);
});

it('creates an order while the queue is busy', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  void OrdersService.getOrder(1);
  void OrdersService.getOrder(2);
  await jest.advanceTimersByTimeAsync(0);
  void OrdersService.createANewOrder(5);
  await jest.advanceTimersByTimeAsync(0);
  expect(fetch.mock.calls.map(([address, options]) => [options?.method, address])).toEqual([
    ['GET', '/orders/1'],
    ['POST', '/orders'],
  ]);
});
