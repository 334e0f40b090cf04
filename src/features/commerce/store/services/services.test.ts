/*
 * Tests the operations and the reducer together, by dispatching to a real store and replacing only
 * the server's responses. The tests of bookable times share a fake server that filters times by
 * the requested period and records each period, so they can check both what was found and which
 * requests led to it. The clock stands at a fixed moment, because the searched periods are counted
 * from the current time.
 */
import { createErrorResponse, mockServer } from '@/foundation/api/mockServer';
import { OrderPaymentImmediacy } from '@/foundation/config/enums';
import { createReduxStore } from '@/foundation/store/store';
import { getEndOfDay, getStartOfDay } from '@/foundation/util/dates';
import { removeServiceOption, setAllServiceOptions, setServiceOptions, updateServiceAvailableSlots } from './actions';
import { generatePaymentOrConfirmLink, getServiceItemSuggestions, searchServicesAgain } from './operations';

const now = '2026-03-04T10:00:00.000Z';

// Fixes the date, but leaves `setTimeout` real, so that code waiting for a timeout still continues
// without the test advancing the clock.
beforeEach(() => jest.useFakeTimers({ now: Date.parse(now), doNotFake: ['setTimeout'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// The last row combines an invoice with `PAY_LATER` on purpose: `isOrder` is checked first, so the
// immediacy has no effect on invoices and the endpoint is still `payment`.
it.each([
  { payable: 'an order', immediacy: OrderPaymentImmediacy.PAY_NOW, isOrder: true, endpoint: 'payment' },
  {
    payable: 'an order that is paid later',
    immediacy: OrderPaymentImmediacy.PAY_LATER,
    isOrder: true,
    endpoint: 'confirmorder',
  },
  { payable: 'an invoice', immediacy: OrderPaymentImmediacy.PAY_LATER, isOrder: false, endpoint: 'payment' },
])('requests the payment link for $payable from /generatelink/$endpoint', async ({ immediacy, isOrder, endpoint }) => {
  const { dispatch, getState } = createReduxStore();
  const link = { url: 'https://bank.test' };
  const requests = mockServer({ [`POST /services/generatelink/${endpoint}`]: link });
  const outcome = await dispatch(
    generatePaymentOrConfirmLink(12, '/back', 1, undefined, undefined, immediacy, isOrder),
  );
  expect(requests).toHaveLength(1);
  expect(outcome.result).toEqual(link);
  expect(getState().services).toMatchObject({ paymentLink: link, isPaymentLinkLoading: false });
});

describe('bookable times', () => {
  /** Mocks a server that returns the bookable times in the requested period. Returns the list of requested periods. */
  const mockBookableTimes = (
    timesByService: Record<number, string[]>,
    failingServices: number[] = [],
    maxResponses = Number.POSITIVE_INFINITY,
  ) => {
    const periods: string[][] = [];
    mockServer({});
    // Installed after `mockServer`, so that this implementation is the one that answers `fetch`.
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
      const { pathname, searchParams } = new URL(String(address));
      // The path starts with a slash, so the first part of the split is empty and index 3 is the
      // third segment: "/a/b/7" gives 7.
      const serviceId = Number(pathname.split('/')[3]);
      const [start = '', end = ''] = [searchParams.get('period.start') ?? '', searchParams.get('period.end') ?? ''];
      // Recorded before the check below, so failed requests count as well. With `maxResponses` 1,
      // the first request is answered (1 > 1 is false) and the second one fails.
      periods.push([start, end]);
      if (failingServices.includes(serviceId) || periods.length > maxResponses) return createErrorResponse(500);
      // Comparing text is enough here, because ISO times in UTC with the same format sort
      // chronologically. Both limits are inclusive.
      const times = timesByService[serviceId]?.filter((time) => time >= start && time <= end) ?? [];
      return new Response(JSON.stringify(times.map((time) => ({ duration: { start: time }, availableSlots: 2 }))));
    });
    return periods;
  };
  // Searches in a new store, so no earlier search has an influence. Also checks for every caller
  // that loading has ended, whether the search succeeded or not, and shortens each time to its
  // service and date.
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
    const foundTimes = serviceTimeSlots.map(({ name, duration }) => `${name} ${duration.start.slice(0, 10)}`);
    return { foundTimes, getServiceSuccess, outcome };
  };

  // The first week has no times, and the second contains 14 March, so two requests find the day
  // and two more load the times. 28 March is 14 days later, just past the end of the two weeks,
  // and must not be returned.
  it('are searched for week by week until one is found, and then loaded for two weeks from that day on', async () => {
    const periods = mockBookableTimes({ 1: ['2026-03-14T08:00:00.000Z', '2026-03-28T08:00:00.000Z'] });
    expect(await search([1])).toMatchObject({ foundTimes: ['Service 1 2026-03-14'], getServiceSuccess: true });
    const first = '2026-03-14T08:00:00.000Z';
    expect(periods).toEqual([
      [now, getEndOfDay(7)],
      [getStartOfDay(7), getEndOfDay(14)],
      [getStartOfDay(0, first), getEndOfDay(7, first)],
      [getStartOfDay(7, first), getEndOfDay(14, first)],
    ]);
  });

  it('are loaded from the current time on, not from midnight, if the first one found is today', async () => {
    const periods = mockBookableTimes({ 1: ['2026-03-12T08:00:00.000Z'], 2: ['2026-03-04T12:00:00.000Z'] });
    await search([1, 2]);
    // The first two periods belong to the search for the first day, one per service. Index 2 is
    // thus the first request that loads times.
    expect(periods[2]).toEqual([now, getEndOfDay(7)]);
  });

  // Service 2 determines the first day, 4 March, but the times of service 1 are still listed
  // first, although its only one is on 12 March.
  it('are sorted by service instead of date', async () => {
    mockBookableTimes({ 1: ['2026-03-12T08:00:00.000Z'], 2: ['2026-03-04T12:00:00.000Z'] });
    expect((await search([1, 2])).foundTimes).toEqual(['Service 1 2026-03-12', 'Service 2 2026-03-04']);
  });

  // Eight weeks for two services make 16 requests. If one service fails, each week has one failure
  // for two services, so the search goes on and throws the error only at the end. If both fail,
  // the first week already has two failures for two services, and the search stops after 2
  // requests.
  it.each([
    {
      successOrFailure: 'success',
      situation: 'no service has bookable times',
      failingServices: [],
      isSuccessful: true,
      requestCount: 16,
    },
    {
      successOrFailure: 'failure',
      situation: 'the requests for one of two services fail',
      failingServices: [2],
      isSuccessful: false,
      requestCount: 16,
    },
    {
      successOrFailure: 'failure',
      situation: 'all requests fail',
      failingServices: [1, 2],
      isSuccessful: false,
      requestCount: 2,
    },
  ])(
    'an empty search result counts as a $successOrFailure if $situation',
    async ({ failingServices, isSuccessful, requestCount }) => {
      const periods = mockBookableTimes({}, failingServices);
      expect(await search([1, 2])).toMatchObject({ foundTimes: [], getServiceSuccess: isSuccessful });
      expect(periods).toHaveLength(requestCount);
    },
  );

  it('fail to load if the search finds one, but all later requests fail', async () => {
    // The single response goes to the search for the first day. Both requests for the two weeks
    // then fail, which leaves no times to return, so the error is thrown.
    mockBookableTimes({ 1: ['2026-03-04T12:00:00.000Z'] }, [], 1);
    expect(await search([1])).toMatchObject({ foundTimes: [], getServiceSuccess: false });
  });

  it('stay visible after a failed reload only if the member is told about the error', async () => {
    const { dispatch, getState } = createReduxStore();
    mockBookableTimes({ 1: ['2026-03-04T12:00:00.000Z'] });
    await dispatch(getServiceItemSuggestions([1], 5, ['Massage']));
    // From here on the server fails, while the store still has the time and the parameters of the
    // first search.
    mockBookableTimes({}, [1]);
    const showRenewalError = jest.fn();
    await dispatch(searchServicesAgain(showRenewalError));
    expect(showRenewalError).toHaveBeenCalledTimes(1);
    expect(getState().services.serviceTimeSlots).toHaveLength(1);
    // Without a callback nobody would learn that the old time may be outdated, so it is removed as
    // soon as the search starts.
    await dispatch(searchServicesAgain());
    expect(getState().services.serviceTimeSlots).toHaveLength(0);
  });

  it('have one fewer available place after a booking', async () => {
    const { dispatch, getState } = createReduxStore();
    mockBookableTimes({ 1: ['2026-03-04T12:00:00.000Z'] });
    await dispatch(getServiceItemSuggestions([1], 5, ['Massage']));
    dispatch(updateServiceAvailableSlots(0, 2));
    // Only one time was loaded, so index 1 doesn't exist and the list must stay as it is.
    dispatch(updateServiceAvailableSlots(1, 2));
    expect(getState().services.serviceTimeSlots).toMatchObject([{ availableSlots: 1 }]);
  });
});

it('removes the selected service at an index, and ignores an index that does not exist', () => {
  const { dispatch, getState } = createReduxStore();
  dispatch(setAllServiceOptions(['Massage']));
  dispatch(setServiceOptions(['Yoga', 'Sauna']));
  // With three options, 3 is the first index past the end. An index of -1 must not count from the
  // end, as it would with `splice`.
  for (const invalidIndex of [-1, 3]) dispatch(removeServiceOption(invalidIndex));
  dispatch(removeServiceOption(1));
  expect(getState().services.serviceOptionsForFilter).toEqual(['Massage', 'Sauna']);
});
