/*
 * Tells the user with a toast that the room they are in blocks another, with one text for hosts
 * and one for everybody else.
 */
import { selectActiveRoom, useVoiceRoomRuntimeStore } from '@/features/voice-live/public/runtime';
import { appI18n } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import { getBusinessLiveMediaRole } from '../session/media-claim';

/**
 * While the live role is still "preparing", only an open party room of the user's own counts.
 */
function isHosting(): boolean {
  const room = selectActiveRoom(useVoiceRoomRuntimeStore.getState());
  const hostsParty = room?.status === 'open' && room.hostUserId === getUserId();
  return getBusinessLiveMediaRole() === 'host' || hostsParty;
}

/** Another room has the microphone. */
export function showActiveRoomBlocked(): void {
  showInfoToast(
    appI18n.t(
      isHosting()
        ? 'party:voiceRoom.errors.hostActiveRoomJoinBlocked'
        : 'party:voiceRoom.errors.activeRoomCreationBlocked',
    ),
  );
}
