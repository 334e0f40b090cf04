/*
 * Lists the payment methods together with the ids of the facilities that accept them.
 */
import type { StoredPaymentMethod } from '../records';

/**
 * A type can occur under several ids, such as CARD_CREDIT as 14, 22 and 41, so only the id
 * identifies a method.
 */
export const createPaymentMethods = (): StoredPaymentMethod[] => [
  { id: 11, type: 'SWISH', soldAt: [1, 2, 3, 4] },
  { id: 12, type: 'KLARNA', soldAt: [1, 3, 4] },
  { id: 13, type: 'CARD_DEBIT', soldAt: [1, 3, 4] },
  { id: 14, type: 'CARD_CREDIT', soldAt: [1, 3, 4] },
  { id: 15, type: 'CUSTOMER_ACCOUNT', soldAt: [1, 3, 4] }, // not for the orders of guests
  { id: 21, type: 'VIPPS', soldAt: [6, 7] },
  { id: 22, type: 'CARD_CREDIT', soldAt: [6, 7] },
  { id: 31, type: 'CARD_DEBIT', soldAt: [5] },
  { id: 32, type: 'BANK', soldAt: [5] },
  { id: 41, type: 'CARD_CREDIT', soldAt: [8] },
];
