import { router } from 'expo-router';
import { isInLiveRoom, isInPartyRoom, showActiveRoomBlocked } from './media-owner';

/** Leads to a broadcast of one's own, unless the user is in a room or on the way into one: then they are told. */
export function openLiveRoomCreation(): boolean {
  if (isInPartyRoom() || isInLiveRoom()) {
    showActiveRoomBlocked();
    return false;
  }
  router.navigate('/tencent-business/anchor');
  return true;
}
