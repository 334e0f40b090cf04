import type { Tokens } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import type { Member } from '../records';
import { isPasswordTooOld } from './passwords';
import { sendLetter } from './sendEmail';
import { settingsAt } from './settings';

const demoPassword = 'Sunny-Day-7';

function memberNamed({ records }: Club, username: string): Member | undefined {
  const wanted = username.trim().toLowerCase();
  return records.members.all().find(({ email, customerNumber }) => {
    return wanted !== '' && [email.toLowerCase(), customerNumber].includes(wanted);
  });
}

function refusePassword(club: Club, member: Member): never {
  const { enablePasswordPolicies, customerMaxWrongLoginAttempts } = settingsAt(club, member.businessUnit.id);
  if (!enablePasswordPolicies) refuse(401, 'USER_CREDENTIALS_ARE_INVALID', { wrongLoginAttempts: 0 });
  member.wrongLogins += 1;
  if (member.wrongLogins >= customerMaxWrongLoginAttempts) refuse(401, 'USER_ACCOUNT_IS_LOCKED');
  refuse(401, 'USER_CREDENTIALS_ARE_INVALID', { wrongLoginAttempts: member.wrongLogins });
}

function isLocked(club: Club, { businessUnit, wrongLogins }: Member) {
  const { enablePasswordPolicies, customerMaxWrongLoginAttempts } = settingsAt(club, businessUnit.id);
  return enablePasswordPolicies && wrongLogins >= customerMaxWrongLoginAttempts;
}

export function logIn(club: Club, username: string, password: string): Tokens {
  const member = memberNamed(club, username);
  if (!member) refuse(401, 'USER_CREDENTIALS_ARE_INVALID', { wrongLoginAttempts: 0 });
  if (isLocked(club, member)) refuse(401, 'USER_ACCOUNT_IS_LOCKED');
  if (password === '' || password !== member.password) refusePassword(club, member);
  if (isPasswordTooOld(club, member)) refuse(401, 'USER_CREDENTIALS_HAVE_EXPIRED');
  member.wrongLogins = 0;
  return club.tokens.handOut(member.id);
}

/** Does at once what the member would do with the letter. */
export function resetPassword(club: Club, email: string) {
  const member = memberNamed(club, email);
  if (!member) return;
  sendLetter(club, member.email, 'PASSWORD_RESET', 'Your new password');
  Object.assign(member, {
    password: demoPassword,
    wrongLogins: 0,
    lastPasswordChangedTime: club.clock.instant(),
  });
}
