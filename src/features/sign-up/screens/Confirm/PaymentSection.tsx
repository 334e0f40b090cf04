import { MSignSignatureSection } from '@/ui-kit/agreements/MSignSignatureSection/MSignSignatureSection';
import { MSelectPaymentMethod } from '@/ui-kit/choices/MSelectPaymentMethod/MSelectPaymentMethod';
import { MPhoneNumber } from '@/ui-kit/fields/MPhoneNumber/MPhoneNumber';
import type { Confirming } from './useConfirm';

/** The contract to sign, if there is one, and how the order is paid. */
export function PaymentSection({ contract, payment }: Pick<Confirming, 'contract' | 'payment'>) {
  const { payer } = payment;
  return (
    <>
      {contract.isUnsigned && <MSignSignatureSection paddingHorizontal={0} onPressLink={contract.open} />}
      <MSelectPaymentMethod
        paymentMethods={payment.methods}
        selectedPaymentMethod={payment.method}
        setSelectedPaymentMethod={payment.setMethod}
      />
      {payment.needsPhone && (
        <MPhoneNumber
          phoneNumber={payer.phoneNumberForPayment}
          onChangePhoneNumber={payer.setPhoneNumberForPayment}
          countryCode={payer.selectedCountryCode}
          onChangeCountryCode={payer.setSelectedCountryCode}
          errorMessage={payer.phoneNumberValidationError}
        />
      )}
    </>
  );
}
