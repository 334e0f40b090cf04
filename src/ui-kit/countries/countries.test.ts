import { countries } from './countries';
import { countryFlagsMap } from './countryFlags';

const { Collator } = Intl;

function loadCountriesOnDevice(deviceLocale: string) {
  jest.resetModules();
  jest.spyOn(Intl, 'Collator').mockImplementation((locales) => new Collator(locales ?? deviceLocale));
  const table: typeof import('./countries') = require('./countries');
  return table.countries;
}

afterEach(() => jest.restoreAllMocks());

it('shows every row its own flag', () => {
  const flags = countries.map(({ code }) => countryFlagsMap[code]);
  expect(flags).toEqual(countries.map(({ code }) => ({ testUri: expect.stringMatching(`/${code}.png$`) })));
});

it.each([
  { callingCode: '+1', code: 'US-CA' },
  { callingCode: '+7', code: 'RU' },
  { callingCode: '+44', code: 'GG' },
  { callingCode: '+47', code: 'BV' },
  { callingCode: '+262', code: 'TF' },
  { callingCode: '+358', code: 'AX' },
  { callingCode: '+358', code: 'FI', deviceLocale: 'sv' }, // Å comes after Z there
])('finds $code first for $callingCode', ({ callingCode, code, deviceLocale = 'en' }) => {
  const firstMatch = loadCountriesOnDevice(deviceLocale).find((country) => country.callingCode === callingCode);
  expect(firstMatch?.code).toBe(code);
});

it('keeps the flags of the United Kingdom together, the whole kingdom first', () => {
  const codes = countries.map(({ code }) => code);
  const start = codes.indexOf('GB');
  expect(codes.slice(start, start + 6)).toEqual(['GB', 'GB-ENG', 'GB-NIR', 'GB-SCT', 'GB-WLS', 'GB-ZET']);
});
