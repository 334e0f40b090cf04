import { Keyboard, type TextInput } from 'react-native';

/** Focuses a field and opens the keyboard. If the member has closed the keyboard, the field may still have the focus,
 * and must lose it first: otherwise the keyboard would stay closed. */
export const focusField = (field: TextInput | null) => {
  if (!Keyboard.isVisible()) field?.blur();
  field?.focus();
};
