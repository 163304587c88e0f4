export const TAROT_DRAW_MOTION = {
  cardFlightMs: 620,
  cardLiftMs: 120,
  cardFlipMs: 420,
  deckRetractMs: 320,
  fanExpandMs: 520,
  revealStaggerMs: 90,
} as const;

export const TAROT_DRAW_REDUCED_MOTION_MS = 1;

const { cardFlipMs, revealStaggerMs } = TAROT_DRAW_MOTION;

export const getRevealMs = (cardCount: number) => cardFlipMs + Math.max(0, cardCount - 1) * revealStaggerMs;

/** The part of the whole reveal, from 0 to 1, in which one card turns. */
export const getFlipWindow = (index: number, cardCount: number) =>
  [index * revealStaggerMs, index * revealStaggerMs + cardFlipMs].map((ms) => ms / getRevealMs(cardCount));
