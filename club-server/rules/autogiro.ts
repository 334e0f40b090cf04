import type { BankLookupResult } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuse, refuseField, refuseFields } from '../core/httpErrors';
import { anything, number, optional, read, shaped, text } from '../core/parseFields';
import { ageOn } from '../core/time';
import type { Autogiro, Member } from '../records';
import { consentsOf } from './paymentConsents';
import { birthDateIn, isSameNumber } from './personalNumbers';
import { settingsAt } from './settings';
import { openSignatureCase } from './signing';

/** The bank answers again once it has worked through what was sent before. */
const isBusy = ({ statuses }: Autogiro) => statuses.some(({ code }) => code === 'DURING_PROCESSING_AT_BGC');

export const shownAutogiro = (consent: Autogiro): Autogiro => ({
  ...consent,
  validActions: isBusy(consent) ? [] : ['UPDATE'],
});

const digitsOf = (typed: string) => typed.replace(/[\s-]/g, '');

export function lookUpBank(clearing: string): BankLookupResult {
  const digits = digitsOf(clearing);
  if (!/^\d{4,5}$/.test(digits)) refuseField('bankClearing', 'CLEARINGNUMBER_INVALID');
  if (digits.startsWith('9')) return { status: 'NOT_FOUND' };
  return { status: 'FOUND', bankName: digits === '8327' ? 'Piggy Bank' : 'Acorn Savings' };
}

/** A whole consent may be sent back; it names its company by a record. */
const company = (value: unknown, field: string) => number(Object(value).id ?? value, field);
const account = { clearingNumber: text, accountNumber: text };
const fields = { bankAccount: shaped(account), company: optional(company), ssn: optional(anything) };

type Applicant = { member?: Member; consent?: Autogiro };

/** A newcomer is known by the personal number alone. */
function checkPerson(club: Club, ssn: string, { member, consent }: Applicant, companyId: number) {
  const known = member ?? club.records.members.all().find((other) => ssn !== '' && isSameNumber(ssn, other.ssn));
  const facility = known?.businessUnit.id;
  const born = known?.birthDate ?? birthDateIn(club, ssn, facility);
  const { signAutogiroMinAge } = settingsAt(club, facility);
  const isOther = ({ id, company: other }: Autogiro) => other.id === companyId && id !== consent?.id;
  if (consentsOf(club, 'AUTOGIRO', known?.id).some(isOther)) refuse(409, 'DIRECT_DEBIT_ALREADY_REGISTERED');
  if (born && ageOn(club.clock.today(), born) < signAutogiroMinAge) refuse(409, 'DIRECT_DEBIT_INSUFFICIENT_AGE');
}

export function checkAutogiro(club: Club, body: unknown, applicant: Applicant = {}) {
  const { bankAccount, company: sentCompany, ssn } = read(body, fields);
  const { consent } = applicant;
  const companyId = sentCompany ?? consent?.company.id ?? refuseField('company', 'FIELD_MANDATORY');
  const [clearingNumber, accountNumber] = [digitsOf(bankAccount.clearingNumber), digitsOf(bankAccount.accountNumber)];
  if (!/^\d{4,5}$/.test(clearingNumber) || !/^\d{6,12}$/.test(accountNumber)) {
    refuseFields([
      { field: 'bankAccount', errorCode: 'BANKACCOUNT_INVALID' },
      { field: 'bankAccount.accountNumber', errorCode: 'BANKACCOUNT_INVALID' },
    ]);
  }
  checkPerson(club, typeof ssn === 'string' ? ssn : '', applicant, companyId);
  if (consent && isBusy(consent)) refuse(409, 'AUTOGIRO_INVALID_BGC_STATE');
  const { id, name } = club.records.companies.get(companyId);
  const bankName = lookUpBank(clearingNumber).bankName ?? '';
  return { company: { id, name }, bankAccount: { clearingNumber, accountNumber, bankName } };
}

export function createAutogiro(club: Club, member: Member, body: unknown): Autogiro {
  const { consents } = club.records;
  const agreed = checkAutogiro(club, body, { member });
  const id = consents.nextId();
  const consent: Autogiro = {
    id,
    owner: member.id,
    kind: 'AUTOGIRO',
    payerNumber: `${member.id}${String(id).padStart(3, '0')}`,
    statuses: [{ code: 'PENDING_ADD' }, { code: 'CONTRACT_NOT_SIGNED' }],
    validActions: ['UPDATE'],
    customerHasSignedContract: false,
    ...agreed,
  };
  consents.add(consent);
  openSignatureCase(club, member.id, { directDebitConsentSe: id });
  return consent;
}

export function changeAutogiro(club: Club, member: Member, consent: Autogiro, body: unknown): Autogiro {
  const unsigned = consent.statuses.filter(({ code }) => code === 'CONTRACT_NOT_SIGNED');
  return Object.assign(consent, checkAutogiro(club, body, { member, consent }), {
    statuses: [{ code: 'PENDING_MODIFY' }, ...unsigned],
  });
}
