import type { BarrageMessage } from '@/features/live-kit/chat/barrage-message';

/** Gives what has come into a chat since the last look, so that a long chat isn't read anew with every message. */
export function createArrivals() {
  let lastID: string | undefined;
  return (messages: readonly BarrageMessage[]): readonly BarrageMessage[] => {
    const known = lastID ? messages.findLastIndex(({ messageID }) => messageID === lastID) : -1;
    const arrived = messages.slice(known + 1);
    lastID = arrived.findLast(({ messageID }) => messageID)?.messageID ?? lastID;
    return arrived;
  };
}
