/*
 * Lets one device at a time deliver what a real host says, and has a played viewer comment on it.
 * A device first asks for a lease at the collector route, renews it before its 12 seconds are
 * over, sends transcripts under its ID and may release it. The routes share one collection per
 * live session, which collectionOf finds or creates after checking the session and the host.
 */
import {
  type LiveInteractionCollector,
  type LiveInteractionV2ErrorCode,
  liveInteractionClientStateSchema,
  liveInteractionCollectorReleaseSchema,
  liveInteractionCollectorRequestSchema,
  liveInteractionCollectorSchema,
  liveInteractionTranscriptRequestSchema,
  liveInteractionTranscriptResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import type { Context } from 'hono';
import { read, reply } from '../../contract';
import type { Sandbox } from '../../domain';
import { hubRooms } from '../../live-hub/room';
import { newId } from '../../people/people';
import { Refusal } from '../../refusal';
import { shelf } from '../../store';
import { isHostOf, liveIdOf } from '../room';
import { findLiveRoom } from '../rooms';
import { comment } from './cast';

const LEASE_MS = 12_000;
const COMMENTS_AFTER_MS = 2000;

/** What a room's robot has heard of its host, and from which device. */
interface Collection {
  /**
   * May be past its time: nothing clears it on expiry, so collectionOf decides whether it still
   * counts.
   */
  lease?: LiveInteractionCollector;
  /**
   * Goes up whenever a lease is newly given and stays the same on renewal: the first device gets
   * 1, keeps 1 while it renews, and the next one gets 2.
   */
  epoch: number;
  sentences: Map<string, string>;
}

const collections = shelf(() => new Map<string, Collection>());

const refuse = (status: 403 | 409, code: LiveInteractionV2ErrorCode) => new Refusal(status, code);

/** A robot listens to real hosts, and a seeded viewer comments on what they say. */
export default function liveInteractionRoutes({ api, store, clock, signedIn }: Sandbox) {
  function collectionOf(c: Context, sessionId: string | undefined) {
    const room = findLiveRoom(store, c.req.param('roomId'));
    // A missing room fails here even when no session ID was sent, because its status isn't 'live'
    // either.
    if (room?.sessionId !== sessionId || room?.status !== 'live')
      throw refuse(409, 'INTERACTION_SESSION_STALE');
    if (!isHostOf(room, signedIn(c))) throw refuse(403, 'INTERACTION_NOT_HOST');
    const known = store.get(collections).get(room.sessionId);
    const collection: Collection = known ?? { epoch: 0, sentences: new Map() };
    store.get(collections).set(room.sessionId, collection);
    // A lease ends at the very millisecond of expiresAt: one given at 100,000 holds through
    // 111,999.
    const isLeased = collection.lease !== undefined && collection.lease.expiresAt > clock.now();
    return { room, collection, lease: isLeased ? collection.lease : undefined };
  }

  api.get('/live-interactions/rooms/live/:roomId/state', (c) => {
    const { room, lease } = collectionOf(c, c.req.query('sessionId'));
    const { roomId, sessionId } = room;
    return reply(c, liveInteractionClientStateSchema, {
      roomId,
      sessionId,
      enabled: true,
      revision: 1,
      policyEpoch: 1,
      phase: lease ? 'collecting' : 'waiting_for_host',
    });
  });

  api.post('/live-interactions/rooms/live/:roomId/collector', async (c) => {
    const { leaseId, expectedPolicyEpoch, ...request } = await read(c, liveInteractionCollectorRequestSchema);
    const { collection, lease } = collectionOf(c, request.sessionId);
    // Both the lease and the client must match one still running. Another client isn't turned
    // away: it gets a new ID, and transcripts under the old one are refused from then on.
    const isRenewal = lease?.leaseId === leaseId && lease?.clientId === request.clientId;
    if (!isRenewal) collection.epoch += 1;
    const serverNow = clock.now();
    collection.lease = {
      ...request,
      leaseId: isRenewal && leaseId ? leaseId : newId(),
      policyEpoch: expectedPolicyEpoch,
      collectorEpoch: collection.epoch,
      serverNow,
      expiresAt: serverNow + LEASE_MS,
    };
    return reply(c, liveInteractionCollectorSchema, collection.lease);
  });

  api.post('/live-interactions/rooms/live/:roomId/transcripts', async (c) => {
    const { sessionId, leaseId, items } = await read(c, liveInteractionTranscriptRequestSchema);
    const { room, collection, lease } = collectionOf(c, sessionId);
    if (lease?.leaseId !== leaseId) throw refuse(409, 'INTERACTION_LEASE_EXPIRED');
    const results = items.map(({ taskGeneration, segmentId, sourceText }) => {
      const eventKey = `${taskGeneration}:${segmentId}`;
      // Checked before the sentence is stored, so a repeat within one batch is a duplicate too.
      // Segment s1 of generation 2 is known as 2:s1, and the same segment in generation 3 counts
      // as new. A duplicate's text replaces the earlier one.
      const isKnown = collection.sentences.has(eventKey);
      collection.sentences.set(eventKey, sourceText);
      return { eventKey, segmentId, status: isKnown ? ('duplicate' as const) : ('accepted' as const) };
    });
    const isNews = results.some(({ status }) => status === 'accepted');
    // A batch brings one comment however many sentences are new, and a batch sent again brings
    // none.
    if (isNews)
      clock.after(COMMENTS_AFTER_MS, () => {
        // Looked up after the wait, since the live may have ended by then.
        const hubRoom = store.get(hubRooms).get(liveIdOf(room));
        if (hubRoom) comment(store, hubRoom);
      });
    return reply(c, liveInteractionTranscriptResponseSchema, { results });
  });

  api.post('/live-interactions/rooms/live/:roomId/collector/release', async (c) => {
    const { sessionId, leaseId } = await read(c, liveInteractionCollectorReleaseSchema);
    const { collection } = collectionOf(c, sessionId);
    // A late release from a replaced device leaves the newer lease alone, and the reply is 204
    // either way.
    if (collection.lease?.leaseId === leaseId) collection.lease = undefined;
    return c.body(null, 204);
  });
}
