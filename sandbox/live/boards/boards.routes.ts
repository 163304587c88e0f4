/*
 * Serves what viewers have given in a live session: the contributions, the likes they send in, and
 * three rankings. Each handler first goes through `watchedRoom`, which settles who asks, which
 * session is meant and whether they may watch, and only then reads or adds support. The rankings
 * are worked out afresh for each request and come whole, so their `nextCursor` is null.
 */
import {
  liveRoomCharmRankingQuerySchema,
  liveRoomContributionRankingQuerySchema,
  liveRoomContributionsQuerySchema,
  liveRoomContributionsResponseSchema,
  liveRoomFansRankingQuerySchema,
  liveRoomLikeRequestSchema,
  liveRoomLikeResponseSchema,
  liveRoomRankingResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import type { Context } from 'hono';
import { read, readQuery, reply } from '../../contract';
import type { Sandbox } from '../../domain';
import { once } from '../../store';
import { knownSession } from '../rooms';
import { checkMayWatch } from '../viewing/admission';
import { charmBoard, contributionBoard, fansBoard } from './boards';
import { addSupport, contributionsTo } from './support';

export default function liveBoardRoutes({ api, store, clock, signedIn }: Sandbox) {
  // The session is looked up before admission, since `checkMayWatch` needs its room. Refusals come
  // as exceptions, so a handler that gets a result may go on. `names` suits the plain replies,
  // `frame` the rankings.
  function watchedRoom(c: Context, { sessionId, password }: { sessionId: string; password?: string }) {
    const person = signedIn(c);
    const room = knownSession(store, c.req.param('roomId'), sessionId);
    checkMayWatch(store, room, person, password);
    const names = { roomId: room.roomId, sessionId };
    const sampledAt = clock.iso();
    // Both times are the same because nothing is cached. The revision is the clock's reading, so a
    // later sample has a higher one as long as the clock moves.
    const frame = {
      ...names,
      hostUserId: room.host.id,
      sampledAt,
      dataAsOf: sampledAt,
      revision: clock.now(),
    };
    return { room, person, names, frame };
  }

  api.get('/live-streaming/rooms/:roomId/contributions', (c) => {
    const { room, names } = watchedRoom(c, readQuery(c, liveRoomContributionsQuerySchema));
    // Everybody is listed, with no cut and no cursor.
    const items = contributionsTo(store, room);
    return reply(c, liveRoomContributionsResponseSchema, { ...names, sampledAt: clock.iso(), items });
  });

  api.post('/live-streaming/rooms/:roomId/likes', async (c) => {
    // What remains in `request` is the session and the password, as `watchedRoom` wants them.
    const { batchId, count, ...request } = await read(c, liveRoomLikeRequestSchema);
    const { room, person, names } = watchedRoom(c, request);
    // Person and session are part of the key, so the same `batchId` from another viewer, or in
    // another session, counts on its own.
    const key = `live-likes ${person.id} ${room.sessionId} ${batchId}`;
    // A batch sent again under the same key must not add its likes twice. The reply is `accepted`
    // in any case, also for a host, whose likes for themselves `addSupport` drops.
    await once(store, key, () => addSupport(store, room, person, { likes: count }));
    return reply(c, liveRoomLikeResponseSchema, { ...names, batchId, accepted: true });
  });

  api.get('/live-streaming/rooms/:roomId/rankings/contribution', (c) => {
    const { room, person, frame } = watchedRoom(c, readQuery(c, liveRoomContributionRankingQuerySchema));
    // The asker is passed along for the board's `self`, their own line even when they are not on
    // the list.
    const board = contributionBoard(store, room, person);
    return reply(c, liveRoomRankingResponseSchema, {
      ...frame,
      ...board,
      kind: 'contribution',
      nextCursor: null,
    });
  });

  api.get('/live-streaming/rooms/:roomId/rankings/fans', (c) => {
    const { room, person, frame } = watchedRoom(c, readQuery(c, liveRoomFansRankingQuerySchema));
    // Takes the same path as the contributions of the last day, but counts support of any age.
    const board = fansBoard(store, room, person);
    return reply(c, liveRoomRankingResponseSchema, { ...frame, ...board, kind: 'fans', nextCursor: null });
  });

  api.get('/live-streaming/rooms/:roomId/rankings/charm', (c) => {
    // The period is for the board alone; the rest is what admission needs.
    const { period, ...query } = readQuery(c, liveRoomCharmRankingQuerySchema);
    // The room serves just for admission and the frame. The board covers all hosts, and `self` is
    // the asker's own standing as a host.
    const { person, frame } = watchedRoom(c, query);
    const board = charmBoard(store, person, period);
    return reply(c, liveRoomRankingResponseSchema, { ...frame, ...board, kind: 'charm', nextCursor: null });
  });
}
