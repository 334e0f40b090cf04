import { type ConsentProps, ConsentRow } from '../ConsentRow/ConsentRow';

export type TermCheckBoxProps = ConsentProps & {
  /** Turns the link off; the box can still be ticked. */
  disabled?: boolean;
  error?: string | null;
  touched?: boolean;
};

export function MTermCheckBox({ disabled, error, touched, ...consent }: TermCheckBoxProps) {
  return (
    <ConsentRow
      {...consent}
      field="termsAndConditions"
      isLinkDisabled={disabled}
      message={touched ? error : null}
      boxTestID="terms_checkbox"
    />
  );
}
