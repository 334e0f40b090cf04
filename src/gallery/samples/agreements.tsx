import { useState } from 'react';
import { View } from 'react-native';
import { defaultDarkTheme } from '@/foundation/config/theme';
import { MAvtalegiroNote } from '@/ui-kit/MAvtalegiroNote/MAvtalegiroNote';
import { MSignSignatureSection } from '@/ui-kit/MSignSignatureSection/MSignSignatureSection';
import { MText } from '@/ui-kit/MText/MText';
import { MUpdateAutogiroConsentForm } from '@/ui-kit/MUpdateAutogiroConsentForm/MUpdateAutogiroConsentForm';
import { MWarningMsgDisplay } from '@/ui-kit/MWarningMsgDisplay/MWarningMsgDisplay';
import type { Samples } from '../types';

const press = () => undefined;
const { gray } = defaultDarkTheme.colors;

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

export const samples: Samples = {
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
