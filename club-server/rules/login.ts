import type { Tokens } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import type { Member } from '../records';
import { isPasswordExpired } from './passwords';
import { sendEmail } from './sendEmail';
import { getSettings } from './settings';

const demoPassword = 'Sunny-Day-7';

/** Finds a member by email address or customer number. */
function findMemberByUsername({ records }: Club, username: string): Member | undefined {
  const normalizedUsername = username.trim().toLowerCase();
  if (!normalizedUsername) return undefined; // an empty string would match any deleted member
  return records.members
    .all()
    .find(({ email, customerNumber }) => [email.toLowerCase(), customerNumber].includes(normalizedUsername));
}

/** Throws the error for a wrong password. If the facility has password policies, also counts the attempt, and locks the
 * account after too many. */
function countWrongLoginAndThrow(club: Club, member: Member): never {
  const { enablePasswordPolicies, customerMaxWrongLoginAttempts } = getSettings(club, member.businessUnit.id);
  if (!enablePasswordPolicies) throwHttpError(401, 'USER_CREDENTIALS_ARE_INVALID', { wrongLoginAttempts: 0 });
  member.wrongLogins += 1;
  if (member.wrongLogins >= customerMaxWrongLoginAttempts) throwHttpError(401, 'USER_ACCOUNT_IS_LOCKED');
  throwHttpError(401, 'USER_CREDENTIALS_ARE_INVALID', { wrongLoginAttempts: member.wrongLogins });
}

function isAccountLocked(club: Club, { businessUnit, wrongLogins }: Member) {
  const { enablePasswordPolicies, customerMaxWrongLoginAttempts } = getSettings(club, businessUnit.id);
  return enablePasswordPolicies && wrongLogins >= customerMaxWrongLoginAttempts;
}

export function logIn(club: Club, username: string, password: string): Tokens {
  const member = findMemberByUsername(club, username);
  if (!member) throwHttpError(401, 'USER_CREDENTIALS_ARE_INVALID', { wrongLoginAttempts: 0 });
  if (isAccountLocked(club, member)) throwHttpError(401, 'USER_ACCOUNT_IS_LOCKED');
  if (password === '' || password !== member.password) countWrongLoginAndThrow(club, member);
  if (isPasswordExpired(club, member)) throwHttpError(401, 'USER_CREDENTIALS_HAVE_EXPIRED');
  member.wrongLogins = 0;
  return club.tokens.issue(member.id);
}

/** Sets the demo password at once, as if the member had followed the link in the email. */
export function resetPassword(club: Club, email: string) {
  const member = findMemberByUsername(club, email);
  if (!member) return;
  sendEmail(club, member.email, 'PASSWORD_RESET', 'Your new password');
  Object.assign(member, {
    password: demoPassword,
    wrongLogins: 0,
    lastPasswordChangedTime: club.clock.instant(),
  });
}
