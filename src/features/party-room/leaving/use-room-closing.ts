/*
 * Lets the host close a room and brings the rest of the app into line with the result. The
 * server's answer supplies the final snapshot and perhaps the earnings, which are stored before
 * the active room is updated. A failure is logged and shown as a toast, and the caller just gets
 * false.
 */
import type { VoiceRoomEndedSummary, VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { useRef, useState } from 'react';
import { getErrorStatus } from '@/core/failure';
import { queryClient } from '@/core/query-client';
import { type TextKey, useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { logVoiceRoomError } from '../runtime/log';
import { updateActiveVoiceRoomSnapshot } from '../runtime/room';
import { removeVoiceRoomSnapshotFromListCache } from '../server/lists/room-list-cache';
import { closeVoiceRoom, getVoiceRoom } from '../server/rooms';
import { noteSettlement } from './ended/use-settlement';

/** Another device may have closed it already. */
async function close(
  roomId: string,
): Promise<{ snapshot: VoiceRoomSnapshot; summary?: VoiceRoomEndedSummary }> {
  try {
    const { endedSummary: summary, ...snapshot } = await closeVoiceRoom(roomId);
    return { snapshot, summary };
  } catch (error) {
    // A conflict counts as success only if the room proves to be closed. Otherwise the first error
    // stands.
    if (getErrorStatus(error) !== 409) throw error;
    const snapshot = await getVoiceRoom(roomId);
    if (snapshot.room.status !== 'closed') throw error;
    return { snapshot };
  }
}

/** The host's way out: it ends the room for everybody. */
export function useRoomClosing(failure: TextKey<'party'>) {
  const { t } = useTranslation('party');
  // A ref changes at once, so a second tap is refused even before isClosing has rendered.
  const isRunning = useRef(false);
  const [isClosing, setClosing] = useState(false);
  // Read in the very render that finds the room closed.
  const endedSummary = useRef<VoiceRoomEndedSummary>(undefined);

  /** Answers whether the room is closed now. */
  async function closeRoom(roomId: string): Promise<boolean> {
    if (isRunning.current) return false;
    isRunning.current = true;
    setClosing(true);
    try {
      const { snapshot, summary } = await close(roomId);
      // Must come before the snapshot update below, which can set off the render that reads it.
      endedSummary.current = summary;
      if (summary) noteSettlement(snapshot.room, summary);
      removeVoiceRoomSnapshotFromListCache(queryClient, roomId);
      updateActiveVoiceRoomSnapshot(snapshot);
      return true;
    } catch (error) {
      logVoiceRoomError('room:close:failure', error, { roomId });
      showErrorToast(t(failure));
      return false;
    } finally {
      isRunning.current = false;
      setClosing(false);
    }
  }

  return { closeRoom, isClosing, endedSummary };
}
