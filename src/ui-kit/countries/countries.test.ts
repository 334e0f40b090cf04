import { countries } from './countries';
import { countryFlagsMap } from './countryFlags';

const { Collator } = Intl;

/** Loads `countries` again, because the list is sorted in the phone's language when the module loads. */
function loadCountriesOnDevice(deviceLocale: string) {
  jest.resetModules();
  jest.spyOn(Intl, 'Collator').mockImplementation((locales) => new Collator(locales ?? deviceLocale));
  const table: typeof import('./countries') = require('./countries');
  return table.countries;
}

afterEach(() => jest.restoreAllMocks());

it('has a flag for every country', () => {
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
  { callingCode: '+358', code: 'FI', deviceLocale: 'sv' }, // Swedish sorts Å after Z
])(
  'lists $code before all other countries with the calling code $callingCode',
  ({ callingCode, code, deviceLocale = 'en' }) => {
    const firstMatch = loadCountriesOnDevice(deviceLocale).find((country) => country.callingCode === callingCode);
    expect(firstMatch?.code).toBe(code);
  },
);

it('lists the United Kingdom directly before its parts', () => {
  const codes = countries.map(({ code }) => code);
  const start = codes.indexOf('GB');
  expect(codes.slice(start, start + 6)).toEqual(['GB', 'GB-ENG', 'GB-NIR', 'GB-SCT', 'GB-WLS', 'GB-ZET']);
});
