import { type ConsentProps, ConsentRow } from '../ConsentRow/ConsentRow';

type Props = ConsentProps & { consentTypeId?: number; disabled?: boolean; error?: string | null };

/** The checkbox for one of the club's consents. Its form field is named after the type of the consent. */
export function MCheckboxReadMore({ consentTypeId, disabled, error, ...consentProps }: Props) {
  return (
    <ConsentRow
      {...consentProps}
      field={consentTypeId === undefined ? undefined : String(consentTypeId)}
      isCheckboxDisabled={disabled} // the link can still be pressed
      hasBackground
      message={error}
      checkboxTestID="read_more_checkbox"
    />
  );
}
