type KeyPress = { key: string; preventDefault: () => void };

/** For keys that the web toolkit leaves to the page: the space bar on a box, Enter on a link within a text. */
export const pressKey = (key: string, onPress?: () => void) => ({
  onKeyDown: (event: KeyPress) => {
    if (event.key !== key) return;
    event.preventDefault();
    onPress?.();
  },
});

/** The web toolkit waits for the browser to press a link, which the browser does only for one with an address. */
export const pressLinkByEnter = {
  onKeyDownCapture: (event: KeyPress & { currentTarget: HTMLElement }) => {
    if (event.key !== 'Enter') return;
    event.preventDefault();
    event.currentTarget.click();
  },
};
