import { isRecord } from '@/core/is-record';

export type PushData = Record<string, unknown>;

/** A push, by whichever of the three roads it came. */
export interface AppPushNotification {
  id: string;
  title: string | null;
  body: string | null;
  data: PushData;
  receivedAt: number;
}

const WRAPPER_KEYS = ['key_message', 'custom', 'customExts'];
const MAX_NESTING = 4;
const CALL_TYPES: unknown[] = ['realtime_call_invitation', 'voice_consultation_invitation'];

export const textOrNull = (value: unknown): string | null => (typeof value === 'string' ? value : null);

/** Null for what is blank or no text. */
export const trimmedOrNull = (value: unknown): string | null => textOrNull(value)?.trim() || null;

/** Push services carry texts only, so a record may come as JSON, and that as JSON again. */
export function readEmbeddedRecord(value: unknown): PushData | null {
  if (typeof value !== 'string') return isRecord(value) ? value : null;
  try {
    return readEmbeddedRecord(JSON.parse(value));
  } catch {
    return null;
  }
}

function unwrap(record: PushData, levels: number): PushData {
  const inner = levels > 0 && WRAPPER_KEYS.map((key) => readEmbeddedRecord(record[key])).find(Boolean);
  return { ...(inner && unwrap(inner, levels - 1)), ...record };
}

/** One flat record, in which an outer key wins over the same key within a wrapper. */
export function normalizePushNotificationData(data?: PushData | null): PushData {
  const merged = unwrap(data ?? {}, MAX_NESTING);
  return merged.schemaVersion === 3 ? { ...merged, schemaVersion: '3' } : merged;
}

export const isLiveStartPushNotificationData = ({ type, ext, Ext }: PushData): boolean =>
  [type, ext, Ext].some(
    (value) => value === 'live_started' || readEmbeddedRecord(value)?.type === 'live_started',
  );

export const isCallPushData = ({ type }: PushData): boolean => CALL_TYPES.includes(type);

export const isAddressedToAnother = ({ recipientUserId }: PushData, userId?: string): boolean =>
  typeof recipientUserId === 'string' && recipientUserId !== userId;

/** The same for every copy of one notification. */
export function getDeliveryKey({ id, data }: Pick<AppPushNotification, 'id' | 'data'>): string {
  const notificationId = trimmedOrNull(data.notificationId);
  if (notificationId) return `notification:${notificationId}`;
  const alertKey = trimmedOrNull(data.alertKey);
  return alertKey ? `alert:${alertKey}` : `message:${id}`;
}
