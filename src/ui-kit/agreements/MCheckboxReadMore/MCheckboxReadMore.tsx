import { type ConsentProps, ConsentRow } from '../ConsentRow/ConsentRow';

type Props = ConsentProps & { consentTypeId?: number; disabled?: boolean; error?: string | null };

export function MCheckboxReadMore({ consentTypeId, disabled, error, ...consent }: Props) {
  return (
    <ConsentRow
      {...consent}
      field={consentTypeId === undefined ? undefined : String(consentTypeId)}
      isBoxDisabled={disabled}
      hasBand
      message={error}
      boxTestID="read_more_checkbox"
    />
  );
}
