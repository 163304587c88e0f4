/*
 * Answers, from two stores and the claim on the live media, whether the user is already in a party
 * room or a live room, and tells them with a toast when that keeps them from another. State is
 * read afresh at each call, so an answer holds only for that moment.
 */
import {
  getBusinessLiveMediaRole,
  isBusinessLiveMediaOwned,
} from '@/features/communication/public/media-claim';
import { selectActiveRoom, useVoiceRoomRuntimeStore } from '@/features/voice-live/public/runtime';
import { appI18n } from '@/i18n/index';
import { getUserId } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import { useBusinessLivePresentation } from '../presentation/business-live.store';

const getPartyRoom = () => selectActiveRoom(useVoiceRoomRuntimeStore.getState());

/** In an open party room, or on the way into one. */
export const isInPartyRoom = (): boolean =>
  getPartyRoom()?.status === 'open' || Boolean(useVoiceRoomRuntimeStore.getState().pendingJoinRoomId);

export const isInLiveRoom = (): boolean =>
  isBusinessLiveMediaOwned() || useBusinessLivePresentation.getState().session !== null;

/**
 * Any one sign is enough. A party room counts only while it is open and has the user as its host.
 */
function isHosting(): boolean {
  const party = getPartyRoom();
  return (
    useBusinessLivePresentation.getState().session?.kind === 'anchor' ||
    getBusinessLiveMediaRole() === 'host' ||
    (party?.status === 'open' && party.hostUserId === getUserId())
  );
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
