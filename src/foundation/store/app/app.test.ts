/*
 * Runs the operations that look up, restore, refresh, clear and change a club, and the one that
 * loads a member's first data, against a new store and a table of mocked responses. Most tests
 * then compare two places, the Redux state and the device storage, because the operations must
 * keep them in step. The store is new for each test, but the storage is shared, so what one test
 * stores must be removed before the next. Failures are read from the state, since the dispatched
 * operations resolve even when a request fails.
 */
import { plainStorage } from '@/platform/storage';
import { vyrAuthDataManager } from '../../api/login';
import { createErrorResponse, MOCK_SERVER_URL, mockServer } from '../../api/mockServer';
import { vyrAppDataManager, vyrOrderDataManager } from '../../api/storedRecords';
import { PostDynamicLinkAction } from '../../config/enums';
import { INDIVIDUAL_API3_URL, VYR_ZORVAT_URL } from '../../config/settings';
import type { AppData } from '../../models/AppData';
import type { BusinessUnit, Order } from '../../models/records';
import { initialState } from '../rootReducer';
import { createReduxStore } from '../store';
import { setPreferredBusinessUnits } from './actions';
import {
  activateInstallation,
  changeProvider,
  clearAppInfo,
  getAppUrlFromZorvat,
  loadInitialData,
  refreshAppInfo,
  retrieveAppInfoFromAsyncStore,
} from './operations';
import { AppDataStatus } from './reducer';

/**
 * The directory returns the bare root of a server, and the lookup is expected to add this path to
 * it.
 */
const api3Url = `${MOCK_SERVER_URL}/api/ver3`;
const region = { id: 3, name: 'South' };
const unit = { id: 7, name: 'Apple Yard', region };
/**
 * Has just the fields that these tests need, hence the cast. The app id 20 must match the one in
 * `appInfoRequest`, or a refresh would find no response.
 */
const club = {
  api3Url,
  appId: 20,
  appName: 'Otter',
  lightThemeConfig: {},
  darkThemeConfig: { primaryColor: '#00FF00' },
  assets: [],
  texts: { appSlogan: 'Swim', loginGreeting: null, usernamePlaceholder: null },
  systemSettings: [{ key: 'showReceipts', value: true }],
  businessUnits: [unit],
  webCategories: [],
  currency: { code: 'SEK' },
} as unknown as AppData;

/**
 * The keys of the response table are a method and a URL. The directory is another host and needs
 * its full URL, while the club's own server is addressed by path alone.
 */
const directoryRequest = `GET ${VYR_ZORVAT_URL}/apps?appCode=ABC123`;
const appInfoRequest = 'GET /api/ver3/apps/20';
const readItem = (key: string) => plainStorage.getItem(key);

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
// Restoring the mocks comes first, so that the removals below run on the real storage methods. A
// club left behind here would make the checks for an empty `APP_DATA` fail.
afterEach(async () => {
  jest.restoreAllMocks();
  for (const key of ['APP_DATA', 'CACHED_PROVIDER_CODE', 'preferredRegion', 'preferredFacilities', 'ORDER_DATA'])
    await plainStorage.removeItem(key);
});

describe('looking up a club by its code', () => {
  // Both forms must lead to the same `api3Url`. Simply joining the second one with the path would
  // give a double slash, and the request would no longer match `appInfoRequest`.
  it.each([MOCK_SERVER_URL, `${MOCK_SERVER_URL}/`])(
    "stores the club's data, with or without a slash at the end of the server's URL: %s",
    async (root) => {
      const { dispatch, getState } = createReduxStore();
      mockServer({
        [directoryRequest]: [{ api3Url: root, appId: 20 }],
        [appInfoRequest]: { appName: '', businessUnits: [unit], currency: { code: 'SEK' } },
      });
      await dispatch(getAppUrlFromZorvat('ABC123'));
      // The empty name in the response becomes "App". The currency has a code but no position, so
      // the position becomes null instead of undefined.
      expect(getState().app).toMatchObject({
        appDataStatus: AppDataStatus.GOT_FROM_REQUEST,
        api3Url,
        appName: 'App',
        providerCode: 'ABC123',
        currencyCode: 'SEK',
        currencyDisplayPosition: null,
      });
      // The response has no `systemSettings`, and an empty list is stored in their place, so later
      // readers get a list in any case.
      expect(await vyrAppDataManager.getAppData()).toMatchObject({ api3Url, appId: 20, systemSettings: [] });
      expect(await readItem('CACHED_PROVIDER_CODE')).toBe('ABC123');
    },
  );

  // Gets a case past the directory, so that the failure comes from the second request, the one to
  // the club's server.
  const found = [{ api3Url: MOCK_SERVER_URL, appId: 20 }];
  it.each([
    { problem: 'an unknown code', responses: { [directoryRequest]: [] }, code: 'CUSTOM_INCORRECT_PROVIDER_CODE' },
    {
      problem: 'a club without an app id',
      responses: { [directoryRequest]: [{ api3Url: MOCK_SERVER_URL, appId: 0 }] },
      code: 'CUSTOM_INCORRECT_PROVIDER_CODE',
    },
    {
      problem: 'a server error',
      responses: { [directoryRequest]: () => createErrorResponse(500) },
      code: 'SOMETHING_WENT_WRONG',
    },
    { problem: "a refusal by the club's server", responses: { [directoryRequest]: found }, code: 'REFUSED' },
    {
      problem: 'a web page instead of a response',
      responses: { [directoryRequest]: found, [appInfoRequest]: () => new Response('<h1>Back soon</h1>') },
      code: 'SOMETHING_WENT_WRONG',
    },
  ])('fails with $code after $problem, and stores nothing', async ({ responses, code }) => {
    const { dispatch, getState } = createReduxStore();
    // A request without an entry in the table is refused, which is how the case with `found` alone
    // ends in REFUSED. The web page arrives with status 200, so it fails because its body can't be
    // read as JSON.
    mockServer(responses);
    await dispatch(getAppUrlFromZorvat('ABC123'));
    expect(getState().app).toMatchObject({
      appDataStatus: AppDataStatus.REQUEST_FAILED,
      errorOnFechingAppDetails: code,
    });
    // A lookup that fails at the second request already knows the server and the app id, but must
    // not leave such a half-known club in the storage.
    expect(await readItem('APP_DATA')).toBeNull();
  });
});

it('ignores unreadable preferred facilities at startup', async () => {
  const { dispatch, getState } = createReduxStore();
  await vyrAppDataManager.setAppData(club);
  // The text is cut off and can't be parsed. The preference is dropped, but the club itself must
  // still count as found, or one bad preference would send the member back to choosing a club.
  await plainStorage.setItem('preferredFacilities', '[{"id":7');
  await dispatch(retrieveAppInfoFromAsyncStore());
  expect(getState().app).toMatchObject({ appDataStatus: AppDataStatus.FOUND, preferredBusinessUnits: null });
});

it.each([
  { condition: 'complete', stored: JSON.stringify(club), status: AppDataStatus.FOUND },
  { condition: 'incomplete', stored: JSON.stringify({ ...club, appId: null }), status: AppDataStatus.NOT_FOUND },
  { condition: 'unreadable', stored: '{"api3Url":', status: AppDataStatus.NOT_FOUND },
  { condition: 'empty', stored: '', status: AppDataStatus.NOT_FOUND },
])("uses the club's stored data at startup only if it is complete ($condition)", async ({ stored, status }) => {
  const { dispatch, getState } = createReduxStore();
  // Writes the raw text past `vyrAppDataManager`, which takes an object and so couldn't produce
  // the unreadable and empty cases.
  await plainStorage.setItem('APP_DATA', stored);
  await plainStorage.setItem('preferredRegion', JSON.stringify(region));
  await dispatch(retrieveAppInfoFromAsyncStore());
  // The stored region is valid in all four cases, but it belongs to a club. Without a usable club
  // it must stay out of the state.
  expect(getState().app).toMatchObject({
    appDataStatus: status,
    preferredRegion: status === AppDataStatus.FOUND ? region : null,
  });
});

it('replaces the stored server URL with the one in the build, and drops the cart of the old server', async () => {
  const { dispatch, getState } = createReduxStore();
  // Both the URL and the app id differ from what is expected afterwards: 19 becomes 20, while the
  // name "Otter" is kept from the stored data.
  await vyrAppDataManager.setAppData({ ...club, api3Url: 'https://moved.test/api/ver3', appId: 19 });
  await vyrOrderDataManager.setOrderId(12);
  await dispatch(retrieveAppInfoFromAsyncStore());
  expect(getState().app).toMatchObject({ api3Url: INDIVIDUAL_API3_URL, appId: 20, appName: 'Otter' });
  // An order id has a meaning only on the server that issued it, so it can't be carried over to
  // the new URL.
  expect(await vyrOrderDataManager.getOrderId()).toBeNull();
  expect(await vyrAppDataManager.getAppData()).toEqual({ ...club, api3Url: INDIVIDUAL_API3_URL });
});

it('drops the login and the cart of the previous club when the member enters the code of another club', async () => {
  // The cart exists twice, as details in the store and as an order id in the storage. Both start
  // with order 12, and both must be gone after the lookup.
  const { dispatch, getState } = createReduxStore({
    ...initialState,
    orders: { ...initialState.orders, cartDetails: { id: 12 } as Order },
  });
  mockServer({
    [directoryRequest]: [{ api3Url: MOCK_SERVER_URL, appId: 20 }],
    [appInfoRequest]: { appName: 'Otter', businessUnits: [unit] },
  });
  await vyrAuthDataManager.setAuthData({ username: '42', accessToken: 'mine', refreshToken: '', expiresAt: 0 });
  await vyrOrderDataManager.setOrderId(12);
  await dispatch(getAppUrlFromZorvat('ABC123'));
  expect(getState().orders.cartDetails).toBeNull();
  expect([await vyrAuthDataManager.hasLogin(), await vyrOrderDataManager.getOrderId()]).toEqual([false, null]);
});

describe('refreshing the app data', () => {
  // Puts the same club into the storage and the store, as after a finished startup. Tests of a
  // refresh need both, because it writes to both and a failed one must leave both alone.
  const startWithClub = async () => {
    const { dispatch, getState } = createReduxStore();
    await vyrAppDataManager.setAppData(club);
    dispatch(activateInstallation(club, ''));
    return { dispatch, getState };
  };

  it("updates the club's name, and treats malformed lists as empty", async () => {
    const { dispatch, getState } = await startWithClub();
    // Each list is malformed in its own way: one has a null among its items, one is a string and
    // one is an object. The null is dropped and `unit` stays, while the other two become empty
    // lists.
    const response = { appName: 'Otter and Friends', businessUnits: [null, unit], assets: 'none', webCategories: {} };
    mockServer({ [appInfoRequest]: response });
    await dispatch(refreshAppInfo(api3Url, 20));
    expect(getState().app).toMatchObject({ appName: 'Otter and Friends', isRefreshing: false, assets: [] });
    expect(getState().businessUnits.businessUnits).toEqual([unit]);
    expect(getState().webCategories.webCategories).toEqual([]);
    expect(await vyrAppDataManager.getAppData()).toMatchObject({ appName: 'Otter and Friends' });
  });

  it('updates the names of preferred facilities, but creates no new list if no name has changed', async () => {
    const { dispatch, getState } = await startWithClub();
    const other = { id: 9, name: 'Closed Meanwhile' } as BusinessUnit;
    // Facility 7 has an outdated name and is in the response. Facility 9 is missing from the
    // response, and is kept as it is rather than removed from the member's preferences.
    dispatch(setPreferredBusinessUnits([{ ...unit, name: 'Before' } as BusinessUnit, other]));
    mockServer({ [appInfoRequest]: { appName: 'Otter', businessUnits: [unit] } });
    await dispatch(refreshAppInfo(api3Url, 20));
    const { preferredBusinessUnits } = getState().app;
    expect(preferredBusinessUnits).toEqual([unit, other]);
    await dispatch(refreshAppInfo(api3Url, 20));
    // Compares by identity, not by content. A new array with equal items would make components
    // that select this list render again after each refresh.
    expect(getState().app.preferredBusinessUnits).toBe(preferredBusinessUnits);
  });

  it.each([
    { problem: 'a server error', response: () => createErrorResponse(500) },
    { problem: 'a web page instead of a response', response: () => new Response('<h1>Back soon</h1>') },
    {
      problem: 'a response without facilities',
      // Once the null is dropped no facility is left, so this response is rejected as a whole,
      // although its name is valid. Compare the test above, where one usable facility is enough.
      response: () => new Response('{"appName":"Otter","businessUnits":[null]}'),
    },
  ])('changes nothing after $problem', async ({ response }) => {
    const { dispatch, getState } = await startWithClub();
    const before = getState();
    mockServer({ [appInfoRequest]: response });
    // The last argument makes this a refresh in the background, which doesn't touch
    // `isRefreshing`.
    await dispatch(refreshAppInfo(api3Url, 20, true));
    expect(getState()).toEqual(before);
    expect(await vyrAppDataManager.getAppData()).toEqual(club);
  });

  it('ignores a response that arrives after the data of the club has been cleared', async () => {
    const { dispatch, getState } = await startWithClub();
    // Is replaced when the mocked server receives the request. It must not be called earlier: the
    // empty function would do nothing, and `lateRefresh` would never settle.
    let respondLate = (_: Response) => {};
    mockServer({ [appInfoRequest]: () => new Promise<Response>((resolve) => (respondLate = resolve)) });
    const lateRefresh = dispatch(refreshAppInfo(api3Url, 20));
    await dispatch(clearAppInfo());
    // The late response is complete and would be accepted at any other time. It is ignored only
    // because the club was cleared after the request was sent.
    respondLate(new Response(JSON.stringify(club)));
    await lateRefresh;
    expect(getState().app).toEqual({ ...initialState.app, appDataStatus: AppDataStatus.CLEARED });
    expect(await readItem('APP_DATA')).toBeNull();
  });
});

describe('loading the initial data of a member', () => {
  // Leaves out the request for the customer, so that each test decides how that one ends.
  const bookings = {
    'GET /customers/42/bookings/groupactivities': [{ type: 'groupActivityBooking' }],
    'GET /customers/42/bookings/services': [],
  };
  // The customer's data names a home facility by id alone. Its region has to come from this list,
  // so facility 7 leads to "South" and facility 9 to nothing.
  const preloaded = {
    ...initialState,
    businessUnits: { ...initialState.businessUnits, businessUnits: [unit] as unknown as AppData['businessUnits'] },
  };

  it.each([
    { home: 'a facility of this club', customer: { id: 42, businessUnit: { id: 7 } }, preferredRegion: region },
    { home: 'an unknown facility', customer: { id: 42, businessUnit: { id: 9 } }, preferredRegion: null },
    { home: 'no facility', customer: { id: 42 }, preferredRegion: null },
  ])('sets the preferred region to $preferredRegion for a member with $home', async ({ customer, preferredRegion }) => {
    const { dispatch, getState } = createReduxStore(preloaded);
    mockServer({ ...bookings, 'GET /customers/42': customer });
    await dispatch(loadInitialData(42));
    const { app, bookings: loaded } = getState();
    expect(app).toMatchObject({ loadedInitialDataStatus: 'success', preferredBusinessUnits: null, preferredRegion });
    expect(loaded.groupActivities).toHaveLength(1);
    // The fallback treats a missing item and a stored null alike, since both mean that there is no
    // preferred region.
    expect(JSON.parse((await readItem('preferredRegion')) ?? 'null')).toEqual(preferredRegion);
  });

  it('stores nothing if one of the requests fails', async () => {
    const { dispatch, getState } = createReduxStore(preloaded);
    // Both booking requests succeed, but the one for the customer is refused. The group activity
    // that did arrive must not reach the state, so the whole state is compared and not just `app`.
    mockServer(bookings);
    await dispatch(loadInitialData(42));
    const app = { ...initialState.app, loadedInitialDataStatus: 'failed', loadingInitalDataError: 'REFUSED' };
    expect(getState()).toEqual({ ...preloaded, app });
  });
});

it('clears the login, the cart and the preferences when the member changes to another club', async () => {
  const { dispatch, getState } = createReduxStore({
    ...initialState,
    app: { ...initialState.app, currentLanguage: 'sv-SE', preferredRegion: region },
  });
  await vyrAuthDataManager.setAuthData({ username: '42', accessToken: 'mine', refreshToken: '', expiresAt: 0 });
  await plainStorage.setItem('preferredRegion', JSON.stringify(region));
  await vyrOrderDataManager.setOrderId(12);
  await dispatch(changeProvider(club, 'ABC123'));
  // The language survives the reset. The club's data is not in the state yet, only in the storage,
  // and the requested normal start is what follows.
  expect(getState().app).toEqual({
    ...initialState.app,
    currentLanguage: 'sv-SE',
    providerCode: 'ABC123',
    dynamicLinkAction: { postAction: PostDynamicLinkAction.HANDLE_NORMAL_APP_INIT },
  });
  // Without a login the access token is an empty string, not null.
  expect(await vyrAuthDataManager.getAccessToken()).toBe('');
  expect(await vyrAppDataManager.getAppData()).toEqual(club);
  expect([await readItem('preferredRegion'), await vyrOrderDataManager.getOrderId()]).toEqual([null, null]);
});
