/*
 * Checks which company collects a subscription's fee and how the return from the registration page
 * is read. An unknown facility and a list that is still null both give undefined, so the result
 * alone doesn't tell the two apart.
 */
import { getCollectingCompanyId, getRegistrationResult } from './avtalegiroSetup';

const facilities = [
  { id: 1, company: { id: 10, name: 'North' } },
  { id: 2, company: { id: 20, name: 'South' } },
];

it.each([
  { situation: 'the facility belongs to company 20', facility: 2, facilityList: facilities, company: 20 },
  { situation: 'the facility is unknown', facility: 3, facilityList: facilities, company: undefined },
  { situation: 'the facilities have not loaded', facility: 2, facilityList: null, company: undefined },
])(
  'returns $company as the id of the company that collects the fees if $situation',
  ({ facility, facilityList, company }) => {
    expect(getCollectingCompanyId({ businessUnit: { id: facility, name: '' } }, facilityList)).toBe(company);
  },
);

// An empty `error` counts as no error, and so do missing parameters; only a non-empty text gives a
// failure.
it.each([
  { parameters: undefined, result: 'success' },
  { parameters: { created: 'DIRECT_DEBIT_NO', error: '' }, result: 'success' },
  { parameters: { created: 'DIRECT_DEBIT_NO', error: 'REFUSED' }, result: 'failure' },
])('reports $result when the registration page returns with the parameters $parameters', ({ parameters, result }) => {
  expect(getRegistrationResult(parameters)).toBe(result);
});
