/** How the cards of a list answer a finger: gently, and not at all when it has come to scroll. */
export const cardPress = { activeOpacity: 0.7, delayPressIn: 100 };
