/*
 * Finds out what kind of room an id belongs to and goes there: to a live page for a live streaming
 * room, through the legacy opener for a voice room. The lookup only gives back a function, so that
 * navigation waits until the account has been checked again.
 */
import { router } from 'expo-router';
import { getErrorCode } from '@/core/failure';
import { getVoiceRoomsByIds } from '@/features/voice-live/public/rooms';
import { appI18n } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { resolveLiveRoomRoute } from './live-room.service';
import { openLegacyLiveRoom } from './open-party-room';

interface OpenOptions {
  /** Told in place of the user when the room turns out to be over. */
  onEnded?: () => void;
}

const ENDED_CODES = ['LIVE_ROOM_NOT_JOINABLE', 'LIVE_ROOM_SESSION_STALE', 'LIVE_ROOM_NOT_FOUND'];

let opening: Promise<boolean> | null = null;

/** One opening at a time. Answers whether the room was opened, and tells the user when it wasn't. */
export function openLiveRoom({ roomId }: { roomId: string }, options: OpenOptions = {}): Promise<boolean> {
  // A call made meanwhile gets the promise under way, and its own room and options go unused.
  opening ??= open(roomId, options).finally(() => {
    opening = null;
  });
  return opening;
}

async function open(roomId: string, { onEnded }: OpenOptions) {
  const owner = getUserId();
  const show = await findRoom(roomId).catch((error) =>
    ENDED_CODES.includes(getErrorCode(error) ?? '') ? 'ended' : null,
  );
  // The account changed during the lookup, so whoever is here now gets neither the page nor a
  // toast.
  if (getUserId() !== owner) return false;
  if (typeof show === 'function') return show();
  if (show === 'ended' && onEnded) onEnded();
  else showErrorToast(appI18n.t('party:voiceRoom.status.feedError'));
  return false;
}

/** Gives back how to go there. */
async function findRoom(roomId: string): Promise<(() => boolean) | 'ended' | null> {
  const route = await resolveLiveRoomRoute(roomId);
  // An answer about another room is treated like a failed lookup.
  if (route.roomId !== roomId) return null;
  if (!route.joinable) return 'ended';
  if (route.businessDomain === 'live_streaming') {
    const { sessionId, mediaMode } = route;
    const pathname = mediaMode === 'voice' ? '/tencent-voice/audience' : '/tencent-business/audience';
    return () => {
      router.navigate({ pathname, params: { roomId, sessionId } });
      return true;
    };
  }
  // The legacy opener needs the room itself, so it is fetched here. One that is missing from the
  // answer or not open counts as ended.
  const { rooms } = await getVoiceRoomsByIds([roomId]);
  const room = rooms.find((each) => each.room.roomId === roomId)?.room;
  return room?.status === 'open' ? () => openLegacyLiveRoom(room) : 'ended';
}
