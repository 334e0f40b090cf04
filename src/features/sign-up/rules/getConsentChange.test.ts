import { getConsentChange } from './getConsentChange';

const account = { clearingNumber: '8327', accountNumber: '1234567' };
const consents = [
  { id: 7, company: { id: 1 }, bankAccount: { clearingNumber: '5001', accountNumber: '7654321' } },
  { id: 8, company: { id: 2 }, bankAccount: account },
];

it.each([
  { what: 'the first consent', wanted: { companyId: 3, ...account }, change: { change: 'ADD' } },
  { what: 'the account it has', wanted: { companyId: 2, ...account }, change: { change: 'NONE' } },
  {
    what: 'that account as the bank writes it',
    wanted: { companyId: 2, clearingNumber: '8327', accountNumber: '123 456-7' },
    change: { change: 'NONE' },
  },
  { what: 'another account', wanted: { companyId: 1, ...account }, change: { change: 'UPDATE', consentId: 7 } },
])('for $what: $change.change', ({ wanted, change }) => {
  expect(getConsentChange(wanted, consents)).toEqual(change);
});

it('asks for no second Danish consent, whose account nobody is told', () => {
  expect(getConsentChange({ companyId: 3 }, [{ id: 5, company: { id: 3 } }])).toEqual({ change: 'NONE' });
});
