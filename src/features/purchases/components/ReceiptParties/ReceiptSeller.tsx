/*
 * Shows who issued a receipt, taken from its `sellerDetails`.
 */
import type { ReceiptData } from '@/foundation/models/records';
import { MSellerDetails } from '@/ui-kit/receipts/MSellerDetails/MSellerDetails';
import { getPhoneNumber } from '@/ui-kit/rules/customerTexts';
import { getSeller } from '@/ui-kit/rules/getSeller';

export function ReceiptSeller({ receipt: { sellerDetails: seller } }: { receipt: ReceiptData }) {
  // `||` replaces empty texts as well as absent ones, so a receipt without seller details still
  // shows four dashes.
  return (
    <MSellerDetails
      seller={getSeller(seller) || '-'}
      vatNumber={seller?.organizationNumber || '-'}
      email={seller?.email || '-'}
      phoneNumber={getPhoneNumber(seller?.phoneNumber) || '-'}
    />
  );
}
