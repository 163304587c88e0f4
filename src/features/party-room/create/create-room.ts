/*
 * Takes a new room through its steps in order: permission, creation on the server, active room
 * state, list cache and navigation. After each of the two waits it checks that this entry is still
 * the current one; if not, it stops without a word to the user.
 */
import { router } from 'expo-router';
import { queryClient } from '@/core/query-client';
import { appI18n } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { ensureLiveRoomEntryPermission } from '../entry/entry-permission';
import { getLiveRoomRoute } from '../entry/room-route';
import { setActiveVoiceRoomEnvelope } from '../runtime/room';
import { beginRoomEntry } from '../runtime/room-entries';
import { upsertVoiceRoomSnapshotInListCache } from '../server/lists/room-list-cache';
import { closeVoiceRoom, createVoiceRoom } from '../server/rooms';
import type { NewRoom } from './use-room-draft';

/** Opens a room and goes in. Otherwise it says why not, and answers false. */
export async function createRoomAndEnter(room: NewRoom): Promise<boolean> {
  const entry = beginRoomEntry();
  // Returns false so that callers can report and answer in one line. An overtaken entry gets no
  // toast.
  const fail = (key: 'failedToast' | 'microphoneToast' | 'cameraToast') => {
    if (entry.isCurrent()) showErrorToast(appI18n.t(`party:createSheet.${key}`));
    return false;
  };
  try {
    // A host without a microphone would stand in a silent room.
    if (!(await ensureLiveRoomEntryPermission(room.mediaMode, 'broadcaster'))) {
      return fail(room.mediaMode === 'video' ? 'cameraToast' : 'microphoneToast');
    }
    if (!entry.isCurrent()) return false;
    const envelope = await createVoiceRoom(room);
    // The room exists on the server by this point, so giving up must also close it. Nobody waits
    // for that call, and its failure is dropped.
    if (!entry.isCurrent()) {
      // Nobody is in it.
      closeVoiceRoom(envelope.snapshot.room.roomId).catch(() => {});
      return false;
    }
    // Set before navigating, so the room is already active when its page opens.
    setActiveVoiceRoomEnvelope(envelope);
    upsertVoiceRoomSnapshotInListCache(queryClient, envelope.snapshot);
    router.navigate(getLiveRoomRoute(room.mediaMode));
    return true;
  } catch {
    return fail('failedToast');
  }
}
