import type { BankLookupResult } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwFieldError, throwFieldErrors, throwHttpError } from '../core/httpErrors';
import { anything, number, object, optional, parseFields, text } from '../core/parseFields';
import { ageOn } from '../core/time';
import type { Autogiro, Member } from '../records';
import { getMemberConsents } from './paymentConsents';
import { isSamePersonalNumber, parseBirthDate } from './personalNumbers';
import { getSettings } from './settings';
import { createSignatureCase } from './signing';

/** While the bank is processing a consent, the member can't change it. */
const isBankProcessing = ({ statuses }: Autogiro) => statuses.some(({ code }) => code === 'DURING_PROCESSING_AT_BGC');

/** Returns the consent with the actions that the member can take now. */
export const withValidActions = (consent: Autogiro): Autogiro => ({
  ...consent,
  validActions: isBankProcessing(consent) ? [] : ['UPDATE'],
});

const removeSeparators = (enteredNumber: string) => enteredNumber.replace(/[\s-]/g, '');

/** Finds the bank with a clearing number. For tests, numbers that begin with 9 belong to no bank. */
export function lookUpBank(clearingNumber: string): BankLookupResult {
  const digits = removeSeparators(clearingNumber);
  if (!/^\d{4,5}$/.test(digits)) throwFieldError('bankClearing', 'CLEARINGNUMBER_INVALID');
  if (digits.startsWith('9')) return { status: 'NOT_FOUND' };
  return { status: 'FOUND', bankName: digits === '8327' ? 'Piggy Bank' : 'Acorn Savings' };
}

/** Accepts a company's id or its record, because the app may send back a whole consent, which contains the record. */
const parseCompanyId = (value: unknown, field: string) => number(Object(value).id ?? value, field);
const accountFields = { clearingNumber: text, accountNumber: text };
const consentFields = {
  bankAccount: object(accountFields),
  company: optional(parseCompanyId),
  ssn: optional(anything),
};

/** `member` is undefined for a guest, and `consent` is the consent to change, if there is one. */
type Applicant = { member?: Member; consent?: Autogiro };

/** Throws if the applicant already has another Autogiro consent with the company, or is too young. */
function throwIfNotEligible(club: Club, ssn: string, { member, consent }: Applicant, companyId: number) {
  // A guest may be a member who isn't logged in, and is recognised by the personal number.
  const existingMember =
    member ?? club.records.members.all().find((candidate) => ssn !== '' && isSamePersonalNumber(ssn, candidate.ssn));
  const otherConsents = getMemberConsents(club, 'AUTOGIRO', existingMember?.id).filter(({ id }) => id !== consent?.id);
  if (otherConsents.some(({ company }) => company.id === companyId))
    throwHttpError(409, 'DIRECT_DEBIT_ALREADY_REGISTERED');
  const facilityId = existingMember?.businessUnit.id;
  const birthDate = existingMember?.birthDate ?? parseBirthDate(club, ssn, facilityId);
  const { signAutogiroMinAge } = getSettings(club, facilityId);
  if (birthDate && ageOn(club.clock.today(), birthDate) < signAutogiroMinAge)
    throwHttpError(409, 'DIRECT_DEBIT_INSUFFICIENT_AGE');
}

/** Validates a request to create or change a Swedish direct debit consent (Autogiro), and returns the company and the
 * bank account to store. Without an `applicant`, the request comes from a guest. */
export function validateAutogiro(club: Club, body: unknown, applicant: Applicant = {}) {
  const { bankAccount, company: requestedCompanyId, ssn } = parseFields(body, consentFields);
  const { consent } = applicant;
  const companyId = requestedCompanyId ?? consent?.company.id ?? throwFieldError('company', 'FIELD_MANDATORY');
  const clearingNumber = removeSeparators(bankAccount.clearingNumber);
  const accountNumber = removeSeparators(bankAccount.accountNumber);
  if (!/^\d{4,5}$/.test(clearingNumber) || !/^\d{6,12}$/.test(accountNumber)) {
    // Reports the error under both names, because the pages of the app look for different ones.
    throwFieldErrors([
      { field: 'bankAccount', errorCode: 'BANKACCOUNT_INVALID' },
      { field: 'bankAccount.accountNumber', errorCode: 'BANKACCOUNT_INVALID' },
    ]);
  }
  throwIfNotEligible(club, typeof ssn === 'string' ? ssn : '', applicant, companyId);
  if (consent && isBankProcessing(consent)) throwHttpError(409, 'AUTOGIRO_INVALID_BGC_STATE');
  const { id, name } = club.records.companies.get(companyId);
  const bankName = lookUpBank(clearingNumber).bankName ?? '';
  return { company: { id, name }, bankAccount: { clearingNumber, accountNumber, bankName } };
}

/** Creates a member's consent to Swedish direct debit (Autogiro), and the document that the member has to sign. */
export function createAutogiro(club: Club, member: Member, body: unknown): Autogiro {
  const { consents } = club.records;
  const companyAndAccount = validateAutogiro(club, body, { member });
  const id = consents.nextId();
  const consent: Autogiro = {
    id,
    owner: member.id,
    kind: 'AUTOGIRO',
    payerNumber: `${member.id}${String(id).padStart(3, '0')}`,
    statuses: [{ code: 'PENDING_ADD' }, { code: 'CONTRACT_NOT_SIGNED' }],
    validActions: ['UPDATE'],
    customerHasSignedContract: false,
    ...companyAndAccount,
  };
  consents.add(consent);
  createSignatureCase(club, member.id, { directDebitConsentSe: id });
  return consent;
}

/** Changes the bank account of a consent. If the consent has been signed, the bank registers it again at midnight. */
export function changeAutogiro(club: Club, member: Member, consent: Autogiro, body: unknown): Autogiro {
  const unsignedStatuses = consent.statuses.filter(({ code }) => code === 'CONTRACT_NOT_SIGNED');
  return Object.assign(consent, validateAutogiro(club, body, { member, consent }), {
    statuses: [{ code: 'PENDING_MODIFY' }, ...unsignedStatuses],
  });
}
