import type { Member } from '../records';
import { isPasswordTooOld } from '../rules/passwords';
import { refuse } from './httpErrors';
import type { Access, Request } from './router';

function tokenOf({ headers }: Request) {
  return headers.authorization?.replace(/^Bearer\s*/i, '').trim();
}

function holderOf(request: Request, token: string): Member {
  const { club } = request;
  const member = club.records.members.find(club.tokens.holder(token)) ?? refuse(401);
  if (isPasswordTooOld(club, member)) refuse(401, 'USER_PASSWORD_HAS_EXPIRED_ACCESS_TOKEN_NO_LONGER_VALID');
  return member;
}

/** The members whose data a request asks for: in its address, its query or its body. */
function namedMembers({ params, query, body }: Request): number[] {
  const { customer } = Object(body);
  const named = [params.customer, query.customer, customer?.id ?? customer];
  return named.filter((id) => id !== undefined && id !== null && id !== '').map(Number);
}

/** The token is never looked at. */
export const open: Access<undefined> = () => undefined;

/** Only with a member's token, and only for that member's own data. */
export const own: Access<Member> = (request) => {
  const member = holderOf(request, tokenOf(request) || refuse(401));
  if (namedMembers(request).some((id) => id !== member.id)) refuse(403);
  return member;
};

/** Guests may ask too, but not in a member's name. */
export const guestOrOwn: Access<Member | undefined> = (request) =>
  tokenOf(request) || namedMembers(request).length ? own(request) : undefined;
