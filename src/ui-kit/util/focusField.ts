import { Keyboard, type TextInput } from 'react-native';

/** A field may have kept the focus when its keyboard was put away, and would not open it again. */
export const focusField = (field: TextInput | null) => {
  if (!Keyboard.isVisible()) field?.blur();
  field?.focus();
};
