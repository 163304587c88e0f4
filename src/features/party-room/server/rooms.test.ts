/*
 * Checks request functions of rooms.ts and management.ts with apiGet and apiPost mocked, while the
 * rest of the api module stays real and goes on building the paths.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { apiGet, apiPost } from '@/services/api';
import { roomEnvelope } from '../testing/room';
import { listPendingVoiceRoomInvites } from './management';
import { getVoiceRoomsByIds, joinVoiceRoom, leaveVoiceRoomSeat } from './rooms';

vi.mock('../runtime/log');
vi.mock('@/services/api', async (load) => ({
  ...(await load<object>()),
  apiGet: vi.fn(),
  apiPost: vi.fn(),
}));

// Forgets earlier calls, because a later test expects that neither mock has been called.
beforeEach(() => vi.clearAllMocks());

// Both values have to get past the envelope schema, since the message expected here comes from
// requireChat.
test.each(['legacy', undefined])('refuses a room whose chat is %s', async (provider) => {
  const chat = { status: 'pending', provider } as const;
  vi.mocked(apiPost).mockResolvedValue(roomEnvelope({ chat }));
  await expect(joinVoiceRoom('room-1')).rejects.toThrow('TENCENT_VOICE_ROOM_CHAT_UNAVAILABLE');
});

test('sends nothing that asks for nobody', async () => {
  expect(await getVoiceRoomsByIds([' ', ''])).toEqual({ rooms: [] });
  // The request schema refuses the blank target before post is reached.
  await expect(leaveVoiceRoomSeat('room-1', 2, ' ')).rejects.toThrow();
  expect(apiGet).not.toHaveBeenCalled();
  expect(apiPost).not.toHaveBeenCalled();
});

test('takes an answer without a list for no invitations', async () => {
  vi.mocked(apiGet).mockResolvedValue({});
  expect(await listPendingVoiceRoomInvites()).toEqual([]);
});
