/*
 * Opens links with the code of a club and checks which follow-up `handleDynamicLink` puts into
 * `dynamicLinkAction`. The outcome depends on three things: what the directory says about the
 * code, whether a club is already stored, and whether the app was running. With a stored club, a
 * link only asks for a dialog and leaves the storage alone. Without one, the linked club is stored
 * at once.
 */
import { plainStorage } from '@/platform/storage';
import { vyrAuthDataManager } from '../../api/login';
import { createErrorResponse, MOCK_SERVER_URL, mockServer } from '../../api/mockServer';
import { vyrAppDataManager } from '../../api/storedRecords';
import { PostDynamicLinkAction as Post } from '../../config/enums';
import { VYR_ZORVAT_URL } from '../../config/settings';
import type { AppData } from '../../models/AppData';
import { createReduxStore } from '../store';
import { handleDynamicLink } from './dynamicLinks';
import { AppDataStatus } from './reducer';

/**
 * The two clubs of these tests share a server and differ in `appId` and name, so the same URL
 * isn't enough to count as the same club.
 */
const club = (appId: number) =>
  ({ api3Url: `${MOCK_SERVER_URL}/api/ver3`, appId, appName: `Club ${appId}` }) as AppData;
const getDirectoryRequest = (code: string) => `GET ${VYR_ZORVAT_URL}/apps?appCode=${code}`;
const link = (query: string) => ({ url: `https://link.test/open${query}` });
const responses = {
  [getDirectoryRequest('OTTER1')]: [{ api3Url: MOCK_SERVER_URL, appId: 20 }],
  [getDirectoryRequest('HERON1')]: [{ api3Url: MOCK_SERVER_URL, appId: 21 }],
  [getDirectoryRequest('NOBODY')]: [],
  [getDirectoryRequest('BROKEN')]: () => createErrorResponse(500),
  'GET /api/ver3/apps/20': { appName: 'Club 20', businessUnits: [{ id: 1 }] },
  'GET /api/ver3/apps/21': { appName: 'Club 21', businessUnits: [{ id: 1 }] },
};

// The last test makes `setItem` fail, and the tests without a stored club depend on an empty
// storage, so both are put back here.
afterEach(async () => {
  jest.restoreAllMocks();
  await vyrAppDataManager.clear();
});

// The queries also cover how the code is read. `facility` works on its own, but `providerCode`
// wins when both are given: the second link leads to HERON1, not OTTER1, and "#top" is not taken
// as part of the code.
it.each([
  {
    code: 'the code of the current club',
    dialog: 'the dialog "same club"',
    query: '?providerCode=OTTER1',
    opening: Post.HANDLE_SAME_INSTALLATION_AFTER_APP_INIT,
    running: Post.HANDLE_SAME_INSTALLATION,
  },
  {
    code: 'the code of another club',
    dialog: 'the dialog "change club"',
    query: '?facility=OTTER1&providerCode=HERON1#top',
    opening: Post.HANDLE_CHANGE_INSTALLATION_AFTER_APP_INIT,
    running: Post.HANDLE_CHANGE_INSTALLATION,
  },
  {
    code: 'an unknown code',
    dialog: 'the dialog "wrong code"',
    query: '?facility=NOBODY',
    opening: Post.HANDLE_WRONG_PROVIDER_CODE_AFTER_APP_INIT,
    running: Post.HANDLE_WRONG_PROVIDER_CODE,
  },
  {
    code: 'the code of a club whose data cannot be loaded',
    dialog: 'no dialog',
    query: '?facility=BROKEN',
    opening: Post.HANDLE_NORMAL_APP_INIT,
    running: Post.NONE,
  },
  {
    code: 'an empty code',
    dialog: 'no dialog',
    query: '?providerCode=',
    opening: Post.HANDLE_NORMAL_APP_INIT,
    running: Post.NONE,
  },
])(
  'requests $dialog after a link with $code, both at startup and while the app is running',
  async ({ query, opening, running }) => {
    const { dispatch, getState } = createReduxStore();
    mockServer(responses);
    await vyrAppDataManager.setAppData(club(20));
    await dispatch(handleDynamicLink(link(query)));
    expect(getState().app.dynamicLinkAction?.postAction).toBe(opening);
    // Uses the same store again, so the second result must replace the first one.
    await dispatch(handleDynamicLink(link(query), true));
    expect(getState().app.dynamicLinkAction?.postAction).toBe(running);
    // Holds even for the link to club 21: the change waits for the member's answer to the dialog.
    expect(await vyrAppDataManager.getAppData()).toEqual(club(20));
  },
);

// At startup the club is only stored, and the normal start that follows has yet to search for it,
// hence NOT_SEARCHED. A running app has no such step ahead, so the data goes straight into the
// state.
it.each([
  { arrival: 'starts the app', isRunning: false, postAction: Post.HANDLE_NORMAL_APP_INIT, status: 'NOT_SEARCHED' },
  { arrival: 'is opened while the app is running', isRunning: true, postAction: Post.NONE, status: 'GOT_FROM_REQUEST' },
])(
  'stores the linked club and deletes an old login if no club is stored yet and the link $arrival',
  async ({ isRunning, postAction, status }) => {
    const { dispatch, getState } = createReduxStore();
    mockServer(responses);
    await vyrAuthDataManager.setAuthData({ username: '42', accessToken: 'mine', refreshToken: '', expiresAt: 0 });
    await dispatch(handleDynamicLink(link('?providerCode=HERON1'), isRunning));
    const { app } = getState();
    // Looks up the name of the numeric status, so that a failure shows a readable word.
    expect([app.dynamicLinkAction?.postAction, AppDataStatus[app.appDataStatus]]).toEqual([postAction, status]);
    expect(await vyrAppDataManager.getAppData()).toMatchObject(club(21));
    expect(await plainStorage.getItem('CACHED_PROVIDER_CODE')).toBe('HERON1');
    expect(await vyrAuthDataManager.hasLogin()).toBe(false);
  },
);

it('continues with the startup when the data of the linked club cannot be stored', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(plainStorage, 'setItem').mockRejectedValue(new Error('full'));
  const { dispatch, getState } = createReduxStore();
  mockServer(responses);
  await dispatch(handleDynamicLink(link('?providerCode=HERON1')));
  // The action carries no club data, and the rejected write doesn't reach the caller. Otherwise a
  // full storage would keep the app from starting.
  expect(getState().app.dynamicLinkAction).toEqual({ postAction: Post.HANDLE_NORMAL_APP_INIT });
});
