/*
 * Keeps one pending start or end of a room in the user's stored record, so that it can be taken up
 * again later. Whatever was stored passes through `read`, which gives null instead of a
 * half-usable entry. Writing replaces the whole entry, and clearing stores null.
 */
import {
  type LiveRoomStartIntentRequest,
  liveRoomStartIntentRequestSchema,
  liveUntrimmedIdSchema,
} from '@orlavo/shared-types/live-streaming';
import { isRecord } from '@/core/is-record';
import { storedRecord } from '@/store/stored/stored-record';

const STAGES = ['intent', 'sdk_pending', 'sdk_started', 'ending'] as const;

/** The room that an account is starting or ending, as it survives a crash. */
export interface PendingLiveRoom {
  accountId: string;
  /** Until the server has answered it. */
  request?: LiveRoomStartIntentRequest;
  stage: (typeof STAGES)[number];
  roomId?: string;
  sessionId?: string;
  operationId?: string;
  /** Every attempt to end the room has the same. */
  endKey?: string;
}

const ID_FIELDS = ['roomId', 'sessionId', 'operationId', 'endKey'] as const;

function read(stored: unknown): PendingLiveRoom | null {
  if (!isRecord(stored) || typeof stored.accountId !== 'string') return null;
  const stage = STAGES.find((each) => each === stored.stage);
  // A request that does not fit the schema is dropped here without voiding the entry; an
  // `operationId` must then make up for it below.
  const request = liveRoomStartIntentRequestSchema.safeParse(stored.request).data;
  const ids: Partial<Record<(typeof ID_FIELDS)[number], string>> = {};
  for (const field of ID_FIELDS) {
    if (stored[field] === undefined) continue;
    const id = liveUntrimmedIdSchema.safeParse(stored[field]).data;
    // An absent id is allowed, but a malformed one voids the entry.
    if (!id) return null;
    ids[field] = id;
  }
  const isNamed = Boolean(ids.roomId && ids.sessionId && ids.operationId);
  const mayLackNames = stage === 'intent' || stage === 'ending';
  // An 'intent' with only a request passes, while 'sdk_pending' with a room and an operation but
  // no session gives null.
  if (!stage || !(ids.operationId || request) || !(isNamed || mayLackNames)) return null;
  return { accountId: stored.accountId, stage, ...(request && { request }), ...ids };
}

const record = storedRecord({
  key: (userId) => `live-streaming.pending-start.v1:${userId}`,
  lifetime: 'user',
  read,
});

export function readPendingLiveRoom(accountId: string): PendingLiveRoom | null {
  const pending = record.get();
  return pending?.accountId === accountId ? pending : null;
}

export const writePendingLiveRoom = (pending: PendingLiveRoom): void => record.set(pending);

export const clearPendingLiveRoom = (): void => record.set(null);
