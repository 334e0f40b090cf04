import { type TextInputProps, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { FieldMessage } from '../LabelledField/FieldMessage';
import { PlainEntry } from '../PlainEntry/PlainEntry';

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
> & { message?: string | null };

export function MTextareaInput({ message, ...input }: Props) {
  const { t } = useTranslation();
  return (
    <View>
      <PlainEntry testID={getTestID('textarea_input')} {...input} label={t('accessibility:textareaInput')} multiline />
      <FieldMessage message={message} />
    </View>
  );
}
