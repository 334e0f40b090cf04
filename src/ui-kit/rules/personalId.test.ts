import { SsnType } from '@/foundation/config/enums';
import { getBirthDateFromPersonalId, getSsnType, isEligibleForPersonalId } from './personalId';

it.each([
  { location: 'SE', type: SsnType.SWEDISH_PERSONNUMBER, isEligible: true },
  { location: 'DK', type: SsnType.DANISH_CPR, isEligible: true },
  { location: 'HR', type: SsnType.CROATIA_OIB, isEligible: true },
  { location: 'NO', type: SsnType.SWEDISH_PERSONNUMBER, isEligible: false },
  { location: '', type: SsnType.SWEDISH_PERSONNUMBER, isEligible: false },
])(
  'uses the personal id type $type in "$location", and asks members for it: $isEligible',
  ({ location, type, isEligible }) => {
    expect(getSsnType({ location })).toBe(type);
    expect(isEligibleForPersonalId({ location })).toBe(isEligible);
  },
);

it.each([
  { location: 'DK', personalId: '050390-1234', birthDate: '1990-03-05' },
  { location: 'DK', personalId: '0503901234', birthDate: '1990-03-05' },
  { location: 'SE', personalId: '900305-1234', birthDate: '1990-03-05' },
  { location: 'SE', personalId: '9003051234', birthDate: null },
  { location: 'HR', personalId: '12345678901', birthDate: '2001-01-01' },
  { location: undefined, personalId: '900305-1234', birthDate: '2001-01-01' },
])(
  'returns the birth date $birthDate for the personal id $personalId in $location',
  ({ location, personalId, birthDate }) => {
    expect(getBirthDateFromPersonalId({ location }, personalId, '2001-01-01')).toBe(birthDate);
  },
);
