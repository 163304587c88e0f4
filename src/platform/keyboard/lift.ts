// How far a page rises with the keyboard. The part of it that the page leaves free at its lower edge anyway
// is already covered.
export function getKeyboardLift(keyboardHeight: number, openingProgress: number, coveredHeight: number) {
  'worklet';
  return Math.max(0, keyboardHeight - openingProgress * coveredHeight);
}
