export const TAROT_CARD_WIDTH = 98;
export const TAROT_CARD_HEIGHT = 170;
export const CARD_SIZE = { width: TAROT_CARD_WIDTH, height: TAROT_CARD_HEIGHT };
