/**
 * Takes a card draw from preparing through choosing and completing to revealed, as pure functions
 * without timers. The animations report their arrival as events, and the reducer answers with a
 * new state. A pick sets isTransitioning and its landing clears it, so picks and landings
 * alternate until the last landing starts the completion.
 */
type TarotDrawPhase = 'preparing' | 'choosing' | 'completing' | 'revealed';

/** It holds no cards: slot i always shows the reading's card i, whichever back was picked for it. */
export interface TarotDrawState {
  cardCount: number;
  deckSize: number;
  phase: TarotDrawPhase;
  /** Something moves, and no card may be picked meanwhile. */
  isTransitioning: boolean;
  /**
   * Grows by one with each RESET, which tells a new run from the one before.
   */
  runId: number;
  /** How many of the picked cards have landed in their slots. */
  settledCount: number;
  selectedDeckIndexes: readonly number[];
}

export type TarotDrawEvent =
  | { type: 'SELECT_CARD'; deckIndex: number }
  | { type: 'PREPARATION_FINISHED' | 'CARD_SETTLED' | 'COMPLETION_FINISHED' | 'AUTO_DRAW' | 'RESET' };

/**
 * 3.7 becomes 3, while 0, -2, NaN and Infinity all become 1.
 */
const normalizePositiveInteger = (value: number) =>
  Number.isFinite(value) ? Math.max(1, Math.floor(value)) : 1;

/**
 * The card count is capped by the deck, or the draw could never be finished: 5 cards from a deck
 * of 3 become 3.
 */
export function createTarotDrawState(draw: { cardCount: number; deckSize: number; runId?: number }) {
  const deckSize = normalizePositiveInteger(draw.deckSize);
  const state: TarotDrawState = {
    cardCount: Math.min(deckSize, normalizePositiveInteger(draw.cardCount)),
    deckSize,
    phase: 'preparing',
    isTransitioning: true,
    runId: draw.runId ?? 0,
    settledCount: 0,
    selectedDeckIndexes: [],
  };
  return state;
}

/** A draw that was left: whatever was moving then has arrived. */
export function resumeTarotDrawState(state: TarotDrawState): TarotDrawState {
  // Nothing is picked yet, so the fan simply opens from the start.
  if (state.phase === 'preparing') return state;
  const settledCount = state.selectedDeckIndexes.length;
  const phase = settledCount >= state.cardCount ? 'revealed' : 'choosing';
  return { ...state, phase, settledCount, isTransitioning: false };
}

const canPick = (state: TarotDrawState, deckIndex: number) =>
  state.phase === 'choosing' &&
  !state.isTransitioning &&
  Number.isInteger(deckIndex) &&
  deckIndex >= 0 &&
  deckIndex < state.deckSize &&
  !state.selectedDeckIndexes.includes(deckIndex) &&
  state.selectedDeckIndexes.length < state.cardCount;

/**
 * Preparing counts too, so an automatic draw needn't wait for the fan.
 */
export const canAutoDraw = ({ phase, selectedDeckIndexes }: TarotDrawState) =>
  (phase === 'preparing' || phase === 'choosing') && selectedDeckIndexes.length === 0;

/** An event that doesn't apply gives the very same state back. */
export function reduceTarotDrawState(state: TarotDrawState, event: TarotDrawEvent): TarotDrawState {
  const { phase, cardCount, selectedDeckIndexes: picked } = state;
  switch (event.type) {
    case 'PREPARATION_FINISHED':
      return phase === 'preparing' ? { ...state, phase: 'choosing', isTransitioning: false } : state;
    case 'SELECT_CARD':
      if (!canPick(state, event.deckIndex)) return state;
      return { ...state, selectedDeckIndexes: [...picked, event.deckIndex], isTransitioning: true };
    case 'CARD_SETTLED':
      if (phase !== 'choosing' || !state.isTransitioning || state.settledCount >= picked.length) return state;
      // After the last landing isTransitioning stays true, because the reveal follows at once.
      return picked.length >= cardCount
        ? { ...state, settledCount: picked.length, phase: 'completing' }
        : { ...state, settledCount: picked.length, isTransitioning: false };
    case 'COMPLETION_FINISHED':
      return phase === 'completing' ? { ...state, phase: 'revealed', isTransitioning: false } : state;
    case 'AUTO_DRAW':
      if (!canAutoDraw(state)) return state;
      // The first backs serve as well as others, since the slot decides the card. They count as
      // settled right away, as no card flies.
      return {
        ...state,
        phase: 'completing',
        isTransitioning: true,
        selectedDeckIndexes: Array.from({ length: cardCount }, (_, index) => index),
        settledCount: cardCount,
      };
    case 'RESET':
      return createTarotDrawState({ cardCount, deckSize: state.deckSize, runId: state.runId + 1 });
  }
}
