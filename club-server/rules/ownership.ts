import type { Collection } from '../core/collection';
import { throwHttpError } from '../core/httpErrors';
import type { Member } from '../records';

/** Returns the record, or throws if it doesn't belong to the member: `requireOwnRecord(member, devices.get(id))`. */
export function requireOwnRecord<OwnedRecord extends { owner: number | null }>(
  member: Member,
  record: OwnedRecord,
): OwnedRecord {
  return record.owner === member.id ? record : throwHttpError(403);
}

export const getOwnRecords = <OwnedRecord extends { id: number; owner: number | null }>(
  member: Member,
  collection: Collection<OwnedRecord>,
) => collection.where(({ owner }) => owner === member.id);

/** Throws if a record belongs to somebody else. Anybody may use a record without an owner, such as a guest's order. */
export function throwIfNotOwner(member: Member | undefined, ownerId: number | null | undefined) {
  if (ownerId && ownerId !== member?.id) throwHttpError(member ? 403 : 401);
}
