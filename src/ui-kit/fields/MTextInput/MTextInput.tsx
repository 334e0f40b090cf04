import { getTestID } from '@/ui-kit/util/a11y';
import { type FieldProps, LabelledField } from '../LabelledField/LabelledField';

type Props = FieldProps & {
  /** Removes everything except digits from the typed text. */
  forceNumericValues?: boolean;
};

/** The labelled text field for most forms. */
export function MTextInput({ forceNumericValues, onChangeText, ...fieldProps }: Props) {
  return (
    <LabelledField
      containerTestID="mainFormView"
      messageTestID={getTestID('text_input_error_message')}
      testID={getTestID('text_input')}
      keyboardType={forceNumericValues ? 'number-pad' : undefined}
      {...fieldProps}
      onChangeText={(text) => onChangeText?.(forceNumericValues ? text.replace(/\D/g, '') : text)}
    />
  );
}
