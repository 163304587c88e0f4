import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import type { BusinessLiveTarget } from './business-live.store';

interface LiveRoomAddress {
  kind?: BusinessLiveTarget['kind'];
  mediaMode?: LiveRoomMediaMode;
  roomId?: string;
  sessionId?: string;
}

/** The page behind which a live room is shown. */
export const liveRoomRoute = ({ kind = 'audience', mediaMode, roomId, sessionId }: LiveRoomAddress) => ({
  pathname: `/${mediaMode === 'voice' ? 'tencent-voice' : 'tencent-business'}/${kind}` as const,
  params: { ...(roomId && { roomId }), ...(sessionId && { sessionId }) },
});

/** Under these a room isn't minimised. */
export const isLivePath = (pathname: string): boolean =>
  pathname.startsWith('/tencent-business') || pathname.startsWith('/tencent-voice');

/** Pages that fill the screen with a live room, which brings toasts, gifts and calls of its own. */
export const isLiveRoute = (pathname: string): boolean =>
  pathname === '/tencent-business' || /^\/tencent-(business|voice)\//.test(pathname);
