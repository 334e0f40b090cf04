import { useAppSelector } from '@/foundation/store/hooks';
import { MCustomer } from '@/ui-kit/receipts/MCustomer/MCustomer';
import { getAddress, getName, getPhoneNumber } from '@/ui-kit/rules/customerTexts';

/** Members see receipts of their own only. */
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
