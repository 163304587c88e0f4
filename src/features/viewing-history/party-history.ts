/*
 * Remembers visited party rooms and live rooms in one ordered list of ids, and the details needed
 * to show a live room in a second list. Recording and removing both end in store, which writes the
 * two lists together and drops the details of any live room whose id is no longer in the first.
 */
import { z } from 'zod';
import { listOf } from '@/store/stored/stored-fields';
import { historyList, MOMENT_HISTORY_LIMIT, normalizeHistoryIds, pushMomentHistoryId } from './history-list';

export const LIVE_ROOM_HISTORY_PREFIX = 'live_streaming:';

const liveRoomHistoryEntrySchema = z.object({
  roomId: z.string().trim().min(1),
  title: z.string(),
  category: z.string(),
  coverUrl: z.string().nullable(),
  mediaMode: z.enum(['video', 'voice']),
});
export type LiveRoomHistoryEntry = z.infer<typeof liveRoomHistoryEntrySchema>;

/**
 * Room 'r1' becomes 'live_streaming:r1', which keeps it apart from a party room with the id 'r1'.
 */
export const liveRoomHistoryId = ({ roomId }: LiveRoomHistoryEntry) => LIVE_ROOM_HISTORY_PREFIX + roomId;

// Party rooms by their bare id and live rooms by their prefixed one share this list, its order and its limit.
const visits = historyList('moments.party-history.v1', normalizeHistoryIds);
const liveRooms = historyList('moments.live-room-history.v1', (stored) =>
  listOf(liveRoomHistoryEntrySchema)(stored).slice(0, MOMENT_HISTORY_LIMIT),
);

/**
 * The rooms are matched against the new ids, not the stored ones, so a room that the limit has
 * just pushed out loses its details in the same step.
 */
function store(ids: string[], rooms = liveRooms.get()): string[] {
  liveRooms.set(rooms.filter((room) => ids.includes(liveRoomHistoryId(room))));
  visits.set(ids);
  return ids;
}

export const getPartyHistoryIds = visits.get;
export const getLiveRoomHistoryEntries = liveRooms.get;

export const recordPartyHistoryId = (id: string): string[] => store(pushMomentHistoryId(visits.get(), id));

/** Throws on an entry that breaks its rules, and stores nothing then. */
export function recordLiveRoomHistory(entry: LiveRoomHistoryEntry): void {
  // The parsed copy is used from here on because its roomId is trimmed: ' r1 ' turns into 'r1' and
  // so replaces the earlier visit instead of standing beside it.
  const room = liveRoomHistoryEntrySchema.parse(entry);
  const others = liveRooms.get().filter(({ roomId }) => roomId !== room.roomId);
  store(pushMomentHistoryId(visits.get(), liveRoomHistoryId(room)), [room, ...others]);
}

/**
 * A live room has to be named by its prefixed id here, as liveRoomHistoryId builds it. A bare 'r1'
 * removes only the party room.
 */
export function removePartyHistoryIds(ids: readonly string[]): string[] {
  const gone = normalizeHistoryIds(ids);
  return store(visits.get().filter((id) => !gone.includes(id)));
}

export function clearPartyHistoryIds(): void {
  visits.clear();
  liveRooms.clear();
}
