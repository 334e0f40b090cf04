/*
 * Collects samples of the steps around a payment: choosing a method, the totals, the payer's
 * details, the error dialog and a PDF. The method chooser is wrapped so that the method and the
 * choice between now and later live in state, while props from a sample can still override them.
 * The error dialog opens from a button, and the PDF is written out below as text and passed on
 * inside a `data:` URL.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { OrderPaymentImmediacy, PaymentAlternative } from '@/foundation/config/enums';
import type { PaymentMethodType } from '@/foundation/models/records';
import { MSelectPaymentMethod } from '@/ui-kit/choices/MSelectPaymentMethod/MSelectPaymentMethod';
import { MPaymentErrorModal } from '@/ui-kit/dialogs/MPaymentErrorModal/MPaymentErrorModal';
import { MPDFView } from '@/ui-kit/papers/MPDFView/MPDFView';
import { MPersonalDetails } from '@/ui-kit/papers/MPersonalDetails/MPersonalDetails';
import { MTotalInfo } from '@/ui-kit/papers/MTotalInfo/MTotalInfo';
import type { Samples } from '../types';
import { OpenedByButton } from './OpenedByButton';

/**
 * Numbers the given types from 1 in the order given: `offer('CARD_DEBIT')` returns `[{ id: 1,
 * type: 'CARD_DEBIT' }]`. The ids are unique within one call only.
 */
const offer = (...types: PaymentMethodType[]) => types.map((type, index) => ({ id: index + 1, type }));
const all = offer('SWISH', 'KLARNA', 'CARD_CREDIT', 'VIPPS', 'CUSTOMER_ACCOUNT');

/**
 * Wraps the chooser with its state. `rest` is spread last, so a sample can override what the state
 * supplies; the setter is left out of the type, so that a sample cannot cut the selection off from
 * its state.
 */
function Payment({
  paymentMethods = all,
  ...rest
}: Omit<Partial<ComponentProps<typeof MSelectPaymentMethod>>, 'setSelectedPaymentMethod'>) {
  // The first method starts out selected; for an empty list this would be undefined.
  const [method, setMethod] = useState(paymentMethods[0]);
  // Starts at paying now. The sample for later only passes its own `paymentImmediacy`, which wins
  // over this state, so a change of the state has no effect on the value shown there.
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

/**
 * Makes one sample of the error dialog, using the title for both the sample and the button that
 * opens it. `props` come after the defaults, so `{ enableRetry: false }` is added to them, and a
 * handler given there would replace `close`.
 */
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

/** The least that makes a document: one page with one line. */
const drawing = 'BT /F1 24 Tf 20 90 Td (Invoice 7002) Tj ET';
/**
 * Objects refer to each other by number: 1 leads to 2, 2 to the page in 3, and 3 to the content in
 * 4 and the font in 5. `/F1` has to be the same name in `drawing` and in the resources of the
 * page. The stream length is counted from `drawing`, 42 here; it is in bytes, which equals the
 * number of characters only while the text is plain ASCII.
 */
const documentText = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 200]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>endobj
4 0 obj<</Length ${drawing.length}>>stream
${drawing}
endstream endobj
5 0 obj<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>endobj
trailer<</Root 1 0 R>>`;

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
      // Fixes the immediacy to match the alternative, and reuses the body of `message` under a
      // title of its own.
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
  MPDFView: [
    {
      title: 'a page',
      // `btoa` throws on characters above U+00FF, so the document text has to stay within Latin-1.
      // The frame gives the viewer a height of 260.
      Draw: () => (
        <View style={{ height: 260 }}>
          <MPDFView url={`data:application/pdf;base64,${btoa(documentText)}`} />
        </View>
      ),
    },
  ],
};
