import type { Club } from '../core/club';
import { refuse, refuseFields } from '../core/httpErrors';
import type { Member, Pbs } from '../records';
import { consentsOf } from './paymentConsents';

type DanishAccount = { bankRegNumber: string; bankAccountNumber: string };
const digits = { bankRegNumber: 4, bankAccountNumber: 10 };

export function createPbs(club: Club, { id: owner }: Member, account: DanishAccount, companyId: number): Pbs {
  const { companies, consents } = club.records;
  const wrong = (['bankRegNumber', 'bankAccountNumber'] as const).filter(
    (field) => !/^\d+$/.test(account[field]) || account[field].length !== digits[field],
  );
  if (wrong.length) refuseFields(wrong.map((field) => ({ field, errorCode: 'NUMBER_DIGITS_INVALID' })));
  const { id, name } = companies.get(companyId);
  if (consentsOf(club, 'PBS', owner).some(({ company }) => company.id === id)) {
    refuse(409, 'DIRECT_DEBIT_ALREADY_REGISTERED');
  }
  const consent: Pbs = { id: consents.nextId(), owner, kind: 'PBS', company: { id, name } };
  consents.add(consent);
  return consent;
}
