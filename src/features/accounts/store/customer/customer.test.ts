/*
 * Tests the customer state through a Redux store and the operations that fill it, with mocked
 * server responses and, where needed, mocked app data and a fake clock. Each test creates its own
 * store, so no state passes from one to the next. The usual path is to set the responses with
 * `mockServer`, dispatch an operation and compare the state. A later call of `mockServer` replaces
 * the responses for new requests, and a request without a response fails with 'REFUSED', which is
 * how the tests produce a failed reload.
 */
import { acceptBookingTerms } from '@/features/classes/store/groupActivities/operations';
import { vyrAuthDataManager } from '@/foundation/api/login';
import { MOCK_SERVER_URL, mockServer } from '@/foundation/api/mockServer';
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

/**
 * Writes the login data directly instead of sending a login request. Only the token varies,
 * because the URL of a profile image contains it.
 */
const logIn = (accessToken: string) =>
  vyrAuthDataManager.setAuthData({ username: '42', accessToken, refreshToken: '', expiresAt: 0 });

// Removes the spy on `getAppData` and the fake clock, which would otherwise affect the tests that
// follow.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('the profile', () => {
  // The URL contains 43, the id in the response, although the first test requests customer 42.
  // This shows which of the two ids the URL is built from.
  const image = { id: 7, imageUrl: `${MOCK_SERVER_URL}/customers/43/profileimages/7?access_token=mine` };

  // A URL needs three things: an image in the response, an access token and the URL of the server.
  // Each row after the first takes one of them away and expects `profileImage` to be null, while
  // the other fields are stored as usual.
  it.each([
    {
      imageOrNone: 'an image with a URL',
      situation: 'the member has one',
      profileImage: { id: 7 },
      token: 'mine',
      api3Url: MOCK_SERVER_URL,
      expected: image,
    },
    {
      imageOrNone: 'no image',
      situation: 'the member has none',
      profileImage: null,
      token: 'mine',
      api3Url: MOCK_SERVER_URL,
      expected: null,
    },
    {
      imageOrNone: 'no image',
      situation: 'there is no access token',
      profileImage: { id: 7 },
      token: '',
      api3Url: MOCK_SERVER_URL,
      expected: null,
    },
    {
      imageOrNone: 'no image',
      situation: 'the URL of the server is unknown',
      profileImage: { id: 7 },
      token: 'mine',
      api3Url: '',
      expected: null,
    },
  ])('has $imageOrNone if $situation', async ({ profileImage, token, api3Url, expected }) => {
    const store = createReduxStore();
    await logIn(token);
    // Supplies the server's URL, from which the image URL is built. The cast permits an object
    // with this field alone.
    jest.spyOn(vyrAppDataManager, 'getAppData').mockResolvedValue({ api3Url } as AppData);
    mockServer({ 'GET /customers/42': { id: 43, firstName: 'Ada', profileImage } });
    await store.dispatch(fetchCustomerProfile(42));
    expect(store.getState().customer.customerProfile).toEqual({ id: 43, firstName: 'Ada', profileImage: expected });
  });

  // The response to a save has no `imageUrl`. If the image still has the id 7, the URL from the
  // earlier load is kept; with the id 8 it is dropped, because it would show the old picture.
  // Without an image the field is undefined, and `toEqual` treats that like a missing field.
  it.each([
    { whichImage: 'its previous image URL', response: 'the same image', savedImage: { id: 7 }, expected: image },
    { whichImage: 'a new image', response: 'another image', savedImage: { id: 8 }, expected: { id: 8 } },
    { whichImage: 'no image', response: 'no image', savedImage: null, expected: undefined },
  ])('has $whichImage after a save if the response contains $response', async ({ savedImage, expected }) => {
    const store = createReduxStore();
    await logIn('mine');
    jest.spyOn(vyrAppDataManager, 'getAppData').mockResolvedValue({ api3Url: MOCK_SERVER_URL } as AppData);
    mockServer({
      'GET /customers/43': { id: 43, profileImage: { id: 7 } },
      'PUT /customers/43': { id: 43, firstName: 'Ada', profileImage: savedImage },
    });
    // The load has to come first, since it puts the URL into the store that the save may keep.
    await store.dispatch(fetchCustomerProfile(43));
    await store.dispatch(updateCustomer({ firstName: 'Ada' }, 43));
    expect(store.getState().customer.customerProfile).toEqual({ id: 43, firstName: 'Ada', profileImage: expected });
  });

  it('contains a saved change even if a load that started earlier finishes later', async () => {
    const store = createReduxStore();
    // Gets replaced by the `resolve` function of the held-back request, so that the test decides
    // when the old response arrives.
    let sendLateResponse = (_: Response) => {};
    // Two different operations change the profile, and both must win over the older load. The
    // names differ so that 'Ada', left in the store by the first round, can't satisfy the check of
    // the second.
    const changes: [string, () => Promise<unknown>][] = [
      ['Ada', () => store.dispatch(updateCustomer({ firstName: 'Ada' }, 42))],
      ['Eve', () => store.dispatch(acceptBookingTerms(42))],
    ];
    for (const [firstName, change] of changes) {
      mockServer({ 'GET /customers/42': () => new Promise<Response>((resolve) => (sendLateResponse = resolve)) });
      // Not awaited, because the load can't finish before its response is released below.
      const load = store.dispatch(fetchCustomerProfile(42));
      // Applies to the requests of the change, while the load above still waits for its own
      // response. The PUT answers without a body, and the GET returns the new name.
      mockServer({ 'PUT /customers/42': '', 'GET /customers/42': { id: 42, firstName } });
      await change();
      expect(store.getState().customer.customerProfile).toMatchObject({ id: 42, firstName });
      // The old profile arrives only after the change is in the store. If the load still wrote its
      // result, the name would turn into 'Old'.
      sendLateResponse(new Response(JSON.stringify({ id: 42, firstName: 'Old' })));
      // The last check counts only once the load has dealt with the late response; without this
      // wait it could pass too early.
      await load;
      expect(store.getState().customer.customerProfile).toMatchObject({ id: 42, firstName });
    }
  });

  it('stays in the store when a reload fails', async () => {
    const store = createReduxStore();
    mockServer({ 'GET /customers/42': { id: 42 } });
    await store.dispatch(fetchCustomerProfile(42));
    // Without any response the second load fails. The profile and the error are then in the store
    // together, a combination that `useProfile` treats as loaded, so the member keeps the page.
    mockServer({});
    await store.dispatch(fetchCustomerProfile(42));
    expect(store.getState().customer).toMatchObject({
      isFetchingProfile: false,
      customerProfile: { id: 42 },
      errorOnCustomerProfile: 'REFUSED',
    });
  });
});

describe('the visit statistics', () => {
  // The months add up to the total: 2 + 1 = 3.
  const thisYear = { year: 2026, total: 3, jan: 2, feb: 1 };
  // The years are part of the mocked request, so a request for a different period finds no
  // response. The end is 2026, the year of the fake clock.
  const getSummaryRequest = (firstYear: number) =>
    `GET /customers/42/workoutssummary?period.start=${firstYear}&period.end=2026`;

  // With 'months' the period starts in 2026 even for a member who joined in 2024, while with
  // 'years' it starts in the year of joining. The total is the sum over the years in the response,
  // for example 9 + 3 = 12. `as const` keeps the filters as literals, which the parameter of the
  // operation requires.
  it.each([
    {
      member: 'a member with three visits this year',
      filter: 'months',
      joinDate: '2024-05-06',
      request: getSummaryRequest(2026),
      response: [thisYear],
      total: 3,
      labels: 'jan feb',
    },
    {
      member: 'a member without visits this year',
      filter: 'months',
      joinDate: '2024-05-06',
      request: getSummaryRequest(2026),
      response: [],
      total: 0,
      labels: '',
    },
    {
      member: 'a member who joined last year',
      filter: 'years',
      joinDate: '2025-05-06',
      request: getSummaryRequest(2025),
      response: [{ year: 2025, total: 9 }, thisYear],
      total: 12,
      labels: '2025 2026',
    },
    {
      member: 'a member who joined this year',
      filter: 'years',
      joinDate: '2026-01-06',
      request: getSummaryRequest(2026),
      response: [thisYear],
      total: 3,
      labels: '2026',
    },
  ] as const)(
    'have the total $total with the filter "$filter" for $member',
    async ({ filter, joinDate, request, response, total, labels }) => {
      // Months count from 0, so this is 12 February 2026. The functions in `doNotFake` stay real,
      // because code that waits for a faked timer would hang until the test moves the clock.
      jest.useFakeTimers({ now: new Date(2026, 1, 12, 9), doNotFake: ['setTimeout', 'clearTimeout', 'nextTick'] });
      const store = createReduxStore();
      mockServer({ [request]: response });
      await store.dispatch(fetchCustomerWorkouts(42, { memberJoinDate: joinDate }, filter));
      const { statisticsData, isFetchingCustomerWorkouts } = store.getState().customer;
      expect(isFetchingCustomerWorkouts).toBe(false);
      expect(statisticsData.totalCounts).toBe(total);
      expect(statisticsData.graphData.map(({ columnLabel }) => columnLabel).join(' ')).toBe(labels);
    },
  );
});

describe('the payment details', () => {
  const consents = '/customers/42/consents';
  // Two consents, so that a change of one can be shown to leave the other alone.
  const swedish = { [`GET ${consents}/sedirectdebits`]: [{ id: 1 }, { id: 2 }] };
  const cards = { [`GET ${consents}/cards`]: [{ id: 3 }] };

  it('are loaded without Norwegian and Danish direct debit if the club uses neither', async () => {
    const store = createReduxStore();
    const requests = mockServer({ ...swedish, ...cards });
    await store.dispatch(getPaymentDetailsForCustomer(42, false, false));
    // The comparison covers the whole list of requests, so it also proves that the two flags set
    // to false prevent the requests for Norwegian and Danish consents.
    expect(requests).toEqual([`GET ${consents}/sedirectdebits`, `GET ${consents}/cards`]);
    expect(store.getState().customer).toMatchObject({
      avtalegiroConsents: [],
      pbsConsents: [],
      cardConsents: [{ id: 3 }],
    });
  });

  it('change when a listed consent gets a new bank account, but not for an unknown consent', async () => {
    const store = createReduxStore();
    mockServer({ ...swedish, ...cards });
    await store.dispatch(getPaymentDetailsForCustomer(42, false, false));
    const before = store.getState().customer;
    const createChangedConsent = (id: number) => ({ id, payerNumber: 'new' }) as AutogiroConsent;
    store.dispatch(UPDATE_AUTOGIRO.succeeded(createChangedConsent(9)));
    // `toBe` compares the reference: for the unknown id 9 the state must remain the same object,
    // so that components which select it have no reason to render again.
    expect(store.getState().customer).toBe(before);
    // Consent 2 is in the list and gets replaced in its place, so the order stays the same.
    store.dispatch(UPDATE_AUTOGIRO.succeeded(createChangedConsent(2)));
    expect(store.getState().customer.autogiroConsents).toMatchObject([{ id: 1 }, { id: 2, payerNumber: 'new' }]);
  });

  it('are all cleared when one of the requests fails', async () => {
    const store = createReduxStore();
    mockServer({ ...swedish, ...cards });
    await store.dispatch(getPaymentDetailsForCustomer(42, false, false));
    // Only the request for the cards fails now. The Swedish consents could be loaded again but are
    // cleared too, so an incomplete set doesn't look like a complete one.
    mockServer(swedish);
    await store.dispatch(getPaymentDetailsForCustomer(42, false, false));
    expect(store.getState().customer).toMatchObject({ autogiroConsents: [], cardConsents: [] });
  });
});

it('stores an empty list if there are no invoices or devices, but null if they fail to load', async () => {
  const store = createReduxStore();
  // The values go into the query unchanged, as `period.start=a` below shows, so they needn't be
  // dates.
  const period = { start: 'a', end: 'b' };
  // The responses have no body, which the operations must turn into empty lists.
  mockServer({ 'GET /customers/42/invoices?period.start=a&period.end=b': '', 'GET /customers/42/devices': '' });
  await store.dispatch(getCustomerInvoices(42, period));
  await store.dispatch(getCustomerDevices(42));
  expect(store.getState().customer).toMatchObject({ invoices: [], devices: [], isDevicesFetchedSuccess: true });
  // Now both requests fail, and null replaces the empty lists. This lets a page tell "there are
  // none" from "could not be loaded".
  mockServer({});
  await store.dispatch(getCustomerInvoices(42, period));
  await store.dispatch(getCustomerDevices(42));
  expect(store.getState().customer).toMatchObject({ invoices: null, devices: null, isDevicesFetchedSuccess: false });
});

it('loads only the questions about members, sorted by sortIndex, and keeps them when a reload fails', async () => {
  const store = createReduxStore();
  // Question 2 drops out because of `usedOnPerson`, and question 3 comes before question 1, since
  // 4 is less than 30. The values also reveal a sort by text, which would put "30" before "4".
  const questions = [
    { id: 1, usedOnPerson: true, sortIndex: 30 },
    { id: 2, usedOnPerson: false, sortIndex: 10 },
    { id: 3, usedOnPerson: true, sortIndex: 4 },
  ];
  mockServer({ 'GET /owndefinedparameters': questions });
  await store.dispatch(getOwnDefinedParameters());
  // Makes the reload fail; the list from the first load must then remain next to the error.
  mockServer({});
  await store.dispatch(getOwnDefinedParameters());
  const { ownDefinedParameters, ownDefinedParametersError } = store.getState().ownDefinedParameters;
  expect(ownDefinedParameters.map(({ id }) => id)).toEqual([3, 1]);
  expect(ownDefinedParametersError).toBe('REFUSED');
});
