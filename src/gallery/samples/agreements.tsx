/*
 * Samples of the components for agreements, consents and direct debit, which the gallery loads as
 * one folder. Where a sample should react to presses, a small wrapper component holds the state
 * that a screen would hold in the app, and hands the value and its setter to the component. The
 * wrappers pass on further props, so that one wrapper can serve several samples, such as a clear,
 * a ticked and a wrong one. Samples without such a need render the component directly with fixed
 * props.
 */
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

/**
 * Builds a complete sample from a title and the props of the summary. The props are checked
 * against the component's own type, so a sample with an unknown status doesn't compile. The
 * summary has no state here: what is expanded or shown depends on the props alone.
 */
const summarySample = (title: string, props: ComponentProps<typeof MGenericDirectDebitOrCardConsentSummary>) => ({
  title,
  Preview: () => (
    <View style={{ backgroundColor: black[500], paddingHorizontal: 29, paddingVertical: 24 }}>
      <MGenericDirectDebitOrCardConsentSummary {...props} />
    </View>
  ),
});

/**
 * For callbacks that a sample has to pass but that lead nowhere in the gallery, such as links.
 */
const noop = () => undefined;

/**
 * Shows the form together with the values it reports, so that you can see below it what a screen
 * would get to submit. The props of a sample are spread last and therefore win over the fixed
 * ones.
 */
function StatefulUpdateForm(props: { clearingFieldErrorMessage?: string; showBankName?: boolean }) {
  // Holds text rather than the values themselves. It starts with the same words that a report
  // without values sets, so the line reads the same before the first report.
  const [submittableValues, setSubmittableValues] = useState('nothing to submit');
  return (
    <View>
      <MUpdateAutogiroConsentForm
        initialClearingNumber="8327"
        initialAccountNumber="934 123 456"
        initialBankName="Södermalms Sparbank"
        onUpdateClearingNumber={noop}
        onChangeSubmittableValues={(values) =>
          setSubmittableValues(values ? JSON.stringify(values) : 'nothing to submit')
        }
        {...props}
      />
      <MText type="secondaryXsMedium" color={gray[400]} title={submittableValues} />
    </View>
  );
}

/**
 * `checked` is taken out of the props under another name and serves as the initial state alone. If
 * it stayed in `otherProps`, the spread below would overwrite the state, and the box could not be
 * changed. A later change of the prop has no effect.
 */
function StatefulCheckboxReadMore({
  checked: isInitiallyChecked,
  ...otherProps
}: ComponentProps<typeof MCheckboxReadMore>) {
  const [checked, setChecked] = useState(isInitiallyChecked);
  // The title stands before the spread, so it is a default that a sample can replace, as the long
  // one does.
  return <MCheckboxReadMore title="Offers by e-mail" checked={checked} isCheckedBox={setChecked} {...otherProps} />;
}

const longText = 'I would like to receive offers, invitations and news from the club and its partners by text message';

const parentText = 'Terms for members who train at several clubs, and for their companions';

/**
 * Works like the wrapper above. `touched` and `error` come from the sample and stay as they are,
 * so ticking the box doesn't take them away.
 */
function StatefulTermCheckBox({ checked: isInitiallyChecked, ...otherProps }: ComponentProps<typeof MTermCheckBox>) {
  const [checked, setChecked] = useState(isInitiallyChecked);
  return <MTermCheckBox title="Terms and conditions" checked={checked} isCheckedBox={setChecked} {...otherProps} />;
}

function StatefulParentalConsent({
  checked: isInitiallyChecked,
  ...otherProps
}: ComponentProps<typeof MParentalConsentCheckBox>) {
  // The samples below leave `checked` out, so the state is undefined until the component reports a
  // change.
  const [checked, setChecked] = useState(isInitiallyChecked);
  return (
    <MParentalConsentCheckBox title="Parental consent" checked={checked} isCheckedBox={setChecked} {...otherProps} />
  );
}

/**
 * The state can change in two ways: through the bar's own setter, and through the link. Instead of
 * opening the terms, the link ticks the box, as if the member had accepted them there. Pressing it
 * again leaves the box ticked.
 */
function StatefulTermsBar({
  title = 'Read and accept terms',
  touchableTitle,
}: {
  title?: string;
  touchableTitle?: string;
}) {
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

function StatefulTermsAndConditions() {
  // The two values start out different, so that one sample shows a clear and a ticked box side by
  // side.
  const [hasConsent, setHasConsent] = useState(false);
  const [hasAccepted, setHasAccepted] = useState(true);
  // The handlers ignore what the component may pass and flip the value of the latest render
  // instead.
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

/**
 * Unlike in the wrappers above, `checked` defaults to false, so the item gets a boolean from the
 * first render on. The sample without a box doesn't use this wrapper, because it must pass neither
 * a value nor a setter.
 */
function StatefulConsentsItem({
  checked: isInitiallyChecked = false,
  ...otherProps
}: ComponentProps<typeof MAgreementsConsentsItem>) {
  const [checked, setChecked] = useState(isInitiallyChecked);
  return <MAgreementsConsentsItem label="Offers by e-mail" checked={checked} setChecked={setChecked} {...otherProps} />;
}

/**
 * The section doesn't get a fixed value but the state and its setter, so that it can open and
 * close the form for the card details itself.
 */
function StatefulCardSection() {
  const [isOpen, setIsOpen] = useState(false);
  return <MCardSConsentsSection openCardDetailsForm={isOpen} setOpenCardDetailsForm={setIsOpen} />;
}

/**
 * The keys are the names that the gallery shows, links to and filters by. Within one component,
 * the titles must differ, because the gallery uses them as React keys. It renders `Preview` as a
 * component, not as a plain function call, so a preview may use hooks.
 */
export const samples: Samples = {
  AgreementNote: [
    {
      title: 'with the way to the agreement',
      Preview: () => (
        <AgreementNote
          title="Your agreement waits"
          description="Sign it before your first visit."
          linkText="Sign now"
          onPressLink={noop}
        />
      ),
    },
  ],
  ChangeAccountButton: [
    {
      title: 'unfolds when pressed',
      // A named function instead of an arrow function, because it uses state: lint rules for hooks
      // recognise a component by its capitalised name.
      Preview: function Preview() {
        const [isExpanded, setIsExpanded] = useState(false);
        return <ChangeAccountButton title="SEB" isExpanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} />;
      },
    },
  ],
  ConsentRow: [
    {
      title: 'in a form',
      // The row gets the setter itself, so it has to call it with the new value, not just announce
      // a press.
      Preview: function Preview() {
        const [checked, setChecked] = useState(false);
        return (
          <ConsentRow
            title="News by text message"
            checked={checked}
            isCheckedBox={setChecked}
            readMore={noop}
            checkboxTestID="news"
          />
        );
      },
    },
    {
      title: 'missing',
      // Has no state and no setter: the message is there from the start and stays, whatever is
      // pressed.
      Preview: () => (
        <ConsentRow
          title="Terms"
          hasBackground
          readMore={noop}
          message="Please accept the terms"
          checkboxTestID="terms"
        />
      ),
    },
  ],
  MAgreementsConsentsItem: [
    { title: 'without a box', Preview: () => <MAgreementsConsentsItem label="Terms and conditions" /> },
    { title: 'clear', Preview: () => <StatefulConsentsItem /> },
    { title: 'ticked, long', Preview: () => <StatefulConsentsItem checked label={parentText} /> },
    { title: 'clear, disabled', Preview: () => <StatefulConsentsItem disabled /> },
  ],
  MAvtalegiroNote: [{ title: 'plain', Preview: () => <MAvtalegiroNote onPressLink={noop} /> }],
  MCardConsentsForm: [{ title: 'as it comes', Preview: () => <MCardConsentsForm /> }],
  MCardSConsentsSection: [{ title: 'closed', Preview: StatefulCardSection }],
  MCheckboxReadMore: [
    { title: 'clear', Preview: () => <StatefulCheckboxReadMore /> },
    { title: 'ticked, long', Preview: () => <StatefulCheckboxReadMore checked title={longText} /> },
    { title: 'disabled', Preview: () => <StatefulCheckboxReadMore disabled /> },
    { title: 'wrong', Preview: () => <StatefulCheckboxReadMore error="Please accept terms and conditions" /> },
  ],
  MGenericDirectDebitOrCardConsentSummary: [
    summarySample('Autogiro', {
      type: 'DIRECT_DEBIT_SE',
      directDebitSEStatuses: ['REGISTERED_AT_BCG', 'PENDING_MODIFY', 'ERROR_RECEIVED_FROM_BGC', 'CONTRACT_NOT_SIGNED'],
      accountNumber: '8327-934123456',
      company: 'Kobalune Södermalm AB',
      payerNumber: '1002345',
      showDropDown: true,
      dropDownPlaceholder: 'Manage account',
    }),
    summarySample('Avtalegiro', {
      type: 'DIRECT_DEBIT_NO',
      directDebitNOStatus: 'Active',
      kid: '2345676',
      vat: '987654321',
    }),
    summarySample('PBS', { type: 'DIRECT_DEBIT_DK', company: 'Kobalune København' }),
    summarySample('a card', {
      type: 'CARD_CONSENT',
      cardNumber: '**** **** **** 4242',
      cardType: 'VISA',
      validThrough: '31 Dec 2028',
      company: 'Kobalune Södermalm AB',
      showChangeAccountDetailsButton: true,
      showChangeAccountDetailsButtonIcon: false,
      showWarningForCardConsent: true,
    }),
    summarySample('expanded', {
      type: 'DIRECT_DEBIT_DK',
      showChangeAccountDetailsButton: true,
      changeAccountDetailsButtonExpanded: true,
    }),
  ],
  MParentalConsentCheckBox: [
    { title: 'clear', Preview: () => <StatefulParentalConsent /> },
    { title: 'wrong', Preview: () => <StatefulParentalConsent touched error="Parental consent is required" /> },
  ],
  MSignSignatureSection: [
    { title: 'plain', Preview: () => <MSignSignatureSection onPressLink={noop} /> },
    { title: 'with its heading', Preview: () => <MSignSignatureSection showTitle onPressLink={noop} /> },
  ],
  MTermCheckBox: [
    { title: 'clear', Preview: () => <StatefulTermCheckBox /> },
    { title: 'ticked, long', Preview: () => <StatefulTermCheckBox checked title={parentText} /> },
    { title: 'wrong', Preview: () => <StatefulTermCheckBox touched error="Please accept terms and conditions" /> },
  ],
  MTermsAndConditions: [
    { title: 'both needed', Preview: StatefulTermsAndConditions },
    { title: 'none needed', Preview: () => <MTermsAndConditions /> },
  ],
  MTermsAndConditionsBar: [
    { title: 'with a link beside it', Preview: () => <StatefulTermsBar /> },
    { title: 'long', Preview: () => <StatefulTermsBar title={parentText} /> },
    {
      title: 'ending in a link',
      // The text is split in two: `title` is the plain part, and `touchableTitle` the part to
      // press. The other samples leave the second one undefined.
      Preview: () => <StatefulTermsBar title="I have read and accept" touchableTitle="the subscription terms" />,
    },
  ],
  MUpdateAutogiroConsentForm: [
    { title: 'plain', Preview: () => <StatefulUpdateForm /> },
    {
      title: 'a message, no bank',
      // The bank's name is still passed by the wrapper; `showBankName` is what differs from the
      // plain sample, along with the message.
      Preview: () => <StatefulUpdateForm clearingFieldErrorMessage="No bank" showBankName={false} />,
    },
  ],
};
