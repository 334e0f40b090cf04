/*
 * Puts a multi-line input above its message. `message` is taken out of the props for the line
 * below, and the rest go to the input.
 */
import { type TextInputProps, View } from 'react-native';
import { getTestID } from '@/ui-kit/util/a11y';
import { FieldMessage } from '../LabelledField/FieldMessage';
import { OutlinedInput } from '../OutlinedInput/OutlinedInput';

type Props = Pick<
  TextInputProps,
  | 'keyboardType'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'value'
  | 'onChangeText'
  | 'onChange'
  | 'maxLength'
  | 'testID'
> & { label: string; message?: string | null };

export function MTextareaInput({ message, ...inputProps }: Props) {
  // The test ID comes before the spread, so a caller can replace it; `multiline` comes after and
  // is fixed.
  return (
    <View>
      <OutlinedInput testID={getTestID('textarea_input')} {...inputProps} multiline />
      <FieldMessage message={message} />
    </View>
  );
}
