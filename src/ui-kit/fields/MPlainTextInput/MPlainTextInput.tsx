import type { TextInputProps } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { PlainEntry } from '../PlainEntry/PlainEntry';

type Props = Pick<TextInputProps, 'keyboardType' | 'placeholder' | 'placeholderTextColor' | 'value' | 'onChangeText'>;

export function MPlainTextInput(props: Props) {
  const { t } = useTranslation();
  const { keyboardType } = props;
  return (
    <PlainEntry
      {...props}
      label={t('accessibility:textInput')}
      testID={getTestID(keyboardType ? `${keyboardType}_text_input` : 'text_input')}
    />
  );
}
