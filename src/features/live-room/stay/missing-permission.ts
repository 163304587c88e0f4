import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import type { TextKey } from '@/i18n';
import { hasCallSdk } from '@/platform/media/permissions';

/** What to tell somebody who can't open the devices that such a room needs. */
export function missingPermissionKey(mode: LiveRoomMediaMode): TextKey {
  if (!hasCallSdk()) return 'party:media.unavailable';
  return mode === 'voice' ? 'tencentVoice:permission' : 'tencentLive:permission';
}
