/*
 * Serves the host's tools over HTTP: the audience, invitations, restrictions, records and the
 * blacklist. Paths under one room mostly pass the check that the caller hosts it and that it is
 * open, while the paths without a room id work from the signed-in person. The handlers read the
 * request, call the management functions and shape the answer. Action names in the path lead to
 * one shared handler, which has to be registered after the fixed paths.
 */
import {
  VOICE_ROOM_MANAGEMENT_MAX_BLACKLIST_SIZE,
  voiceRoomManagementActionRequestSchema,
  voiceRoomManagementAudienceListResponseSchema,
  voiceRoomManagementBlacklistResponseSchema,
  voiceRoomManagementGlobalBlockResponseSchema,
  voiceRoomManagementInviteDecisionRequestSchema,
  voiceRoomManagementInviteListResponseSchema,
  voiceRoomManagementInviteRequestSchema,
  voiceRoomManagementInviteSchema,
  voiceRoomManagementMessageVisibilityResponseSchema,
  voiceRoomManagementRecordListQuerySchema,
  voiceRoomManagementRecordListResponseSchema,
  voiceRoomManagementSelfStateSchema,
  voiceRoomManagementUserStateSchema,
} from '@orlavo/shared-types/voice-room-management';
import type { Context } from 'hono';
import { read, readQuery, reply } from '../../contract';
import type { Sandbox } from '../../domain';
import { personById } from '../../people/people';
import { Refusal } from '../../refusal';
import {
  hearsOfVisitors,
  isHost,
  type PartyRoom,
  restrictionsOn,
  seatOf,
  type Visitor,
  visitorsHere,
} from '../room';
import { knownRoom, partyRooms } from '../rooms';
import { answerInvite, invite, lastInviteTo, pendingInvitesOf, recordOfInvite } from './invites';
import {
  blacklistOf,
  checkMayManage,
  isRoomAction,
  manage,
  refusal,
  setBlocked,
  targetIn,
} from './management';
import { record, recordsBy, sessionIdOf } from './records';

const ALL = '/voice-rooms/management';
const ONE = '/voice-rooms/:roomId/management';

export default function managementRoutes({ api, store, signedIn }: Sandbox) {
  const roomIn = (c: Context) => knownRoom(store, c.req.param('roomId'));

  // The host check throws, so handlers that begin with this go no further for others or for a
  // closed room.
  function managedRoomIn(c: Context) {
    const room = roomIn(c);
    checkMayManage(room, signedIn(c));
    return room;
  }

  // Hottest first and without the host. The filter makes a new array, so the sort leaves the
  // source in its order.
  const audienceOf = (room: PartyRoom) =>
    visitorsHere(room)
      .filter(({ person }) => !isHost(room, person))
      .sort((one, other) => heatOf(other) - heatOf(one));
  // A like weighs as much as a coin: 12 likes and gifts for 50 coins make 62.
  const heatOf = ({ likes, giftValue }: Visitor) => likes + giftValue;
  const itemOf = (room: PartyRoom, visitor: Visitor) => ({
    userId: visitor.person.id,
    displayName: visitor.person.name,
    avatarUrl: visitor.person.avatarUrl,
    enteredAt: visitor.enteredAt,
    heat: heatOf(visitor),
    giftValue: visitor.giftValue,
    likes: visitor.likes,
    isOnMic: Boolean(seatOf(room, visitor.person)),
  });

  const stateOf = (room: PartyRoom, personId: string) => {
    const { chatMuted, micBanned, removed, hidden } = restrictionsOn(room, personId);
    // A span without an end is still running; spans that have ended don't count as hidden.
    const messageHidden = hidden.some(({ until }) => !until);
    // A closed room has no session to report, though its restrictions can still be read.
    const sessionId = room.isOpen ? sessionIdOf(room) : null;
    return { roomId: room.roomId, sessionId, chatMuted, micBanned, removed, messageHidden };
  };

  api.get(`${ONE}/audience`, (c) => {
    const person = signedIn(c);
    const room = roomIn(c);
    // Those who may not hear of visitors get an empty list, not a refusal.
    const audience = hearsOfVisitors(room, person) ? audienceOf(room) : [];
    const items = audience.map((visitor) => itemOf(room, visitor));
    return reply(c, voiceRoomManagementAudienceListResponseSchema, { items, nextCursor: null });
  });

  // Needs no host: people read their own restrictions here.
  api.get(`${ONE}/restrictions/me`, (c) =>
    reply(c, voiceRoomManagementSelfStateSchema, stateOf(roomIn(c), signedIn(c).id)),
  );

  api.get(`${ONE}/restrictions/message-hidden`, (c) => {
    // The result isn't used, since the answer doesn't depend on who asks.
    signedIn(c);
    // One item for each span, so somebody hidden twice appears twice. A null in visibleFrom means
    // that the messages are still hidden.
    const items = [...roomIn(c).restrictions].flatMap(([userId, { hidden }]) =>
      hidden.map(({ from, until }) => ({ userId, hiddenAt: from, visibleFrom: until })),
    );
    return reply(c, voiceRoomManagementMessageVisibilityResponseSchema, { items });
  });

  api.get(`${ONE}/users/:userId`, (c) => {
    const room = managedRoomIn(c);
    // Also finds visitors who have left, as long as the room has an entry for them.
    const targetUserId = targetIn(room, c.req.param('userId')).id;
    return reply(c, voiceRoomManagementUserStateSchema, { ...stateOf(room, targetUserId), targetUserId });
  });

  api.get(`${ONE}/invites`, (c) => {
    const room = managedRoomIn(c);
    const items = audienceOf(room).map((visitor) => {
      // Looks at this session, so an invitation from an earlier one shows as null.
      const last = lastInviteTo(store, room, visitor.person);
      const { micBanned } = restrictionsOn(room, visitor.person.id);
      return { ...itemOf(room, visitor), micBanned, invite: last ? recordOfInvite(last) : null };
    });
    return reply(c, voiceRoomManagementInviteListResponseSchema, { items, nextCursor: null });
  });

  api.post(`${ONE}/invites`, async (c) => {
    // Stands before the body is read, so others than the host are refused whatever they send.
    const room = managedRoomIn(c);
    const { targetUserId, seatIndex } = await read(c, voiceRoomManagementInviteRequestSchema);
    const made = invite(store, room, targetIn(room, targetUserId), seatIndex);
    return reply(c, voiceRoomManagementInviteSchema, recordOfInvite(made));
  });

  api.get(`${ALL}/invites/pending`, (c) =>
    c.json(
      pendingInvitesOf(store, signedIn(c)).map((one) =>
        voiceRoomManagementInviteSchema.parse(recordOfInvite(one)),
      ),
    ),
  );

  // The path has no room: the invitation knows its own, and the one who answers isn't the host.
  api.post(`${ALL}/invites/:inviteId/respond`, async (c) => {
    const { decision } = await read(c, voiceRoomManagementInviteDecisionRequestSchema);
    const answered = answerInvite(store, signedIn(c), c.req.param('inviteId'), decision);
    return reply(c, voiceRoomManagementInviteSchema, recordOfInvite(answered));
  });

  api.get(`${ALL}/records`, (c) => {
    const { cursor, limit, action } = readQuery(c, voiceRoomManagementRecordListQuerySchema);
    const all = recordsBy(store, signedIn(c)).filter((one) => !action || one.action === action);
    // The cursor is the id of the first record on the page. With a limit of 20, the first page
    // holds records 0 to 19 and hands out the id of record 20; after the last page it is null. A
    // cursor that the action filter leaves out isn't found and is refused.
    const start = cursor ? all.findIndex(({ recordId }) => recordId === cursor) : 0;
    if (start < 0) throw new Refusal(400, 'INVALID_CURSOR', 'There is no such page.');
    return reply(c, voiceRoomManagementRecordListResponseSchema, {
      items: all.slice(start, start + limit),
      nextCursor: all[start + limit]?.recordId ?? null,
    });
  });

  api.get(`${ALL}/blacklist`, (c) => {
    // Ids that no longer lead to a person are dropped from the list.
    const items = blacklistOf(store, signedIn(c)).flatMap(({ userId, blockedAt }) => {
      const person = personById(store, userId);
      return person ? { userId, displayName: person.name, avatarUrl: person.avatarUrl, blockedAt } : [];
    });
    const limit = VOICE_ROOM_MANAGEMENT_MAX_BLACKLIST_SIZE;
    return reply(c, voiceRoomManagementBlacklistResponseSchema, { items, limit });
  });

  // Makes four routes: block and unblock, with and without a room.
  for (const path of [ALL, ONE]) {
    for (const change of ['block', 'unblock'] as const) {
      api.post(`${path}/blacklist/${change}`, async (c) => {
        const host = signedIn(c);
        // With a room in the path the caller must host it and it must be open. Without one, the
        // first room they host is taken, open or not; if they host none, the block still works and
        // no record is made.
        const room = path === ONE ? managedRoomIn(c) : store.get(partyRooms).find((one) => isHost(one, host));
        const { targetUserId } = await read(c, voiceRoomManagementActionRequestSchema);
        const target = personById(store, targetUserId);
        if (!target) throw refusal('TARGET_NOT_FOUND', 'There is no such person.');
        setBlocked(store, host, target, change === 'block');
        if (room) record(store, room, `global_${change}`, target);
        return reply(c, voiceRoomManagementGlobalBlockResponseSchema, {
          blocked: change === 'block',
          userId: target.id,
        });
      });
    }
  }

  // Matches any single word after the path, "invites" too. Hono tries handlers in the order of
  // registration, so this one must stay behind the post for invitations.
  api.post(`${ONE}/:action`, async (c) => {
    const room = managedRoomIn(c);
    // Paths use hyphens and actions underscores: "chat-mute" becomes "chat_mute".
    const action = c.req.param('action').replaceAll('-', '_');
    if (!isRoomAction(action)) throw new Refusal(404, 'NOT_FOUND', 'There is no such action.');
    const { targetUserId } = await read(c, voiceRoomManagementActionRequestSchema);
    const target = targetIn(room, targetUserId);
    manage(store, room, action, target);
    // Read after the action, so the host sees the new state.
    return c.json({ ...stateOf(room, target.id), targetUserId: target.id });
  });
}
