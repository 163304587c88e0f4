/*
 * Decides whether the user may join or create a room, given the one they are in. Joining is
 * stopped by a live room or by an own open room, creating by a live room or by whichever party
 * room is open. A request that passes only leaves a pending join in the store.
 */
import { isInRoom } from '@/features/microphone/public/users';
import { appI18n } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import { expandActiveVoiceRoom, setPendingVoiceRoomJoin } from '../runtime/room';
import { getActiveRoom, getActiveRoomId, useVoiceRoomRuntimeStore } from '../runtime/room-state';

/**
 * A closed room that is still in the store counts as none.
 */
const getOpenRoom = () => {
  const room = getActiveRoom();
  return room?.status === 'open' ? room : null;
};

// A host doesn't leave the own open room without closing it.
function isVoiceRoomJoinBlockedByHostedRoom(roomId: string): boolean {
  const wanted = roomId.trim();
  const room = getOpenRoom();
  // The host of open room 'a' is blocked from 'b', but not from 'a' itself or from a blank id.
  return wanted !== '' && room !== null && room.hostUserId === getUserId() && room.roomId !== wanted;
}

/** Says itself why not. */
export function guardVoiceRoomJoinAgainstHostedRoom(roomId: string): boolean {
  if (!isInRoom('live') && !isVoiceRoomJoinBlockedByHostedRoom(roomId)) return true;
  showInfoToast(appI18n.t('party:voiceRoom.errors.hostActiveRoomJoinBlocked'));
  return false;
}

/** Says itself why not. */
export function guardVoiceRoomCreationAgainstActiveRoom(): boolean {
  if (!isInRoom('live') && !getOpenRoom()) return true;
  showInfoToast(appI18n.t('party:voiceRoom.errors.activeRoomCreationBlocked'));
  return false;
}

/** Whether to go to the room's screen, which performs the join. */
export function requestVoiceRoomJoin(roomId: string, category?: string | null): boolean {
  const wanted = roomId.trim();
  if (!wanted || !guardVoiceRoomJoinAgainstHostedRoom(wanted)) return false;
  // Already there: nothing is left pending, so the screen has no second join to perform.
  if (getActiveRoomId() === wanted) {
    expandActiveVoiceRoom();
    return true;
  }
  // The first request wins. A later one is refused without a toast, even for the same room.
  if (useVoiceRoomRuntimeStore.getState().pendingJoinRoomId) return false;
  setPendingVoiceRoomJoin(wanted, category);
  return true;
}
