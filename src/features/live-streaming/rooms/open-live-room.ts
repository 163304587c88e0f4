import { router } from 'expo-router';
import { getVoiceRoomsByIds } from '@/features/voice-live/public/rooms';
import { appI18n } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { openLegacyLiveRoom } from './open-party-room';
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
  const show = await findRoom(roomId).catch(() => null);
  if (getUserId() !== owner) return false;
  if (show) return show();
  showErrorToast(appI18n.t('party:voiceRoom.status.feedError'));
  return false;
}

/** Gives back how to go there. */
async function findRoom(roomId: string): Promise<(() => boolean) | null> {
  const { businessDomain, joinable, sessionId, mediaMode, ...route } = await resolveLiveRoomRoute(roomId);
  if (route.roomId !== roomId || !joinable) return null;
  if (businessDomain === 'live_streaming') {
    const pathname = mediaMode === 'voice' ? '/tencent-voice/audience' : '/tencent-business/audience';
    if (!sessionId) return null;
    return () => {
      router.navigate({ pathname, params: { roomId, sessionId } });
      return true;
    };
  }
  const { rooms } = await getVoiceRoomsByIds([roomId]);
  const room = rooms.find((each) => each.room.roomId === roomId)?.room;
  return room?.status === 'open' ? () => openLegacyLiveRoom(room) : null;
}
