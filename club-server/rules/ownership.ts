import type { Collection } from '../core/collection';
import { refuse } from '../core/httpErrors';
import type { Member } from '../records';

/** Hands a record on to the member whose it is: `ownedBy(member, devices.get(id))`. */
export function ownedBy<Kept extends { owner: number | null }>(member: Member, record: Kept): Kept {
  return record.owner === member.id ? record : refuse(403);
}

/** All of a kind that the member has: `recordsOf(member, devices)`. */
export const recordsOf = <Kept extends { id: number; owner: number | null }>(member: Member, all: Collection<Kept>) =>
  all.where(({ owner }) => owner === member.id);

/** What nobody owns is open to everyone. */
export function refuseForeign(member: Member | undefined, owner: number | null | undefined) {
  if (owner && owner !== member?.id) refuse(member ? 403 : 401);
}
