/*
 * Checks the country list for complete flags and for an order that suits searches by calling code,
 * where the first match wins. Because sorting depends on the language, the order is tested on
 * copies of the module loaded under a simulated device locale.
 */
import { countries } from './countries';
import { countryFlagsMap } from './countryFlags';

/**
 * Saved before the spy replaces `Intl.Collator`; otherwise the mock would call itself.
 */
const { Collator } = Intl;

/** Loads `countries` again, because the list is sorted in the phone's language when the module loads. */
function loadCountriesOnDevice(deviceLocale: string) {
  // Without this, `require` would return the cached module, already sorted. The spy must also be
  // in place before `require` runs.
  jest.resetModules();
  // Only a collator created without a locale gets the simulated one.
  jest.spyOn(Intl, 'Collator').mockImplementation((locales) => new Collator(locales ?? deviceLocale));
  const table: typeof import('./countries') = require('./countries');
  return table.countries;
}

afterEach(() => jest.restoreAllMocks());

it('has a flag for every country', () => {
  const flags = countries.map(({ code }) => countryFlagsMap[code]);
  // Also catches a flag stored under the wrong code: "FI" needs a path ending in "/FI.png".
  expect(flags).toEqual(countries.map(({ code }) => ({ testUri: expect.stringMatching(`/${code}.png$`) })));
});

it.each([
  { callingCode: '+1', code: 'US-CA', deviceLocale: 'en' },
  { callingCode: '+7', code: 'RU', deviceLocale: 'en' },
  { callingCode: '+44', code: 'GG', deviceLocale: 'en' },
  { callingCode: '+47', code: 'BV', deviceLocale: 'en' },
  { callingCode: '+262', code: 'TF', deviceLocale: 'en' },
  { callingCode: '+358', code: 'AX', deviceLocale: 'en' },
  { callingCode: '+358', code: 'FI', deviceLocale: 'sv' }, // Swedish sorts Å after Z
])(
  'lists $code first of all countries with the calling code $callingCode if the phone is set to "$deviceLocale"',
  ({ callingCode, code, deviceLocale }) => {
    const firstMatch = loadCountriesOnDevice(deviceLocale).find((country) => country.callingCode === callingCode);
    expect(firstMatch?.code).toBe(code);
  },
);

it('lists the United Kingdom directly before its parts', () => {
  const codes = countries.map(({ code }) => code);
  const start = codes.indexOf('GB');
  // Six entries: "GB" itself and the five that must follow it.
  expect(codes.slice(start, start + 6)).toEqual(['GB', 'GB-ENG', 'GB-NIR', 'GB-SCT', 'GB-WLS', 'GB-ZET']);
});
