import { refuse, serve } from '@/foundation/api/mockServer';
import { OrderPaymentImmediacy } from '@/foundation/config/enums';
import { createReduxStore } from '@/foundation/store/store';
import { getEndOfDay, getStartOfDay } from '@/foundation/util/dates';
import { removeServiceOption, setAllServiceOptions, setServiceOptions, updateServiceAvailableSlots } from './actions';
import { generatePaymentOrConfirmLink, getServiceItemSuggestions, searchServicesAgain } from './operations';

const now = '2026-03-04T10:00:00.000Z';

beforeEach(() => jest.useFakeTimers({ now: Date.parse(now), doNotFake: ['setTimeout'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each([
  { what: 'an order to pay', immediacy: OrderPaymentImmediacy.PAY_NOW, isOrder: true, address: 'payment' },
  { what: 'an order to pay later', immediacy: OrderPaymentImmediacy.PAY_LATER, isOrder: true, address: 'confirmorder' },
  { what: 'an invoice', immediacy: OrderPaymentImmediacy.PAY_LATER, isOrder: false, address: 'payment' },
])('asks for the page of $what', async ({ immediacy, isOrder, address }) => {
  const { dispatch, getState } = createReduxStore();
  const link = { url: 'https://bank.test' };
  const asked = serve({ [`POST /services/generatelink/${address}`]: link });
  const outcome = await dispatch(
    generatePaymentOrConfirmLink(12, '/back', 1, undefined, undefined, immediacy, isOrder),
  );
  expect(asked).toHaveLength(1);
  expect(outcome.result).toEqual(link);
  expect(getState().services).toMatchObject({ paymentLink: link, isPaymentLinkLoading: false });
});

describe('free times', () => {
  /** Answers with those of the club's free times that lie in the period asked for. */
  const offer = (free: Record<number, string[]>, refused: number[] = [], answers = Number.POSITIVE_INFINITY) => {
    const periods: string[][] = [];
    serve({});
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
      const { pathname, searchParams } = new URL(String(address));
      const serviceId = Number(pathname.split('/')[3]);
      const [start = '', end = ''] = [searchParams.get('period.start') ?? '', searchParams.get('period.end') ?? ''];
      periods.push([start, end]);
      if (refused.includes(serviceId) || periods.length > answers) return refuse(500);
      const times = free[serviceId]?.filter((time) => time >= start && time <= end) ?? [];
      return new Response(JSON.stringify(times.map((time) => ({ duration: { start: time }, availableSlots: 2 }))));
    });
    return periods;
  };
  const search = async (serviceIds: number[]) => {
    const { dispatch, getState } = createReduxStore();
    const outcome = await dispatch(
      getServiceItemSuggestions(
        serviceIds,
        5,
        serviceIds.map((id) => `Service ${id}`),
      ),
    );
    const { serviceTimeSlots, serviceTimeSlotsLoading, getServiceSuccess } = getState().services;
    expect(serviceTimeSlotsLoading).toBe(false);
    const found = serviceTimeSlots.map(({ name, duration }) => `${name} ${duration.start.slice(0, 10)}`);
    return { found, getServiceSuccess, outcome };
  };

  it('are looked for week by week, and listed for two weeks from the first one', async () => {
    const periods = offer({ 1: ['2026-03-14T08:00:00.000Z', '2026-03-28T08:00:00.000Z'] });
    expect(await search([1])).toMatchObject({ found: ['Service 1 2026-03-14'], getServiceSuccess: true });
    const first = '2026-03-14T08:00:00.000Z';
    expect(periods).toEqual([
      [now, getEndOfDay(7)],
      [getStartOfDay(7), getEndOfDay(14)],
      [getStartOfDay(0, first), getEndOfDay(7, first)],
      [getStartOfDay(7, first), getEndOfDay(14, first)],
    ]);
  });

  it('begin now when there is one today, and stand service by service', async () => {
    const periods = offer({ 1: ['2026-03-12T08:00:00.000Z'], 2: ['2026-03-04T12:00:00.000Z'] });
    expect((await search([1, 2])).found).toEqual(['Service 1 2026-03-12', 'Service 2 2026-03-04']);
    expect(periods[2]).toEqual([now, getEndOfDay(7)]);
  });

  it.each([
    { answers: 'no service has one', refused: [], isFound: true, requests: 16 },
    { answers: 'one service has none and the other does not answer', refused: [2], isFound: false, requests: 16 },
    { answers: 'no service answers', refused: [1, 2], isFound: false, requests: 2 },
  ])('are none, or unknown, when $answers', async ({ refused, isFound, requests }) => {
    const periods = offer({}, refused);
    expect(await search([1, 2])).toMatchObject({ found: [], getServiceSuccess: isFound });
    expect(periods).toHaveLength(requests);
  });

  it('are unknown when only the search for their first day was answered', async () => {
    offer({ 1: ['2026-03-04T12:00:00.000Z'] }, [], 1);
    expect(await search([1])).toMatchObject({ found: [], getServiceSuccess: false });
  });

  it('stay while they are looked for again in vain, unless one was taken', async () => {
    const { dispatch, getState } = createReduxStore();
    offer({ 1: ['2026-03-04T12:00:00.000Z'] });
    await dispatch(getServiceItemSuggestions([1], 5, ['Massage']));
    offer({}, [1]);
    const sayOld = jest.fn();
    await dispatch(searchServicesAgain(sayOld));
    expect(sayOld).toHaveBeenCalledTimes(1);
    expect(getState().services.serviceTimeSlots).toHaveLength(1);
    await dispatch(searchServicesAgain());
    expect(getState().services.serviceTimeSlots).toHaveLength(0);
  });

  it('have one place less once it is taken', async () => {
    const { dispatch, getState } = createReduxStore();
    offer({ 1: ['2026-03-04T12:00:00.000Z'] });
    await dispatch(getServiceItemSuggestions([1], 5, ['Massage']));
    dispatch(updateServiceAvailableSlots(0, 2));
    dispatch(updateServiceAvailableSlots(1, 2));
    expect(getState().services.serviceTimeSlots).toMatchObject([{ availableSlots: 1 }]);
  });
});

it('removes only a chosen service that is there', () => {
  const { dispatch, getState } = createReduxStore();
  dispatch(setAllServiceOptions(['Massage']));
  dispatch(setServiceOptions(['Yoga', 'Sauna']));
  for (const nowhere of [-1, 3]) dispatch(removeServiceOption(nowhere));
  dispatch(removeServiceOption(1));
  expect(getState().services.serviceOptionsForFilter).toEqual(['Massage', 'Sauna']);
});
