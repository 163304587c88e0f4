/*
 * Wires the invitation logic to the real room services, entry guards, microphone check and
 * navigation, so `createInvitation` itself receives them all as plain functions.
 */
import { router } from 'expo-router';
import { appI18n } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { guardVoiceRoomJoinAgainstHostedRoom } from '../entry/guards';
import { isOnRoomScreen } from '../entry/leave-room-screen';
import { ensureVoiceRoomMicrophonePermission } from '../entry/microphone-permission';
import { getLiveRoomRoute } from '../entry/room-route';
import { undoRoomEntry } from '../entry/undo-entry';
import { expandActiveVoiceRoom } from '../runtime/room';
import { getVoiceRoom, joinVoiceRoom, takeVoiceRoomSeat } from '../server/rooms';
import { createInvitation } from './create-invitation';

export const invitation = createInvitation({
  read: getVoiceRoom,
  join: joinVoiceRoom,
  takeSeat: takeVoiceRoomSeat,
  undo: undoRoomEntry,
  mayJoin: guardVoiceRoomJoinAgainstHostedRoom,
  mayUseMicrophone: ensureVoiceRoomMicrophonePermission,
  isRoomInView: () => isOnRoomScreen(),
  // Expands the room first, then goes to the route that fits its media mode.
  openRoom(mediaMode) {
    expandActiveVoiceRoom();
    router.navigate(getLiveRoomRoute(mediaMode));
  },
  // `text` is a key in the `party` texts, looked up in the language current at that moment.
  tell: (text) => void showErrorToast(appI18n.getFixedT(null, 'party')(text)),
});
