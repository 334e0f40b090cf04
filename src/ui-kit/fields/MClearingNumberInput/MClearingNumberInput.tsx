import { a11yTextInput } from '@/ui-kit/util/a11y';
import { type FieldProps, LabelledField } from '../LabelledField/LabelledField';

type Props = Omit<FieldProps, 'onChangeText'> & {
  /** Removes everything except digits from the typed text. */
  forceNumericValues?: boolean;
  onChangeClearingNumber?: (clearingNumber: string) => void;
};

/** A field for the number that identifies a bank: the clearing number in Sweden, the registration number in Denmark. */
export function MClearingNumberInput({ forceNumericValues, onChangeClearingNumber, ...fieldProps }: Props) {
  return (
    <LabelledField
      keyboardType="numbers-and-punctuation"
      autoComplete="off"
      {...a11yTextInput({ label: fieldProps.label })}
      {...fieldProps}
      testID="swedish number input"
      onChangeText={(text) => onChangeClearingNumber?.(forceNumericValues ? text.replace(/\D/g, '') : text)}
    />
  );
}
