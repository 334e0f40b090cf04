import { useAppSelector } from '@/foundation/store/hooks';
import { MCustomer } from '@/ui-kit/receipts/MCustomer/MCustomer';
import { getAddress, getName, getPhoneNumber } from '@/ui-kit/rules/customerTexts';

/** Shows the customer of a receipt. This is always the logged-in member, because members can't see other people's
 * receipts. */
export function ReceiptCustomer() {
  const profile = useAppSelector((state) => state.customer.customerProfile);
  return profile ? (
    <MCustomer
      name={getName(profile) || '-'}
      customerNumber={profile.customerNumber || '-'}
      email={profile.email || '-'}
      mobileNumber={getPhoneNumber(profile.mobilePhone) || '-'}
      address={getAddress(profile.shippingAddress) || '-'}
    />
  ) : null;
}
