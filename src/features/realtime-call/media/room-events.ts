import type { RtcEvent } from '@orlavo/shared-types/im';
import type { AudioRoute, NetworkQuality, RtcCallbacks, RtcJoinRequest } from './types';

/** A caption robot's id in the room is this and its stream's uid. */
export const CAPTION_ROBOT_PREFIX = 'ct_';

const QUALITIES: NetworkQuality[] = ['unknown', 'excellent', 'good', 'fair', 'poor', 'poor', 'poor'];
const ROUTES: AudioRoute[] = ['speaker', 'earpiece', 'wired-headset', 'bluetooth', 'external-speaker'];

/** Turns the events of one join into its callbacks. */
export function createRoomEventHandler(
  request: RtcJoinRequest,
  callbacks: RtcCallbacks,
  isCurrent: () => boolean,
) {
  const resolving = new Set<string>();

  const uidOf = (userId: string) =>
    (request.getParticipants?.() ?? request.participants).find(({ rtcUserId }) => rtcUserId === userId)
      ?.rtcUid;

  async function resolveStranger(userId: string) {
    if (!userId || userId.startsWith(CAPTION_ROBOT_PREFIX) || resolving.has(userId)) return;
    resolving.add(userId);
    const participant = await request.resolveParticipant?.(userId).catch(() => null);
    if (resolving.delete(userId) && participant && isCurrent())
      callbacks.onRemoteUserJoined?.(participant.rtcUid);
  }

  const fail = (message: string) => callbacks.onConnectionError?.(new Error(message), { fatal: true });

  return function handle(event: RtcEvent): void {
    switch (event.name) {
      case 'left':
        fail(`TRTC_ROOM_EXITED_${event.reason ?? 'UNKNOWN'}`);
        break;
      case 'error':
        fail(event.message || `TRTC_ERROR_${event.code}`);
        break;
      case 'remoteJoined': {
        const uid = uidOf(event.userId);
        if (uid) callbacks.onRemoteUserJoined?.(uid);
        else void resolveStranger(event.userId);
        break;
      }
      case 'remoteLeft': {
        resolving.delete(event.userId);
        const uid = uidOf(event.userId);
        if (uid) callbacks.onRemoteUserLeft?.(uid);
        break;
      }
      case 'connection':
        if (event.state === 'connected' || event.state === 'reconnecting')
          callbacks.onConnectionStateChange?.(event.state);
        break;
      case 'network':
        callbacks.onNetworkQualityChanged?.('local', QUALITIES[event.localQuality] ?? 'unknown');
        callbacks.onNetworkQualityChanged?.('remote', QUALITIES[event.remoteQuality] ?? 'unknown');
        break;
      case 'audioRoute':
        callbacks.onAudioRouteChanged?.(ROUTES[event.route] ?? 'unknown');
        break;
      case 'data': {
        const { userId, cmdId: streamId, data } = event;
        if (userId && streamId !== undefined && data)
          callbacks.onStreamMessage?.({
            uid: uidOf(userId) ?? 0,
            userId,
            streamId,
            data: Uint8Array.from(data),
          });
      }
    }
  };
}
