import { ButtonStates } from './enums';
import {
  defaultDarkTheme,
  defaultLightTheme,
  getButtonBgColor,
  getButtonBorderColor,
  getUpdatedDarkTheme,
  getUpdatedLightTheme,
  getUpdatedTheme,
} from './theme';

const green = { primaryColor: '#00FF00' };
const blue = { primaryColor: '#0000FF' };
const defaultColor = defaultDarkTheme.colors.primary[100];

it.each([
  { gives: 'both', dark: green, light: blue, colors: ['#00FF00', '#0000FF'] },
  { gives: 'only a dark one', dark: green, light: {}, colors: ['#00FF00', '#00FF00'] },
  { gives: 'only a light one', dark: {}, light: blue, colors: ['#0000FF', '#0000FF'] },
  { gives: 'none', dark: {}, light: {}, colors: [defaultColor, defaultColor] },
])('fills both appearances where the club gives $gives', ({ dark, light, colors }) => {
  const themes = [getUpdatedDarkTheme, getUpdatedLightTheme].map((getUpdated) =>
    getUpdated(defaultDarkTheme, defaultLightTheme, dark, light),
  );
  expect(themes.map((theme) => theme.colors.primary[100])).toEqual(colors);
});

it("derives the primary colours from the club's own", () => {
  const { colors } = getUpdatedTheme(defaultDarkTheme, { primaryColor: 'rgba(200, 100, 0, 0.9)' });
  expect(colors).toEqual({
    ...defaultDarkTheme.colors,
    primary: {
      100: 'rgba(200, 100, 0, 0.9)',
      200: 'rgba(200, 100, 0, 0.9)',
      300: 'rgba(200, 100, 0, 0.5)',
      400: '#0FAEEE',
      500: 'rgba(190, 95, 0, 0.9)',
      600: 'rgba(200, 100, 0, 0.2)',
    },
  });
});

it.each(['', 'orange-ish', '#12345', 'rgb(300, 0, 0)'])('keeps the default colours for "%s"', (primaryColor) => {
  expect(getUpdatedTheme(defaultDarkTheme, { primaryColor })).toEqual(defaultDarkTheme);
});

it.each([
  { family: 'Roboto', font: 'Roboto-Bold' },
  { family: 'roboto', font: 'Oswald-Bold' },
  { family: 'Papyrus', font: 'Oswald-Bold' },
])('draws titles of the family $family in $font', ({ family, font }) => {
  expect(getUpdatedTheme(defaultDarkTheme, { primaryFont: { family } })).toEqual({
    colors: defaultDarkTheme.colors,
    fonts: { ...defaultDarkTheme.fonts, primaryBold: font },
  });
});

it.each([
  { type: 'cta_2_contained', state: ButtonStates.error, fill: '#FF577F', border: '#FF577F' },
  { type: 'cta_1_contained', state: ButtonStates.error, fill: 'rgba(255, 87, 127, 0.8)', border: '#FF577F' },
  { type: 'cta_1_contained', state: ButtonStates.enabled, fill: 'rgba(255, 130, 12, 0.8)', border: '#FF820C' },
  { type: 'cta_2_contained', state: ButtonStates.disabled, fill: '#4B5D6C', border: '#4B5D6C' },
])('fills a $type in state $state with $fill', ({ type, state, fill, border }) => {
  expect(getButtonBgColor(type, state, defaultDarkTheme.colors)).toBe(fill);
  expect(getButtonBorderColor(state, defaultDarkTheme.colors)).toBe(border);
});
