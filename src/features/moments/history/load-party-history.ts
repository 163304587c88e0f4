/*
 * Turns stored history ids and live room entries into list items, each with the room's status as
 * last asked. loadPartyHistory matches ids to entries, then toItem looks up the matched rooms side
 * by side. The order of the ids decides the order of the items.
 */
import { getLiveRoom } from '@/features/live-room/public/rooms';
import { type LiveRoomHistoryEntry, liveRoomHistoryId } from '@/features/viewing-history/public/rooms';

export interface PartyHistoryItem {
  businessDomain: 'live_streaming';
  historyId?: string;
  room: LiveRoomHistoryEntry & { status: 'open' | 'closed' };
  audienceCount: number;
}

export const getPartyHistoryItemId = (item: PartyHistoryItem) => item.historyId ?? item.room.roomId;

/**
 * A rejected lookup becomes null here, so one unreachable room can't fail the whole list.
 */
async function toItem(entry: LiveRoomHistoryEntry): Promise<PartyHistoryItem> {
  // A room that can't be asked counts as open: opening it will tell.
  const snapshot = await getLiveRoom(entry.roomId).catch(() => null);
  return {
    businessDomain: 'live_streaming',
    historyId: liveRoomHistoryId(entry),
    room: { ...entry, status: snapshot && snapshot.status !== 'live' ? 'closed' : 'open' },
    audienceCount: 0,
  };
}

/** Only live rooms have an entry to show. */
export function loadPartyHistory(ids: readonly string[], entries: readonly LiveRoomHistoryEntry[]) {
  // If two entries share an id, the later one wins.
  const byId = new Map(entries.map((entry) => [liveRoomHistoryId(entry), entry]));
  // An id without an entry adds nothing: ids a, b, c with entries for a and c give two items, a
  // before c.
  return Promise.all(ids.flatMap((id) => byId.get(id) ?? []).map(toItem));
}
