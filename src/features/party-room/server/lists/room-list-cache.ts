/*
 * Edits the cached pages of voice room lists, so that news about rooms shows without loading every
 * page again. A polled first page is merged into the list of its category, while a single room's
 * snapshot is put into or taken out of the list under the bare key only. Pages and lists that
 * don't change keep their identity, and the update functions rely on that to tell whether anything
 * happened.
 */
import type { VoiceRoomListPage, VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import type { InfiniteData, QueryClient } from '@tanstack/react-query';

export type VoiceRoomList = InfiniteData<VoiceRoomListPage, string | null>;

/** Also begins the keys of the categories' lists. */
export const VOICE_ROOMS_QUERY_KEY = ['party', 'voice-rooms'] as const;

/**
 * Trims first, so an id with spaces around it shares the entry of the bare id. Null, undefined and
 * blanks all give the key without a category.
 */
export function getVoiceRoomsQueryKey(category?: string | null) {
  const id = category?.trim();
  return id ? [...VOICE_ROOMS_QUERY_KEY, { category: id }] : VOICE_ROOMS_QUERY_KEY;
}

/**
 * Depends on the order of keys: equal fields written in another order count as a change.
 */
const isSameJson = (one: unknown, other: unknown): boolean => JSON.stringify(one) === JSON.stringify(other);

const listOf = (page: VoiceRoomListPage): VoiceRoomList => ({ pages: [page], pageParams: [null] });

// Whoever reads the list renders again only when something in it has changed.
function withPages(list: VoiceRoomList, pages: VoiceRoomListPage[]): VoiceRoomList {
  // Compares by reference, so an updater must hand back the very page it was given when it leaves
  // that page alone.
  const isSame =
    pages.length === list.pages.length && pages.every((page, index) => page === list.pages[index]);
  return isSame ? list : { ...list, pages };
}

const without = (page: VoiceRoomListPage, isGone: (room: VoiceRoomSnapshot) => boolean): VoiceRoomListPage =>
  page.rooms.some(isGone) ? { ...page, rooms: page.rooms.filter((room) => !isGone(room)) } : page;

/** Takes a fresh first page. Rooms that have moved up to it go from the later ones. */
export function mergeVoiceRoomFirstPageIntoListCache(
  client: QueryClient,
  page: VoiceRoomListPage,
  category?: string | null,
): void {
  client.setQueryData<VoiceRoomList>(getVoiceRoomsQueryKey(category), (list) => {
    if (!list) return listOf(page);
    const [first, ...later] = list.pages;
    // With pages [a, b] and [c, d], a fresh first page [c, a, b] leaves [c, a, b] and [d], so c
    // doesn't stand twice.
    const ids = new Set(page.rooms.map(({ room }) => room.roomId));
    return withPages(list, [
      first && isSameJson(first, page) ? first : page,
      ...later.map((each) => without(each, ({ room }) => ids.has(room.roomId))),
    ]);
  });
}

export function upsertVoiceRoomSnapshotInListCache(client: QueryClient, snapshot: VoiceRoomSnapshot): void {
  const { roomId } = snapshot.room;
  const isIt = ({ room }: VoiceRoomSnapshot) => room.roomId === roomId;
  client.setQueryData<VoiceRoomList>(VOICE_ROOMS_QUERY_KEY, (list) => {
    const alone = { rooms: [snapshot], nextCursor: null, hasMore: false };
    if (!list) return listOf(alone);
    // A room that no page holds goes to the top of the first page, and the cursors stay as they
    // are. A known one is replaced where it stands, on each page that has it.
    if (!list.pages.some(({ rooms }) => rooms.some(isIt))) {
      const [first, ...later] = list.pages;
      return { ...list, pages: [first ? { ...first, rooms: [snapshot, ...first.rooms] } : alone, ...later] };
    }
    const replace = (page: VoiceRoomListPage) =>
      page.rooms.some((room) => isIt(room) && !isSameJson(room, snapshot))
        ? { ...page, rooms: page.rooms.map((room) => (isIt(room) ? snapshot : room)) }
        : page;
    return withPages(list, list.pages.map(replace));
  });
}

export function removeVoiceRoomSnapshotFromListCache(client: QueryClient, roomId: string): void {
  // Without a cached list the updater returns undefined, which setQueryData takes as nothing to
  // write, so removing never creates a list.
  client.setQueryData<VoiceRoomList>(
    VOICE_ROOMS_QUERY_KEY,
    (list) =>
      list &&
      withPages(
        list,
        list.pages.map((page) => without(page, ({ room }) => room.roomId === roomId)),
      ),
  );
}
