import { clearToasts, showToast } from '@/features/live-kit/toasts';
import { appI18n, type LiveTextKey } from '@/i18n';
import { hasCallSdk } from '@/platform/media/permissions';
import { sayFarewell, sayLiveEnded } from '../screen/farewell';

const SHOWN_MS = 3000;

/** A text of the voice rooms, without their prefix. */
export type VoiceTextKey = {
  [Key in LiveTextKey]: Key extends `voiceRoom.${infer Name}` ? Name : never;
}[LiveTextKey];

interface VoiceNotice {
  /** Whom it is about. */
  name?: string;
  /** A higher one takes the place of what is shown. */
  priority?: number;
}

let count = 0;

/** Says something over the room. The same failure twice is told twice. */
export function tell(text: VoiceTextKey, { name = '', priority = 50 }: VoiceNotice = {}): void {
  // No permission helps a phone that can't take part.
  const isForNothing = text === 'microphoneFailed' && !hasCallSdk();
  const message = isForNothing
    ? appI18n.t('party:media.unavailable')
    : appI18n.t(`liveKit:voiceRoom.${text}`, { name });
  showToast(message, SHOWN_MS, { key: `voice-room:${++count}`, priority });
}

/** Outlives the room, and everything that was said in it. */
export function sayGoodbye(how: 'ended' | 'removed') {
  clearToasts();
  if (how === 'ended') sayLiveEnded(appI18n.t('liveKit:voiceRoom.roomEnded'));
  else sayFarewell(appI18n.t('liveKit:voiceRoom.removedFromRoom'));
}
