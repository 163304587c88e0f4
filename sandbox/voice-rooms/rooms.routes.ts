/*
 * Serves the rooms over HTTP: listing, opening, entering, leaving, hiding the chat, closing and
 * reopening. Handlers find the room, check who asks, and leave the work to the presence, closing
 * and state functions; what they answer is built from the room afterwards, so it shows the change.
 * Creating, entering and reopening all end in enter and give back the same envelope. Besides the
 * routes, a listener on offered messages enforces the hidden chat.
 */
import {
  closeVoiceRoomResponseSchema,
  createVoiceRoomRequestSchema,
  enterVoiceRoomRequestSchema,
  joinVoiceRoomChatResponseSchema,
  leaveVoiceRoomResponseSchema,
  listVoiceRoomsResponseSchema,
  reopenVoiceRoomRequestSchema,
  setVoiceRoomChatVisibilityRequestSchema,
  VOICE_ROOM_AUDIENCE_PREVIEW_LIMIT,
  verifyVoiceRoomAccessRequestSchema,
  voiceRoomAudiencePreviewResponseSchema,
  voiceRoomByIdsQuerySchema,
  voiceRoomByIdsResponseSchema,
  voiceRoomJoinEnvelopeSchema,
  voiceRoomSnapshotSchema,
  voiceRoomStatusSchema,
} from '@orlavo/shared-types/voice-room';
import type { Context } from 'hono';
import { z } from 'zod';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { messageOffered } from '../im/messages';
import { checkPictures } from '../media';
import { Refusal } from '../refusal';
import { forbidden } from '../relay/refusal';
import { closedRoomFor, closeRoom, reopenRoom } from './closing';
import { chatOf, chatProviderFor, envelopeFor } from './envelopes';
import { checkIsOpen, checkIsWelcome, checkPassword, enter, leave } from './presence';
import { stateChanged } from './realtime/events';
import { previewMemberOf, snapshotOf } from './realtime/snapshots';
import { hearsOfVisitors, isHost, newRoom, type Visitor, visitorsHere } from './room';
import { knownRoom, partyRooms, roomWithChannel } from './rooms';

/**
 * Query values arrive as text, so the limit is turned into a number first; 0 or 101 is refused,
 * and no limit means 20.
 */
const listQuerySchema = z.object({
  limit: z.coerce.number().int().min(1).max(100).default(20),
  cursor: z.string().optional(),
  excludeRoomId: z.string().optional(),
  category: z.string().optional(),
  status: voiceRoomStatusSchema.default('open'),
});

/** Short enough to be read out: the room's header shows it. */
const FIRST_ROOM_NUMBER = 880_001;

export default function partyRoomRoutes({ api, store, signedIn }: Sandbox) {
  const roomIn = (c: Context) => knownRoom(store, c.req.param('roomId'));

  // For routes that only the host may use: it finds the room first and then compares its host with
  // the person signed in.
  function hostedRoomIn(c: Context) {
    const room = roomIn(c);
    if (!isHost(room, signedIn(c))) throw new Refusal(403, 'FORBIDDEN', 'Only the host may do this.');
    return room;
  }

  const envelope = (c: Context, room: ReturnType<typeof roomIn>, visitor: Visitor) =>
    reply(c, voiceRoomJoinEnvelopeSchema, envelopeFor(store, room, visitor, chatProviderFor(c)));

  api.get('/voice-rooms', (c) => {
    signedIn(c);
    const { limit, cursor, excludeRoomId, category, status } = readQuery(c, listQuerySchema);
    // New rooms are put at the front of the shelf, so they are listed before older ones.
    const found = store
      .get(partyRooms)
      .filter((room) => room.isOpen === (status === 'open') && (!category || room.category === category))
      .filter(({ roomId }) => roomId !== excludeRoomId);
    // The cursor is the id of the last room on the page before. Of five rooms A to E with limit 2,
    // the first page is A and B with cursor B; B has index 1, so the next starts at 2 with C. A
    // cursor that is no longer in the list gives -1 + 1 = 0, the first page.
    const start = cursor ? found.findIndex(({ roomId }) => roomId === cursor) + 1 : 0;
    const page = found.slice(start, start + limit);
    // In the same example the third page starts at 4, and 5 > 6 is false, so it has no next
    // cursor.
    const hasMore = found.length > start + limit;
    return reply(c, listVoiceRoomsResponseSchema, {
      rooms: page.map((room) => snapshotOf(store, room)),
      hasMore,
      nextCursor: hasMore ? (page.at(-1)?.roomId ?? null) : null,
    });
  });

  api.get('/voice-rooms/by-ids', (c) => {
    signedIn(c);
    const { ids } = readQuery(c, voiceRoomByIdsQuerySchema);
    // The rooms come in the order of the shelf, not of the ids asked for, and unknown ids are left
    // out without an error.
    const found = store.get(partyRooms).filter(({ roomId }) => ids.includes(roomId));
    return reply(c, voiceRoomByIdsResponseSchema, { rooms: found.map((room) => snapshotOf(store, room)) });
  });

  api.get('/voice-rooms/video-preview-config', (c) => {
    signedIn(c);
    return c.json({});
  });

  /** A host has one open room: a new one closes it. */
  api.post('/voice-rooms', async (c) => {
    const host = signedIn(c);
    const { captionLanguage, ...terms } = await read(c, createVoiceRoomRequestSchema);
    // Comes before any change, so if it throws, the host's present room stays open.
    checkPictures(terms.coverUrl);
    // Must run before the new room is on the shelf, or it would be closed too. It also meets rooms
    // that the host closed earlier, so closeRoom has to put up with those.
    for (const room of store.get(partyRooms)) if (isHost(room, host)) closeRoom(store, room);
    // With 3 rooms on the shelf the number is 880004. This counts on closed rooms staying there:
    // taking one off would let a number come up twice.
    const number = FIRST_ROOM_NUMBER + store.get(partyRooms).length;
    const room = newRoom(String(number), store.clock.iso(), { host, ...terms });
    store.get(partyRooms).unshift(room);
    // The host enters like anyone else, which gives them a visitor entry and starts the watch for
    // their heartbeats.
    return envelope(c, room, enter(store, room, host, { captionLanguage }));
  });

  // Registered after by-ids and video-preview-config, since Hono goes through handlers in order
  // and this pattern would match those paths as well.
  api.get('/voice-rooms/:roomId', (c) => {
    signedIn(c);
    return reply(c, voiceRoomSnapshotSchema, snapshotOf(store, roomIn(c)));
  });

  api.get('/voice-rooms/:roomId/audience-preview', (c) => {
    const person = signedIn(c);
    const room = roomIn(c);
    // Somebody who hasn't entered a private room gets an empty list instead of a refusal.
    // Otherwise it is the end of the map, so those who first entered last; coming back doesn't
    // move anyone.
    const viewers = (hearsOfVisitors(room, person) ? visitorsHere(room) : [])
      .filter(({ person }) => !isHost(room, person))
      .slice(-VOICE_ROOM_AUDIENCE_PREVIEW_LIMIT)
      .map(({ person }) => previewMemberOf(person));
    return reply(c, voiceRoomAudiencePreviewResponseSchema, { viewers });
  });

  // Both give the role that the user has in the room: whoever sits is a broadcaster.
  for (const way of ['enter', 'join']) {
    api.post(`/voice-rooms/:roomId/${way}`, async (c) => {
      const room = roomIn(c);
      const entry = await read(c, enterVoiceRoomRequestSchema);
      return envelope(c, room, enter(store, room, signedIn(c), entry));
    });
  }

  // Runs the same checks as enter, in the same order, but lets nobody in and remembers nothing:
  // the password has to be sent again on entering. Wrong ones count together with those given
  // there.
  api.post('/voice-rooms/:roomId/access/verify', async (c) => {
    const [room, person] = [roomIn(c), signedIn(c)];
    const { password } = await read(c, verifyVoiceRoomAccessRequestSchema);
    checkIsOpen(room);
    checkIsWelcome(store, room, person);
    checkPassword(store, room, person, password);
    return c.json({ verified: true });
  });

  api.post('/voice-rooms/:roomId/leave', (c) => {
    const room = roomIn(c);
    // Does nothing for somebody who isn't here, and the answer is the same, so a window may send
    // it twice.
    leave(store, room, signedIn(c));
    return reply(c, leaveVoiceRoomResponseSchema, { left: true, roomId: room.roomId });
  });

  api.post('/voice-rooms/:roomId/chat/join', (c) => {
    const [room, person] = [roomIn(c), signedIn(c)];
    checkIsOpen(room);
    // Somebody silent is refused as well, until a heartbeat or a new entry brings them back.
    if (room.visitors.get(person.id)?.presence !== 'here')
      throw new Refusal(409, 'VOICE_ROOM_NOT_ENTERED', 'Enter the room first.');
    const chat = chatOf(store, room, person, { provider: chatProviderFor(c), isRenewal: true });
    return reply(c, joinVoiceRoomChatResponseSchema, chat);
  });

  api.post('/voice-rooms/:roomId/chat/visibility', async (c) => {
    const room = hostedRoomIn(c);
    const { hidden } = await read(c, setVoiceRoomChatVisibilityRequestSchema);
    checkIsOpen(room);
    room.chatHidden = hidden;
    // Raises the version before the reply is built, so the host's snapshot and the event to the
    // followers agree.
    stateChanged(store, room, 'voice-room.state.room.changed');
    return reply(c, voiceRoomSnapshotSchema, snapshotOf(store, room));
  });

  // The group of a room's chat has the name of its channel, which leads back to the room. Throwing
  // here refuses the message, and the sender isn't looked at, so it holds for the host too.
  messageOffered.on(store, ({ to, conversationType }) => {
    if (conversationType === 'group' && roomWithChannel(store, to)?.chatHidden)
      throw forbidden('The host has hidden the chat');
  });

  api.post('/voice-rooms/:roomId/close', (c) => {
    const room = hostedRoomIn(c);
    closeRoom(store, room);
    return reply(c, closeVoiceRoomResponseSchema, closedRoomFor(store, room));
  });

  api.post('/voice-rooms/:roomId/reopen', async (c) => {
    const room = hostedRoomIn(c);
    // Read before reopening, so a malformed request leaves the room closed.
    const entry = await read(c, reopenVoiceRoomRequestSchema);
    // Has to come before enter, which refuses a closed room.
    reopenRoom(store, room);
    return envelope(c, room, enter(store, room, signedIn(c), entry));
  });
}
