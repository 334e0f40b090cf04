/**
 * Joins a clearing number and an account number; an empty string counts as missing in either.
 */
type BankAccount = { clearingNumber?: string | null; accountNumber?: string | null };

export const getFullAccountNumber = (account: BankAccount | null | undefined) => {
  if (!account?.accountNumber) return null;
  return account.clearingNumber ? `${account.clearingNumber}-${account.accountNumber}` : account.accountNumber;
};
