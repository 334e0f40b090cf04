import { acceptBookingTerms } from '@/features/classes/store/groupActivities/operations';
import { vyrAuthDataManager } from '@/foundation/api/login';
import { clubAddress, serve } from '@/foundation/api/mockServer';
import { vyrAppDataManager } from '@/foundation/api/storedRecords';
import type { AppData } from '@/foundation/models/AppData';
import type { AutogiroConsent } from '@/foundation/models/records';
import { updateCustomer } from '@/foundation/store/auth/operations';
import { createReduxStore } from '@/foundation/store/store';
import { getOwnDefinedParameters } from '../ownDefinedParameters/operations';
import { UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS as UPDATE_AUTOGIRO } from './actions';
import {
  fetchCustomerProfile,
  fetchCustomerWorkouts,
  getCustomerDevices,
  getCustomerInvoices,
  getPaymentDetailsForCustomer,
} from './operations';

const logIn = (accessToken: string) =>
  vyrAuthDataManager.setAuthData({ username: '42', accessToken, refreshToken: '', expiresAt: 0 });

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('the profile', () => {
  const image = { id: 7, imageUrl: `${clubAddress}/customers/43/profileimages/7?access_token=mine` };

  it.each([
    { holds: 'an image', profileImage: { id: 7 }, token: 'mine', api3Url: clubAddress, expected: image },
    { holds: 'no image', profileImage: null, token: 'mine', api3Url: clubAddress, expected: null },
    { holds: 'an image, without a token', profileImage: { id: 7 }, token: '', api3Url: clubAddress, expected: null },
    { holds: 'an image, without an address', profileImage: { id: 7 }, token: 'mine', api3Url: '', expected: null },
  ])('with $holds shows $expected', async ({ profileImage, token, api3Url, expected }) => {
    const store = createReduxStore();
    await logIn(token);
    jest.spyOn(vyrAppDataManager, 'getAppData').mockResolvedValue({ api3Url } as AppData);
    serve({ 'GET /customers/42': { id: 43, firstName: 'Ada', profileImage } });
    await store.dispatch(fetchCustomerProfile(42));
    expect(store.getState().customer.customerProfile).toEqual({ id: 43, firstName: 'Ada', profileImage: expected });
  });

  it.each([
    { answered: { id: 7 }, shown: image },
    { answered: { id: 8 }, shown: { id: 8 } },
    { answered: null, shown: undefined },
  ])('shows the picture $shown after a save that answers $answered', async ({ answered, shown }) => {
    const store = createReduxStore();
    await logIn('mine');
    jest.spyOn(vyrAppDataManager, 'getAppData').mockResolvedValue({ api3Url: clubAddress } as AppData);
    serve({
      'GET /customers/43': { id: 43, profileImage: { id: 7 } },
      'PUT /customers/43': { id: 43, firstName: 'Ada', profileImage: answered },
    });
    await store.dispatch(fetchCustomerProfile(43));
    await store.dispatch(updateCustomer({ firstName: 'Ada' }, 43));
    expect(store.getState().customer.customerProfile).toEqual({ id: 43, firstName: 'Ada', profileImage: shown });
  });

  it('is read again where a change is answered with nothing, and where it was read before the change', async () => {
    const store = createReduxStore();
    let answerLate = (_: Response) => {};
    const changes: [string, () => Promise<unknown>][] = [
      ['Ada', () => store.dispatch(updateCustomer({ firstName: 'Ada' }, 42))],
      ['Eve', () => store.dispatch(acceptBookingTerms(42))],
    ];
    for (const [firstName, change] of changes) {
      serve({ 'GET /customers/42': () => new Promise<Response>((resolve) => (answerLate = resolve)) });
      const load = store.dispatch(fetchCustomerProfile(42));
      serve({ 'PUT /customers/42': '', 'GET /customers/42': { id: 42, firstName } });
      await change();
      expect(store.getState().customer.customerProfile).toMatchObject({ id: 42, firstName });
      answerLate(new Response(JSON.stringify({ id: 42, firstName: 'Old' })));
      await load;
      expect(store.getState().customer.customerProfile).toMatchObject({ id: 42, firstName });
    }
  });

  it('stays known after a load that fails', async () => {
    const store = createReduxStore();
    serve({ 'GET /customers/42': { id: 42 } });
    await store.dispatch(fetchCustomerProfile(42));
    serve({});
    await store.dispatch(fetchCustomerProfile(42));
    expect(store.getState().customer).toMatchObject({
      isFetchingProfile: false,
      customerProfile: { id: 42 },
      errorOnCustomerProfile: 'REFUSED',
    });
  });
});

describe('the visits', () => {
  const thisYear = { year: 2026, total: 3, jan: 2, feb: 1 };
  const since = (year: number) => `GET /customers/42/workoutssummary?period.start=${year}&period.end=2026`;

  it.each([
    { filter: 'months', joined: '2024-05-06', request: since(2026), answer: [thisYear], total: 3, labels: 'jan feb' },
    { filter: 'months', joined: '2024-05-06', request: since(2026), answer: [], total: 0, labels: '' },
    {
      filter: 'years',
      joined: '2025-05-06',
      request: since(2025),
      answer: [{ year: 2025, total: 9 }, thisYear],
      total: 12,
      labels: '2025 2026',
    },
    { filter: 'years', joined: '2026-01-06', request: since(2026), answer: [thisYear], total: 3, labels: '2026' },
  ] as const)('by $filter since $joined come to $total', async ({ filter, joined, request, answer, total, labels }) => {
    jest.useFakeTimers({ now: new Date(2026, 1, 12, 9), doNotFake: ['setTimeout', 'clearTimeout', 'nextTick'] });
    const store = createReduxStore();
    serve({ [request]: answer });
    await store.dispatch(fetchCustomerWorkouts(42, { memberJoinDate: joined }, filter));
    const { statisticsData, isFetchingCustomerWorkouts } = store.getState().customer;
    expect(isFetchingCustomerWorkouts).toBe(false);
    expect(statisticsData.totalCounts).toBe(total);
    expect(statisticsData.graphData.map(({ columnLabel }) => columnLabel).join(' ')).toBe(labels);
  });
});

describe('the payment details', () => {
  const consents = '/customers/42/consents';
  const swedish = { [`GET ${consents}/sedirectdebits`]: [{ id: 1 }, { id: 2 }] };
  const cards = { [`GET ${consents}/cards`]: [{ id: 3 }] };

  it('are asked for only where the club uses them', async () => {
    const store = createReduxStore();
    const asked = serve({ ...swedish, ...cards });
    await store.dispatch(getPaymentDetailsForCustomer(42, false, false));
    expect(asked).toEqual([`GET ${consents}/sedirectdebits`, `GET ${consents}/cards`]);
    expect(store.getState().customer).toMatchObject({
      avtalegiroConsents: [],
      pbsConsents: [],
      cardConsents: [{ id: 3 }],
    });
  });

  it('take a changed account only for a consent that is there', async () => {
    const store = createReduxStore();
    serve({ ...swedish, ...cards });
    await store.dispatch(getPaymentDetailsForCustomer(42, false, false));
    const before = store.getState().customer;
    const changed = (id: number) => ({ id, payerNumber: 'new' }) as AutogiroConsent;
    store.dispatch(UPDATE_AUTOGIRO.succeeded(changed(9)));
    expect(store.getState().customer).toBe(before);
    store.dispatch(UPDATE_AUTOGIRO.succeeded(changed(2)));
    expect(store.getState().customer.autogiroConsents).toMatchObject([{ id: 1 }, { id: 2, payerNumber: 'new' }]);
  });

  it('are all gone when one of them cannot be had', async () => {
    const store = createReduxStore();
    serve({ ...swedish, ...cards });
    await store.dispatch(getPaymentDetailsForCustomer(42, false, false));
    serve(swedish);
    await store.dispatch(getPaymentDetailsForCustomer(42, false, false));
    expect(store.getState().customer).toMatchObject({ autogiroConsents: [], cardConsents: [] });
  });
});

it('tells an empty list of papers or phones from one that could not be had', async () => {
  const store = createReduxStore();
  const march = { start: 'a', end: 'b' };
  serve({ 'GET /customers/42/invoices?period.start=a&period.end=b': '', 'GET /customers/42/devices': '' });
  await store.dispatch(getCustomerInvoices(42, march));
  await store.dispatch(getCustomerDevices(42));
  expect(store.getState().customer).toMatchObject({ invoices: [], devices: [], isDevicesFetchedSuccess: true });
  serve({});
  await store.dispatch(getCustomerInvoices(42, march));
  await store.dispatch(getCustomerDevices(42));
  expect(store.getState().customer).toMatchObject({ invoices: null, devices: null, isDevicesFetchedSuccess: false });
});

it("asks a member the club's own questions for persons, in the club's order, and keeps them when a load fails", async () => {
  const store = createReduxStore();
  const questions = [
    { id: 1, usedOnPerson: true, sortIndex: 30 },
    { id: 2, usedOnPerson: false, sortIndex: 10 },
    { id: 3, usedOnPerson: true, sortIndex: 4 },
  ];
  serve({ 'GET /owndefinedparameters': questions });
  await store.dispatch(getOwnDefinedParameters());
  serve({});
  await store.dispatch(getOwnDefinedParameters());
  const { ownDefinedParameters, ownDefinedParametersError } = store.getState().ownDefinedParameters;
  expect(ownDefinedParameters.map(({ id }) => id)).toEqual([3, 1]);
  expect(ownDefinedParametersError).toBe('REFUSED');
});
