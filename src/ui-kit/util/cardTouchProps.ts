/** Touch feedback for cards in a list: a pressed card dims slightly, but not at once, so that scrolling doesn't dim it. */
export const cardTouchProps = { activeOpacity: 0.7, delayPressIn: 100 };
