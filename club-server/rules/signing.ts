import type { SignatureCase } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { StoredSignatureCase } from '../records';

type Document = Pick<SignatureCase, 'order' | 'subscription' | 'directDebitConsentSe'>;

export function openSignatureCase({ records }: Club, owner: number, document: Document): StoredSignatureCase {
  const id = records.signatureCases.nextId();
  return records.signatureCases.add({ id, owner, signed: false, documentUrl: `/pages/signing/${id}`, ...document });
}

/** The contracts of an order, those included that belong to a subscription by now. */
export const contractsOf = ({ records }: Club, orderId: number): StoredSignatureCase[] =>
  records.signatureCases.where(({ order }) => order?.id === orderId);

/** Whatever waited for the signature goes on. */
export function sign({ records }: Club, signatureCase: StoredSignatureCase) {
  signatureCase.signed = true;
  const subscription = records.subscriptions.find(signatureCase.subscription);
  const consent = records.consents.find(signatureCase.directDebitConsentSe);
  if (subscription) subscription.actions = subscription.actions.filter((action) => action !== 'SIGN_CONTRACT');
  if (consent?.kind === 'AUTOGIRO') {
    consent.statuses = consent.statuses.filter(({ code }) => code !== 'CONTRACT_NOT_SIGNED');
    consent.customerHasSignedContract = true;
  }
}
