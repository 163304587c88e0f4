/*
 * Works out how many hearts a received like event should show, whether its fields lie at the top
 * or under `data`.
 */
import { isRecord } from '@/core/is-record';
import { decode } from '../bridge/decode';

export const USUAL_HEARTS = 3;

/**
 * Gives the usual 3 for a missing, blank, zero or negative count, so such a like is still seen:
 * "7" gives 7, 2.9 gives 2 and " " gives 3.
 */
function wholeCount(value: unknown): number {
  const number = typeof value === 'number' || (typeof value === 'string' && value.trim()) ? Number(value) : 0;
  return Number.isFinite(number) && number > 0 ? Math.floor(number) : USUAL_HEARTS;
}

/** How many hearts an event brings. None for the own likes, whose hearts have flown already. */
export function countReceivedLikes(event: unknown, ownUserID: string): number {
  const payload = decode(event);
  if (!isRecord(payload)) return 0;
  const sender = decode(payload.sender);
  if (isRecord(sender) && sender.userID === ownUserID) return 0;
  // Fields in `data` win over outer ones of the same name.
  const { totalLikesReceived, count, likeCount } = isRecord(payload.data)
    ? { ...payload, ...payload.data }
    : payload;
  return wholeCount(totalLikesReceived ?? count ?? likeCount);
}
