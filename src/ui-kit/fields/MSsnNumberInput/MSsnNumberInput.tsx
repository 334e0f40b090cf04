import type { SsnType } from '@/foundation/config/enums';
import { a11yTextInput, getTestID } from '@/ui-kit/util/a11y';
import { type FieldProps, LabelledField } from '../LabelledField/LabelledField';
import { formatPersonalId } from './formatPersonalId';

type Props = Omit<FieldProps, 'onChangeText'> & {
  ssnType?: SsnType;
  onChangeSwedishNumber?: (personalId: string) => void;
  /** Only called if `onChangeSwedishNumber` is missing. */
  onChangeSsn?: (personalId: string) => void;
};

/** A field for a personal number, such as a Danish CPR number. It formats the number while the member types. */
export function MSsnNumberInput({ ssnType, onChangeSwedishNumber, onChangeSsn, ...fieldProps }: Props) {
  const onChangePersonalId = onChangeSwedishNumber ?? onChangeSsn; // two names for the same callback
  return (
    <LabelledField
      containerTestID={getTestID('ssn_input_field')}
      keyboardType="number-pad"
      returnKeyType="done"
      autoComplete="off"
      showsMessageAtOnce
      {...a11yTextInput({ label: fieldProps.label })}
      accessibilityRole="text"
      {...fieldProps}
      maxLength={undefined} // `formatPersonalId` limits the length, after it has removed pasted hyphens
      testID="swedish number input"
      onChangeText={(text) => onChangePersonalId?.(formatPersonalId(text, ssnType))}
    />
  );
}
