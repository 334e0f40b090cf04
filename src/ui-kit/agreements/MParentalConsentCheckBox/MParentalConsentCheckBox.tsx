/*
 * Ties the consent row to the form field `legalGuardian`.
 */
import { ConsentRow } from '../ConsentRow/ConsentRow';
import type { TermCheckBoxProps } from '../MTermCheckBox/MTermCheckBox';

/**
 * An error stays hidden until `touched` is set, so an untouched field shows no message.
 */
export function MParentalConsentCheckBox({ disabled, error, touched, ...consentProps }: TermCheckBoxProps) {
  return (
    <ConsentRow
      {...consentProps}
      field="legalGuardian"
      isLinkDisabled={disabled} // the checkbox can still be ticked
      hasBackground
      message={touched ? error : null}
      checkboxTestID="parent_consent_checkbox"
    />
  );
}
