/*
 * Checks the rules of `personalId.ts` with bare objects that contain nothing but a location, so
 * neither a store nor a screen is needed. The first table compares the type of number with the
 * eligibility, and the second one reads birth dates in the format of each country.
 */
import { SsnType } from '@/foundation/config/enums';
import { getBirthDateFromPersonalId, getSsnType, isEligibleForPersonalId } from './personalId';

// The last two rows get the Swedish type although they ask for no number, so only the eligibility
// tells them from Sweden. The Danish and Croatian rows need the features PBS and OIB to be
// enabled, because `getSsnType` otherwise returns the Swedish type.
it.each([
  { location: 'SE', requestedId: 'a Swedish personal number', type: SsnType.SWEDISH_PERSONNUMBER, isEligible: true },
  { location: 'DK', requestedId: 'a Danish personal number', type: SsnType.DANISH_CPR, isEligible: true },
  { location: 'HR', requestedId: 'a Croatian personal number', type: SsnType.CROATIA_OIB, isEligible: true },
  { location: 'NO', requestedId: 'no personal number', type: SsnType.SWEDISH_PERSONNUMBER, isEligible: false },
  { location: '', requestedId: 'no personal number', type: SsnType.SWEDISH_PERSONNUMBER, isEligible: false },
])('asks for $requestedId at a facility in "$location"', ({ location, type, isEligible }) => {
  expect(getSsnType({ location })).toBe(type);
  expect(isEligibleForPersonalId({ location })).toBe(isEligible);
});

// The fallback applies only outside Denmark and Sweden, so the Swedish number without a hyphen
// gives null, not 2001-01-01.
it.each([
  { location: 'DK', personalId: '050390-1234', birthDate: '1990-03-05' },
  { location: 'DK', personalId: '0503901234', birthDate: '1990-03-05' },
  { location: 'SE', personalId: '900305-1234', birthDate: '1990-03-05' },
  { location: 'SE', personalId: '9003051234', birthDate: null },
  { location: 'HR', personalId: '12345678901', birthDate: '2001-01-01' },
  { location: undefined, personalId: '900305-1234', birthDate: '2001-01-01' },
])(
  'returns the birth date $birthDate for the personal number $personalId in $location (fallback: 2001-01-01)',
  ({ location, personalId, birthDate }) => {
    expect(getBirthDateFromPersonalId({ location }, personalId, '2001-01-01')).toBe(birthDate);
  },
);
