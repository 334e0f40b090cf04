import { useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { MEmailField } from '@/ui-kit/MEmailField/MEmailField';
import { MPasswordField } from '@/ui-kit/MPasswordField/MPasswordField';
import type { Samples } from '../types';

function Login() {
  const password = useRef<TextInput>(null);
  return (
    <View style={{ gap: 16 }}>
      <MEmailField onSubmitEditing={() => password.current?.focus()} />
      <MPasswordField label="password" showText="Show" hideText="hide" inputRef={password} />
    </View>
  );
}

export const samples: Samples = {
  MPasswordField: [{ title: 'below the e-mail address that leads to it', Draw: Login }],
};
