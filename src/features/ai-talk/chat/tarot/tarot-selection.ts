/** How many cards are drawn, and what about. */
export interface TarotSelection {
  spreadId: number;
  topicId: number;
}

// Three cards, about anything.
export const FIRST_TAROT_SELECTION: TarotSelection = { spreadId: 3, topicId: 5 };
