import type { ComponentProps } from 'react';
import { MSelectPaymentMethod } from '@/ui-kit/choices/MSelectPaymentMethod/MSelectPaymentMethod';
import { MPhoneNumber } from '@/ui-kit/fields/MPhoneNumber/MPhoneNumber';
import type { Payer } from './usePayer';

type MethodProps = ComponentProps<typeof MSelectPaymentMethod>;
type Props = { payer: Payer } & Omit<
  MethodProps,
  'paymentMethods' | 'selectedPaymentMethod' | 'setSelectedPaymentMethod'
>;

/** The payment method and, if the method needs it, the payer's phone number. The other props are for orders that the
 * member is allowed to pay for later. */
export function PayerFields({ payer, ...timingProps }: Props) {
  return (
    <>
      <MSelectPaymentMethod
        {...timingProps}
        paymentMethods={payer.methods}
        selectedPaymentMethod={payer.method}
        setSelectedPaymentMethod={payer.chooseMethod}
      />
      {payer.phone && <MPhoneNumber {...payer.phone} />}
    </>
  );
}
