import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import { router } from 'expo-router';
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

/** Under these the app's own toasts wait among those of the room. */
export const hasLiveToasts = (pathname: string): boolean =>
  pathname === '/tencent-business' || /^\/tencent-(business|voice)\//.test(pathname);

export const goToParty = (): void =>
  router.dismissTo({ pathname: '/(tabs)/party', params: { surface: 'party' } });
