import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import { Keyboard, ScrollView, type ScrollViewProps, StyleSheet, TextInput } from 'react-native';
import { getPlatformName } from '@/platform/deviceInfo';
import { KeyboardFrame } from '@/platform/keyboardFrame';
import { isDialogOpen } from '@/ui-kit/dialogs/useDialogTurn';

/** The space between a field and the keyboard. It leaves room for whatever is below the field, such as a submit
 * button. */
const SPACE_BELOW_FIELD = getPlatformName() === 'ios' ? 75 : 150;

export type FormScrollViewProps = ScrollViewProps & { ref?: RefObject<ScrollView | null> };

/** Scrolls the focused field into view when the keyboard would cover it. */
const showFieldAboveKeyboard = ({ current: scrollView }: RefObject<ScrollView | null>) => {
  const field = TextInput.State.currentlyFocusedInput();
  if (!field || isDialogOpen()) return; // the field is in the dialog, not in this scroll view
  // The scroll view assumes that it begins at the top of the screen, so its real position is added.
  scrollView?.getNativeScrollRef()?.measureInWindow((_, top) => {
    scrollView.scrollResponderScrollNativeHandleToKeyboard(field, top + SPACE_BELOW_FIELD, true);
  });
};

/** A scroll view that keeps the focused field visible above the on-screen keyboard. */
export function FormScrollView({ ref, ...props }: FormScrollViewProps) {
  const fallbackRef = useRef<ScrollView>(null);
  const scrollView = ref ?? fallbackRef;
  const isScreenFocused = useIsFocused();
  useEffect(() => {
    if (!isScreenFocused) return undefined; // a screen below the current one stays rendered, but must not scroll
    const subscription = Keyboard.addListener('keyboardDidShow', () => showFieldAboveKeyboard(scrollView));
    return () => subscription.remove();
  }, [isScreenFocused, scrollView]);
  return (
    <KeyboardFrame style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={scrollView} />
    </KeyboardFrame>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
