/*
 * Fills in the generic entry flow from createRoomEntry with this app's own parts: the server
 * calls, the runtime store, the router, the toasts and the logs. The flow itself decides when each
 * of them runs; what stands here only adapts their shapes. The pending room is read from the
 * store, the visit goes into the list cache and the history, and a cancelled password request
 * becomes a plain word.
 */
import { router } from 'expo-router';
import { queryClient } from '@/core/query-client';
import { appI18n } from '@/i18n';
import { hasSoundAndPicture } from '@/platform/rtc-engine';
import { showErrorToast, showInfoToast } from '@/store/toast.store';
import { logVoiceRoomDebug, logVoiceRoomError, logVoiceRoomWarning } from '../runtime/log';
import { clearPendingVoiceRoomJoin, setActiveVoiceRoomSnapshot } from '../runtime/room';
import { beginRoomEntry, endRoomEntries } from '../runtime/room-entries';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { upsertVoiceRoomSnapshotInListCache, VOICE_ROOMS_QUERY_KEY } from '../server/lists/room-list-cache';
import { enterVoiceRoom, getVoiceRoom } from '../server/rooms';
import { renewEnvelope } from '../upkeep/room-context';
import { createRoomEntry } from './create-room-entry';
import { ensureLiveRoomEntryPermission } from './entry-permission';
import { resolveVoiceRoomEntryRestrictionToastKey } from './entry-restriction';
import { guardVoiceRoomJoinAgainstHostedRoom } from './guards';
import { isOnRoomScreen, leaveRoomScreen } from './leave-room-screen';
import { isRoomPasswordRequestCancelled } from './password/room-password';
import { recordVoiceRoomVisit } from './record-visit';
import { undoRoomEntry } from './undo-entry';

/** The one way into a room, for both rooms' screens. */
export const roomEntry = createRoomEntry({
  begin: beginRoomEntry,
  endAll: endRoomEntries,
  enter: enterVoiceRoom,
  read: getVoiceRoom,
  undo: undoRoomEntry,
  mayJoin: guardVoiceRoomJoinAgainstHostedRoom,
  mayBroadcast: ensureLiveRoomEntryPermission,
  readPending() {
    // Read at the moment of the call with getState, not through a hook, so this works outside a
    // component and sees the latest request. An empty id counts as no request.
    const { pendingJoinRoomId: roomId, pendingJoinRoomCategory: category } =
      useVoiceRoomRuntimeStore.getState();
    return roomId ? { roomId, category } : null;
  },
  clearPending: clearPendingVoiceRoomJoin,
  showClosed: setActiveVoiceRoomSnapshot,
  // The user may have gone on to another page meanwhile, without leaving this one.
  activate: (envelope) => renewEnvelope(envelope, !isOnRoomScreen()),
  noteVisit(snapshot) {
    // The snapshot goes into the cached list first, so the list has it before the refetch below,
    // which nobody waits for, brings the server's own.
    upsertVoiceRoomSnapshotInListCache(queryClient, snapshot);
    recordVoiceRoomVisit(snapshot.room.roomId);
    void queryClient.invalidateQueries({ queryKey: VOICE_ROOMS_QUERY_KEY });
    // A room with a picture says so in its place.
    if (!hasSoundAndPicture && snapshot.room.mediaMode !== 'video')
      showInfoToast(appI18n.t('party:media.unavailable'));
  },
  open(route) {
    // Asks about the other screen: for '/video-room' it checks '/party-room', and replaces the
    // page only if that is open. Replacing keeps the wrong screen out of the way back.
    if (isOnRoomScreen(route === '/party-room' ? '/video-room' : '/party-room')) router.replace(route);
  },
  goBack: leaveRoomScreen,
  // The translator is bound anew for each error, so the key is looked up under 'party' in the
  // language in use by then.
  showError: (key) => showErrorToast(appI18n.getFixedT(null, 'party')(key)),
  readCancel(error) {
    // Null means that this was no cancellation and has to be handled as a real error.
    if (!isRoomPasswordRequestCancelled(error)) return null;
    // 'left' stands for a password sheet that changed hands, 'cancelled' for a user who closed it.
    return (error as { contextChanged?: boolean }).contextChanged ? 'left' : 'cancelled';
  },
  readRestriction: resolveVoiceRoomEntryRestrictionToastKey,
  log: logVoiceRoomDebug,
  warn: logVoiceRoomWarning,
  logError: logVoiceRoomError,
});
