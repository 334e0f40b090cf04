import { View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { DEFAULT_MIN_PASSWORD_CHARACTERS, getPoliciesValuesForPassword } from '@/ui-kit/passwordPolicy/passwordRules';
import { getTestID } from '@/ui-kit/util/a11y';
import type { FieldProps } from '../LabelledField/LabelledField';
import { LabelledPasswordField } from '../LabelledPasswordField/LabelledPasswordField';
import { PasswordRules } from './PasswordRules';
import { PasswordStrength } from './PasswordStrength';

type Props = Omit<FieldProps, 'onChangeText' | 'maxLength'> & {
  value: string;
  onChangeT: (password: string) => void;
  /** An error code, or a message that is already translated. */
  message?: string | null;
  /** Set for a new password if the club has a password policy. Shows the rules and which of them are fulfilled. */
  enablePasswordPolicies?: boolean;
  customerPasswordMinimumLength?: number;
  /** The maximum length of the password. */
  characterLength?: number;
};

/** The password field of the sign-up and of the page on which members change their password. */
export function MPersonalDataPasswordField({
  value,
  onChangeT,
  message,
  touched,
  enablePasswordPolicies = false,
  customerPasswordMinimumLength = DEFAULT_MIN_PASSWORD_CHARACTERS,
  characterLength,
  ...fieldProps
}: Props) {
  const { t } = useTranslation();
  const ruleResults = getPoliciesValuesForPassword(value, customerPasswordMinimumLength);
  return (
    <View>
      <LabelledPasswordField
        testID={getTestID('password_text_input')}
        autoComplete={enablePasswordPolicies ? 'new-password' : 'current-password'}
        {...fieldProps}
        value={value}
        maxLength={characterLength}
        onChangeText={onChangeT}
        touched={touched}
        // `t` translates an error code. A message that is already translated stays the same.
        message={message && t(`errors:${message}`, { passwordMinLength: customerPasswordMinimumLength })}
        showText={t('loginPage:show')}
        hideText={t('loginPage:hide')}
        toggleTestID={getTestID('password_show_hide_button')}
      >
        {enablePasswordPolicies ? (
          <PasswordStrength ruleResults={ruleResults} hasError={Boolean(touched && message)} />
        ) : null}
      </LabelledPasswordField>
      {enablePasswordPolicies ? (
        <PasswordRules ruleResults={ruleResults} minimumLength={customerPasswordMinimumLength} />
      ) : null}
    </View>
  );
}
