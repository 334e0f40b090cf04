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
  /** An error's code, or a finished sentence. */
  message?: string | null;
  enablePasswordPolicies?: boolean;
  customerPasswordMinimumLength?: number;
  characterLength?: number;
};

export function MPersonalDataPasswordField({
  value,
  onChangeT,
  message,
  touched,
  enablePasswordPolicies = false,
  customerPasswordMinimumLength = DEFAULT_MIN_PASSWORD_CHARACTERS,
  characterLength,
  ...field
}: Props) {
  const { t } = useTranslation();
  const rules = getPoliciesValuesForPassword(value, customerPasswordMinimumLength);
  return (
    <View>
      <LabelledPasswordField
        testID={getTestID('password_text_input')}
        autoComplete={enablePasswordPolicies ? 'new-password' : 'current-password'}
        {...field}
        value={value}
        maxLength={characterLength}
        onChangeText={onChangeT}
        touched={touched}
        message={message && t(`errors:${message}`, { passwordMinLength: customerPasswordMinimumLength })}
        showText={t('loginPage:show')}
        hideText={t('loginPage:hide')}
        toggleTestID={getTestID('password_show_hide_button')}
      >
        {enablePasswordPolicies ? <PasswordStrength rules={rules} isWrong={Boolean(touched && message)} /> : null}
      </LabelledPasswordField>
      {enablePasswordPolicies ? <PasswordRules rules={rules} minimumLength={customerPasswordMinimumLength} /> : null}
    </View>
  );
}
