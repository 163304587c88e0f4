import type { VoiceRoomMediaMode } from '@orlavo/shared-types/voice-room';
import { router } from 'expo-router';
import { isInRoom, showActiveRoomBlocked } from '@/features/microphone/public/users';
import { appI18n } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { requestVoiceRoomJoin } from './guards';
import { getLiveRoomRoute } from './room-route';

export interface PartyRoomTarget {
  roomId: string;
  category?: string | null;
  mediaMode?: VoiceRoomMediaMode;
  joinable?: boolean;
}

export interface RoomNavigation {
  /** In place of the page in view. */
  replace?: boolean;
  /** "none" leaves it to the caller to go there. */
  navigation?: 'none';
}

/** Answers whether the party room will be joined. Says itself why not. */
export function openLegacyLiveRoom(
  { roomId, category, mediaMode, joinable = true }: PartyRoomTarget,
  { replace = false, navigation }: RoomNavigation = {},
): boolean {
  if (isInRoom('live')) {
    showActiveRoomBlocked();
    return false;
  }
  if (!joinable) {
    showErrorToast(appI18n.t('party:voiceRoom.status.feedError'));
    return false;
  }
  if (!requestVoiceRoomJoin(roomId, category)) return false;
  if (navigation !== 'none') router[replace ? 'replace' : 'navigate'](getLiveRoomRoute(mediaMode));
  return true;
}
