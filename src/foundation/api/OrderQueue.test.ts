/*
 * Checks when queued order requests start, how their failures reach the callers, and that creating
 * an order bypasses the queue. The clock is faked, so seconds of waiting pass at once and start
 * times can be compared exactly.
 */
import { OrderQueue } from './OrderQueue';
import { OrdersService } from './OrdersService';

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// In the last case, the second request starts at the first poll after 4890 ms, which is 4900. The
// third has used up its 100 polls of 50 ms at 5000 and starts beside it. The fourth arrives at
// 5100 and waits for the second, which ends at 9790, so it starts at 9800.
it.each([
  { situation: 'there is only one', requests: [{ at: 0, lasts: 90 }], starts: [0] },
  {
    situation: 'five are sent at the same time',
    requests: [90, 90, 90, 90, 90].map((lasts) => ({ at: 0, lasts })),
    starts: [0, 100, 200, 300, 400],
  },
  {
    situation: 'the first one gets no response within 5 s',
    requests: [
      { at: 0, lasts: 9000 },
      { at: 1000, lasts: 90 },
    ],
    starts: [0, 5000],
  },
  {
    situation: 'two slow ones keep the third one waiting for 5 s',
    requests: [
      { at: 0, lasts: 4890 },
      { at: 0, lasts: 4890 },
      { at: 0, lasts: 90 },
      { at: 5100, lasts: 90 },
    ],
    starts: [0, 4900, 5000, 9800],
  },
])('starts order requests after $starts ms if $situation', async ({ requests, starts }) => {
  const queue = new OrderQueue();
  const startedAt = Date.now();
  const startTimes: number[] = [];
  requests.forEach(async ({ at, lasts }, index) => {
    // Requests at 0 must skip the wait, so that they join the queue at once and in the order of
    // the array.
    if (at) await wait(at);
    await queue.handleOrderRequest(() => {
      startTimes[index] = Date.now() - startedAt;
      return wait(lasts);
    });
  });
  await jest.advanceTimersByTimeAsync(20000);
  expect(startTimes).toEqual(starts);
});

it('reports a failed request only to its caller, and still sends the next ones', async () => {
  const queue = new OrderQueue();
  const refusal = new Error('refused');
  // `allSettled` handles the rejections from the start, before the timers are advanced.
  const outcomes = Promise.allSettled([
    queue.handleOrderRequest(async () => 'first'),
    queue.handleOrderRequest(() => Promise.reject(refusal)),
    queue.handleOrderRequest(() => {
      // Throws before there is a promise. The queue must turn this into a rejection for the
      // caller, too.
      throw refusal;
    }),
    queue.handleOrderRequest(async () => 'last'),
  ]);
  // Three requests wait for at most one poll of 50 ms each.
  await jest.advanceTimersByTimeAsync(150);
  expect(await outcomes).toEqual([
    { status: 'fulfilled', value: 'first' },
    { status: 'rejected', reason: refusal },
    { status: 'rejected', reason: refusal },
    { status: 'fulfilled', value: 'last' },
  ]);
});

it('creates a new order without waiting for queued requests', async () => {
  // The response never arrives, so the first request keeps its place and the second can't start.
  const fetch = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  void OrdersService.getOrder(1);
  void OrdersService.getOrder(2);
  await jest.advanceTimersByTimeAsync(0);
  void OrdersService.createANewOrder(5);
  await jest.advanceTimersByTimeAsync(0);
  expect(fetch.mock.calls.map(([url, options]) => [options?.method, url])).toEqual([
    ['GET', '/orders/1'],
    ['POST', '/orders'],
  ]);
});
