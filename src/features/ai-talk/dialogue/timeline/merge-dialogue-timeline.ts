import type { ChatDialogueTimelineItem } from '@orlavo/shared-types/chat';
import { keepEqualParts, keepSameList } from '../same-content';

type Timeline = readonly ChatDialogueTimelineItem[];

/** Both lists in their order. An unchanged item stays the same object, and so does an unchanged list. */
export function mergeDialogueTimeline(base: Timeline, incoming: Timeline): Timeline {
  if (incoming.length === 0) return base;
  const items = new Map(base.map((item) => [item.id, item]));
  for (const item of incoming) items.set(item.id, keepEqualParts(items.get(item.id), item));
  const merged = [...items.values()].sort(
    (a, b) => a.sequence - b.sequence || (a.id < b.id ? -1 : Number(a.id > b.id)),
  );
  return keepSameList(base, merged);
}
