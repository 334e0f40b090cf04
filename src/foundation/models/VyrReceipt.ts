/*
 * Wraps a receipt and its payments, mainly to find the value card that paid.
 */
import { createModelHook, IdentifiedModel } from './RecordModel';
import type { ReceiptData } from './records';

class PaymentItem extends IdentifiedModel<ReceiptData['payments'][number]> {
  getPaymentMethod = () => this.record.paymentMethod || '';
  getValueCardId = () => this.record.valueCard?.id || 0;
  /**
   * Relies on `getValueCardId` returning 0 for a payment without a card.
   */
  isValueCard = () => this.getValueCardId() !== 0;
}

export class VyrReceipt extends IdentifiedModel<ReceiptData> {
  /**
   * Creates new models on each call, so don't compare them by identity.
   */
  getPayments = () => (this.record.payments ?? []).map((payment) => new PaymentItem(payment));
  getFirstValueCardPayment = () => this.getPayments().find((payment) => payment.isValueCard()) ?? null;
}

export const useMemoizedReceipt = createModelHook(VyrReceipt);
