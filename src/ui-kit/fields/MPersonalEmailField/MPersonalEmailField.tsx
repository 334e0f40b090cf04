import { EMAIL_EXAMPLE } from '@/ui-kit/form/emailExample';
import { getTestID } from '@/ui-kit/util/a11y';
import { type FieldProps, LabelledField } from '../LabelledField/LabelledField';

type Props = Omit<FieldProps, 'onChangeText'> & { onChangeT: (email: string) => void };

/** The e-mail field of the sign-up and of the page on which members change their e-mail address. */
export function MPersonalEmailField({ onChangeT, ...fieldProps }: Props) {
  return (
    <LabelledField
      testID={getTestID('email_text_input')}
      placeholder={EMAIL_EXAMPLE}
      keyboardType="email-address"
      textContentType="emailAddress"
      autoComplete="email"
      autoCapitalize="none"
      autoCorrect={false}
      showsMessageAtOnce
      {...fieldProps}
      onChangeText={onChangeT}
    />
  );
}
