/*
 * Wraps a customer's profile, and treats booking terms as not accepted if the record doesn't say
 * so.
 */
import { createModelHook, IdentifiedModel } from './RecordModel';
import type { CustomerProfile } from './records';

export class VyrCustomer extends IdentifiedModel<CustomerProfile> {
  hasAcceptedBookingTerms = () => this.record.acceptedBookingTerms || false;
}

export const useMemoizedCustomer = createModelHook(VyrCustomer);
