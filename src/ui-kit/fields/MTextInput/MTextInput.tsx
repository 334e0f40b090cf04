import { getTestID } from '@/ui-kit/util/a11y';
import { type FieldProps, LabelledField } from '../LabelledField/LabelledField';

type Props = FieldProps & {
  /** Reports the digits of what is typed, and nothing else. */
  forceNumericValues?: boolean;
};

export function MTextInput({ forceNumericValues, onChangeText, ...field }: Props) {
  return (
    <LabelledField
      blockTestID="mainFormView"
      messageTestID={getTestID('text_input_error_message')}
      testID={getTestID('text_input')}
      keyboardType={forceNumericValues ? 'number-pad' : undefined}
      {...field}
      onChangeText={(text) => onChangeText?.(forceNumericValues ? text.replace(/\D/g, '') : text)}
    />
  );
}
