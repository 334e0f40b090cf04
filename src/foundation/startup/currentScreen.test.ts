import { AppDataStatus as App } from '../store/app/reducer';
import { TokenStatus as Token } from '../store/auth/reducer';
import { getCurrentScreen, getCurrentScreenForIndividualApp, Screens } from './currentScreen';

type Case = [App, Token, null | 'loading' | 'success' | 'failed', isGuest: boolean, expected: keyof typeof Screens];

const sharedCases: Case[] = [
  [App.SEARCHING, Token.NOT_SEARCHED, null, false, 'LOADING'],
  [App.FOUND, Token.SEARCHING, null, false, 'LOADING'],
  [App.FOUND, Token.FOUND, null, false, 'LOADING'],
  [App.FOUND, Token.FOUND, 'success', false, 'HOME'],
  [App.FOUND, Token.FOUND, 'failed', false, 'LOGIN'],
  [App.GOT_FROM_REQUEST, Token.FOUND, 'failed', false, 'HOME'],
  [App.FOUND, Token.GOT_FROM_REQUEST, 'loading', false, 'LOGIN'],
  [App.FOUND, Token.GOT_FROM_REQUEST, 'success', false, 'HOME'],
  [App.FOUND, Token.REQUEST_FAILED, null, false, 'LOGIN'],
  [App.FOUND, Token.CLEARED, null, true, 'HOME'],
];
const individualAppCases: Case[] = [
  [App.NOT_FOUND, Token.NOT_SEARCHED, null, false, 'LOADING'],
  [App.REQUESTING, Token.NOT_SEARCHED, null, false, 'LOADING'],
  [App.REQUEST_FAILED, Token.NOT_SEARCHED, null, true, 'LOADING'],
  [App.CLEARED, Token.CLEARED, null, false, 'LOGIN'],
];
const genericAppCases: Case[] = [
  [App.REQUESTING, Token.NOT_SEARCHED, null, false, 'INSTALLATION_SELECTION'],
  [App.REQUEST_FAILED, Token.NOT_SEARCHED, null, false, 'INSTALLATION_SELECTION'],
  [App.CLEARED, Token.CLEARED, null, false, 'INSTALLATION_SELECTION'],
];

it.each([...sharedCases, ...individualAppCases])(
  'app for one installation with app status %s, token status %s, initial data %s, guest %s: shows %s',
  (app, token, data, guest, expected) => {
    expect(Screens[getCurrentScreenForIndividualApp(app, token, data, guest)]).toBe(expected);
  },
);

it.each([...sharedCases, ...genericAppCases])(
  'generic app with app status %s, token status %s, initial data %s, guest %s: shows %s',
  (app, token, data, guest, expected) => {
    expect(Screens[getCurrentScreen(app, token, data, false, guest)]).toBe(expected);
  },
);

it('shows the logo of an installation that has just been loaded, but not of a stored one', () => {
  expect(getCurrentScreen(App.GOT_FROM_REQUEST, Token.NOT_SEARCHED, null, true, false)).toBe(Screens.LOGO_SPLASH);
  expect(getCurrentScreen(App.FOUND, Token.NOT_FOUND, null, true, false)).toBe(Screens.LOGIN);
});
