/*
 * Checks how a club's configuration changes the default themes, and which colours the buttons get.
 * The tests call the functions with small configurations and compare the results with the
 * untouched defaults, so they also show which colours and fonts must stay the same.
 */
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
/**
 * Read from the theme instead of written out, so the case without a configuration still holds if
 * the default colour changes.
 */
const defaultColor = defaultDarkTheme.colors.primary[100];

// `colors` lists the dark result first, then the light one. With only one configuration, both
// results have its colour, because each theme falls back to the other's configuration.
it.each([
  { configured: 'both themes', dark: green, light: blue, colors: ['#00FF00', '#0000FF'] },
  { configured: 'only a dark theme', dark: green, light: {}, colors: ['#00FF00', '#00FF00'] },
  { configured: 'only a light theme', dark: {}, light: blue, colors: ['#0000FF', '#0000FF'] },
  { configured: 'no theme', dark: {}, light: {}, colors: [defaultColor, defaultColor] },
])(
  'uses the primary colours $colors for the dark and the light theme if the club has configured $configured',
  ({ dark, light, colors }) => {
    // Both functions take the same four arguments in the same order, dark before light, so one
    // call serves for both.
    const themes = [getUpdatedDarkTheme, getUpdatedLightTheme].map((updateTheme) =>
      updateTheme(defaultDarkTheme, defaultLightTheme, dark, light),
    );
    expect(themes.map((theme) => theme.colors.primary[100])).toEqual(colors);
  },
);

// Shades 300 and 600 replace the opacity 0.9 with 0.5 and 0.2. Shade 500 keeps it and is darker:
// 200 becomes 190, and 100 becomes 95.
it('derives every shade of the primary colour except 400 from the configured colour', () => {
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

// The empty string is rejected before `isColor` is called. The others reach it and fail: '#12345'
// has five digits, and 300 is above the maximum of 255.
it.each(['', 'orange-ish', '#12345', 'rgb(300, 0, 0)'])(
  'keeps the default colours if the club has configured the invalid colour "%s"',
  (primaryColor) => {
    expect(getUpdatedTheme(defaultDarkTheme, { primaryColor })).toEqual(defaultDarkTheme);
  },
);

// The comparison of names is case-sensitive, so 'roboto' gets the default font just like an
// unknown family.
it.each([
  { family: 'Roboto', font: 'Roboto-Bold' },
  { family: 'roboto', font: 'Oswald-Bold' },
  { family: 'Papyrus', font: 'Oswald-Bold' },
])('uses the title font $font if the club has configured the font family $family', ({ family, font }) => {
  expect(getUpdatedTheme(defaultDarkTheme, { primaryFont: { family } })).toEqual({
    colors: defaultDarkTheme.colors,
    fonts: { ...defaultDarkTheme.fonts, primaryBold: font },
  });
});

// Only `cta_1_contained` is among the faded types here. Its fill has the opacity 0.8, while its
// border keeps the full colour.
it.each([
  { type: 'cta_2_contained', stateName: 'error', fill: '#FF577F', border: '#FF577F' },
  { type: 'cta_1_contained', stateName: 'error', fill: 'rgba(255, 87, 127, 0.8)', border: '#FF577F' },
  { type: 'cta_1_contained', stateName: 'enabled', fill: 'rgba(255, 130, 12, 0.8)', border: '#FF820C' },
  { type: 'cta_2_contained', stateName: 'disabled', fill: '#4B5D6C', border: '#4B5D6C' },
] as const)(
  'gives a button of type $type the colour $fill and the border $border in the state "$stateName"',
  ({ type, stateName, fill, border }) => {
    // Looks up the enum's number by its name, so that the test titles can show the name.
    const state = ButtonStates[stateName];
    expect(getButtonBgColor(type, state, defaultDarkTheme.colors)).toBe(fill);
    expect(getButtonBorderColor(state, defaultDarkTheme.colors)).toBe(border);
  },
);
