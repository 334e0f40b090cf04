import type { ComponentProps } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { defaultDarkTheme } from '@/foundation/config/theme';
import { AgreementNote } from '@/ui-kit/agreements/AgreementNote/AgreementNote';
import { ChangeAccountButton } from '@/ui-kit/agreements/ChangeAccountButton/ChangeAccountButton';
import { ConsentRow } from '@/ui-kit/agreements/ConsentRow/ConsentRow';
import { MAgreementsConsentsItem } from '@/ui-kit/agreements/MAgreementsConsentsItem/MAgreementsConsentsItem';
import { MAvtalegiroNote } from '@/ui-kit/agreements/MAvtalegiroNote/MAvtalegiroNote';
import { MCardConsentsForm } from '@/ui-kit/agreements/MCardConsentsForm/MCardConsentsForm';
import { MCardSConsentsSection } from '@/ui-kit/agreements/MCardSConsentsSection/MCardSConsentsSection';
import { MCheckboxReadMore } from '@/ui-kit/agreements/MCheckboxReadMore/MCheckboxReadMore';
import { MGenericDirectDebitOrCardConsentSummary } from '@/ui-kit/agreements/MGenericDirectDebitOrCardConsentSummary/MGenericDirectDebitOrCardConsentSummary';
import { MParentalConsentCheckBox } from '@/ui-kit/agreements/MParentalConsentCheckBox/MParentalConsentCheckBox';
import { MSignSignatureSection } from '@/ui-kit/agreements/MSignSignatureSection/MSignSignatureSection';
import { MTermCheckBox } from '@/ui-kit/agreements/MTermCheckBox/MTermCheckBox';
import { MTermsAndConditions } from '@/ui-kit/agreements/MTermsAndConditions/MTermsAndConditions';
import { MTermsAndConditionsBar } from '@/ui-kit/agreements/MTermsAndConditionsBar/MTermsAndConditionsBar';
import { MUpdateAutogiroConsentForm } from '@/ui-kit/agreements/MUpdateAutogiroConsentForm/MUpdateAutogiroConsentForm';
import { MText } from '@/ui-kit/text/MText/MText';
import type { Samples } from '../types';

const { black, gray } = defaultDarkTheme.colors;

const summary = (title: string, props: ComponentProps<typeof MGenericDirectDebitOrCardConsentSummary>) => ({
  title,
  Draw: () => (
    <View style={{ backgroundColor: black[500], paddingHorizontal: 29, paddingVertical: 24 }}>
      <MGenericDirectDebitOrCardConsentSummary {...props} />
    </View>
  ),
});

const press = () => undefined;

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

function Consent({ checked: start, ...consent }: ComponentProps<typeof MCheckboxReadMore>) {
  const [checked, setChecked] = useState(start);
  return <MCheckboxReadMore title="Offers by e-mail" checked={checked} isCheckedBox={setChecked} {...consent} />;
}

const longText = 'I would like to receive offers, invitations and news from the club and its partners by text message';

const parentText = 'Terms for members who train at several clubs, and for their companions';

function Terms({ checked: start, ...terms }: ComponentProps<typeof MTermCheckBox>) {
  const [checked, setChecked] = useState(start);
  return <MTermCheckBox title="Terms and conditions" checked={checked} isCheckedBox={setChecked} {...terms} />;
}

function Guardian({ checked: start, ...consent }: ComponentProps<typeof MParentalConsentCheckBox>) {
  const [checked, setChecked] = useState(start);
  return <MParentalConsentCheckBox title="Parental consent" checked={checked} isCheckedBox={setChecked} {...consent} />;
}

function Bar({ title = 'Read and accept terms', touchableTitle }: { title?: string; touchableTitle?: string }) {
  const [checked, setChecked] = useState(false);
  return (
    <MTermsAndConditionsBar
      title={title}
      touchableTitle={touchableTitle}
      checked={checked}
      setChecked={setChecked}
      onPressReadMore={() => setChecked(true)}
    />
  );
}

function Conditions() {
  const [hasConsent, setHasConsent] = useState(false);
  const [hasAccepted, setHasAccepted] = useState(true);
  return (
    <MTermsAndConditions
      needParentalConsent
      needAcceptRegistrationTerms
      acceptedParentalConsent={hasConsent}
      acceptedRegistrationTerms={hasAccepted}
      onCheckParentalConsent={() => setHasConsent(!hasConsent)}
      onCheckRegistrationTerms={() => setHasAccepted(!hasAccepted)}
    />
  );
}

function Agreement({ checked: start = false, ...agreement }: ComponentProps<typeof MAgreementsConsentsItem>) {
  const [checked, setChecked] = useState(start);
  return <MAgreementsConsentsItem label="Offers by e-mail" checked={checked} setChecked={setChecked} {...agreement} />;
}

function CardSection() {
  const [isOpen, setIsOpen] = useState(false);
  return <MCardSConsentsSection openCardDetailsForm={isOpen} setOpenCardDetailsForm={setIsOpen} />;
}

export const samples: Samples = {
  AgreementNote: [
    {
      title: 'with the way to the agreement',
      Draw: () => (
        <AgreementNote
          title="Your agreement waits"
          description="Sign it before your first visit."
          linkText="Sign now"
          onPressLink={press}
        />
      ),
    },
  ],
  ChangeAccountButton: [
    {
      title: 'unfolds when pressed',
      Draw: function Draw() {
        const [isExpanded, setIsExpanded] = useState(false);
        return <ChangeAccountButton title="SEB" isExpanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} />;
      },
    },
  ],
  ConsentRow: [
    {
      title: 'in a form',
      Draw: function Draw() {
        const [checked, setChecked] = useState(false);
        return (
          <ConsentRow
            title="News by text message"
            checked={checked}
            isCheckedBox={setChecked}
            readMore={press}
            boxTestID="news"
          />
        );
      },
    },
    {
      title: 'missing',
      Draw: () => (
        <ConsentRow title="Terms" hasBand readMore={press} message="Please accept the terms" boxTestID="terms" />
      ),
    },
  ],
  MAgreementsConsentsItem: [
    { title: 'without a box', Draw: () => <MAgreementsConsentsItem label="Terms and conditions" /> },
    { title: 'clear', Draw: () => <Agreement /> },
    { title: 'ticked, long', Draw: () => <Agreement checked label={parentText} /> },
    { title: 'clear, disabled', Draw: () => <Agreement disabled /> },
  ],
  MAvtalegiroNote: [{ title: 'plain', Draw: () => <MAvtalegiroNote onPressLink={press} /> }],
  MCardConsentsForm: [{ title: 'as it comes', Draw: () => <MCardConsentsForm /> }],
  MCardSConsentsSection: [{ title: 'closed', Draw: CardSection }],
  MCheckboxReadMore: [
    { title: 'clear', Draw: () => <Consent /> },
    { title: 'ticked, long', Draw: () => <Consent checked title={longText} /> },
    { title: 'disabled', Draw: () => <Consent disabled /> },
    { title: 'wrong', Draw: () => <Consent error="Please accept terms and conditions" /> },
  ],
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
  MParentalConsentCheckBox: [
    { title: 'clear', Draw: () => <Guardian /> },
    { title: 'wrong', Draw: () => <Guardian touched error="Parental consent is required" /> },
  ],
  MSignSignatureSection: [
    { title: 'plain', Draw: () => <MSignSignatureSection onPressLink={press} /> },
    { title: 'with its heading', Draw: () => <MSignSignatureSection showTitle onPressLink={press} /> },
  ],
  MTermCheckBox: [
    { title: 'clear', Draw: () => <Terms /> },
    { title: 'ticked, long', Draw: () => <Terms checked title={parentText} /> },
    { title: 'wrong', Draw: () => <Terms touched error="Please accept terms and conditions" /> },
  ],
  MTermsAndConditions: [
    { title: 'both needed', Draw: Conditions },
    { title: 'none needed', Draw: () => <MTermsAndConditions /> },
  ],
  MTermsAndConditionsBar: [
    { title: 'with a link beside it', Draw: () => <Bar /> },
    { title: 'long', Draw: () => <Bar title={parentText} /> },
    {
      title: 'ending in a link',
      Draw: () => <Bar title="I have read and accept" touchableTitle="the subscription terms" />,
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
