/*
 * Checks the guards against the real runtime and toast stores, with only the router replaced. Each
 * case signs somebody in or puts them in a room, asks to join or create, and then looks at the
 * answer, the store and whether a toast was shown. Both stores are shared by the tests and are
 * emptied before each.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { registerMicrophoneUser } from '@/features/microphone/public/users';
import { signInAs } from '@/store/testing/device';
import { hideToast, useToastStore } from '@/store/toast.store';
import { clearActiveVoiceRoom, minimizeActiveVoiceRoom, setActiveVoiceRoomEnvelope } from '../runtime/room';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { roomEnvelope } from '../testing/room';
import { guardVoiceRoomCreationAgainstActiveRoom, requestVoiceRoomJoin } from './guards';
import { openLegacyLiveRoom } from './open-party-room';

/**
 * Mock factories are lifted above the imports, so the object they use has to be hoisted too.
 */
const router = vi.hoisted(() => ({ navigate: vi.fn() }));
vi.mock('expo-router', () => ({ router }));

const { getState } = useVoiceRoomRuntimeStore;
const isTold = () => useToastStore.getState().toast !== null;

beforeEach(() => {
  clearActiveVoiceRoom();
  hideToast();
});

test('asks for one room at a time, and comes back to the one that is active', () => {
  signInAs('guest');
  setActiveVoiceRoomEnvelope(roomEnvelope());
  minimizeActiveVoiceRoom();
  // The spaces are trimmed before comparing, so this counts as the active room: it is expanded
  // again and no join is left pending.
  expect(requestVoiceRoomJoin(' room-1 ')).toBe(true);
  expect(getState()).toMatchObject({ presentation: 'expanded', pendingJoinRoomId: null });

  expect(requestVoiceRoomJoin('room-2', 'mood')).toBe(true);
  // Refused because room-2 is still pending, and refused silently, as the missing toast below
  // shows.
  expect(requestVoiceRoomJoin('room-3')).toBe(false);
  expect(getState()).toMatchObject({ activeEnvelope: null, pendingJoinRoomId: 'room-2' });
  expect(isTold()).toBe(false);
});

test('keeps a host in the own room until it is closed', () => {
  signInAs('host');
  setActiveVoiceRoomEnvelope(roomEnvelope());
  expect(requestVoiceRoomJoin('room-2')).toBe(false);
  expect(isTold()).toBe(true);
  expect(guardVoiceRoomCreationAgainstActiveRoom()).toBe(false);

  // A closed room may stay in the store, but it no longer holds its host back.
  setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { stateVersion: 6, room: { status: 'closed' } } }));
  expect(guardVoiceRoomCreationAgainstActiveRoom()).toBe(true);
  expect(requestVoiceRoomJoin('room-2')).toBe(true);
});

test('opens no party room while the user is in a live room, or on the way into one', () => {
  // A variable, so that the same registered user can leave the live room halfway through the test.
  let isThere = true;
  registerMicrophoneUser('live', { isThere: () => isThere, isHosting: () => false, letGo: async () => {} });
  expect(requestVoiceRoomJoin('room-1')).toBe(false);
  expect(guardVoiceRoomCreationAgainstActiveRoom()).toBe(false);
  hideToast();
  expect(openLegacyLiveRoom({ roomId: 'room-1' })).toBe(false);
  // The refusal is told, and no navigation has happened.
  expect([isTold(), router.navigate.mock.calls]).toEqual([true, []]);
  isThere = false;
  expect(openLegacyLiveRoom({ roomId: 'room-1', mediaMode: 'video' })).toBe(true);
  expect(router.navigate.mock.calls).toEqual([['/video-room']]);
});
