type KeyPress = { key: string; preventDefault: () => void };

/** In a browser the space bar ticks a box; the toolkit leaves it to scroll the page. */
export const getSpaceKey = (onPress?: () => void) => ({
  onKeyDown: (event: KeyPress) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    onPress?.();
  },
});
