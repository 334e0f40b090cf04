/*
 * Checks that a clearing number is joined with a hyphen, and that a missing account number gives
 * null even with a clearing number.
 */
import { getFullAccountNumber } from './bankAccount';

it.each([
  { account: { clearingNumber: '8327', accountNumber: '123456' }, text: '8327-123456' },
  { account: { clearingNumber: '', accountNumber: '123456' }, text: '123456' },
  { account: { clearingNumber: '8327' }, text: null },
  { account: undefined, text: null },
])('formats the bank account $account as $text', ({ account, text }) => {
  expect(getFullAccountNumber(account)).toBe(text);
});
