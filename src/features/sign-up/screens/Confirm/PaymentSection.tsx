import { PayerFields } from '@/features/commerce/payment/PayerFields';
import { MSignSignatureSection } from '@/ui-kit/agreements/MSignSignatureSection/MSignSignatureSection';
import type { Confirming } from './useConfirm';

/** The contract to sign, if there is one, and how the order is paid. */
export function PaymentSection({ contract, payment }: Pick<Confirming, 'contract' | 'payment'>) {
  return (
    <>
      {contract.isUnsigned && <MSignSignatureSection paddingTop={0} onPressLink={contract.open} />}
      <PayerFields payer={payment} />
    </>
  );
}
