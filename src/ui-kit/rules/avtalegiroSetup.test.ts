import { getCollectingCompanyId, getRegistrationResult } from './avtalegiroSetup';

const facilities = [
  { id: 1, company: { id: 10, name: 'North' } },
  { id: 2, company: { id: 20, name: 'South' } },
];

it.each([
  { facility: 2, list: facilities, company: 20 },
  { facility: 3, list: facilities, company: undefined },
  { facility: 2, list: null, company: undefined },
])('finds company $company for facility $facility', ({ facility, list, company }) => {
  expect(getCollectingCompanyId({ businessUnit: { id: facility, name: '' } }, list)).toBe(company);
});

it.each([
  { parameters: undefined, result: 'success' },
  { parameters: { created: 'DIRECT_DEBIT_NO', error: '' }, result: 'success' },
  { parameters: { created: 'DIRECT_DEBIT_NO', error: 'REFUSED' }, result: 'failure' },
])('$parameters means $result', ({ parameters, result }) => {
  expect(getRegistrationResult(parameters)).toBe(result);
});
