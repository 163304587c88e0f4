import { LIVE_ROOM_LIKE_BATCH_LIMIT, type LiveRoomLikeRequest } from '@orlavo/shared-types/live-streaming';
import { type Clock, systemClock } from '@/core/time/clock';

const RETRY_DELAYS_MS = [200, 400];

interface LikeReport {
  roomId: string;
  sessionId: string;
  count: number;
  send(batch: Pick<LiveRoomLikeRequest, 'batchId' | 'count'>): Promise<unknown>;
  /** Nothing more is sent for a room that the user has left. */
  isCurrent(): boolean;
  clock?: Clock;
}

/** Reports likes in batches that the server takes. A batch that fails is sent three times, and the rest all the same. */
export async function reportLikes({
  roomId,
  sessionId,
  count,
  send,
  isCurrent,
  clock = systemClock,
}: LikeReport) {
  async function sendBatch(size: number) {
    const random = Math.random().toString(36).slice(2, 10);
    const batch = { batchId: [roomId, sessionId, clock.now(), random].join(':'), count: size };
    for (let attempt = 0; isCurrent(); attempt++) {
      try {
        return await send(batch);
      } catch (error) {
        const delay = RETRY_DELAYS_MS[attempt];
        if (delay === undefined) throw error;
        await clock.wait(delay);
      }
    }
  }
  const sizes: number[] = [];
  for (let left = count; left > 0; left -= LIVE_ROOM_LIKE_BATCH_LIMIT)
    sizes.push(Math.min(left, LIVE_ROOM_LIKE_BATCH_LIMIT));
  const failed = (await Promise.allSettled(sizes.map(sendBatch))).find(({ status }) => status === 'rejected');
  if (failed?.status === 'rejected') throw failed.reason;
}
