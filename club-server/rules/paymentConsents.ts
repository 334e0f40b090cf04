/*
 * Finds payment consents of a single kind, either all that a member owns or one by its id. Both
 * ways narrow the union type with the same type guard.
 */
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import type { PaymentConsent } from '../records';

type Kind = PaymentConsent['kind'];
type ConsentOf<K extends Kind> = Extract<PaymentConsent, { kind: K }>;

const isOfKind =
  <K extends Kind>(kind: K) =>
  (consent: PaymentConsent): consent is ConsentOf<K> =>
    consent.kind === kind;

export const getMemberConsents = <K extends Kind>(
  { records }: Club,
  kind: K,
  memberId: number | undefined,
): ConsentOf<K>[] =>
  records.consents
    .all()
    .filter(isOfKind(kind))
    .filter(({ owner }) => owner === memberId);

/** Throws a 404 error if no consent of this kind has the id. */
export function getConsent<K extends Kind>({ records }: Club, kind: K, id: number): ConsentOf<K> {
  // All kinds share one collection, so an id may lead to a consent of another kind.
  const consent = records.consents.get(id);
  return isOfKind(kind)(consent) ? consent : throwHttpError(404, 'ID_NOT_FOUND');
}
