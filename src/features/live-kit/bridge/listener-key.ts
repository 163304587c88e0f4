import { isRecord } from '@/core/is-record';
import { decode } from './decode';

export type StateListenerKey = string;

export const stateListenerKey = (
  store: string,
  name: string,
  roomID?: string | null,
  listenerID?: string | null,
): StateListenerKey =>
  JSON.stringify({ type: 'state', store, name, roomID: roomID || null, listenerID: listenerID ?? null });

/** Null for state of no room, and undefined for a plain channel. */
export function roomOfKey(key: string): unknown {
  const parts = decode(key);
  return isRecord(parts) && parts.type === 'state' ? (parts.roomID ?? null) : undefined;
}
