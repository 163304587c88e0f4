import { isRecord } from '@/core/is-record';
import type { LiveGift } from '../gifts/gift-state';
import type { LiveUser } from '../session/live-user';

/** What the native side delivers, and what callers build for a local tip. */
export interface BarrageMessage {
  liveID?: string;
  messageID?: string;
  /** The room's number of the message, in place of an id that is missing. */
  sequence?: number;
  timestampInSecond?: number;
  /** 0 for a text. */
  messageType?: number;
  sender?: Partial<LiveUser>;
  textContent?: string;
  /** On a custom message: what the payload is, and the payload, as JSON text. */
  businessID?: string;
  data?: string;
  extensionInfo?: Record<string, unknown>;
  /** On a gift's line, which is a local tip. */
  gift?: LiveGift;
  count?: number;
  /** On a local tip, in milliseconds. */
  timestamp?: number;
}

const LONGEST_ID = 128;
const ORIGIN = 'orlavo.barrage.origin';
const LOCAL_TIP = 'local-tip:v1';
const PAYLOADS = ['gift', 'businessID', 'businessId', 'data', 'customData', 'customMessage'];
const TEXTS = ['text', 'content', 'textContent'];

export const markLocalBarrageTip = <Message extends object>(message: Message) => {
  const { extensionInfo } = message as BarrageMessage;
  return {
    ...message,
    extensionInfo: { ...(isRecord(extensionInfo) && extensionInfo), [ORIGIN]: LOCAL_TIP },
  };
};

export const isLocalBarrageTip = ({ extensionInfo }: BarrageMessage): boolean =>
  isRecord(extensionInfo) && extensionInfo[ORIGIN] === LOCAL_TIP;

/** By which the moderation names a message. */
export function barrageMessageId({ messageID, sequence }: BarrageMessage): string | null {
  const isNumbered = Number.isSafeInteger(sequence) && Number(sequence) >= 0;
  const candidate: unknown = messageID !== undefined ? messageID : isNumbered && `seq:${sequence}`;
  const id = typeof candidate === 'string' ? candidate.trim() : '';
  return id && id.length <= LONGEST_ID ? id : null;
}

/** Some versions of the native side give the text another name. */
export const barrageTextOf = (message: BarrageMessage): unknown =>
  TEXTS.map((name) => (message as Record<string, unknown>)[name]).find(Boolean);

export function isBarrageTextMessage(message: BarrageMessage): boolean {
  const fields = message as Record<string, unknown>;
  if (isLocalBarrageTip(message) || message.messageType) return false;
  if (PAYLOADS.some((name) => fields[name])) return false;
  const text = barrageTextOf(message);
  return typeof text === 'string' && /\S/.test(text);
}
