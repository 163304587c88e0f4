/*
 * Checks how fresh rooms are worked into the cached pages of the room list, using a real query
 * client. The comparisons by identity matter as much as those by content: an update without any
 * change has to leave the very same object in the cache.
 */
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { QueryClient } from '@tanstack/react-query';
import { expect, test } from 'vitest';
import {
  getVoiceRoomsQueryKey,
  mergeVoiceRoomFirstPageIntoListCache,
  removeVoiceRoomSnapshotFromListCache,
  upsertVoiceRoomSnapshotInListCache,
  VOICE_ROOMS_QUERY_KEY,
  type VoiceRoomList,
} from './room-list-cache';

/**
 * Only the id and the score are filled in; the cast covers the rest of the snapshot.
 */
const room = (roomId: string, hotScore = 0) => ({ room: { roomId }, hotScore }) as VoiceRoomSnapshot;
/**
 * Each letter stands for one room, so 'AB' is a page of two.
 */
const page = (ids: string, nextCursor: string | null = null) => ({
  rooms: [...ids].map((id) => room(id)),
  nextCursor,
  hasMore: nextCursor !== null,
});

/**
 * Without pages nothing is stored, which gives a cache that has never been loaded. The first page
 * gets null as its parameter, the later ones their index.
 */
function cacheOf(...pages: ReturnType<typeof page>[]) {
  const client = new QueryClient();
  const read = () => client.getQueryData<VoiceRoomList>(VOICE_ROOMS_QUERY_KEY);
  if (pages.length) {
    client.setQueryData(VOICE_ROOMS_QUERY_KEY, { pages, pageParams: pages.map((_, index) => index || null) });
  }
  const ids = () => read()?.pages.map(({ rooms }) => rooms.map((each) => each.room.roomId).join(''));
  return { client, read, ids };
}

test('takes a room that has moved up from the later pages, and leaves an unchanged list as it is', () => {
  const { client, read, ids } = cacheOf(page('AB', 'x'), page('CD', 'y'));
  mergeVoiceRoomFirstPageIntoListCache(client, page('CA', 'z'));
  // The new first page replaces the old one whole, so B is gone; C is dropped from the second page
  // so that it isn't listed twice.
  expect(ids()).toEqual(['CA', 'D']);
  // The later page keeps its cursor, so loading can go on from there.
  expect(read()?.pages[1]?.nextCursor).toBe('y');

  const before = read();
  mergeVoiceRoomFirstPageIntoListCache(client, page('CA', 'z'));
  expect(read()).toBe(before);
  // A search has an entry of its own, stored under the trimmed text, and the unfiltered list stays
  // untouched.
  mergeVoiceRoomFirstPageIntoListCache(client, page('Z'), ' love ');
  expect(read()).toBe(before);
  expect(client.getQueryData(getVoiceRoomsQueryKey('love'))).toBeDefined();
});

test('puts a new room in front, and replaces a known one wherever it stands', () => {
  const { client, read, ids } = cacheOf(page('AB', 'x'), page('BC'));
  upsertVoiceRoomSnapshotInListCache(client, room('N'));
  expect(ids()).toEqual(['NAB', 'BC']);
  upsertVoiceRoomSnapshotInListCache(client, room('B', 9));
  // B stands on both pages and is replaced on both, with its place unchanged: N and A keep 0, each
  // B has 9, C keeps 0.
  expect(read()?.pages.flatMap(({ rooms }) => rooms.map(({ hotScore }) => hotScore))).toEqual([
    0, 0, 9, 9, 0,
  ]);

  const before = read();
  // This is a new object with equal content, so the comparison has to look at the content.
  upsertVoiceRoomSnapshotInListCache(client, room('B', 9));
  removeVoiceRoomSnapshotFromListCache(client, 'unknown');
  expect(read()).toBe(before);
  removeVoiceRoomSnapshotFromListCache(client, 'B');
  expect(ids()).toEqual(['NA', 'C']);

  // Removing from a list that was never loaded must not create one, whereas adding a room does.
  const empty = cacheOf();
  removeVoiceRoomSnapshotFromListCache(empty.client, 'A');
  expect(empty.read()).toBeUndefined();
  upsertVoiceRoomSnapshotInListCache(empty.client, room('A'));
  expect(empty.ids()).toEqual(['A']);
});
