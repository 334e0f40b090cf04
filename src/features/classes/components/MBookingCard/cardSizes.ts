/** Lists use these heights to compute where each card is, without rendering it. */
export const CARD_HEIGHT = 137;
export const MESSAGE_HEIGHT = 40;
