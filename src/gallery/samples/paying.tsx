import { type ComponentProps, useState } from 'react';
import { OrderPaymentImmediacy, PaymentAlternative } from '@/foundation/config/enums';
import type { PaymentMethodType } from '@/foundation/models/records';
import { MSelectPaymentMethod } from '@/ui-kit/choices/MSelectPaymentMethod/MSelectPaymentMethod';
import { MPaymentErrorModal } from '@/ui-kit/dialogs/MPaymentErrorModal/MPaymentErrorModal';
import { MPersonalDetails } from '@/ui-kit/papers/MPersonalDetails/MPersonalDetails';
import { MTotalInfo } from '@/ui-kit/papers/MTotalInfo/MTotalInfo';
import type { Samples } from '../types';
import { OpenedByButton } from './OpenedByButton';

const offer = (...types: PaymentMethodType[]) => types.map((type, index) => ({ id: index + 1, type }));
const all = offer('SWISH', 'KLARNA', 'CARD_CREDIT', 'VIPPS', 'CUSTOMER_ACCOUNT');

function Payment({
  paymentMethods = all,
  ...rest
}: Omit<Partial<ComponentProps<typeof MSelectPaymentMethod>>, 'setSelectedPaymentMethod'>) {
  const [method, setMethod] = useState(paymentMethods[0]);
  const [immediacy, setImmediacy] = useState(OrderPaymentImmediacy.PAY_NOW);
  return (
    <MSelectPaymentMethod
      paymentMethods={paymentMethods}
      selectedPaymentMethod={method}
      setSelectedPaymentMethod={setMethod}
      paymentImmediacy={immediacy}
      onChangePaymentImmediacy={setImmediacy}
      {...rest}
    />
  );
}

const message = { title: 'Pay at the desk', body: 'Please come ten minutes early.' };

const failure = (title: string, props: ComponentProps<typeof MPaymentErrorModal> = {}) => ({
  title,
  Draw: () => (
    <OpenedByButton title={title}>
      {(isOpen, close) => (
        <MPaymentErrorModal isOpenModal={isOpen} onPressRetry={close} onCloseModal={close} {...props} />
      )}
    </OpenedByButton>
  ),
});

export const samples: Samples = {
  MSelectPaymentMethod: [
    { title: 'now', Draw: () => <Payment /> },
    { title: 'by card only', Draw: () => <Payment paymentMethods={offer('CARD_DEBIT')} /> },
    {
      title: 'now or later',
      Draw: () => <Payment paymentAlternative={PaymentAlternative.PAY_OR_CONFIRM} orderConfirmationMessage={message} />,
    },
    {
      title: 'later only',
      Draw: () => (
        <Payment
          paymentAlternative={PaymentAlternative.CONFIRM}
          paymentImmediacy={OrderPaymentImmediacy.PAY_LATER}
          orderConfirmationMessage={{ title: '', body: message.body }}
        />
      ),
    },
  ],
  MTotalInfo: [
    { title: 'today', Draw: () => <MTotalInfo total="450 kr" /> },
    { title: 'today and in all', Draw: () => <MTotalInfo total="299 kr" totalCost="3588 kr" /> },
    {
      title: 'in another currency, too',
      Draw: () => (
        <MTotalInfo
          total="30 EUR"
          totalInAlternativePrice="(226.04 HRK)"
          totalCost="360 EUR"
          totalCostInAlternativePrice="(2712.42 HRK)"
          defaultCurrencyCode="EUR"
        />
      ),
    },
  ],
  MPersonalDetails: [
    {
      title: 'a member',
      Draw: () => (
        <MPersonalDetails
          name="Anna Otter"
          phone="+46 701740605"
          address="Medborgarplatsen 25 118 26 Stockholm Sweden"
          email="anna@otter.test"
          customerNumber={4711}
        />
      ),
    },
  ],
  MPaymentErrorModal: [failure('Payment failed'), failure('Without another try', { enableRetry: false })],
};
