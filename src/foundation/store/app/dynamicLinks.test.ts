import { plainStorage } from '@/platform/storage';
import { vyrAuthDataManager } from '../../api/login';
import { clubAddress, refuse, serve } from '../../api/mockServer';
import { vyrAppDataManager } from '../../api/storedRecords';
import { PostDynamicLinkAction as Post } from '../../config/enums';
import { VYR_ZORVAT_URL } from '../../config/settings';
import type { AppData } from '../../models/AppData';
import { createReduxStore } from '../store';
import { handleDynamicLink } from './dynamicLinks';
import { AppDataStatus } from './reducer';

const club = (appId: number) => ({ api3Url: `${clubAddress}/api/ver3`, appId, appName: `Club ${appId}` }) as AppData;
const directory = (code: string) => `GET ${VYR_ZORVAT_URL}/apps?appCode=${code}`;
const link = (query: string) => ({ url: `https://link.test/open${query}` });
const clubs = {
  [directory('OTTER1')]: [{ api3Url: clubAddress, appId: 20 }],
  [directory('HERON1')]: [{ api3Url: clubAddress, appId: 21 }],
  [directory('NOBODY')]: [],
  [directory('BROKEN')]: () => refuse(500),
  'GET /api/ver3/apps/20': { appName: 'Club 20', businessUnits: [{ id: 1 }] },
  'GET /api/ver3/apps/21': { appName: 'Club 21', businessUnits: [{ id: 1 }] },
};

afterEach(async () => {
  jest.restoreAllMocks();
  await vyrAppDataManager.clear();
});

it.each([
  {
    names: 'the club in use',
    query: '?providerCode=OTTER1',
    opening: Post.HANDLE_SAME_INSTALLATION_AFTER_APP_INIT,
    running: Post.HANDLE_SAME_INSTALLATION,
  },
  {
    names: 'another club',
    query: '?facility=OTTER1&providerCode=HERON1#top',
    opening: Post.HANDLE_CHANGE_INSTALLATION_AFTER_APP_INIT,
    running: Post.HANDLE_CHANGE_INSTALLATION,
  },
  {
    names: 'an unknown club',
    query: '?facility=NOBODY',
    opening: Post.HANDLE_WRONG_PROVIDER_CODE_AFTER_APP_INIT,
    running: Post.HANDLE_WRONG_PROVIDER_CODE,
  },
  {
    names: 'a club that cannot be looked up',
    query: '?facility=BROKEN',
    opening: Post.HANDLE_NORMAL_APP_INIT,
    running: Post.NONE,
  },
  { names: 'no club', query: '?providerCode=', opening: Post.HANDLE_NORMAL_APP_INIT, running: Post.NONE },
])('answers a link that names $names', async ({ query, opening, running }) => {
  const { dispatch, getState } = createReduxStore();
  serve(clubs);
  await vyrAppDataManager.setAppData(club(20));
  await dispatch(handleDynamicLink(link(query)));
  expect(getState().app.dynamicLinkAction?.postAction).toBe(opening);
  await dispatch(handleDynamicLink(link(query), true));
  expect(getState().app.dynamicLinkAction?.postAction).toBe(running);
  expect(await vyrAppDataManager.getAppData()).toEqual(club(20));
});

it.each([
  { arrival: 'opens the app', isRunning: false, postAction: Post.HANDLE_NORMAL_APP_INIT, status: 'NOT_SEARCHED' },
  { arrival: 'arrives while it runs', isRunning: true, postAction: Post.NONE, status: 'GOT_FROM_REQUEST' },
])(
  'adopts the first club that a link names when it $arrival, and no login from before',
  async ({ isRunning, postAction, status }) => {
    const { dispatch, getState } = createReduxStore();
    serve(clubs);
    await vyrAuthDataManager.setAuthData({ username: '42', accessToken: 'mine', refreshToken: '', expiresAt: 0 });
    await dispatch(handleDynamicLink(link('?providerCode=HERON1'), isRunning));
    const { app } = getState();
    expect([app.dynamicLinkAction?.postAction, AppDataStatus[app.appDataStatus]]).toEqual([postAction, status]);
    expect(await vyrAppDataManager.getAppData()).toMatchObject(club(21));
    expect(await plainStorage.getItem('CACHED_PROVIDER_CODE')).toBe('HERON1');
    expect(await vyrAuthDataManager.hasLogin()).toBe(false);
  },
);

it('lets the start go on when the linked club cannot be kept', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(plainStorage, 'setItem').mockRejectedValue(new Error('full'));
  const { dispatch, getState } = createReduxStore();
  serve(clubs);
  await dispatch(handleDynamicLink(link('?providerCode=HERON1')));
  expect(getState().app.dynamicLinkAction).toEqual({ postAction: Post.HANDLE_NORMAL_APP_INIT });
});
