/*
 * Runs the two functions that choose the startup's screen through tables of store statuses. The
 * shared cases must give the same screen in both kinds of app; the two other tables hold statuses
 * where the kinds differ, while the club's data is missing or on its way. Each case is written
 * with the names of enum members, which the tests turn into values and back, so that a failure
 * names the screens instead of showing numbers.
 */
import { AppDataStatus as App } from '../store/app/reducer';
import { TokenStatus as Token } from '../store/auth/reducer';
import { getCurrentScreen, getCurrentScreenForIndividualApp, Screens } from './currentScreen';

type Case = {
  screen: keyof typeof Screens;
  user: 'member' | 'guest';
  installation: keyof typeof App;
  login: keyof typeof Token;
  data: null | 'loading' | 'success' | 'failed';
};

/**
 * With a login found on the phone, 'failed' initial data leads to LOGIN only if the club's data
 * was also FOUND; with GOT_FROM_REQUEST the member still reaches HOME.
 */
const sharedCases: Case[] = [
  { screen: 'LOADING', user: 'member', installation: 'SEARCHING', login: 'NOT_SEARCHED', data: null },
  { screen: 'LOADING', user: 'member', installation: 'FOUND', login: 'SEARCHING', data: null },
  { screen: 'LOADING', user: 'member', installation: 'FOUND', login: 'FOUND', data: null },
  { screen: 'HOME', user: 'member', installation: 'FOUND', login: 'FOUND', data: 'success' },
  { screen: 'LOGIN', user: 'member', installation: 'FOUND', login: 'FOUND', data: 'failed' },
  { screen: 'HOME', user: 'member', installation: 'GOT_FROM_REQUEST', login: 'FOUND', data: 'failed' },
  { screen: 'LOGIN', user: 'member', installation: 'FOUND', login: 'GOT_FROM_REQUEST', data: 'loading' },
  { screen: 'HOME', user: 'member', installation: 'FOUND', login: 'GOT_FROM_REQUEST', data: 'success' },
  { screen: 'LOGIN', user: 'member', installation: 'FOUND', login: 'REQUEST_FAILED', data: null },
  { screen: 'HOME', user: 'guest', installation: 'FOUND', login: 'CLEARED', data: null },
];
/**
 * The guest case shows that missing club data counts first: the loading page stays even for a
 * guest, who would otherwise go straight to HOME.
 */
const individualAppCases: Case[] = [
  { screen: 'LOADING', user: 'member', installation: 'NOT_FOUND', login: 'NOT_SEARCHED', data: null },
  { screen: 'LOADING', user: 'member', installation: 'REQUESTING', login: 'NOT_SEARCHED', data: null },
  { screen: 'LOADING', user: 'guest', installation: 'REQUEST_FAILED', login: 'NOT_SEARCHED', data: null },
  { screen: 'LOGIN', user: 'member', installation: 'CLEARED', login: 'CLEARED', data: null },
];
const genericAppCases: Case[] = [
  { screen: 'INSTALLATION_SELECTION', user: 'member', installation: 'REQUESTING', login: 'NOT_SEARCHED', data: null },
  {
    screen: 'INSTALLATION_SELECTION',
    user: 'member',
    installation: 'REQUEST_FAILED',
    login: 'NOT_SEARCHED',
    data: null,
  },
  { screen: 'INSTALLATION_SELECTION', user: 'member', installation: 'CLEARED', login: 'CLEARED', data: null },
];

it.each([...sharedCases, ...individualAppCases])(
  'the app for a single club shows $screen to a $user (club data: $installation, login: $login, initial data: $data)',
  ({ screen, user, installation, login, data }) => {
    const isGuest = user === 'guest';
    expect(Screens[getCurrentScreenForIndividualApp(App[installation], Token[login], data, isGuest)]).toBe(screen);
  },
);

it.each([...sharedCases, ...genericAppCases])(
  'the generic app shows $screen to a $user (club data: $installation, login: $login, initial data: $data)',
  ({ screen, user, installation, login, data }) => {
    const isGuest = user === 'guest';
    // `showLogo` is false here, because with true the shared case with GOT_FROM_REQUEST would give
    // LOGO_SPLASH instead of HOME.
    expect(Screens[getCurrentScreen(App[installation], Token[login], data, false, isGuest)]).toBe(screen);
  },
);

it("shows the club's logo only if the club's data has just been loaded from the server", () => {
  expect(getCurrentScreen(App.GOT_FROM_REQUEST, Token.NOT_SEARCHED, null, true, false)).toBe(Screens.LOGO_SPLASH);
  expect(getCurrentScreen(App.FOUND, Token.NOT_FOUND, null, true, false)).toBe(Screens.LOGIN);
});
