/*
 * Runs the thunks for events and personal numbers against a real store and a mocked server, then
 * compares the `events` state with what should have arrived. Each test creates its own store and
 * tells `mockServer` which requests have answers, keyed by method and URL. A request without an
 * entry fails with the error `REFUSED`, which several tests use as their failing case. The array
 * that `mockServer` returns shows which requests were sent, and in what order.
 */
import { validateSSN } from '@/features/accounts/store/subscription/operations';
import { createErrorResponse, mockServer } from '@/foundation/api/mockServer';
import { SsnType } from '@/foundation/config/enums';
import { createReduxStore } from '@/foundation/store/store';
import { getEventDetails, getEvents, validateSsn } from './operations';

// Undoes Jest's spies after each test, so that a replaced function can't affect the next one.
afterEach(() => jest.restoreAllMocks());

const period = { start: '2027-03-01T09:00:00.000Z', end: '2030-03-01T09:00:00.000Z' };
/**
 * The key must match the sent URL exactly, so the times are encoded: `09:00` becomes `09%3A00`.
 * The 7 must equal the category that the tests pass to `getEvents`.
 */
const eventsRequest = (facility: number) =>
  `GET /businessunits/${facility}/events?period.start=${encodeURIComponent(period.start)}&period.end=${encodeURIComponent(period.end)}&webCategory=7`;
const productsRequest = (facility: number) => `GET /products/events?businessUnit=${facility}&webCategory=7`;

describe('the list of events', () => {
  it('never contains events of another facility, even if the response about them arrives late', async () => {
    const store = createReduxStore();
    // Does nothing until the request for facility 2 is sent, which replaces it with that request's
    // `resolve`.
    let sendLateResponse = (_response: Response) => {};
    mockServer({
      [eventsRequest(1)]: [{ id: 501 }],
      [productsRequest(1)]: [{ id: 401 }],
      [eventsRequest(2)]: () =>
        new Promise<Response>((resolve) => {
          sendLateResponse = resolve;
        }),
      [productsRequest(2)]: [],
      [productsRequest(3)]: [],
    });
    await store.dispatch(getEvents(1, 7, period));
    expect(store.getState().events).toMatchObject({ eventsList: [{ id: 501 }], eventProducts: [{ id: 401 }] });

    const lateLoad = store.dispatch(getEvents(2, 7, period));
    // Checked before the load has finished: the start alone has to remove facility 1's events,
    // because the facility changed from 1 to 2.
    expect(store.getState().events).toMatchObject({ eventsList: [], eventProducts: [], isEventsLoading: true });
    // Facility 3 has products but no entry for its events, so this load ends with `REFUSED` and an
    // empty list. Event 502 would therefore be noticed if the late response got through.
    await store.dispatch(getEvents(3, 7, period));
    sendLateResponse(new Response('[{"id":502}]'));
    // Without this wait, the state would be checked before the late response has been handled, and
    // the test would prove nothing.
    await lateLoad;
    expect(store.getState().events).toMatchObject({ eventsList: [], isEventsLoading: false, eventsError: 'REFUSED' });
  });

  it('keeps its events if a reload fails', async () => {
    const store = createReduxStore();
    let isServerWorking = true;
    mockServer({
      // A function is used here because the answer has to be chosen at each request: the first
      // load gets event 501, the second a 500 error.
      [eventsRequest(1)]: () => (isServerWorking ? new Response('[{"id":501}]') : createErrorResponse(500)),
      [productsRequest(1)]: [],
    });
    await store.dispatch(getEvents(1, 7, period));
    isServerWorking = false;
    await store.dispatch(getEvents(1, 7, period));
    expect(store.getState().events).toMatchObject({
      eventsList: [{ id: 501 }],
      eventsError: 'SOMETHING_WENT_WRONG',
    });
  });
});

// Asks for 502 before 501 to tell the requested sequence from a sorted one. In the second call 501
// has an answer but 503 doesn't, and one failure rejects the whole `Promise.all`, so the old
// details stay.
it('stores event details in the sequence of the requested ids, and keeps them if a later request fails', async () => {
  const store = createReduxStore();
  mockServer({ 'GET /businessunits/1/events/501': { id: 501 }, 'GET /businessunits/1/events/502': { id: 502 } });
  await store.dispatch(getEventDetails([502, 501], 1));
  const details = [{ id: 502 }, { id: 501 }];
  expect(store.getState().events.eventsDetails).toEqual(details);
  await store.dispatch(getEventDetails([501, 503], 1));
  expect(store.getState().events).toMatchObject({ eventsDetails: details, eventsDetailsError: 'REFUSED' });
});

describe("the participants' personal numbers", () => {
  const validationRequest = (ssn: string) => `GET /services/validate/ssn?ssn=${ssn}&businessUnit=1`;
  const valid = { isValid: true, existsInVyr: false };
  const invalid = { isValid: false, existsInVyr: false };

  it('are validated one after another, and an invalid number is returned as a result, not as an error', async () => {
    const store = createReduxStore();
    const requests = mockServer({ [validationRequest('1')]: valid, [validationRequest('2')]: invalid });
    // The `id` is the position of the number in the input: '1' gets 0 and '2' gets 1.
    const results = [
      { ...valid, id: 0 },
      { ...invalid, id: 1 },
    ];
    expect(await store.dispatch(validateSsn(['1', '2'], 1))).toEqual(results);
    expect(requests).toEqual([validationRequest('1'), validationRequest('2')]);
    expect(store.getState().events).toMatchObject({ isValidatingSSN: false, ssnValidationResults: results });
  });

  it('are validated even if the request for one of them fails, and only that one is reported as failed', async () => {
    const store = createReduxStore();
    // Number '2' has no entry, so its request fails. The three requests counted below show that
    // '3' was still tried afterwards.
    const requests = mockServer({ [validationRequest('1')]: valid, [validationRequest('3')]: valid });
    const outcome = await store.dispatch(validateSsn(['1', '2', '3'], 1));
    expect(outcome).toEqual({ type: 'errors', validationFailedResults: ['2'] });
    expect(requests).toHaveLength(3);
    expect(store.getState().events).toMatchObject({ isValidatingSSN: false, validatingSsn: null });
  });

  it("do not change when a new member's personal number is validated during the sign-up", async () => {
    const store = createReduxStore();
    const stateBefore = store.getState().events;
    mockServer({ [validationRequest('010203-1234')]: valid });
    await store.dispatch(validateSSN('010203-1234', 1, SsnType.SWEDISH_PERSONNUMBER));
    await store.dispatch(validateSSN('1', 1, SsnType.SWEDISH_PERSONNUMBER));
    // `toBe` asks for the very same object, so even a copy with equal contents would fail the
    // test.
    expect(store.getState().events).toBe(stateBefore);
  });
});
