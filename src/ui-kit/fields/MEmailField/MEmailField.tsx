/*
 * Sets up the shared labelled field for typing an e-mail address in the login style. Props that
 * are spread in the middle replace the defaults above them, such as the test ID and the
 * placeholder, while the label, the accessibility props and the callbacks come afterwards and
 * therefore win.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { EMAIL_EXAMPLE } from '@/ui-kit/form/emailExample';
import { a11yInaccessibleWithChildren, a11yTextInput, getTestID } from '@/ui-kit/util/a11y';
import { LabelledField } from '../LabelledField/LabelledField';

type Props = {
  label?: string;
  placeholder?: string;
  onChange?: (email: string) => void;
  /**
   * Its presence also changes the keyboard's return key, so pass it only if there is something to
   * move on to.
   */
  onSubmitEditing?: () => void;
  inputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  focusedContainer?: StyleProp<ViewStyle>;
  mainContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityHint?: string;
};

/** The e-mail field of the pages for logging in and for resetting the password. */
export function MEmailField({
  label,
  onChange,
  onSubmitEditing,
  focusedContainer,
  accessibilityHint,
  ...fieldProps
}: Props) {
  const { t } = useTranslation();
  // Serves as the visible label and as the input's accessibility label, so that both have the same
  // text.
  const title = label ?? t('personalData:enterEmail');
  // With `onSubmitEditing`, the return key reads "next" and "submit" leaves the focus in place, so
  // the keyboard doesn't close before the parent focuses the next field. Without it, the key reads
  // "done" and the field loses the focus.
  return (
    <LabelledField
      variant="login"
      testID={getTestID('email_input_field')}
      placeholder={EMAIL_EXAMPLE}
      keyboardType="email-address"
      autoComplete="username" // not "email", because password managers look for "username"
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType={onSubmitEditing ? 'next' : 'done'}
      submitBehavior={onSubmitEditing ? 'submit' : 'blurAndSubmit'}
      {...fieldProps}
      {...a11yTextInput({ label: title, hint: accessibilityHint })}
      label={title}
      labelProps={a11yInaccessibleWithChildren()}
      focusedContainerStyle={focusedContainer}
      onChangeText={onChange}
      onSubmitEditing={onSubmitEditing}
    />
  );
}
