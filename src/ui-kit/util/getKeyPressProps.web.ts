type KeyPress = { key: string; preventDefault: () => void };

/** Makes a control respond to the Enter key and the space bar. Only for controls that are dragged, such as a sliding
 * switch, because they must not respond to a click. */
export const getKeyPressProps = (onPress?: () => void) => ({
  onKeyDown: (event: KeyPress) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    onPress?.();
  },
});
