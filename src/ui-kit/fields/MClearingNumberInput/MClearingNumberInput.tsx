import { a11yTextInput } from '@/ui-kit/util/a11y';
import { type FieldProps, LabelledField } from '../LabelledField/LabelledField';

type Props = Omit<FieldProps, 'onChangeText'> & {
  /** Reports the digits of what is typed, and nothing else. */
  forceNumericValues?: boolean;
  onChangeClearingNumber?: (clearingNumber: string) => void;
};

export function MClearingNumberInput({ forceNumericValues, onChangeClearingNumber, ...field }: Props) {
  return (
    <LabelledField
      keyboardType="numbers-and-punctuation"
      autoComplete="off"
      {...a11yTextInput({ label: field.label })}
      {...field}
      testID="swedish number input"
      onChangeText={(text) => onChangeClearingNumber?.(forceNumericValues ? text.replace(/\D/g, '') : text)}
    />
  );
}
