/*
 * Validates the data of a member, both for registration and for later changes. The body is first
 * parsed into optional fields, and then a table of checks runs on the result. A check sees the
 * submitted data together with the stored member, so that a partial update can fall back on stored
 * values. The checks report error codes instead of throwing, and validateMemberData gathers these
 * into one error. Nothing here writes to the member.
 */
import type { Club } from '../core/club';
import type { FieldErrorCode } from '../core/errorCodes';
import { type FieldError, throwFieldErrors } from '../core/httpErrors';
import { anything, flag, number, object, optional, parseFields, text } from '../core/parseFields';
import { ageOn, isDay } from '../core/time';
import type { Member } from '../records';
import { getPasswordError } from './passwords';
import { getPersonalNumberError, isSamePersonalNumber } from './personalNumbers';
import { getSettings } from './settings';

/**
 * Every field but `consents` is optional at this stage, because an update may send just a few. The
 * checks below decide which ones are mandatory.
 */
const memberFields = {
  customerType: optional(number),
  businessUnit: optional(number),
  firstName: optional(text),
  lastName: optional(text),
  email: optional(text),
  ssn: optional(text),
  birthDate: optional(text),
  sex: optional(text),
  mobilePhone: optional(object({ number: text, countryCode: number })),
  shippingAddress: optional(
    object({ street: text, careOf: optional(text), postalCode: text, city: text, country: text }),
  ),
  acceptedRegistrationTerms: optional(text),
  acceptedBookingTerms: optional(flag),
  haveParentalConsent: optional(flag),
  password: optional(text),
  oldPassword: optional(text),
  allowMassSendMail: optional(flag),
  allowMassSendEmail: optional(flag),
  allowMassSendSms: optional(flag),
  consents: anything,
};
export type MemberData = ReturnType<typeof parseMemberData>;
const parseMemberData = (body: unknown) => parseFields(body, memberFields);

/** `member` is undefined if the data is for a new member. */
type CheckContext = { club: Club; member?: Member; facilityId?: number };
type FieldCheck = (data: MemberData, context: CheckContext) => FieldErrorCode | false | undefined;

const isBlank = (value = '') => value.trim() === '';
/** The app also sends "-" for a missing birth date. */
export const isEmptyDate = (date?: string) => !date || date === '-';

/**
 * Compares by identity, so `member` must be the stored record itself. A copy would clash with its
 * own email address. For a new member, all records are compared.
 */
const isUsedByOtherMember = ({ club, member }: CheckContext, hasSameValue: (other: Member) => boolean) =>
  club.records.members.all().some((other) => other !== member && hasSameValue(other));

/** Each check returns the error code of the first problem with a field, or a falsy value. */
const fieldChecks: { [Field in keyof MemberData]?: FieldCheck } = {
  // An omitted name falls back to the stored one, but an empty string doesn't, so an update can't
  // blank the name.
  firstName: ({ firstName }, { member }) => isBlank(firstName ?? member?.firstName) && 'FIELD_MANDATORY',
  lastName: ({ lastName }, { member }) => isBlank(lastName ?? member?.lastName) && 'FIELD_MANDATORY',
  email: ({ email }, context) => {
    const newEmail = (email ?? context.member?.email ?? '').trim().toLowerCase();
    if (!newEmail) return 'FIELD_MANDATORY';
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(newEmail)) return 'EMAIL_INVALID';
    return isUsedByOtherMember(context, (other) => other.email.toLowerCase() === newEmail) && 'EMAIL_ALREADY_EXISTS';
  },
  // The number is optional. It is compared with other members' numbers only if it has no error of
  // its own.
  ssn: ({ ssn = '' }, context) =>
    ssn !== '' &&
    (getPersonalNumberError(context.club, ssn, context.facilityId) ??
      (isUsedByOtherMember(context, (other) => isSamePersonalNumber(ssn, other.ssn)) && 'SSN_ALREADY_EXISTS')),
  birthDate: ({ birthDate = '' }, { club, facilityId }) => {
    if (isEmptyDate(birthDate)) return false;
    if (!isDay(birthDate)) return 'DATE_INVALID';
    const { registerCustomerMinAge } = getSettings(club, facilityId);
    // An age equal to the minimum is accepted.
    return ageOn(club.clock.today(), birthDate) < registerCustomerMinAge && 'DATE_AGE_TOO_YOUNG';
  },
  // Rejects spaces and a plus sign too, since the country code is a separate field. An empty
  // number passes.
  mobilePhone: ({ mobilePhone }) => /\D/.test(mobilePhone?.number ?? '') && 'PHONENUMBER_INVALID',
  acceptedRegistrationTerms: ({ acceptedRegistrationTerms }, { member }) =>
    !member && !acceptedRegistrationTerms && 'FIELD_MANDATORY',
  // Checks the password against the new names if they are sent, otherwise against the stored ones.
  password: ({ password = '', firstName, lastName }, { club, member, facilityId }) =>
    password !== '' &&
    getPasswordError(password, getSettings(club, facilityId), {
      names: [firstName ?? member?.firstName, lastName ?? member?.lastName],
      customerNumber: member?.customerNumber,
    }),
  // An existing member who sets a new password must also send the current one. Leaving it out
  // counts as wrong.
  oldPassword: ({ password, oldPassword }, { member }) =>
    Boolean(member && password && oldPassword !== member.password) && 'PASSWORD_INVALID',
};

/** Parses and validates the data of a new or existing member. Throws the errors of all fields together, so that a form
 * can mark every invalid field. */
export function validateMemberData(club: Club, body: unknown, member?: Member): MemberData {
  const data = parseMemberData(body);
  // A newly chosen facility takes precedence, so its settings apply rather than those of the
  // current one.
  const facilityId = data.businessUnit ?? member?.businessUnit.id;
  const minAge = getSettings(club, facilityId).registerCustomerMinAge;
  // Goes through the checks, not the submitted fields, so that a missing mandatory field is
  // noticed too.
  const errors = Object.entries(fieldChecks).flatMap(([field, check]): FieldError[] => {
    const errorCode = check(data, { club, member, facilityId });
    if (!errorCode) return [];
    return [{ field, errorCode, ...(errorCode === 'DATE_AGE_TOO_YOUNG' && { minAge }) }];
  });
  if (errors.length) throwFieldErrors(errors);
  return data;
}
