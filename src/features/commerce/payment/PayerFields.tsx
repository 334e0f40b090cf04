import type { ComponentProps } from 'react';
import { MSelectPaymentMethod } from '@/ui-kit/choices/MSelectPaymentMethod/MSelectPaymentMethod';
import { MPhoneNumber } from '@/ui-kit/fields/MPhoneNumber/MPhoneNumber';
import type { Payer } from './usePayer';

type Choice = ComponentProps<typeof MSelectPaymentMethod>;
type Props = { payer: Payer } & Omit<Choice, 'paymentMethods' | 'selectedPaymentMethod' | 'setSelectedPaymentMethod'>;

/** Nothing, where nothing has to be chosen. The rest of the props say when the order may be paid. */
export function PayerFields({ payer, ...whenToPay }: Props) {
  return (
    <>
      <MSelectPaymentMethod
        {...whenToPay}
        paymentMethods={payer.methods}
        selectedPaymentMethod={payer.method}
        setSelectedPaymentMethod={payer.chooseMethod}
      />
      {payer.phone && <MPhoneNumber {...payer.phone} />}
    </>
  );
}
