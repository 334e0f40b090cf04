import { AppDataStatus as App } from '../store/app/reducer';
import { TokenStatus as Token } from '../store/auth/reducer';
import { getCurrentScreen, getCurrentScreenForIndividualApp, Screens } from './currentScreen';

type Case = [App, Token, null | 'loading' | 'success' | 'failed', isGuest: boolean, expected: keyof typeof Screens];

const shared: Case[] = [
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
const bound: Case[] = [
  [App.NOT_FOUND, Token.NOT_SEARCHED, null, false, 'LOADING'],
  [App.REQUESTING, Token.NOT_SEARCHED, null, false, 'LOADING'],
  [App.REQUEST_FAILED, Token.NOT_SEARCHED, null, true, 'LOADING'],
  [App.CLEARED, Token.CLEARED, null, false, 'LOGIN'],
];
const generic: Case[] = [
  [App.REQUESTING, Token.NOT_SEARCHED, null, false, 'INSTALLATION_SELECTION'],
  [App.REQUEST_FAILED, Token.NOT_SEARCHED, null, false, 'INSTALLATION_SELECTION'],
  [App.CLEARED, Token.CLEARED, null, false, 'INSTALLATION_SELECTION'],
];

it.each([...shared, ...bound])(
  'bound build: app %s, token %s, data %s, guest %s: %s',
  (app, token, data, guest, expected) => {
    expect(Screens[getCurrentScreenForIndividualApp(app, token, data, guest)]).toBe(expected);
  },
);

it.each([...shared, ...generic])(
  'generic build: app %s, token %s, data %s, guest %s: %s',
  (app, token, data, guest, expected) => {
    expect(Screens[getCurrentScreen(app, token, data, false, guest)]).toBe(expected);
  },
);

it('shows the logo only after a fetch from the server', () => {
  expect(getCurrentScreen(App.GOT_FROM_REQUEST, Token.NOT_SEARCHED, null, true, false)).toBe(Screens.LOGO_SPLASH);
  expect(getCurrentScreen(App.FOUND, Token.NOT_FOUND, null, true, false)).toBe(Screens.LOGIN);
});
