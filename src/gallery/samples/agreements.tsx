import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { defaultDarkTheme } from '@/foundation/config/theme';
import { MAvtalegiroNote } from '@/ui-kit/agreements/MAvtalegiroNote/MAvtalegiroNote';
import { MGenericDirectDebitOrCardConsentSummary } from '@/ui-kit/agreements/MGenericDirectDebitOrCardConsentSummary/MGenericDirectDebitOrCardConsentSummary';
import { MSignSignatureSection } from '@/ui-kit/agreements/MSignSignatureSection/MSignSignatureSection';
import { MUpdateAutogiroConsentForm } from '@/ui-kit/agreements/MUpdateAutogiroConsentForm/MUpdateAutogiroConsentForm';
import { MText } from '@/ui-kit/text/MText/MText';
import { MWarningMsgDisplay } from '@/ui-kit/text/MWarningMsgDisplay/MWarningMsgDisplay';
import type { Samples } from '../types';

const press = () => undefined;
const { black, gray } = defaultDarkTheme.colors;

function UpdateForm(props: { clearingFieldErrorMessage?: string; showBankName?: boolean }) {
  const [report, setReport] = useState('nothing to submit');
  return (
    <View>
      <MUpdateAutogiroConsentForm
        initialClearingNumber="8327"
        initialAccountNumber="934 123 456"
        initialBankName="Södermalms Sparbank"
        onUpdateClearingNumber={press}
        onChangeSubmittableValues={(values) => setReport(values ? JSON.stringify(values) : 'nothing to submit')}
        {...props}
      />
      <MText type="secondaryXsMedium" color={gray[400]} title={report} />
    </View>
  );
}

const summary = (title: string, props: ComponentProps<typeof MGenericDirectDebitOrCardConsentSummary>) => ({
  title,
  Draw: () => (
    <View style={{ backgroundColor: black[500], paddingHorizontal: 29, paddingVertical: 24 }}>
      <MGenericDirectDebitOrCardConsentSummary {...props} />
    </View>
  ),
});

export const samples: Samples = {
  MGenericDirectDebitOrCardConsentSummary: [
    summary('Autogiro', {
      type: 'DIRECT_DEBIT_SE',
      directDebitSEStatuses: ['REGISTERED_AT_BCG', 'PENDING_MODIFY', 'ERROR_RECEIVED_FROM_BGC', 'CONTRACT_NOT_SIGNED'],
      accountNumber: '8327-934123456',
      company: 'Kobalune Södermalm AB',
      payerNumber: '1002345',
      showDropDown: true,
      dropDownPlaceholder: 'Manage account',
    }),
    summary('Avtalegiro', { type: 'DIRECT_DEBIT_NO', directDebitNOStatus: 'Active', kid: '2345676', vat: '987654321' }),
    summary('PBS', { type: 'DIRECT_DEBIT_DK', company: 'Kobalune København' }),
    summary('a card', {
      type: 'CARD_CONSENT',
      cardNumber: '**** **** **** 4242',
      cardType: 'VISA',
      validThrough: '31 Dec 2028',
      company: 'Kobalune Södermalm AB',
      showChangeAccountDetailsButton: true,
      showChangeAccountDetailsButtonIcon: false,
      showWarningForCardConsent: true,
    }),
    summary('expanded', {
      type: 'DIRECT_DEBIT_DK',
      showChangeAccountDetailsButton: true,
      changeAccountDetailsButtonExpanded: true,
    }),
  ],
  MAvtalegiroNote: [{ title: 'plain', Draw: () => <MAvtalegiroNote onPressLink={press} /> }],
  MSignSignatureSection: [
    { title: 'plain', Draw: () => <MSignSignatureSection onPressLink={press} /> },
    { title: 'with its heading', Draw: () => <MSignSignatureSection showTitle onPressLink={press} /> },
  ],
  MWarningMsgDisplay: [
    {
      title: 'plain',
      Draw: () => (
        <View style={{ marginHorizontal: 13 }}>
          <MWarningMsgDisplay
            message="You need to make a payment in our pay service to create or update a card consent."
            secondaryMessage="Note that the card you provide in the next step will be used for future payments."
          />
        </View>
      ),
    },
  ],
  MUpdateAutogiroConsentForm: [
    { title: 'plain', Draw: () => <UpdateForm /> },
    {
      title: 'a message, no bank',
      Draw: () => <UpdateForm clearingFieldErrorMessage="No bank" showBankName={false} />,
    },
  ],
};
