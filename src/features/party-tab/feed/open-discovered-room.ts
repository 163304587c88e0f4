import type { LiveRoomDiscoveryItem } from '@orlavo/shared-types/live-streaming';
import { forgetEndedLiveRoom } from '@/features/live-room/public/discovery';
import { openLiveRoom } from '@/features/live-room/public/open-room';
import { appI18n } from '@/i18n';
import { showInfoToast } from '@/store/toast.store';

/** A live room that is over goes from the lists at once, and not only with their next refresh. */
export function openDiscoveredRoom(item: LiveRoomDiscoveryItem): Promise<boolean> {
  if (item.businessDomain !== 'live_streaming') return openLiveRoom(item);
  return openLiveRoom(item, {
    onEnded() {
      showInfoToast(appI18n.t('party:voiceRoom.ended.title'));
      void forgetEndedLiveRoom(item);
    },
  });
}
