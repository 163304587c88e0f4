import { router } from 'expo-router';
import { isInAnyRoom, showActiveRoomBlocked } from '@/features/microphone/public/users';

/** Leads to a broadcast of one's own, unless the user is in a room or on the way into one: then they are told. */
export function openLiveRoomCreation(): boolean {
  if (isInAnyRoom()) {
    showActiveRoomBlocked();
    return false;
  }
  router.navigate('/tencent-business/anchor');
  return true;
}
