import { type Href, router } from 'expo-router';
import { getVoiceRoomsByIds } from '@/features/voice-live/public/rooms';
import { appI18n } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { resolveLiveRoomRoute } from './room-route';

let opening: Promise<boolean> | null = null;

/** One opening at a time. Answers whether the room was opened, and tells the user when it wasn't. */
export function openLiveRoom({ roomId }: { roomId: string }): Promise<boolean> {
  opening ??= open(roomId).finally(() => {
    opening = null;
  });
  return opening;
}

async function open(roomId: string) {
  const owner = getUserId();
  const screen = await findScreen(roomId).catch(() => null);
  if (getUserId() !== owner) return false;
  if (screen) router.navigate(screen);
  else showErrorToast(appI18n.t('party:voiceRoom.status.feedError'));
  return screen !== null;
}

async function findScreen(roomId: string): Promise<Href | null> {
  const { businessDomain, joinable, sessionId, mediaMode, ...route } = await resolveLiveRoomRoute(roomId);
  if (route.roomId !== roomId || !joinable) return null;
  if (businessDomain === 'live_streaming') {
    const pathname = mediaMode === 'voice' ? '/tencent-voice/audience' : '/tencent-business/audience';
    return sessionId ? { pathname, params: { roomId, sessionId } } : null;
  }
  const { rooms } = await getVoiceRoomsByIds([roomId]);
  if (!rooms.some(({ room }) => room.roomId === roomId && room.status === 'open')) return null;
  return { pathname: mediaMode === 'video' ? '/video-room' : '/party-room', params: { roomId } };
}
