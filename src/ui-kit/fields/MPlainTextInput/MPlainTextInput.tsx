import type { TextInputProps } from 'react-native';
import { getTestID } from '@/ui-kit/util/a11y';
import { OutlinedInput } from '../OutlinedInput/OutlinedInput';

type Props = Pick<
  TextInputProps,
  'keyboardType' | 'placeholder' | 'placeholderTextColor' | 'value' | 'onChangeText'
> & {
  label: string;
};

/** A one-line text input without a visible label, for the answers to the club's questions. */
export function MPlainTextInput(props: Props) {
  const { keyboardType } = props;
  return <OutlinedInput {...props} testID={getTestID(keyboardType ? `${keyboardType}_text_input` : 'text_input')} />;
}
