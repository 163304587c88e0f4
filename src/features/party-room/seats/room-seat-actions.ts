/*
 * Connects the seat actions to the real room: server requests, the runtime store, the microphone
 * permission and translated toasts. The rules about order and overlap stay in the actions; here
 * are just the ports.
 */
import { appI18n } from '@/i18n';
import { captureAuthGeneration } from '@/services/auth';
import { showErrorToast, showSuccessToast } from '@/store/toast.store';
import { ensureVoiceRoomMicrophonePermission } from '../entry/microphone-permission';
import { logVoiceRoomError } from '../runtime/log';
import { findVoiceRoomSeatForEnvelope } from '../runtime/own-seat';
import {
  clearPendingSelfVoiceRoomSeatLeave,
  markPendingSelfVoiceRoomSeatLeave,
  updateActiveVoiceRoomSnapshot,
} from '../runtime/room';
import { getActiveRoomId, useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { setVoiceRoomManagementAction } from '../server/management';
import {
  getVoiceRoom,
  joinVoiceRoom,
  leaveVoiceRoomSeat,
  lockVoiceRoomSeat,
  muteVoiceRoomSeat,
  takeVoiceRoomSeat,
} from '../server/rooms';
import { renewEnvelope } from '../upkeep/room-context';
import { createSeatActions } from './create-seat-actions';

/**
 * Each call makes a new set of actions with a store of its own, so a screen has to keep the one it
 * got.
 */
export const createRoomSeatActions = () =>
  createSeatActions({
    muteSeat: muteVoiceRoomSeat,
    lockSeat: lockVoiceRoomSeat,
    leaveSeat: leaveVoiceRoomSeat,
    takeSeat: takeVoiceRoomSeat,
    joinRoom: joinVoiceRoom,
    manage: setVoiceRoomManagementAction,
    read: getVoiceRoom,
    apply: updateActiveVoiceRoomSnapshot,
    activate: renewEnvelope,
    hasSeat() {
      // Read from the store at the moment of the call, so a snapshot applied just before already
      // counts.
      const { activeEnvelope } = useVoiceRoomRuntimeStore.getState();
      return (
        activeEnvelope !== null &&
        findVoiceRoomSeatForEnvelope(activeEnvelope.snapshot.seats, activeEnvelope) !== null
      );
    },
    // The sign-in is captured now, while the active room is looked up whenever the returned
    // function is called. Signing in anew or changing rooms turns the answer to false.
    createStayCheck(roomId) {
      const signIn = captureAuthGeneration();
      return () => signIn.isCurrent() && getActiveRoomId() === roomId;
    },
    mayUseMicrophone: ensureVoiceRoomMicrophonePermission,
    markOwnLeave: markPendingSelfVoiceRoomSeatLeave,
    clearOwnLeave: clearPendingSelfVoiceRoomSeatLeave,
    // Translated when the toast is shown, not when the actions are created.
    showError: (key) => showErrorToast(appI18n.getFixedT(null, 'party')(key)),
    showSuccess: (key) => showSuccessToast(appI18n.getFixedT(null, 'party')(key)),
    logError: logVoiceRoomError,
  });
