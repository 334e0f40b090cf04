import { PayerFields } from '@/features/commerce/payment/PayerFields';
import { MSignSignatureSection } from '@/ui-kit/agreements/MSignSignatureSection/MSignSignatureSection';
import type { Confirmation } from './useConfirm';

/** The link to a contract that still has to be signed, and the choice of a payment method. */
export function PaymentSection({ contract, payer }: Pick<Confirmation, 'contract' | 'payer'>) {
  return (
    <>
      {contract.isUnsigned && <MSignSignatureSection paddingTop={0} onPressLink={contract.open} />}
      <PayerFields payer={payer} />
    </>
  );
}
