/*
 * Takes the hidden texts of one room out of its messages, by the ids that the provider hands down.
 * Both functions give back the array they were given when there is nothing to cut or hide, so that
 * memos depending on it hold.
 */
import { createContext, useContext, useMemo } from 'react';
import { type BarrageMessage, barrageMessageId, isBarrageTextMessage } from './barrage-message';

export const MAX_DISPLAYED_BARRAGE_MESSAGES = 500;

export interface BarrageVisibility {
  liveID: string;
  /** The `barrageMessageId` of every text that must not be shown. */
  hiddenMessageIds: ReadonlySet<string>;
}

const VisibilityContext = createContext<BarrageVisibility | null>(null);

export const BarrageVisibilityProvider = VisibilityContext.Provider;

/** The same list when nothing is hidden. */
export function visibleBarrageMessages(
  messages: BarrageMessage[],
  liveID: string,
  visibility: BarrageVisibility | null | undefined,
): BarrageMessage[] {
  // Also covers a missing visibility, and one that still belongs to another room.
  if (visibility?.liveID !== liveID) return messages;
  const visible = messages.filter(
    (message) =>
      !isBarrageTextMessage(message) || !visibility.hiddenMessageIds.has(barrageMessageId(message) ?? ''),
  );
  return visible.length === messages.length ? messages : visible;
}

export function useVisibleBarrageMessages(liveID: string, messages: BarrageMessage[]): BarrageMessage[] {
  const visibility = useContext(VisibilityContext);
  return useMemo(() => {
    const isLong = messages.length > MAX_DISPLAYED_BARRAGE_MESSAGES;
    // The cut comes before the filter, so hidden texts aren't made up for by older ones: 600
    // messages with 2 hidden among the last 500 give 498.
    const latest = isLong ? messages.slice(-MAX_DISPLAYED_BARRAGE_MESSAGES) : messages;
    return visibleBarrageMessages(latest, liveID, visibility);
  }, [messages, liveID, visibility]);
}
