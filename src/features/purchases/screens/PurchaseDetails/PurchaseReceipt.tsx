import type { ReceiptData } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { Detail } from '@/ui-kit/papers/DetailsSection/Detail';
import { DetailRow } from '@/ui-kit/papers/DetailsSection/DetailRow';
import { DetailsSection } from '@/ui-kit/papers/DetailsSection/DetailsSection';
import { MCustomer } from '@/ui-kit/papers/MCustomer/MCustomer';
import { MSellerDetails } from '@/ui-kit/papers/MSellerDetails/MSellerDetails';
import { getAddress, getName, getPhoneNumber } from '@/ui-kit/rules/customerTexts';
import { getSeller } from '@/ui-kit/rules/getSeller';
import { ReceiptProducts } from '../../components/ReceiptProducts/ReceiptProducts';
import { ReceiptSums } from '../../components/ReceiptSums/ReceiptSums';

export function PurchaseReceipt({ receipt }: { receipt: ReceiptData }) {
  const { t } = useTranslation('transactions');
  const { getLocaleDate } = useDateTimeHelper();
  const { sellerDetails: seller } = receipt;
  return (
    <>
      <DetailsSection heading={t('receiptDetails')}>
        <DetailRow>
          <Detail label={t('receiptNumber')} value={String(receipt.number)} />
          <Detail label={t('receiptDate')} value={getLocaleDate(receipt.created)} />
        </DetailRow>
      </DetailsSection>
      <MSellerDetails
        seller={getSeller(seller)}
        vatNumber={seller?.organizationNumber || '-'}
        email={seller?.email || '-'}
        phoneNumber={getPhoneNumber(seller?.phoneNumber) || '-'}
      />
      <Customer />
      <ReceiptProducts items={receipt.items} />
      <ReceiptSums receipt={receipt} />
    </>
  );
}

function Customer() {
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
