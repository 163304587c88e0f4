import { WRITTEN_TO_A_HOST } from '../../cast/talk/anybody';
import { type Conversation, converse } from '../../cast/talk/conversation';
import { castMemory } from '../../cast/talk/memory';
import type { Draft } from '../../im/messages';
import { newId } from '../../people/people';
import type { Person } from '../../people/person';
import { type Store, shelf } from '../../store';
import { channelOf, isHost, type PartyRoom, seatOf, type Visitor, visitorsHere } from '../room';
import { TALKS } from './talks';

const conversations = shelf(() => new Map<string, Conversation>());

/** In a room that a real person has opened, the cast only listen, ask and agree. */
export function conversationIn(store: Store, { roomId }: PartyRoom): Conversation {
  const known = store.get(conversations).get(roomId);
  const talk = TALKS[roomId] ?? { host: [], guests: [], chat: WRITTEN_TO_A_HOST, answers: [] };
  const conversation = known ?? converse(talk, store.get(castMemory));
  store.get(conversations).set(roomId, conversation);
  return conversation;
}

/** Those on the seats have their hands free for the microphone: they write only where nobody else would. */
export function writerIn(room: PartyRoom, number: number): Visitor | undefined {
  const guests = visitorsHere(room).filter(({ person, isCast }) => isCast && !isHost(room, person));
  const listeners = guests.filter(({ person }) => !seatOf(room, person));
  const writers = listeners.length > 1 ? listeners : guests;
  return writers[number % writers.length];
}

/** As the app itself writes in a room. */
export const messageOf = (room: PartyRoom, { id, name, avatarUrl }: Person, text: string): Draft => ({
  conversationId: channelOf(room),
  conversationType: 'group',
  text,
  attributes: {
    voiceRoomSenderUserId: id,
    voiceRoomSenderName: name,
    voiceRoomSenderAvatarUrl: avatarUrl,
    voiceRoomClientMessageId: newId(),
  },
});
