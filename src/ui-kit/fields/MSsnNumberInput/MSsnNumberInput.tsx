import type { SsnType } from '@/foundation/config/enums';
import { a11yTextInput, getTestID } from '@/ui-kit/util/a11y';
import { type FieldProps, LabelledField } from '../LabelledField/LabelledField';
import { maskPersonalId } from './formatPersonalId';

type Props = Omit<FieldProps, 'onChangeText'> & {
  ssnType?: SsnType;
  onChangeSwedishNumber?: (personalId: string) => void;
  /** Called where the other is not given. */
  onChangeSsn?: (personalId: string) => void;
};

export function MSsnNumberInput({ ssnType, onChangeSwedishNumber, onChangeSsn, ...field }: Props) {
  const report = onChangeSwedishNumber ?? onChangeSsn;
  return (
    <LabelledField
      blockTestID={getTestID('ssn_input_field')}
      keyboardType="number-pad"
      returnKeyType="done"
      autoComplete="off"
      isMessageEager
      {...a11yTextInput({ label: field.label })}
      accessibilityRole="text"
      {...field}
      maxLength={undefined} // the mask ends the number; a limit would cut one that is pasted with a hyphen
      testID="swedish number input"
      onChangeText={(text) => report?.(maskPersonalId(text, ssnType))}
    />
  );
}
