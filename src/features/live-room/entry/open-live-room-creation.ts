import { router } from 'expo-router';
import { isInAnyRoom } from '@/features/microphone/public/users';
import { appI18n } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';

/** Leads to a broadcast of one's own, unless the user is in a room or on the way into one: then they are told. */
export function openLiveRoomCreation(): boolean {
  if (isInAnyRoom()) {
    showErrorToast(appI18n.t('party:voiceRoom.errors.activeRoomCreationBlocked'));
    return false;
  }
  router.navigate('/tencent-business/anchor');
  return true;
}
