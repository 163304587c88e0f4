/*
 * Ties createInvitation to the server calls, the router, the toasts and the stored invite intent.
 * It is built once when the module loads, so everybody who imports it shares the same invitation.
 */
import { router } from 'expo-router';
import { appI18n } from '@/i18n';
import { forgetVoiceRoomInviteIntent } from '@/store/room-invite-intent';
import { showErrorToast } from '@/store/toast.store';
import { expandActiveVoiceRoom } from '../../runtime/room';
import { getVoiceRoom, joinVoiceRoom, takeVoiceRoomSeat } from '../../server/rooms';
import { guardVoiceRoomJoinAgainstHostedRoom } from '../guards';
import { isOnRoomScreen } from '../leave-room-screen';
import { ensureVoiceRoomMicrophonePermission } from '../microphone-permission';
import { getLiveRoomRoute } from '../room-route';
import { undoRoomEntry } from '../undo-entry';
import { createInvitation } from './create-invitation';

export const invitation = createInvitation({
  read: getVoiceRoom,
  join: joinVoiceRoom,
  takeSeat: takeVoiceRoomSeat,
  undo: undoRoomEntry,
  mayJoin: guardVoiceRoomJoinAgainstHostedRoom,
  mayUseMicrophone: ensureVoiceRoomMicrophonePermission,
  // Passes no route on, so the party room and the video room both count as in view.
  isRoomInView: () => isOnRoomScreen(),
  openRoom(mediaMode) {
    expandActiveVoiceRoom();
    router.navigate(getLiveRoomRoute(mediaMode));
  },
  // The translator is fetched anew for each message, so the text follows the language in use at
  // that moment.
  tell: (text) => void showErrorToast(appI18n.getFixedT(null, 'party')(text)),
  forget: forgetVoiceRoomInviteIntent,
});
