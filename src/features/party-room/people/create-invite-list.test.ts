/*
 * Runs the invite list on fake timers with a stubbed server. The first test follows one invitation
 * from sending through hold, cooldown and refusal to the closing of the list; the second lets a
 * slow answer arrive after a newer invitation. Both read the result from the store through the
 * same helpers that the sheet uses.
 */
import type {
  VoiceRoomManagementInvite,
  VoiceRoomManagementInviteListItem,
} from '@orlavo/shared-types/voice-room-management';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { createInviteList, findReservation, readInviteState } from './create-invite-list';

const START = Date.parse('2026-03-01T20:00:00.000Z');
const at = (seconds: number) => new Date(START + seconds * 1000).toISOString();

/**
 * These deadlines lie 300 seconds out, yet the first test expects 10 and 30. It passes only if the
 * list puts its own deadlines in place of the server's.
 */
const invitation = (createdAfter: number, change: Partial<VoiceRoomManagementInvite> = {}) => ({
  inviteId: `invite-${createdAfter}`,
  roomId: 'room-1',
  sessionId: 'session-1',
  hostUserId: 'host',
  targetUserId: 'mei',
  seatIndex: 3,
  status: 'pending' as const,
  createdAt: at(createdAfter),
  cooldownAvailableAt: at(createdAfter + 300),
  reservationExpiresAt: at(createdAfter + 300),
  ...change,
});

const person = (invite: VoiceRoomManagementInvite | null = null): VoiceRoomManagementInviteListItem => ({
  userId: 'mei',
  displayName: 'Mei',
  avatarUrl: null,
  enteredAt: at(0),
  heat: 0,
  giftValue: 0,
  likes: 0,
  isOnMic: false,
  micBanned: false,
  invite,
});

beforeEach(() => void vi.useFakeTimers({ now: START }));
afterEach(() => void vi.useRealTimers());

function setUp() {
  const load = vi.fn(async () => [person()]);
  const onDeclined = vi.fn();
  const list = createInviteList({ clock: systemClock, load, invite: async () => invitation(0), onDeclined });
  // Gives undefined until the first answer has filled the list.
  const stateOfMei = () => {
    const [mei] = list.store.getState().items ?? [];
    return mei && readInviteState(mei, Date.now());
  };
  return { list, load, onDeclined, stateOfMei };
}

test('an invitation holds its seat for 10 seconds, and its guest for 30', async () => {
  const { list, load, onDeclined, stateOfMei } = setUp();
  const close = list.open();
  // Lets the first load settle. A send only updates people already in the list, so without this
  // Mei would not show as invited.
  await vi.advanceTimersByTimeAsync(0);
  await list.send('mei', 3);
  load.mockResolvedValue([person(invitation(0))]);
  expect(stateOfMei()).toEqual({ state: 'invited', seconds: 30 });
  expect(findReservation(list.store.getState(), 3)?.userId).toBe('mei');

  // After 12 seconds the hold of 10 is over, and 30 - 12 leaves 18 of the cooldown.
  await vi.advanceTimersByTimeAsync(12_000);
  expect(stateOfMei()).toEqual({ state: 'cooling', seconds: 18 });
  expect(findReservation(list.store.getState(), 3)).toBeUndefined();

  // Several polls see the refusal in these 18 seconds, but only the change from pending to
  // rejected counts, hence a single call below.
  load.mockResolvedValue([person(invitation(0, { status: 'rejected' }))]);
  await vi.advanceTimersByTimeAsync(18_000);
  expect(stateOfMei()).toEqual({ state: 'free', seconds: 0 });
  expect(onDeclined.mock.calls).toEqual([['Mei']]);
  close();
  // Forgets the earlier polls, so that any call counted from here on comes from a timer that
  // outlived close.
  load.mockClear();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(load).not.toHaveBeenCalled();
});

test('an answer from before an invitation doesn’t take it back', async () => {
  const { list, load, stateOfMei } = setUp();
  await list.refresh();
  let answer = (_people: VoiceRoomManagementInviteListItem[]) => {};
  load.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  // This load starts before the send and is answered after it. Sending marks every load begun so
  // far as outdated, so the answer without an invitation is dropped.
  const asked = list.refresh();
  await list.send('mei', 3);
  answer([person()]);
  await asked;
  expect(stateOfMei()?.state).toBe('invited');
});
