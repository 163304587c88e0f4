/*
 * Serves four POST routes for a seat: take, leave, mute and lock. Each parses its body before
 * targetOf looks up the room, checks that it is open and identifies the caller, so a bad body is
 * reported ahead of a missing room. The seat rules themselves live in the functions of seats.ts.
 * Taking a seat answers with a join envelope, the other routes with a snapshot of the room.
 */
import {
  leaveVoiceRoomSeatRequestSchema,
  lockVoiceRoomSeatRequestSchema,
  muteVoiceRoomSeatRequestSchema,
  takeVoiceRoomSeatRequestSchema,
  voiceRoomJoinEnvelopeSchema,
  voiceRoomSnapshotSchema,
} from '@orlavo/shared-types/voice-room';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { chatProviderFor, envelopeFor } from './envelopes';
import { checkIsOpen, noteHeartbeat } from './presence';
import { snapshotOf } from './realtime/snapshots';
import { isHost, type PartyRoom } from './room';
import { knownRoom } from './rooms';
import { leaveSeat, lockSeat, muteSeat, seatAt, takeSeat } from './seats';

/**
 * One digit only, so 0 to 9 reach the handlers, and seatAt decides whether the room has that seat.
 */
const PATH = '/voice-rooms/:roomId/seats/:seatIndex{[0-9]}';

export default function seatRoutes({ api, store, signedIn }: Sandbox) {
  const targetOf = (c: Context) => {
    const room = knownRoom(store, c.req.param('roomId'));
    checkIsOpen(room);
    return { room, person: signedIn(c), index: Number(c.req.param('seatIndex')) };
  };
  const snapshot = (c: Context, room: PartyRoom) =>
    reply(c, voiceRoomSnapshotSchema, snapshotOf(store, room));

  function checkIsHost({ room, person }: ReturnType<typeof targetOf>) {
    if (!isHost(room, person)) throw new Refusal(403, 'FORBIDDEN', 'Only the host may do this.');
  }

  api.post(`${PATH}/take`, async (c) => {
    const { captionLanguage } = await read(c, takeVoiceRoomSeatRequestSchema);
    const { room, person, index } = targetOf(c);
    noteHeartbeat(store, room, person, captionLanguage);
    takeSeat(store, room, person, index);
    const visitor = room.visitors.get(person.id);
    // takeSeat has just refused whoever isn't here, so a missing visitor is a broken invariant and
    // not an answer for the client.
    if (!visitor) throw new Error('A seated person has entered');
    return reply(c, voiceRoomJoinEnvelopeSchema, envelopeFor(store, room, visitor, chatProviderFor(c)));
  });

  api.post(`${PATH}/leave`, async (c) => {
    // A body that isn't JSON becomes undefined and is left to the schema to judge.
    const { targetUserId } = leaveVoiceRoomSeatRequestSchema.parse(await c.req.json().catch(() => undefined));
    const target = targetOf(c);
    const { room, person, index } = target;
    const seated = seatAt(room, index).person;
    if (targetUserId && targetUserId !== person.id) checkIsHost(target);
    // The seat must still hold the person who is meant. If the host removes somebody from seat 3
    // who has since moved to 4, the answer is 409 and whoever sits on 3 now stays.
    if (!seated || seated.id !== (targetUserId ?? person.id))
      throw new Refusal(409, 'VOICE_ROOM_SEAT_CHANGED', 'Somebody else sits there, or nobody.');
    leaveSeat(store, room, seated, seated.id === person.id ? 'left' : 'removed');
    return snapshot(c, room);
  });

  api.post(`${PATH}/mute`, async (c) => {
    const { muted } = await read(c, muteVoiceRoomSeatRequestSchema);
    const { room, person, index } = targetOf(c);
    muteSeat(store, room, person, index, muted);
    return snapshot(c, room);
  });

  api.post(`${PATH}/lock`, async (c) => {
    const { locked } = await read(c, lockVoiceRoomSeatRequestSchema);
    const target = targetOf(c);
    checkIsHost(target);
    lockSeat(store, target.room, target.index, locked);
    return snapshot(c, target.room);
  });
}
