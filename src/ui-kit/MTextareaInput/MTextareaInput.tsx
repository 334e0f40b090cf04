/*
 * Combines a text field of several lines with the message that belongs to it. The text itself
 * stays with the parent.
 */
import { TextInput, type TextInputProps, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { FieldMessage } from '../LabelledField/FieldMessage';
import { useStyles } from '../MPlainTextInput/MPlainTextInput.styles';
import { a11yTextInput, getTestID } from '../util/a11y';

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

/**
 * The order of the props matters: `input` follows the default test ID, so a caller's `testID`
 * replaces it, while `multiline` and the style come last and keep their values.
 */
export function MTextareaInput({ message, ...input }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const text = t('accessibility:textareaInput');
  return (
    <View>
      <TextInput
        allowFontScaling={false}
        {...a11yTextInput({ label: text, hint: text })}
        testID={getTestID('textarea_input')}
        {...input}
        multiline
        style={[styles.entry, styles.area]}
      />
      <FieldMessage message={message} />
    </View>
  );
}
