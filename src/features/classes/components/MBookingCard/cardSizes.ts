/** Lists place the cards by these, without measuring them. */
export const CARD_HEIGHT = 137;
export const MESSAGE_HEIGHT = 40;
