/*
 * Lets hosts find rivals, ask for a battle and report on it, and lets signed-in people read its
 * state and top givers. The handlers check who asks and what they sent; the functions of ./pk keep
 * and change the battle. It starts with pk-intents, then the host's app names the SDK's battle and
 * later reports its end. The subscription to liveRoomEnded closes a battle when a participant's
 * live ends.
 */
import {
  liveCoHostCandidatesSchema,
  livePkCandidatesSchema,
  livePkContributionsQuerySchema,
  livePkContributionsSchema,
  livePkDispatchRequestSchema,
  livePkIntentSchema,
  livePkObservationSchema,
  livePkRoomResponseSchema,
  livePkSnapshotSchema,
} from '@orlavo/shared-types/live-streaming';
import type { Context } from 'hono';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { once } from '../store';
import {
  battleIsOver,
  candidateOf,
  createPk,
  freeRivalsOf,
  knownPk,
  leavePk,
  nameBattle,
  type Pk,
  pkContributionsOf,
  pkOf,
  pkSnapshotOf,
  refusePk,
  rivalsOf,
} from './pk';
import { refuseLive } from './refusal';
import { isHostOf } from './room';
import { hostedLiveRoom, knownLiveRoom, liveRoomEnded } from './rooms';

export default function livePkRoutes({ api, store, signedIn }: Sandbox) {
  // The sessionId is the room's latest and doesn't come from the app, so of hostedLiveRoom's
  // checks only the one for the host can fail here. A room that is still 'preparing' is refused
  // too.
  function ownRoom(c: Context) {
    const { roomId, sessionId } = knownLiveRoom(store, c.req.param('roomId'));
    const room = hostedLiveRoom(store, signedIn(c), roomId, sessionId);
    if (room.status !== 'live') throw refuseLive(409, 'LIVE_ROOM_NOT_JOINABLE', 'This live has ended.');
    return room;
  }

  // Any participating host passes, not just the one who asked, even after withdrawing. Everybody
  // else gets the same 404 as for an unknown battle.
  function ownPk(c: Context) {
    const person = signedIn(c);
    const pk = knownPk(store, c.req.param('pkSessionId'));
    if (!pk.rooms.some((room) => isHostOf(room, person))) throw refusePk('PK_NOT_FOUND', 404);
    return pk;
  }

  const answer = (c: Context, pk: Pk) => reply(c, livePkSnapshotSchema, pkSnapshotOf(store, pk));

  api.get('/live-streaming/rooms/:roomId/cohost-candidates', (c) => {
    const items = rivalsOf(store, ownRoom(c)).map((room) => ({
      ...candidateOf(room),
      host: { displayName: room.host.name, avatarUrl: room.host.avatarUrl },
    }));
    return reply(c, liveCoHostCandidatesSchema, { items });
  });

  api.get('/live-streaming/rooms/:roomId/pk-candidates', (c) =>
    reply(c, livePkCandidatesSchema, { items: freeRivalsOf(store, ownRoom(c)).map(candidateOf) }),
  );

  api.get('/live-streaming/rooms/:roomId/pk', (c) => {
    signedIn(c);
    // The newest battle of the room's latest session, finished or not; the answer holds null if
    // there has been none.
    const pk = pkOf(store, knownLiveRoom(store, c.req.param('roomId')));
    return reply(c, livePkRoomResponseSchema, { pk: pk ? pkSnapshotOf(store, pk) : null });
  });

  api.get('/live-streaming/rooms/:roomId/pk-contributions', (c) => {
    signedIn(c);
    const { battleId } = readQuery(c, livePkContributionsQuerySchema);
    const pk = pkOf(store, knownLiveRoom(store, c.req.param('roomId')));
    // This also refuses a room without a battle (undefined) and a battle not yet named (null), so
    // below this line pk is set.
    if (pk?.battleId !== battleId) throw refusePk('PK_NOT_FOUND', 404);
    return reply(c, livePkContributionsSchema, pkContributionsOf(store, pk, battleId));
  });

  api.post('/live-streaming/rooms/:roomId/pk-intents', async (c) => {
    const room = ownRoom(c);
    const intent = await read(c, livePkIntentSchema);
    // The host's id is part of the key, so two hosts can send the same idempotencyKey without
    // meeting.
    const key = `live-pk ${room.host.id} ${intent.idempotencyKey}`;
    return answer(c, await once(store, key, () => createPk(store, room, intent)));
  });

  api.post('/live-streaming/pk/:pkSessionId/dispatch', async (c) => {
    await read(c, livePkDispatchRequestSchema);
    return answer(c, ownPk(c));
  });

  api.post('/live-streaming/pk/:pkSessionId/provider-observations', async (c) => {
    const pk = ownPk(c);
    nameBattle(pk, (await read(c, livePkObservationSchema)).battleId);
    return answer(c, pk);
  });

  api.post('/live-streaming/pk/:pkSessionId/provider-end-observations', async (c) => {
    const pk = ownPk(c);
    // Naming comes first, because battleIsOver finds the battle by its battleId. An 'active' one
    // then becomes 'completed', one still 'inviting' becomes 'cancelled'.
    nameBattle(pk, (await read(c, livePkObservationSchema)).battleId);
    battleIsOver(store, pk.battleId ?? '');
    return answer(c, pk);
  });

  liveRoomEnded.on(store, (room) => leavePk(store, room));
}
