const PAIR_SIZE = 2;

export const isPair = (ids: readonly string[]): boolean => ids.length === PAIR_SIZE;

// Takes a person out, or in; a third one takes the place of the earliest.
export function togglePick(ids: readonly string[], pickedId: string): string[] {
  if (ids.includes(pickedId)) return ids.filter((id) => id !== pickedId);
  return [...(ids.length < PAIR_SIZE ? ids : ids.slice(1, PAIR_SIZE)), pickedId];
}
