import { plainStorage } from '@/platform/storage';
import { vyrAuthDataManager } from '../../api/login';
import { clubAddress, refuse, serve } from '../../api/mockServer';
import { vyrAppDataManager, vyrOrderDataManager } from '../../api/storedRecords';
import { PostDynamicLinkAction } from '../../config/enums';
import { INDIVIDUAL_API3_URL, VYR_ZORVAT_URL } from '../../config/settings';
import type { AppData } from '../../models/AppData';
import type { BusinessUnit, Order } from '../../models/records';
import { initialState } from '../rootReducer';
import { createReduxStore } from '../store';
import { setPreferredBusinessUnits } from './actions';
import {
  changeProvider,
  clearAppInfo,
  enterInstallation,
  getAppUrlFromZorvat,
  loadInitialData,
  refreshAppInfo,
  retrieveAppInfoFromAsyncStore,
} from './operations';
import { AppDataStatus } from './reducer';

const api3Url = `${clubAddress}/api/ver3`;
const region = { id: 3, name: 'South' };
const unit = { id: 7, name: 'Apple Yard', region };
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

const directory = `GET ${VYR_ZORVAT_URL}/apps?appCode=ABC123`;
const described = 'GET /api/ver3/apps/20';
const read = (key: string) => plainStorage.getItem(key);

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
afterEach(async () => {
  jest.restoreAllMocks();
  for (const key of ['APP_DATA', 'CACHED_PROVIDER_CODE', 'preferredRegion', 'preferredFacilities', 'ORDER_DATA'])
    await plainStorage.removeItem(key);
});

describe('an installation looked up by its code', () => {
  it.each([clubAddress, `${clubAddress}/`])('is found below %s, and kept', async (root) => {
    const { dispatch, getState } = createReduxStore();
    serve({
      [directory]: [{ api3Url: root, appId: 20 }],
      [described]: { appName: '', businessUnits: [unit], currency: { code: 'SEK' } },
    });
    await dispatch(getAppUrlFromZorvat('ABC123'));
    expect(getState().app).toMatchObject({
      appDataStatus: AppDataStatus.GOT_FROM_REQUEST,
      api3Url,
      appName: 'App',
      providerCode: 'ABC123',
      currencyCode: 'SEK',
      currencyDisplayPosition: null,
    });
    expect(await vyrAppDataManager.getAppData()).toMatchObject({ api3Url, appId: 20, systemSettings: [] });
    expect(await read('CACHED_PROVIDER_CODE')).toBe('ABC123');
  });

  const found = [{ api3Url: clubAddress, appId: 20 }];
  it.each([
    { what: 'an unknown code', answers: { [directory]: [] }, code: 'CUSTOM_INCORRECT_PROVIDER_CODE' },
    {
      what: 'a club without an app',
      answers: { [directory]: [{ api3Url: clubAddress, appId: 0 }] },
      code: 'CUSTOM_INCORRECT_PROVIDER_CODE',
    },
    { what: 'a broken directory', answers: { [directory]: () => refuse(500) }, code: 'SOMETHING_WENT_WRONG' },
    { what: 'a club that refuses', answers: { [directory]: found }, code: 'REFUSED' },
    {
      what: 'a club closed for maintenance',
      answers: { [directory]: found, [described]: () => new Response('<h1>Back soon</h1>') },
      code: 'SOMETHING_WENT_WRONG',
    },
  ])('fails for $what, and leaves nothing behind', async ({ answers, code }) => {
    const { dispatch, getState } = createReduxStore();
    serve(answers);
    await dispatch(getAppUrlFromZorvat('ABC123'));
    expect(getState().app).toMatchObject({
      appDataStatus: AppDataStatus.REQUEST_FAILED,
      errorOnFechingAppDetails: code,
    });
    expect(await read('APP_DATA')).toBeNull();
  });
});

it('takes an unreadable preference for none', async () => {
  const { dispatch, getState } = createReduxStore();
  await vyrAppDataManager.setAppData(club);
  await plainStorage.setItem('preferredFacilities', '[{"id":7');
  await dispatch(retrieveAppInfoFromAsyncStore());
  expect(getState().app).toMatchObject({ appDataStatus: AppDataStatus.FOUND, preferredBusinessUnits: null });
});

it.each([
  { kept: JSON.stringify(club), status: AppDataStatus.FOUND },
  { kept: JSON.stringify({ ...club, appId: null }), status: AppDataStatus.NOT_FOUND },
  { kept: '{"api3Url":', status: AppDataStatus.NOT_FOUND },
  { kept: '', status: AppDataStatus.NOT_FOUND },
])('starts from the installation on the device: $status', async ({ kept, status }) => {
  const { dispatch, getState } = createReduxStore();
  await plainStorage.setItem('APP_DATA', kept);
  await plainStorage.setItem('preferredRegion', JSON.stringify(region));
  await dispatch(retrieveAppInfoFromAsyncStore());
  expect(getState().app).toMatchObject({
    appDataStatus: status,
    preferredRegion: status === AppDataStatus.FOUND ? region : null,
  });
});

it('takes the address from the build and keeps it, but no cart of another one', async () => {
  const { dispatch, getState } = createReduxStore();
  await vyrAppDataManager.setAppData({ ...club, api3Url: 'https://moved.test/api/ver3', appId: 19 });
  await vyrOrderDataManager.setOrderId(12);
  await dispatch(retrieveAppInfoFromAsyncStore());
  expect(getState().app).toMatchObject({ api3Url: INDIVIDUAL_API3_URL, appId: 20, appName: 'Otter' });
  expect(await vyrOrderDataManager.getOrderId()).toBeNull();
  expect(await vyrAppDataManager.getAppData()).toEqual({ ...club, api3Url: INDIVIDUAL_API3_URL });
});

it('finds another club by its code without the login and the cart of the last one', async () => {
  const { dispatch, getState } = createReduxStore({
    ...initialState,
    orders: { ...initialState.orders, cartDetails: { id: 12 } as Order },
  });
  serve({
    [directory]: [{ api3Url: clubAddress, appId: 20 }],
    [described]: { appName: 'Otter', businessUnits: [unit] },
  });
  await vyrAuthDataManager.setAuthData({ username: '42', accessToken: 'mine', refreshToken: '', expiresAt: 0 });
  await vyrOrderDataManager.setOrderId(12);
  await dispatch(getAppUrlFromZorvat('ABC123'));
  expect(getState().orders.cartDetails).toBeNull();
  expect([await vyrAuthDataManager.hasLogin(), await vyrOrderDataManager.getOrderId()]).toEqual([false, null]);
});

describe('a refresh', () => {
  const openClub = async () => {
    const { dispatch, getState } = createReduxStore();
    await vyrAppDataManager.setAppData(club);
    dispatch(enterInstallation(club, ''));
    return { dispatch, getState };
  };

  it('brings what has changed', async () => {
    const { dispatch, getState } = await openClub();
    const answer = { appName: 'Otter and Friends', businessUnits: [null, unit], assets: 'none', webCategories: {} };
    serve({ [described]: answer });
    await dispatch(refreshAppInfo(api3Url, 20));
    expect(getState().app).toMatchObject({ appName: 'Otter and Friends', isRefreshing: false, assets: [] });
    expect(getState().businessUnits.businessUnits).toEqual([unit]);
    expect(getState().webCategories.webCategories).toEqual([]);
    expect(await vyrAppDataManager.getAppData()).toMatchObject({ appName: 'Otter and Friends' });
  });

  it('gives the preferred facilities their names of today, and leaves the list as it is without a new one', async () => {
    const { dispatch, getState } = await openClub();
    const other = { id: 9, name: 'Closed Meanwhile' } as BusinessUnit;
    dispatch(setPreferredBusinessUnits([{ ...unit, name: 'Before' } as BusinessUnit, other]));
    serve({ [described]: { appName: 'Otter', businessUnits: [unit] } });
    await dispatch(refreshAppInfo(api3Url, 20));
    const { preferredBusinessUnits } = getState().app;
    expect(preferredBusinessUnits).toEqual([unit, other]);
    await dispatch(refreshAppInfo(api3Url, 20));
    expect(getState().app.preferredBusinessUnits).toBe(preferredBusinessUnits);
  });

  it.each([
    { what: 'a broken server', answer: () => refuse(500) },
    { what: 'a page in place of the answer', answer: () => new Response('<h1>Back soon</h1>') },
    { what: 'a club without facilities', answer: () => new Response('{"appName":"Otter","businessUnits":[null]}') },
  ])('leaves everything as it is after $what', async ({ answer }) => {
    const { dispatch, getState } = await openClub();
    const before = getState();
    serve({ [described]: answer });
    await dispatch(refreshAppInfo(api3Url, 20, true));
    expect(getState()).toEqual(before);
    expect(await vyrAppDataManager.getAppData()).toEqual(club);
  });

  it('never brings back an installation that has been left', async () => {
    const { dispatch, getState } = await openClub();
    let answerLate = (_: Response) => {};
    serve({ [described]: () => new Promise<Response>((resolve) => (answerLate = resolve)) });
    const late = dispatch(refreshAppInfo(api3Url, 20));
    await dispatch(clearAppInfo());
    answerLate(new Response(JSON.stringify(club)));
    await late;
    expect(getState().app).toEqual({ ...initialState.app, appDataStatus: AppDataStatus.CLEARED });
    expect(await read('APP_DATA')).toBeNull();
  });
});

describe('the first data of a member', () => {
  const bookings = {
    'GET /customers/42/bookings/groupactivities': [{ type: 'groupActivityBooking' }],
    'GET /customers/42/bookings/services': [],
  };
  const preloaded = {
    ...initialState,
    businessUnits: { ...initialState.businessUnits, businessUnits: [unit] as unknown as AppData['businessUnits'] },
  };

  it.each([
    { home: 'the own facility', customer: { id: 42, businessUnit: { id: 7 } }, preferredRegion: region },
    { home: 'a facility unknown here', customer: { id: 42, businessUnit: { id: 9 } }, preferredRegion: null },
    { home: 'no facility', customer: { id: 42 }, preferredRegion: null },
  ])('make the region of $home the preferred one', async ({ customer, preferredRegion }) => {
    const { dispatch, getState } = createReduxStore(preloaded);
    serve({ ...bookings, 'GET /customers/42': customer });
    await dispatch(loadInitialData(42));
    const { app, bookings: loaded } = getState();
    expect(app).toMatchObject({ loadedInitialDataStatus: 'success', preferredBusinessUnits: null, preferredRegion });
    expect(loaded.groupActivities).toHaveLength(1);
    expect(JSON.parse((await read('preferredRegion')) ?? 'null')).toEqual(preferredRegion);
  });

  it('come whole or not at all', async () => {
    const { dispatch, getState } = createReduxStore(preloaded);
    serve(bookings);
    await dispatch(loadInitialData(42));
    const app = { ...initialState.app, loadedInitialDataStatus: 'failed', loadingInitalDataError: 'REFUSED' };
    expect(getState()).toEqual({ ...preloaded, app });
  });
});

it('changes to another club without the login, the cart and the preferences of the old one', async () => {
  const { dispatch, getState } = createReduxStore({
    ...initialState,
    app: { ...initialState.app, currentLanguage: 'sv-SE', preferredRegion: region },
  });
  await vyrAuthDataManager.setAuthData({ username: '42', accessToken: 'mine', refreshToken: '', expiresAt: 0 });
  await plainStorage.setItem('preferredRegion', JSON.stringify(region));
  await vyrOrderDataManager.setOrderId(12);
  await dispatch(changeProvider(club, 'ABC123'));
  expect(getState().app).toEqual({
    ...initialState.app,
    currentLanguage: 'sv-SE',
    providerCode: 'ABC123',
    dynamicLinkAction: { postAction: PostDynamicLinkAction.HANDLE_NORMAL_APP_INIT },
  });
  expect(await vyrAuthDataManager.getAccessToken()).toBe('');
  expect(await vyrAppDataManager.getAppData()).toEqual(club);
  expect([await read('preferredRegion'), await vyrOrderDataManager.getOrderId()]).toEqual([null, null]);
});
