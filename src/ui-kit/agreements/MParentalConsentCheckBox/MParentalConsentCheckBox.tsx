import { ConsentRow } from '../ConsentRow/ConsentRow';
import type { TermCheckBoxProps } from '../MTermCheckBox/MTermCheckBox';

export function MParentalConsentCheckBox({ disabled, error, touched, ...consent }: TermCheckBoxProps) {
  return (
    <ConsentRow
      {...consent}
      field="legalGuardian"
      isLinkDisabled={disabled}
      hasBand
      message={touched ? error : null}
      boxTestID="parent_consent_checkbox"
    />
  );
}
