/*
 * Registers a direct debit consent between a member and a company. All checks come before the
 * consent is added, so a rejected request stores nothing.
 */
import type { Club } from '../core/club';
import { throwFieldErrors, throwHttpError } from '../core/httpErrors';
import type { Member, Pbs } from '../records';
import { getMemberConsents } from './paymentConsents';

type DanishAccount = { bankRegNumber: string; bankAccountNumber: string };
const digitCounts = { bankRegNumber: 4, bankAccountNumber: 10 };

/** Creates a member's consent to Danish direct debit (PBS). The bank account is checked, but not stored. */
export function createPbs(club: Club, { id: owner }: Member, account: DanishAccount, companyId: number): Pbs {
  const { companies, consents } = club.records;
  // Checks both fields before throwing, so that one error reports them all. The values stay
  // strings, so leading zeros count: `0012` is a valid `bankRegNumber`, but `12` is not.
  const invalidFields = (['bankRegNumber', 'bankAccountNumber'] as const).filter(
    (field) => !/^\d+$/.test(account[field]) || account[field].length !== digitCounts[field],
  );
  if (invalidFields.length)
    throwFieldErrors(invalidFields.map((field) => ({ field, errorCode: 'NUMBER_DIGITS_INVALID' })));
  const { id, name } = companies.get(companyId);
  // A member can have only one PBS consent for each company.
  if (getMemberConsents(club, 'PBS', owner).some(({ company }) => company.id === id)) {
    throwHttpError(409, 'DIRECT_DEBIT_ALREADY_REGISTERED');
  }
  const consent: Pbs = { id: consents.nextId(), owner, kind: 'PBS', company: { id, name } };
  consents.add(consent);
  return consent;
}
