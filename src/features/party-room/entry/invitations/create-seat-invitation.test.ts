/*
 * Runs the real look() against two stub ports while the device clock is right, fast or slow. The
 * server's time is learned apart from the device's, so the ten seconds until the deadline must
 * come out the same in each case, and the invitation must be gone after them.
 */
import type { VoiceRoomManagementInvite } from '@orlavo/shared-types/voice-room-management';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { learnServerTime } from '@/core/time/server-time';
import { roomSnapshot } from '../../testing/room';
import { createSeatInvitation } from './create-seat-invitation';
import { getVoiceRoomInviteRemainingSeconds } from './timing';

type Ports = Parameters<typeof createSeatInvitation>[0];

vi.mock('../../runtime/log');

const SERVER = Date.parse('2026-03-01T20:00:00Z');
const at = (ms: number) => new Date(SERVER + ms).toISOString();

const INVITE: VoiceRoomManagementInvite = {
  inviteId: 'invite-1',
  roomId: 'room-1',
  sessionId: 'session-1',
  hostUserId: 'host',
  targetUserId: 'guest',
  seatIndex: 3,
  status: 'pending',
  createdAt: at(0),
  cooldownAvailableAt: at(30_000),
  reservationExpiresAt: at(10_000),
};

const ports = {
  listPending: async () => [INVITE],
  read: async () => roomSnapshot(),
} as Partial<Ports> as Ports;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  // The fake clock is taught as the server's time too, so the offset of one case doesn't reach the
  // next.
  learnServerTime(new Date().toUTCString());
  vi.useRealTimers();
});

test.each([
  ['right', 0],
  ['ten seconds fast', 10_000],
  ['ten minutes slow', -600_000],
])('shows an invitation for its ten seconds on a phone whose clock is %s', async (_case, aheadMs) => {
  vi.setSystemTime(SERVER + aheadMs);
  learnServerTime(new Date(SERVER).toUTCString());
  // Each look starts with a new object: one that has already shown invite-1 would skip it as seen,
  // and the null at the end would prove nothing about time.
  async function look() {
    const invitation = createSeatInvitation(ports);
    await invitation.look(new AbortController().signal);
    return invitation.store.getState().invite;
  }
  expect(getVoiceRoomInviteRemainingSeconds((await look())?.reservationExpiresAt)).toBe(10);
  vi.advanceTimersByTime(10_000);
  expect(await look()).toBeNull();
});
