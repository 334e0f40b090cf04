/*
 * Shows the buyer's name, phone number, address and email as texts.
 */
import type { CustomerProfile } from '@/foundation/models/records';
import { MPersonalDetails } from '@/ui-kit/receipts/MPersonalDetails/MPersonalDetails';
import { getAddress, getName, getPhoneNumber } from '@/ui-kit/rules/customerTexts';

/**
 * Allows null and missing fields, so a partly filled profile is accepted; a missing email becomes
 * an empty string.
 */
export type Buyer = Partial<
  Pick<CustomerProfile, 'firstName' | 'lastName' | 'mobilePhone' | 'shippingAddress' | 'email'>
> | null;

export function BuyerDetails({ buyer }: { buyer: Buyer }) {
  return (
    <MPersonalDetails
      name={getName(buyer)}
      phone={getPhoneNumber(buyer?.mobilePhone)}
      address={getAddress(buyer?.shippingAddress)}
      email={buyer?.email ?? ''}
    />
  );
}
