/*
 * Picks the one notice to show from three signals in a fixed order: a gift on its way hides an
 * error, and an error hides a failed load. Codes without an entry in `NOTICES`, `UNKNOWN` among
 * them, become `failed`.
 */
import type { GameBackpackErrorCode } from '@orlavo/shared-types/game-backpack';

export interface BackpackNotice {
  pending: boolean;
  error: GameBackpackErrorCode | 'UNKNOWN' | null;
  loadFailed: boolean;
}

const NOTICES: Partial<
  Record<GameBackpackErrorCode | 'UNKNOWN', 'stock' | 'ended' | 'unavailable' | 'forbidden'>
> = {
  BACKPACK_INSUFFICIENT_QUANTITY: 'stock',
  ROOM_NOT_OPEN: 'ended',
  LIVE_SESSION_NOT_ACTIVE: 'ended',
  GIFT_INACTIVE: 'unavailable',
  GIFT_NOT_FOUND: 'unavailable',
  SENDER_IS_HOST: 'forbidden',
  SENDER_NOT_ALLOWED: 'forbidden',
  SENDER_BANNED: 'forbidden',
};

/** Which text is said about the last gift, if any. */
export function noticeOf({ pending, error, loadFailed }: BackpackNotice) {
  if (pending) return 'pending';
  if (error) return NOTICES[error] ?? 'failed';
  return loadFailed ? 'failed' : null;
}
