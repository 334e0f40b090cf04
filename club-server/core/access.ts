import type { Member } from '../records';
import { isPasswordExpired } from '../rules/passwords';
import { throwHttpError } from './httpErrors';
import type { AccessCheck, RouteRequest } from './router';

function getToken({ headers }: RouteRequest) {
  return headers.authorization?.replace(/^Bearer\s*/i, '').trim();
}

/** Throws if the token is invalid or the member's password has expired. */
function getMemberByToken(request: RouteRequest, token: string): Member {
  const { club } = request;
  const member = club.records.members.find(club.tokens.findMemberId(token)) ?? throwHttpError(401);
  if (isPasswordExpired(club, member)) throwHttpError(401, 'USER_PASSWORD_HAS_EXPIRED_ACCESS_TOKEN_NO_LONGER_VALID');
  return member;
}

/** Returns the ids of the members named in the request's path, query or body. */
function getRequestedMemberIds({ params, query, body }: RouteRequest): number[] {
  const { customer } = Object(body);
  const ids = [params.customer, query.customer, customer?.id ?? customer];
  return ids.filter((id) => id !== undefined && id !== null && id !== '').map(Number);
}

/** Lets anybody use a route, and ignores their token. */
export const noLogin: AccessCheck<undefined> = () => undefined;

/** Lets only logged-in members use a route, and only with their own customer id. */
export const loginRequired: AccessCheck<Member> = (request) => {
  const member = getMemberByToken(request, getToken(request) || throwHttpError(401));
  if (getRequestedMemberIds(request).some((id) => id !== member.id)) throwHttpError(403);
  return member;
};

/** Lets guests and members use a route. If a request has a token or a customer id, `loginRequired` checks it. */
export const loginOptional: AccessCheck<Member | undefined> = (request) =>
  getToken(request) || getRequestedMemberIds(request).length ? loginRequired(request) : undefined;
