/*
 * Parses the texts of the two account fields, and compares and checks the results.
 */
import { MAX_DIGITS_OF_CLEARING_NUMBER, MIN_DIGITS_OF_CLEARING_NUMBER } from '@/foundation/config/constants';

const MIN_DIGITS_OF_ACCOUNT_NUMBER = 2;

export type AccountNumbers = { clearingNumber: string; accountNumber: string };

/**
 * Only the account number loses its inner separators: "12 34-9" becomes "12349", while the
 * clearing number is just trimmed.
 */
export const parseAccountNumbers = (clearingText: string, accountText: string): AccountNumbers => ({
  clearingNumber: clearingText.trim(),
  accountNumber: accountText.replace(/\D/g, ''),
});

export const isSameAccount = (a: AccountNumbers, b: AccountNumbers) =>
  a.clearingNumber === b.clearingNumber && a.accountNumber === b.accountNumber;

/**
 * Both limits for the clearing number are inclusive.
 */
export const isCompleteAccount = ({ clearingNumber, accountNumber }: AccountNumbers) =>
  clearingNumber.length >= MIN_DIGITS_OF_CLEARING_NUMBER &&
  clearingNumber.length <= MAX_DIGITS_OF_CLEARING_NUMBER &&
  accountNumber.length >= MIN_DIGITS_OF_ACCOUNT_NUMBER;
