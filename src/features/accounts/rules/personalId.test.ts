import { SsnType } from '@/foundation/config/enums';
import { getPersonalIdError, getPersonalIdStatus, getPersonalIdToSend } from './personalId';

it.each([
  { entered: '0102031234', type: SsnType.DANISH_CPR, sent: '010203-1234' },
  { entered: '010203-1234', type: SsnType.DANISH_CPR, sent: '010203-1234' },
  { entered: '010203', type: SsnType.DANISH_CPR, sent: '010203' },
  { entered: '12345678903', type: SsnType.CROATIA_OIB, sent: '12345678903' },
])('sends $entered as $sent', ({ entered, type, sent }) => {
  expect(getPersonalIdToSend(entered, type)).toBe(sent);
});

it.each([
  { result: { isValid: true, existsInVyr: true }, status: 'EXISTS_IN_VYR' },
  { result: { isValid: true, existsInVyr: false }, status: 'FOUND' },
  { result: { isValid: false, existsInVyr: false }, status: 'NOT_FOUND' },
  { result: undefined, status: 'NOT_FOUND' },
])('reads $result as $status', ({ result, status }) => {
  expect(getPersonalIdStatus(result)).toBe(status);
});

const good = { subscriptionStatus: 'FOUND', errorOnFetchingLookupCustomer: null, errorOnValidatingSSN: null };
const refused = { ...good, subscriptionStatus: null, errorOnValidatingSSN: 'INVALID_INPUT' };

it.each([
  { answer: good, error: null },
  { answer: { ...good, subscriptionStatus: 'EXISTS_IN_VYR' }, error: 'CUSTOM_SSN_ALREADY_REGISTERED' },
  { answer: { ...refused, ssnFieldErrors: [{ errorCode: 'SSN_INVALID_DK' }] }, error: 'SSN_INVALID_DK' },
  { answer: { ...refused, ssnFieldErrors: [] }, error: 'INVALID_INPUT' },
  { answer: { ...good, errorOnFetchingLookupCustomer: 'SOMETHING_WENT_WRONG' }, error: 'SOMETHING_WENT_WRONG' },
])('holds $error against an id that was answered with $answer', ({ answer, error }) => {
  expect(getPersonalIdError(answer)).toBe(error);
});
