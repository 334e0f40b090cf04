/*
 * Lists gallery entries for the agreement controls, grouped under the control's name. The controls
 * take their ticked or open state from outside, so small wrappers hold it in useState and hand
 * down both value and setter; a press goes through the setter, re-renders the wrapper and comes
 * back as a new prop. Entries without a wrapper draw a control with no state behind it.
 */
import { type ComponentProps, useState } from 'react';
import { MAgreementsConsentsItem } from '@/ui-kit/agreements/MAgreementsConsentsItem/MAgreementsConsentsItem';
import { MCardConsentsForm } from '@/ui-kit/agreements/MCardConsentsForm/MCardConsentsForm';
import { MCardSConsentsSection } from '@/ui-kit/agreements/MCardSConsentsSection/MCardSConsentsSection';
import { MParentalConsentCheckBox } from '@/ui-kit/agreements/MParentalConsentCheckBox/MParentalConsentCheckBox';
import { MTermCheckBox } from '@/ui-kit/agreements/MTermCheckBox/MTermCheckBox';
import { MTermsAndConditions } from '@/ui-kit/agreements/MTermsAndConditions/MTermsAndConditions';
import { MTermsAndConditionsBar } from '@/ui-kit/agreements/MTermsAndConditionsBar/MTermsAndConditionsBar';
import type { Samples } from '../types';

const longText = 'Terms for members who train at several clubs, and for their companions';

/**
 * The checked prop is taken out under the name start and only seeds the state. Left in the spread,
 * it would override the state and the box would stay as first given. The rest is spread last, so
 * an entry can replace the title, as the long one does.
 */
function Terms({ checked: start, ...terms }: ComponentProps<typeof MTermCheckBox>) {
  const [checked, setChecked] = useState(start);
  return <MTermCheckBox title="Terms and conditions" checked={checked} isCheckedBox={setChecked} {...terms} />;
}

/**
 * Works as Terms does: with no checked prop the state begins as undefined, and it becomes a
 * boolean only once the control calls the setter.
 */
function Guardian({ checked: start, ...consent }: ComponentProps<typeof MParentalConsentCheckBox>) {
  const [checked, setChecked] = useState(start);
  return <MParentalConsentCheckBox title="Parental consent" checked={checked} isCheckedBox={setChecked} {...consent} />;
}

function Bar({ title = 'Read and accept terms', touchableTitle }: { title?: string; touchableTitle?: string }) {
  // Two routes change this flag: the control's own setter, and the read-more press, which sets
  // true and so never clears a tick.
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
  // One flag starts false and the other true, so both looks stand side by side. The callbacks take
  // no value from the control; each inverts the flag of the current render.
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

/**
 * Unlike in Terms, start falls back to false, so the control gets a boolean from the first render
 * on.
 */
function Agreement({ checked: start = false, ...agreement }: ComponentProps<typeof MAgreementsConsentsItem>) {
  const [checked, setChecked] = useState(start);
  return <MAgreementsConsentsItem label="Offers by e-mail" checked={checked} setChecked={setChecked} {...agreement} />;
}

function CardSection() {
  const [isOpen, setIsOpen] = useState(false);
  return <MCardSConsentsSection openCardDetailsForm={isOpen} setOpenCardDetailsForm={setIsOpen} />;
}

export const samples: Samples = {
  MTermCheckBox: [
    { title: 'clear', Draw: () => <Terms /> },
    { title: 'ticked, long', Draw: () => <Terms checked title={longText} /> },
    { title: 'wrong', Draw: () => <Terms touched error="Please accept terms and conditions" /> },
  ],
  MParentalConsentCheckBox: [
    { title: 'clear', Draw: () => <Guardian /> },
    { title: 'wrong', Draw: () => <Guardian touched error="Parental consent is required" /> },
  ],
  MTermsAndConditionsBar: [
    { title: 'with a link beside it', Draw: () => <Bar /> },
    { title: 'long', Draw: () => <Bar title={longText} /> },
    {
      title: 'ending in a link',
      Draw: () => <Bar title="I have read and accept" touchableTitle="the subscription terms" />,
    },
  ],
  MTermsAndConditions: [
    { title: 'both needed', Draw: Conditions },
    { title: 'none needed', Draw: () => <MTermsAndConditions /> },
  ],
  MAgreementsConsentsItem: [
    { title: 'without a box', Draw: () => <MAgreementsConsentsItem label="Terms and conditions" /> },
    { title: 'clear', Draw: () => <Agreement /> },
    { title: 'ticked, long', Draw: () => <Agreement checked label={longText} /> },
    { title: 'clear, disabled', Draw: () => <Agreement disabled /> },
  ],
  MCardConsentsForm: [{ title: 'as it comes', Draw: () => <MCardConsentsForm /> }],
  MCardSConsentsSection: [{ title: 'closed', Draw: CardSection }],
};
