import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import { appI18n } from '@/i18n';
import { hasCallSdk } from '@/platform/media/permissions';

/** What to tell somebody who can't open the devices that such a room needs. */
export function describeMissingPermission(mode: LiveRoomMediaMode): string {
  if (!hasCallSdk()) return appI18n.t('party:media.unavailable');
  return appI18n.t(mode === 'voice' ? 'tencentVoice:permission' : 'tencentLive:permission');
}
