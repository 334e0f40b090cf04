/*
 * Checks how a personal number is formatted for the server, how a validation result becomes a
 * status, and which error a check yields. The three functions are tested separately, with plain
 * objects as input. The error cases start from an accepted or a refused check and change only the
 * fields that matter.
 */
import { SsnType } from '@/foundation/config/enums';
import { formatPersonalIdForServer, getPersonalIdError, getPersonalIdStatus } from './personalId';

// The ten digits get a hyphen after the sixth, while a bare birth date of six digits has nothing
// to separate and stays as it is.
it.each([
  { nationality: 'Danish', entered: '0102031234', type: SsnType.DANISH_CPR, sent: '010203-1234' },
  { nationality: 'Danish', entered: '010203-1234', type: SsnType.DANISH_CPR, sent: '010203-1234' },
  { nationality: 'Danish', entered: '010203', type: SsnType.DANISH_CPR, sent: '010203' },
  { nationality: 'Croatian', entered: '12345678903', type: SsnType.CROATIA_OIB, sent: '12345678903' },
])('sends the $nationality personal number "$entered" as "$sent"', ({ entered, type, sent }) => {
  expect(formatPersonalIdForServer(entered, type)).toBe(sent);
});

it.each([
  { result: { isValid: true, existsInVyr: true }, status: 'EXISTS_IN_VYR' },
  { result: { isValid: true, existsInVyr: false }, status: 'FOUND' },
  { result: { isValid: false, existsInVyr: false }, status: 'NOT_FOUND' },
  { result: undefined, status: 'NOT_FOUND' },
])('converts the validation result $result to the status $status', ({ result, status }) => {
  expect(getPersonalIdStatus(result)).toBe(status);
});

const accepted = { subscriptionStatus: 'FOUND', errorOnFetchingLookupCustomer: null, errorOnValidatingSSN: null };
/**
 * Has an error from the validation but no field errors yet. The cases add them to show that the
 * first field error replaces the general code, and that an empty list falls back to it.
 */
const refused = { ...accepted, subscriptionStatus: null, errorOnValidatingSSN: 'INVALID_INPUT' };

it.each([
  { situation: 'the personal number is valid', check: accepted, error: null },
  {
    situation: 'the personal number belongs to a member',
    check: { ...accepted, subscriptionStatus: 'EXISTS_IN_VYR' },
    error: 'CUSTOM_SSN_ALREADY_REGISTERED',
  },
  {
    situation: 'the server rejects the personal number with a field error',
    check: { ...refused, ssnFieldErrors: [{ errorCode: 'SSN_INVALID_DK' }] },
    error: 'SSN_INVALID_DK',
  },
  {
    situation: 'the server rejects the personal number without a field error',
    check: { ...refused, ssnFieldErrors: [] },
    error: 'INVALID_INPUT',
  },
  {
    situation: 'the personal number could not be looked up',
    check: { ...accepted, errorOnFetchingLookupCustomer: 'SOMETHING_WENT_WRONG' },
    error: 'SOMETHING_WENT_WRONG',
  },
])('getPersonalIdError returns $error if $situation', ({ check, error }) => {
  expect(getPersonalIdError(check)).toBe(error);
});
