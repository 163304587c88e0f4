/*
 * Checks the article and room histories against the device's key-value store. Each test starts
 * signed in as the same user and ends with the spies restored and the device wiped, so no list
 * carries over into the next one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { keyValueStore } from '@/platform/key-value-store';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { getArticleHistoryIds, recordArticleHistoryId, removeArticleHistoryIds } from './article-history';
import {
  getLiveRoomHistoryEntries,
  getPartyHistoryIds,
  recordLiveRoomHistory,
  recordPartyHistoryId,
} from './party-history';

const ROOM = { roomId: 'r1', title: 'Tea', category: '', coverUrl: null, mediaMode: 'voice' } as const;

beforeEach(() => signInAs('lin'));

afterEach(() => {
  vi.restoreAllMocks();
  wipeDevice();
});

it('forgets a live room when fifty later visits have pushed it out', () => {
  recordLiveRoomHistory(ROOM);
  // Visits 1 to 49 and the live room make exactly 50 ids, so the room still holds the last place.
  for (let visit = 1; visit < 50; visit++) recordPartyHistoryId(`party-${visit}`);
  expect(getLiveRoomHistoryEntries()).toEqual([ROOM]);
  // The 51st id pushes the room's id off the end of the shared list, and the room's details have
  // to go with it.
  expect(recordPartyHistoryId('one-more')).toHaveLength(50);
  expect(getLiveRoomHistoryEntries()).toEqual([]);
});

it('shows nobody what another user of the device has visited', () => {
  recordLiveRoomHistory(ROOM);
  recordArticleHistoryId('a');
  signInAs('chen');
  expect([getArticleHistoryIds(), getPartyHistoryIds(), getLiveRoomHistoryEntries()]).toEqual([[], [], []]);
  // Signing in again as the first user shows that the lists were kept under that user's key and
  // not erased by the switch.
  signInAs('lin');
  expect([getArticleHistoryIds(), getLiveRoomHistoryEntries()]).toEqual([['a'], [ROOM]]);
});

it('writes neither the same live room again, nor one without an id', () => {
  recordLiveRoomHistory(ROOM);
  // Spied on only after the first visit, so that its own writes don't count.
  const write = vi.spyOn(keyValueStore, 'set');
  // ' r1 ' is trimmed to 'r1', so both lists come out as they were and nothing is written.
  recordLiveRoomHistory({ ...ROOM, roomId: ' r1 ' });
  expect(() => recordLiveRoomHistory({ ...ROOM, roomId: ' ' })).toThrow();
  expect(write).not.toHaveBeenCalled();
});

it('reads the articles that an earlier version stored as bare ids', () => {
  const KEY = 'moments.article-history.v1:lin';
  // Covers three cases at once: ' b ' is trimmed, the second 'a' is a duplicate, and 7 is no
  // string and is dropped.
  keyValueStore.set(KEY, '["a"," b ","a",7]');
  expect(getArticleHistoryIds()).toEqual(['a', 'b']);
  expect(recordArticleHistoryId('b')).toEqual(['b', 'a']);
  removeArticleHistoryIds(['a', 'b']);
  // An emptied list removes its key instead of leaving '[]' behind.
  expect(keyValueStore.get(KEY)).toBeNull();
});
