/** Makes a pressed card in a list dim slightly. The delay keeps cards from dimming while the list scrolls. */
export const cardTouchProps = { activeOpacity: 0.7, delayPressIn: 100 };
