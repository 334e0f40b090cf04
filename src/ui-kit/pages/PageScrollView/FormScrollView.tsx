import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import { Keyboard, ScrollView, type ScrollViewProps, StyleSheet, TextInput } from 'react-native';
import { getPlatformName } from '@/platform/deviceInfo';
import { KeyboardFrame } from '@/platform/keyboardFrame';
import { isDialogOpen } from '@/ui-kit/dialogs/useDialogTurn';

/** Room for what belongs to a field and stands below it, such as the button that sends it. */
const SPACE_BELOW_FIELD = getPlatformName() === 'ios' ? 75 : 150;

export type FormScrollViewProps = ScrollViewProps & { ref?: RefObject<ScrollView | null> };

const showFieldAboveKeyboard = ({ current: scrollView }: RefObject<ScrollView | null>) => {
  const field = TextInput.State.currentlyFocusedInput();
  if (!field || isDialogOpen()) return; // a dialog's field is none of the form's
  // The scroll view takes itself to begin at the top of the screen.
  scrollView?.getNativeScrollRef()?.measureInWindow((_, top) => {
    scrollView.scrollResponderScrollNativeHandleToKeyboard(field, top + SPACE_BELOW_FIELD, true);
  });
};

/** Keeps the field that the member fills in above the on-screen keyboard. */
export function FormScrollView({ ref, ...props }: FormScrollViewProps) {
  const ownRef = useRef<ScrollView>(null);
  const scrollView = ref ?? ownRef;
  const isFrontScreen = useIsFocused();
  useEffect(() => {
    if (!isFrontScreen) return undefined;
    const subscription = Keyboard.addListener('keyboardDidShow', () => showFieldAboveKeyboard(scrollView));
    return () => subscription.remove();
  }, [isFrontScreen, scrollView]);
  return (
    <KeyboardFrame style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={scrollView} />
    </KeyboardFrame>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
