import type { SignatureCase } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { StoredSignatureCase } from '../records';

/** What the member signs: a subscription's contract or an Autogiro consent. */
type SignatureSubject = Pick<SignatureCase, 'order' | 'subscription' | 'directDebitConsentSe'>;

export function createSignatureCase({ records }: Club, owner: number, subject: SignatureSubject): StoredSignatureCase {
  const id = records.signatureCases.nextId();
  return records.signatureCases.add({ id, owner, signed: false, documentUrl: `/pages/signing/${id}`, ...subject });
}

/** Returns the contracts of an order, including those that already belong to a subscription. */
export const getOrderContracts = ({ records }: Club, orderId: number): StoredSignatureCase[] =>
  records.signatureCases.where(({ order }) => order?.id === orderId);

/** Marks a document as signed, and updates the subscription or the consent that was waiting for the signature. */
export function signDocument({ records }: Club, signatureCase: StoredSignatureCase) {
  signatureCase.signed = true;
  const subscription = records.subscriptions.find(signatureCase.subscription);
  const consent = records.consents.find(signatureCase.directDebitConsentSe);
  if (subscription) subscription.actions = subscription.actions.filter((action) => action !== 'SIGN_CONTRACT');
  if (consent?.kind === 'AUTOGIRO') {
    consent.statuses = consent.statuses.filter(({ code }) => code !== 'CONTRACT_NOT_SIGNED');
    consent.customerHasSignedContract = true;
  }
}
