import type { LiveRoomRankingItem } from '@orlavo/shared-types/live-streaming';

const PLACES = [1, 2, 3] as const;

/** Who stands on the podium, and everybody else: whoever shares a rank with one of the first is still listed. */
export function arrangeBoard(items: readonly LiveRoomRankingItem[]) {
  const podium = PLACES.map((place) => items.find(({ rank }) => rank === place));
  return { podium, others: items.filter((item) => !podium.includes(item)) };
}
