/*
 * Connects windows to rooms over WebSockets. A connection makes a Follower, which isn't a visitor:
 * entering goes through the HTTP routes. Commands from the window are parsed, checked against the
 * socket's room and carried out by obey; events come back through roomEvent, which is passed on to
 * the followers of that room who may hear it. Everything sent goes through sendTo, so that it can
 * be held back per person.
 */
import { type VoiceRoomClientCommand, voiceRoomClientCommandSchema } from '@orlavo/shared-types/voice-room';
import type { WebSocket } from 'ws';
import { accessEnded, personWithToken } from '../../auth/sessions';
import type { Sandbox } from '../../domain';
import { clearGroup } from '../../im/messages';
import { nameOfGift } from '../../live-gifts/names';
import type { Person } from '../../people/person';
import { type Store, shelf } from '../../store';
import { leave, noteHeartbeat } from '../presence';
import { channelOf, hearsOfVisitors, isHost, type PartyRoom } from '../room';
import { knownRoom } from '../rooms';
import {
  chatClearedEvent,
  countsChanged,
  type RoomEvent,
  roomEvent,
  snapshotEvent,
  tellRoom,
} from './events';

const MALFORMED = 4400;

interface Follower {
  socket: WebSocket;
  person: Person;
  room: PartyRoom;
}

/**
 * One person can be in here several times, once for each open window.
 */
export const followers = shelf(() => new Set<Follower>());
/** What waits for people whose events are held back by a switch. */
export const heldEvents = shelf(() => new Map<string, string[]>());

export const followersNamed = (store: Store, { id }: Pick<Person, 'id'>) =>
  [...store.get(followers)].filter(({ person }) => person.id === id);

function sendTo(store: Store, { socket, person }: Follower, message: unknown) {
  const text = JSON.stringify(message);
  // A list under the person's id is the switch itself, even while it is empty. It is shared by all
  // their sockets and keeps the order of sending.
  const held = store.get(heldEvents).get(person.id);
  if (held) held.push(text);
  else socket.send(text);
}

/** Everybody reads a gift's name in their own language. */
function eventFor({ room, person }: Follower, event: RoomEvent): RoomEvent {
  if (event.type !== 'voice-room.gift.sent') return event;
  // The language is the one the person last gave for captions in this room; somebody who hasn't
  // entered has none, and nameOfGift gets undefined.
  const giftName = nameOfGift(event.payload.giftId, room.visitors.get(person.id)?.captionLanguage);
  return { ...event, payload: { ...event.payload, giftName } };
}

/**
 * Text that isn't JSON and JSON that isn't a known command both give undefined, which the caller
 * answers by closing the socket.
 */
function readCommand(text: string): VoiceRoomClientCommand | undefined {
  try {
    return voiceRoomClientCommandSchema.parse(JSON.parse(text));
  } catch {
    return undefined;
  }
}

/**
 * The likes themselves are told at once, while the new totals follow with the gathered counts.
 */
export function giveLikes(store: Store, room: PartyRoom, person: Person, count: number) {
  const visitor = room.visitors.get(person.id);
  if (!room.isOpen || visitor?.presence !== 'here') return;
  visitor.likes += count;
  room.likes += count;
  tellRoom(store, room, {
    stream: 'reaction',
    type: 'voice-room.reaction.likes',
    payload: { senderUserId: person.id, senderName: person.name, senderAvatarUrl: person.avatarUrl, count },
  });
  countsChanged(store, room);
}

function clearChat(store: Store, room: PartyRoom) {
  clearGroup(store, channelOf(room));
  room.chatClearedAt = store.clock.iso();
  // Sends the same time that was just stored, so those who are connected and those who come later
  // get the same moment of clearing.
  roomEvent.emit(store, { room, event: chatClearedEvent(store, room, room.chatClearedAt) });
}

function obey(store: Store, follower: Follower, command: VoiceRoomClientCommand) {
  const { room, person } = follower;
  switch (command.type) {
    case 'voice-room.command.heartbeat':
      noteHeartbeat(store, room, person, command.payload.captionLanguage);
      // The answer goes to this window alone and is a full snapshot, so a client that missed a
      // change is up to date again after its next heartbeat.
      return sendTo(store, follower, snapshotEvent(store, room));
    case 'voice-room.command.likes':
      return giveLikes(store, room, person, command.payload.count);
    case 'voice-room.command.leave':
      return leave(store, room, person);
    case 'voice-room.command.chat.clear':
      // From anybody but the host the command is dropped without an answer.
      if (isHost(room, person)) clearChat(store, room);
  }
}

export function serveRoomSockets({ store, hub, reportFault }: Sandbox) {
  hub.open('/voice-rooms/realtime/ws', (socket, address) => {
    const person = personWithToken(store, address.searchParams.get('token') ?? undefined);
    const room = knownRoom(store, address.searchParams.get('roomId') ?? undefined);
    const follower = { socket, person, room };
    store.get(followers).add(follower);
    // A lost connection doesn't make the person leave. They can connect again, and if they don't,
    // the missing heartbeats put them out.
    socket.once('close', () => store.get(followers).delete(follower));
    // The device of somebody who was here before may have kept what was cleared since.
    if (room.chatClearedAt) sendTo(store, follower, chatClearedEvent(store, room, room.chatClearedAt));
    socket.on('message', (data) => {
      const command = readCommand(String(data));
      // Also closes on a valid command for another room, since a socket serves just the room it
      // was opened for.
      if (command?.roomId !== room.roomId) return socket.close(MALFORMED);
      // A command that fails is reported and the socket stays open for the next one.
      try {
        obey(store, follower, command);
      } catch (error) {
        console.error(error);
        reportFault(`${command.type} failed in the sandbox: ${error}`);
      }
    });
  });

  roomEvent.on(store, ({ room, event }) => {
    for (const follower of store.get(followers)) {
      // State goes to everyone who follows the room. Chat, presence and reactions of a private
      // room reach only those who have entered during this opening, also after they left.
      const isTold = event.stream === 'state' || hearsOfVisitors(room, follower.person);
      if (follower.room === room && isTold) sendTo(store, follower, eventFor(follower, event));
    }
  });

  accessEnded.on(store, (person) => {
    // Closing is enough, since the close handler takes the follower off the shelf. The loop runs
    // over a copy, so that doesn't disturb it.
    for (const { socket } of followersNamed(store, person)) socket.close();
  });
}
