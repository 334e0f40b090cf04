import type { TextInputProps } from 'react-native';
import { getTestID } from '@/ui-kit/util/a11y';
import { PlainEntry } from '../OutlinedInput/OutlinedInput';

type Props = Pick<
  TextInputProps,
  'keyboardType' | 'placeholder' | 'placeholderTextColor' | 'value' | 'onChangeText'
> & {
  label: string;
};

export function MPlainTextInput(props: Props) {
  const { keyboardType } = props;
  return <PlainEntry {...props} testID={getTestID(keyboardType ? `${keyboardType}_text_input` : 'text_input')} />;
}
