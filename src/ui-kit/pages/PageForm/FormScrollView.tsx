import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, type ScrollViewProps, StyleSheet, TextInput } from 'react-native';
import { getPlatformName } from '@/platform/deviceInfo';

/** Room for what belongs to a field and stands below it, such as the button that sends it. */
const SPACE_BELOW_FIELD = getPlatformName() === 'ios' ? 75 : 150;

/** Keeps the field that the member fills in above the on-screen keyboard. */
export function FormScrollView(props: ScrollViewProps) {
  const scrollView = useRef<ScrollView>(null);
  const isFrontScreen = useIsFocused();
  useEffect(() => {
    if (!isFrontScreen) return undefined;
    const subscription = Keyboard.addListener('keyboardDidShow', () => {
      const field = TextInput.State.currentlyFocusedInput();
      if (!field) return;
      // The scroll view takes itself to begin at the top of the screen.
      scrollView.current?.getNativeScrollRef()?.measureInWindow((_, top) => {
        scrollView.current?.scrollResponderScrollNativeHandleToKeyboard(field, top + SPACE_BELOW_FIELD, true);
      });
    });
    return () => subscription.remove();
  }, [isFrontScreen]);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={scrollView} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
