/*
 * Collects samples of the password fields, from a login pair to the states of a field for a new
 * password. Two wrappers make them usable: one links the e-mail field to the password field
 * through a ref, the other keeps the typed text in state. Errors are passed in as props, and no
 * checking is done here.
 */
import { type ComponentProps, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { MEmailField } from '@/ui-kit/fields/MEmailField/MEmailField';
import { MPasswordField } from '@/ui-kit/fields/MPasswordField/MPasswordField';
import { MPersonalDataPasswordField } from '@/ui-kit/fields/MPersonalDataPasswordField/MPersonalDataPasswordField';
import type { Samples } from '../types';

function Login() {
  // Submitting the e-mail address moves the focus to the password through this ref. It is null
  // until the field has mounted, hence the `?.` in the handler.
  const password = useRef<TextInput>(null);
  return (
    <View style={{ gap: 16 }}>
      <MEmailField onSubmitEditing={() => password.current?.focus()} />
      <MPasswordField label="password" showText="Show" hideText="hide" inputRef={password} />
    </View>
  );
}

/**
 * `value` is taken out of the props and used as the starting text only. Left in `field`, it would
 * be spread after the state value and freeze the input. A caller's own `onChangeT` would replace
 * `setValue` for the same reason.
 */
function NewPassword({ value: start = '', ...field }: Partial<ComponentProps<typeof MPersonalDataPasswordField>>) {
  const [value, setValue] = useState(start);
  return <MPersonalDataPasswordField label="Password" value={value} onChangeT={setValue} {...field} />;
}

export const samples: Samples = {
  MPasswordField: [{ title: 'below the e-mail address that leads to it', Draw: Login }],
  MPersonalDataPasswordField: [
    { title: 'without a policy', Draw: () => <NewPassword /> },
    {
      title: 'without a policy, wrong',
      Draw: () => <NewPassword value="abc" touched message="CUSTOM_PASSWORD_MIN_CHARACTERS" />,
    },
    { title: 'disabled', Draw: () => <NewPassword value="abcdef" disabled /> },
    { title: 'with a policy', Draw: () => <NewPassword enablePasswordPolicies /> },
    { title: 'three of five rules', Draw: () => <NewPassword value="Abc1" enablePasswordPolicies /> },
    {
      title: 'with a policy, wrong',
      // The same text as in the sample above, now with `touched` and a message code.
      Draw: () => <NewPassword value="Abc1" enablePasswordPolicies touched message="CUSTOM_PASSWORD_POLICY_ERROR" />,
    },
  ],
};
