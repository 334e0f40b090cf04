import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import type { AnyConsent } from '../records';

type Kind = AnyConsent['kind'];
type ConsentOf<K extends Kind> = Extract<AnyConsent, { kind: K }>;

const isOfKind =
  <K extends Kind>(kind: K) =>
  (consent: AnyConsent): consent is ConsentOf<K> =>
    consent.kind === kind;

export const consentsOf = <K extends Kind>({ records }: Club, kind: K, member: number | undefined): ConsentOf<K>[] =>
  records.consents
    .all()
    .filter(isOfKind(kind))
    .filter(({ owner }) => owner === member);

/** One of another kind is as good as none. */
export function consentNamed<K extends Kind>({ records }: Club, kind: K, id: number): ConsentOf<K> {
  const consent = records.consents.get(id);
  return isOfKind(kind)(consent) ? consent : refuse(404, 'ID_NOT_FOUND');
}
