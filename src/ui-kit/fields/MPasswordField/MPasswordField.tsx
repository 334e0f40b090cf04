/*
 * Adapts the shared password field to the login form, with "go" on the return key. Most props pass
 * straight through; the change callback, the ref and the accessibility hint are renamed or
 * completed on the way.
 */
import type { Ref } from 'react';
import type { StyleProp, TextInput, TextStyle, ViewStyle } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { a11yInaccessibleWithChildren, a11yTextInput, getTestID } from '@/ui-kit/util/a11y';
import { LabelledPasswordField } from '../LabelledPasswordField/LabelledPasswordField';

type Props = {
  /**
   * Has no fallback here, unlike the hint. `textTransform` capitalises the visible label when it
   * is drawn, while the accessibility label keeps the text as it was passed.
   */
  label?: string;
  placeholder?: string;
  showText?: string;
  hideText?: string;
  onChange?: (password: string) => void;
  onSubmitEditing?: () => void;
  inputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  mainContainerStyle?: StyleProp<ViewStyle>;
  focusedContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Handed on as the `ref` of the password field, for a parent that needs to reach the input.
   */
  inputRef?: Ref<TextInput>;
  /**
   * Replaces the translated default hint.
   */
  accessibilityHint?: string;
};

/** The password field of the login page. */
export function MPasswordField({ onChange, inputRef, accessibilityHint, ...fieldProps }: Props) {
  const { t } = useTranslation();
  return (
    <LabelledPasswordField
      variant="login"
      returnKeyType="go"
      testID={getTestID('password_input_field')}
      {...fieldProps}
      {...a11yTextInput({
        label: fieldProps.label,
        hint: accessibilityHint ?? t('accessibility:passwordInputFieldHint'),
      })}
      labelProps={{ ...a11yInaccessibleWithChildren(), textTransform: 'capitalize' }}
      ref={inputRef}
      onChangeText={onChange}
    />
  );
}
