import { validateSSN } from '@/features/accounts/store/subscription/operations';
import { refuse, serve } from '@/foundation/api/mockServer';
import { SsnType } from '@/foundation/config/enums';
import { createReduxStore } from '@/foundation/store/store';
import { getEventDetails, getEvents, validateSsn } from './operations';

afterEach(() => jest.restoreAllMocks());

const period = { start: '2027-03-01T09:00:00.000Z', end: '2030-03-01T09:00:00.000Z' };
const eventsAt = (facility: number) =>
  `GET /businessunits/${facility}/events?period.start=${encodeURIComponent(period.start)}&period.end=${encodeURIComponent(period.end)}&webCategory=7`;
const productsAt = (facility: number) => `GET /products/events?businessUnit=${facility}&webCategory=7`;

describe('the list of events', () => {
  it('never shows those of another facility', async () => {
    const store = createReduxStore();
    let answerLate = (_answer: Response) => {};
    serve({
      [eventsAt(1)]: [{ id: 501 }],
      [productsAt(1)]: [{ id: 401 }],
      [eventsAt(2)]: () =>
        new Promise<Response>((resolve) => {
          answerLate = resolve;
        }),
      [productsAt(2)]: [],
      [productsAt(3)]: [],
    });
    await store.dispatch(getEvents(1, 7, period));
    expect(store.getState().events).toMatchObject({ eventsList: [{ id: 501 }], eventProducts: [{ id: 401 }] });

    const asked = store.dispatch(getEvents(2, 7, period));
    expect(store.getState().events).toMatchObject({ eventsList: [], eventProducts: [], isEventsLoading: true });
    await store.dispatch(getEvents(3, 7, period));
    answerLate(new Response('[{"id":502}]'));
    await asked;
    expect(store.getState().events).toMatchObject({ eventsList: [], isEventsLoading: false, eventsError: 'REFUSED' });
  });

  it('stays when the same question is asked again in vain', async () => {
    const store = createReduxStore();
    let isOpen = true;
    serve({
      [eventsAt(1)]: () => (isOpen ? new Response('[{"id":501}]') : refuse(500)),
      [productsAt(1)]: [],
    });
    await store.dispatch(getEvents(1, 7, period));
    isOpen = false;
    await store.dispatch(getEvents(1, 7, period));
    expect(store.getState().events).toMatchObject({
      eventsList: [{ id: 501 }],
      eventsError: 'SOMETHING_WENT_WRONG',
    });
  });
});

it('keeps the details in the order asked for, and as they were when one of them fails', async () => {
  const store = createReduxStore();
  serve({ 'GET /businessunits/1/events/501': { id: 501 }, 'GET /businessunits/1/events/502': { id: 502 } });
  await store.dispatch(getEventDetails([502, 501], 1));
  const details = [{ id: 502 }, { id: 501 }];
  expect(store.getState().events.eventsDetails).toEqual(details);
  await store.dispatch(getEventDetails([501, 503], 1));
  expect(store.getState().events).toMatchObject({ eventsDetails: details, eventsDetailsError: 'REFUSED' });
});

describe("the participants' personal numbers", () => {
  const address = (ssn: string) => `GET /services/validate/ssn?ssn=${ssn}&businessUnit=1`;
  const valid = { isValid: true, existsInVyr: false };
  const invalid = { isValid: false, existsInVyr: false };

  it('are asked for one after the other, and an invalid one is an answer', async () => {
    const store = createReduxStore();
    const asked = serve({ [address('1')]: valid, [address('2')]: invalid });
    const answers = [
      { ...valid, id: 0 },
      { ...invalid, id: 1 },
    ];
    expect(await store.dispatch(validateSsn(['1', '2'], 1))).toEqual(answers);
    expect(asked).toEqual([address('1'), address('2')]);
    expect(store.getState().events).toMatchObject({ isValidatingSSN: false, ssnValidationResults: answers });
  });

  it('are named when their request fails', async () => {
    const store = createReduxStore();
    const asked = serve({ [address('1')]: valid, [address('3')]: valid });
    const outcome = await store.dispatch(validateSsn(['1', '2', '3'], 1));
    expect(outcome).toEqual({ type: 'errors', validationFailedResults: ['2'] });
    expect(asked).toHaveLength(3);
    expect(store.getState().events).toMatchObject({ isValidatingSSN: false, validatingSsn: null });
  });

  it('are not confused with that of a newcomer', async () => {
    const store = createReduxStore();
    const before = store.getState().events;
    serve({ [address('010203-1234')]: valid });
    await store.dispatch(validateSSN('010203-1234', 1, SsnType.SWEDISH_PERSONNUMBER));
    await store.dispatch(validateSSN('1', 1, SsnType.SWEDISH_PERSONNUMBER));
    expect(store.getState().events).toBe(before);
  });
});
