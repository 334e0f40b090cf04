/*
 * Wraps the native text input with the app's look, accessible name and testID. The owner holds the
 * value and receives edits through onChangeText.
 */
import { TextInput, type TextInputProps } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { a11yTextInput, getTestID } from '../util/a11y';
import { useStyles } from './MPlainTextInput.styles';

/**
 * The narrow choice of props keeps callers from replacing the style, label or testID. A
 * keyboardType of "numeric" gives "numeric_text_input" to getTestID.
 */
type Props = Pick<TextInputProps, 'keyboardType' | 'placeholder' | 'placeholderTextColor' | 'value' | 'onChangeText'>;

/** One line to answer a question of the club, which stands above it. */
export function MPlainTextInput({ keyboardType, ...input }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const text = t('accessibility:textInput');
  return (
    <TextInput
      allowFontScaling={false}
      {...a11yTextInput({ label: text, hint: text })}
      {...input}
      keyboardType={keyboardType}
      style={[styles.entry, styles.line]}
      testID={getTestID(keyboardType ? `${keyboardType}_text_input` : 'text_input')}
    />
  );
}
