/*
 * Drives the signaling service with a fake socket and fake timers through one life: opening,
 * messages, a lost connection, a reopening and a final disconnect.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { useAuthStore } from '@/store/auth.store';
import { RealtimeCallWebSocketSignalingService } from './RealtimeCallWebSocketSignalingService';

vi.mock('@/core/addresses/server-address', () => ({
  // The address becomes the bare token, so each fake socket records which token it was opened
  // with.
  buildApiWebSocketUrl: (_: string, { token }: { token: string }) => token,
}));

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('drops nonsense, reopens with the newest token, and stays closed when told to', async () => {
  const sockets: Socket[] = [];
  class Socket {
    onopen?: () => void;
    onclose?: () => void;
    onmessage?: (message: { data: string }) => void;
    constructor(readonly token: string) {
      sockets.push(this);
    }
    /**
     * Does nothing, so a close is heard only where the test calls `onclose` itself.
     */
    close() {}
  }
  const holdToken = (accessToken: string) =>
    useAuthStore.setState({ authSession: { accessToken, user: { id: 'lin' } } as never });
  vi.useFakeTimers();
  vi.stubGlobal('WebSocket', Socket);
  holdToken('first');
  const heard: string[] = [];
  const signaling = new RealtimeCallWebSocketSignalingService();
  // Not awaited, because the promise waits for the `onopen` fired below. The first socket exists
  // as soon as this call returns.
  void signaling.connect({
    onConnectionStateChange: (state) => heard.push(state),
    onEvent: ({ type }) => heard.push(type),
  });

  const time = '2026-01-01T00:00:00Z';
  const invitation = {
    invitationId: 'i',
    callerUserId: 'a',
    calleeUserId: 'b',
    status: 'pending',
    createdAt: time,
    expiresAt: time,
    sessionId: null,
  };
  sockets[0]?.onopen?.();
  // Broken JSON, an unknown type and a valid event, of which only the last may be heard.
  for (const data of [
    '{',
    ...['other', 'realtime_call.invitation.created'].map((type) => JSON.stringify({ type, invitation })),
  ])
    sockets[0]?.onmessage?.({ data });
  sockets[0]?.onclose?.();
  holdToken('second');
  await vi.advanceTimersByTimeAsync(2000);
  expect(heard).toEqual([
    'connecting',
    'connected',
    'realtime_call.invitation.created',
    'disconnected',
    'connecting',
  ]);

  // This close schedules a reopening that the disconnect has to cancel: 10 seconds would be time
  // enough for it, yet no third socket may appear.
  sockets[1]?.onclose?.();
  await signaling.disconnect();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(sockets.map(({ token }) => token)).toEqual(['first', 'second']);
});
