import { isRecord } from '@/core/is-record';

/** One gift in a room whose animation is to be played. */
export interface GiftEffect {
  giftId: string;
  resourceURL: string;
  /** Of this one gift: under the same key it plays once, however often it is told. */
  eventKey: string;
}

export type GiftEffectKind = 'none' | 'image' | 'svga' | 'advanced';

const KINDS: Record<string, GiftEffectKind> = {
  png: 'image',
  jpg: 'image',
  jpeg: 'image',
  webp: 'image',
  gif: 'image',
  svga: 'svga',
  mp4: 'advanced',
};

/** Which player shows the file. Members of a room name such addresses, so only https ones are ever opened. */
export function giftEffectKind(resourceURL: string): GiftEffectKind {
  const [, ending = ''] = /^https:\/\/[^/?#]+\/[^?#]*\.(\w+)(?:[?#]|$)/i.exec(resourceURL.trim()) ?? [];
  return KINDS[ending.toLowerCase()] ?? 'none';
}

/** A file that has changed has another address. */
export const giftResourceVersion = (resourceURL: string): string => resourceURL.trim();

/** What tells this gift from every other, also when it is delivered twice. Empty when the event doesn't say. */
export function giftEventKey(event: Record<string, unknown>, giftId: string): string {
  const { messageID, timestamp, sender } = event;
  if (messageID) return String(messageID);
  const senderId = isRecord(sender) && sender.userID;
  return timestamp && senderId ? [senderId, giftId, timestamp].join(':') : '';
}
