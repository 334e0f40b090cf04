import { type ConsentProps, ConsentRow } from '../ConsentRow/ConsentRow';

export type TermCheckBoxProps = ConsentProps & {
  /** Disables only the link. The checkbox can still be ticked. */
  disabled?: boolean;
  error?: string | null;
  /** The error is hidden until this is true. */
  touched?: boolean;
};

export function MTermCheckBox({ disabled, error, touched, ...consentProps }: TermCheckBoxProps) {
  return (
    <ConsentRow
      {...consentProps}
      field="termsAndConditions"
      isLinkDisabled={disabled} // the checkbox can still be ticked
      message={touched ? error : null}
      checkboxTestID="terms_checkbox"
    />
  );
}
