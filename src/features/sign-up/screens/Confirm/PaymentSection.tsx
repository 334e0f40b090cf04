/*
 * Shows the link to the contract above the payer fields while the contract is unsigned; pressing
 * it also lifts the block that an unread contract puts on Confirm.
 */
import { PayerFields } from '@/features/commerce/payment/PayerFields';
import { MSignSignatureSection } from '@/ui-kit/agreements/MSignSignatureSection/MSignSignatureSection';
import type { Confirmation } from './useConfirm';

export function PaymentSection({ contract, payer }: Pick<Confirmation, 'contract' | 'payer'>) {
  return (
    <>
      {contract.isUnsigned && <MSignSignatureSection paddingTop={0} onPressLink={contract.open} />}
      <PayerFields payer={payer} />
    </>
  );
}
