import { router } from 'expo-router';
import { guardVoiceRoomCreationAgainstActiveRoom } from '@/features/voice-live/public/entry';
import { useVoiceRoomRuntimeStore } from '@/features/voice-live/public/runtime';
import { showActiveRoomBlocked } from './active-room-blocked';

/** Leads to a broadcast of one's own, unless the user is in a room or on the way into one: then they are told. */
export function openLiveRoomCreation(): boolean {
  if (useVoiceRoomRuntimeStore.getState().pendingJoinRoomId) {
    showActiveRoomBlocked();
    return false;
  }
  if (!guardVoiceRoomCreationAgainstActiveRoom()) return false;
  router.navigate('/tencent-business/anchor');
  return true;
}
