type KeyPress = { key: string; preventDefault: () => void };

/** For what is moved by a finger, so that a mere click must not do it. */
export const pressKey = (onPress?: () => void) => ({
  onKeyDown: (event: KeyPress) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    onPress?.();
  },
});
