import type { ViewStyle } from 'react-native';

/** The seven backs of the deck, at rest and while they are shuffled. */
export const DECK_CARDS = [0, 1, 2, 3, 4, 5, 6];
export const DECK_BOX = { width: 200, height: 190 };
export const placeInDeck = (index: number): ViewStyle => ({
  position: 'absolute',
  top: 0,
  left: 36 + 5 * index,
});
