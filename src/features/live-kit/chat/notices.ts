import { isRecord } from '@/core/is-record';
import type { BarrageMessage } from './barrage-message';

export const LIVE_ROOM_FOLLOW_BUSINESS_ID = 'orlavo.live-follow';
export const LIVE_ROOM_MODERATION_BUSINESS_ID = 'orlavo.live-room-moderation';
/** Read by other parts of the app, and never written in the chat. */
const UNSEEN = [
  'orlavo.live-caption',
  'orlavo.live-summon',
  'orlavo.voice-room-moderation',
  'orlavo.voice-seat-invitation',
];

/** A line that the room itself says. */
export type LiveRoomNotice =
  { id: string; kind: 'welcome' | 'follow'; userName: string } | { id: string; text: string };

type Fields = Record<string, unknown>;

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** A record, or the JSON of one: senders put texts into texts. */
function decode(value: unknown): Fields | null {
  let decoded = value;
  while (typeof decoded === 'string') decoded = parse(decoded);
  return isRecord(decoded) ? decoded : null;
}

export function isUnseenMessage(message: BarrageMessage): boolean {
  const { customData, ...fields } = message as Fields;
  return [fields, customData].some(
    (record) =>
      isRecord(record) &&
      (UNSEEN.includes(String(record.businessID)) || UNSEEN.includes(String(record.businessId))),
  );
}

/** Its sender has followed the host. By which name, the room says: the message could say anything. */
export function parseFollowNotice(message: BarrageMessage, liveID: string): { id: string } | null {
  const fields = message as Fields;
  const custom = decode(fields.customData);
  const business = fields.businessID ?? fields.businessId ?? custom?.businessID ?? custom?.businessId;
  const notice = decode(fields.data ?? custom?.data);
  if (business !== LIVE_ROOM_FOLLOW_BUSINESS_ID || notice?.v !== 1 || notice.liveID !== liveID) return null;
  const { id } = notice;
  return typeof id === 'string' && id.startsWith('follow_') ? { id } : null;
}

export interface LiveRoomModerationControl {
  userID: string;
  muted: boolean;
  userName?: string;
  sentAt?: number;
}

const isControl = (record: Fields | null): record is Fields & LiveRoomModerationControl =>
  record?.v === 1 && typeof record.userID === 'string' && typeof record.muted === 'boolean';

function findControl(message: Fields) {
  for (const candidate of [message, message.customData, message.data, message.custom].map(decode)) {
    if (!candidate) continue;
    const isNamed = [candidate.businessID, candidate.businessId].includes(LIVE_ROOM_MODERATION_BUSINESS_ID);
    const inside = [candidate.data, candidate.payload, candidate.message].map(decode);
    const control = (isNamed ? [...inside, candidate] : [candidate]).find(isControl);
    if (control) return control;
  }
}

function senderOf({ sender, senderUserID }: Fields): unknown {
  return typeof sender === 'string' ? sender : (decode(sender)?.userID ?? senderUserID);
}

/** The host has muted somebody, or lets them write again. Nobody else in the room can say so. */
export function parseLiveRoomModerationControl(
  message: BarrageMessage,
  { liveID, ownerUserID }: { liveID: string; ownerUserID: string | undefined },
): LiveRoomModerationControl | null {
  const control = findControl(message as Fields);
  if (!control || !ownerUserID || senderOf(message as Fields) !== ownerUserID) return null;
  if (control.liveID !== undefined && control.liveID !== liveID) return null;
  const { userID, muted, userName, sentAt } = control;
  return {
    userID,
    muted,
    userName: typeof userName === 'string' ? userName : undefined,
    sentAt: typeof sentAt === 'number' ? sentAt : undefined,
  };
}
