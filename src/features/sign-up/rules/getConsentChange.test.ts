/*
 * Runs getConsentChange against stored consents of two companies and compares the returned object,
 * so an `UPDATE` must also name the right consent.
 */
import { getConsentChange } from './getConsentChange';

const account = { clearingNumber: '8327', accountNumber: '1234567' };
/**
 * Company 1 has another account than the requested one and company 2 has the same, so the
 * `companyId` of a case decides between `UPDATE` and `NONE`.
 */
const consents = [
  { id: 7, company: { id: 1 }, bankAccount: { clearingNumber: '5001', accountNumber: '7654321' } },
  { id: 8, company: { id: 2 }, bankAccount: account },
];

it.each([
  {
    account: 'an account for a company without a consent',
    requested: { companyId: 3, ...account },
    expected: { action: 'ADD' },
  },
  { account: 'an unchanged account', requested: { companyId: 2, ...account }, expected: { action: 'NONE' } },
  {
    account: 'an unchanged account with blanks and hyphens',
    requested: { companyId: 2, clearingNumber: '8327', accountNumber: '123 456-7' },
    expected: { action: 'NONE' },
  },
  {
    account: 'a changed account',
    requested: { companyId: 1, ...account },
    expected: { action: 'UPDATE', consentId: 7 },
  },
])('returns the action $expected.action for $account', ({ requested, expected }) => {
  expect(getConsentChange(requested, consents)).toEqual(expected);
});

// The consent of company 3 is found here, which rules out `ADD`. Two absent accounts then count as
// equal.
it('changes nothing if there is already a Danish consent, although its account number is unknown', () => {
  expect(getConsentChange({ companyId: 3 }, [{ id: 5, company: { id: 3 } }])).toEqual({ action: 'NONE' });
});
