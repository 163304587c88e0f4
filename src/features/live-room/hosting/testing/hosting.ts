/*
 * Gives tests a simulated server around one mutable room, and real coordinators that talk to it.
 * Confirming and ending change that room, so later answers show the new status. Coordinators keep
 * their pending room in the real stored record, which is how a second one can find what the first
 * left behind.
 */
import type { LiveRoomOperationResponse, LiveRoomStatus } from '@orlavo/shared-types/live-streaming';
import { vi } from 'vitest';
import { getUserId } from '@/store/auth.store';
import { LiveRoomCoordinator, type LiveRoomCoordinatorDeps } from '../server/LiveRoomCoordinator';
import { clearPendingLiveRoom, readPendingLiveRoom, writePendingLiveRoom } from '../server/pending-live-room';

export const HOST = 'a'.repeat(32);

/** A server with one room, and the coordinators that ask it. */
export function hostingServer() {
  // `satisfies` checks the literal, and the cast then widens it so that tests may assign other
  // statuses.
  const room = {
    roomId: 'room',
    sessionId: 'session',
    operationId: 'operation',
    operationStatus: 'running',
    kind: 'start',
    status: 'preparing' as LiveRoomStatus,
    version: 1,
    startedAt: null,
    endedAt: null,
    startDeadlineAt: '2030-01-01T00:00:00.000Z',
    sdkReportedResult: null,
    binding: { provider: 'tencent', sdkAppId: 1, providerRoomId: 'sdk-room', providerUserId: HOST },
  } satisfies LiveRoomOperationResponse as LiveRoomOperationResponse;
  // Each answer is a copy, so later changes of the status do not reach answers already given. The
  // `binding` inside is still shared.
  const answer = async () => ({ ...room });
  // Counted across coordinators: if the first used 'key-1' and 'key-2', the next starts with
  // 'key-3'.
  let keys = 0;
  const server = {
    start: vi.fn<LiveRoomCoordinatorDeps['start']>(answer),
    operation: vi.fn<LiveRoomCoordinatorDeps['operation']>(answer),
    confirm: vi.fn<LiveRoomCoordinatorDeps['confirm']>(async () => {
      room.status = 'live';
      return { ...room };
    }),
    end: vi.fn<LiveRoomCoordinatorDeps['end']>(async () => {
      room.status = 'closed';
      return { ...room };
    }),
  };
  /** As after a restart of the app. */
  const openCoordinator = () =>
    new LiveRoomCoordinator(getUserId() ?? '', {
      ...server,
      account: getUserId,
      read: readPendingLiveRoom,
      write: writePendingLiveRoom,
      clear: clearPendingLiveRoom,
      key: () => `key-${++keys}`,
    });
  return { room, server, openCoordinator };
}

export const startInput = {
  title: 'Moonlight',
  category: 'chill',
  coverUrl: null,
  mediaMode: 'video',
  accessType: 'private',
  password: '246810',
} as const;
