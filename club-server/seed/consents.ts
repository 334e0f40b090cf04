/*
 * Creates the payment consents of the members and the documents that still wait for a signature.
 * The two lists are linked by id: signature case 2 names consent 3, which is pending because its
 * contract is not signed. Both records have the same owner, 1002, and must keep it.
 */
import type { PaymentConsent, StoredSignatureCase } from '../records';
import type { Calendar } from './calendar';

const sweden = { id: 1, name: 'Merry Otter Sweden' };

/**
 * There is at least one consent of each kind, and each kind has its own fields. The card expires
 * seven months from now, so it is valid whenever the records are created.
 */
export const createConsents = ({ inMonths }: Calendar): PaymentConsent[] => [
  {
    id: 1,
    owner: 1001,
    kind: 'AUTOGIRO',
    company: sweden,
    payerNumber: '1001001',
    statuses: [{ code: 'REGISTERED_AT_BCG' }],
    validActions: ['UPDATE'],
    bankAccount: { clearingNumber: '8327', accountNumber: '1234567', bankName: 'Piggy Bank' },
    customerHasSignedContract: true,
  },
  {
    id: 2,
    owner: 1001,
    kind: 'CARD',
    cardNumber: '**** **** **** 1001',
    issuingNetwork: 'VISA',
    expirationDay: inMonths(7),
    company: sweden,
    businessUnit: { id: 1 },
  },
  {
    id: 3,
    owner: 1002,
    kind: 'AUTOGIRO',
    company: sweden,
    payerNumber: '1002001',
    statuses: [{ code: 'PENDING_ADD' }, { code: 'CONTRACT_NOT_SIGNED' }],
    validActions: ['UPDATE'],
    bankAccount: { clearingNumber: '5001', accountNumber: '7654321', bankName: 'Acorn Savings' },
    customerHasSignedContract: false,
  },
  {
    id: 4,
    owner: 1004,
    kind: 'AVTALEGIRO',
    company: { id: 4, name: 'Merry Otter Norway' },
    kid: '1004004',
    status: { code: 'CANCELED' },
  },
  { id: 5, owner: 1005, kind: 'PBS', company: { id: 3, name: 'Merry Otter Denmark' } },
];

/** The documents that Bo still has to sign: the contract of a subscription and an Autogiro consent. */
export const createSignatureCases = (): StoredSignatureCase[] => [
  { id: 1, owner: 1002, signed: false, documentUrl: '/pages/signing/1', subscription: 9311 },
  { id: 2, owner: 1002, signed: false, documentUrl: '/pages/signing/2', directDebitConsentSe: 3 },
];
