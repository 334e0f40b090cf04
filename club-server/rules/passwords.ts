import type { Club } from '../core/club';
import type { FieldErrorCode } from '../core/errorCodes';
import { DAY } from '../core/time';
import type { Member } from '../records';
import type { Settings } from '../seed/settings';
import { settingsAt } from './settings';

export function isPasswordTooOld(club: Club, member: Member) {
  const { enablePasswordPolicies, customerPasswordLifetimeValue } = settingsAt(club, member.businessUnit.id);
  const age = club.clock.now() - Date.parse(member.lastPasswordChangedTime);
  return enablePasswordPolicies && age > customerPasswordLifetimeValue * DAY;
}

const kindsOfCharacter = [/[A-ZÅÄÖÆØ]/, /[a-zåäöæø]/, /\d/, /[/()=?\-_+{}.[\]]/];
const lengthWithoutPolicies = 6;

/** What is wrong with a new password, if anything. */
export function wrongPasswordCode(
  password: string,
  { enablePasswordPolicies, customerPasswordMinimumLength }: Settings,
  owner: { names: (string | undefined)[]; number?: string },
): FieldErrorCode | undefined {
  if (!enablePasswordPolicies) return password.length < lengthWithoutPolicies ? 'PASSWORD_INVALID' : undefined;
  const holds = (text = '') => text !== '' && password.toLowerCase().includes(text.toLowerCase());
  if (password.length < customerPasswordMinimumLength) return 'INVALID_PASSWORD_MINIMUM_LENGTH';
  if (kindsOfCharacter.filter((kind) => kind.test(password)).length < 3) {
    return 'PASSWORD_SHOULD_CONTAIN_AT_LEAST_3_OUT_OF_UPPER_CASE_LETTER_LOWER_CASE_LETTER_NUMBER_OR_SPECIAL_CHARACTER';
  }
  if (owner.names.some(holds)) return 'PASSWORD_SHOULD_NOT_CONTAIN_CUSTOMER_NAME';
  return holds(owner.number) ? 'PASSWORD_SHOULD_NOT_CONTAIN_CUSTOMER_NUMBER' : undefined;
}
