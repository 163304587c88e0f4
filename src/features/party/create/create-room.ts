/*
 * Takes the host from a drafted room into the running one: permission, creation, shared state,
 * then navigation. The entry begun at the start is checked after each wait, so an attempt that has
 * been overtaken changes nothing on the screen.
 */
import { router } from 'expo-router';
import { queryClient } from '@/core/query-client';
import {
  beginRoomEntry,
  ensureLiveRoomEntryPermission,
  getLiveRoomRoute,
} from '@/features/voice-live/public/entry';
import { upsertVoiceRoomSnapshotInListCache } from '@/features/voice-live/public/room-lists';
import { closeVoiceRoom, createVoiceRoom } from '@/features/voice-live/public/room-requests';
import { setActiveVoiceRoomEnvelope } from '@/features/voice-live/public/runtime';
import { appI18n } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import type { NewRoom } from './use-room-draft';

/** Opens a room and goes in. Otherwise it says why not, and answers false. */
export async function createRoomAndEnter(room: NewRoom): Promise<boolean> {
  const entry = beginRoomEntry();
  const fail = (key: 'failedToast' | 'microphoneToast' | 'cameraToast') => {
    // An overtaken attempt fails silently, but still answers false.
    if (entry.isCurrent()) showErrorToast(appI18n.t(`party:createSheet.${key}`));
    return false;
  };
  try {
    // A host without a microphone would stand in a silent room.
    if (!(await ensureLiveRoomEntryPermission(room.mediaMode, 'broadcaster'))) {
      return fail(room.mediaMode === 'video' ? 'cameraToast' : 'microphoneToast');
    }
    // Asking for permission can take long. Checking before the request avoids creating a room that
    // nobody will enter.
    if (!entry.isCurrent()) return false;
    const envelope = await createVoiceRoom(room);
    // By now the room exists, so leaving isn't enough: it has to be closed. The closing isn't
    // awaited, and its failure is swallowed so that it can't surface as an unhandled rejection.
    if (!entry.isCurrent()) {
      // Nobody is in it.
      closeVoiceRoom(envelope.snapshot.room.roomId).catch(() => {});
      return false;
    }
    // The active room and the list cache are filled before navigating, so the next screen can find
    // them there.
    setActiveVoiceRoomEnvelope(envelope);
    upsertVoiceRoomSnapshotInListCache(queryClient, envelope.snapshot);
    router.navigate(getLiveRoomRoute(room.mediaMode));
    return true;
  } catch {
    return fail('failedToast');
  }
}
