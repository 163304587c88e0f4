import { actAs } from '../../cast/actor';
import { sayIfQuiet, sayNext } from '../../cast/floor';
import { goOnAir, spokenIn } from '../../cast/speech';
import { addToGroup } from '../../im/admission';
import { sendMessage } from '../../im/messages';
import { readIn, type Translated } from '../../languages';
import type { Person } from '../../people/person';
import { admit, VOICE, VOICE_AND_PICTURE } from '../../relay/channels';
import { connectionOf } from '../../relay/logins';
import { memberOf } from '../../relay/members';
import type { Store } from '../../store';
import { learnPhrase } from '../../translation/phrase-book';
import { channelOf, type PartyRoom, restrictionsOn, type Visitor, visitorsHere } from '../room';
import { grantVoice } from '../seats';
import { messageOf } from './conversations';

/** Nobody is signed in as them. */
export const isPlayed = (store: Store, { person, isCast }: Visitor) =>
  isCast && connectionOf(store, person.id)?.isCast !== false;

export const castIn = (store: Store, room: PartyRoom) =>
  visitorsHere(room).filter((visitor) => isPlayed(store, visitor));

const isSeated = (room: PartyRoom, { id }: Person) => room.seats.some(({ person }) => person?.id === id);

/** Whoever of the cast sits in the room is heard from now on, and in a video room its host is seen. */
export function putOnAir(store: Store, room: PartyRoom) {
  const channel = channelOf(room);
  for (const { person, rtcUid } of castIn(store, room)) {
    if (!isSeated(room, person) || memberOf(store, channel, person.id)) continue;
    admit(store, channel, person.id, { uid: rtcUid });
    grantVoice(store, room, person);
    goOnAir(actAs(store, person), channel, room.mediaMode === 'video' ? VOICE_AND_PICTURE : VOICE);
  }
}

/** Aloud, in the room's language. What nobody waits for is left out while another speaks. */
export function speak(
  store: Store,
  room: PartyRoom,
  { person, captionLanguage }: Visitor,
  line: Translated | undefined,
  { isAwaited = false } = {},
) {
  const speakUp = isAwaited ? sayNext : sayIfQuiet;
  if (line) speakUp(store, channelOf(room), person, spokenIn(captionLanguage, line));
}

/** In the language of whoever has come last to read it. */
export function write(store: Store, room: PartyRoom, visitor: Visitor, line?: Translated) {
  const { person, captionLanguage } = visitor;
  const maySpeak = !room.chatHidden && !restrictionsOn(room, person.id).chatMuted;
  if (!line || !room.isOpen || !maySpeak || visitor.presence !== 'here') return;
  const reader = visitorsHere(room).findLast(({ isCast }) => !isCast);
  learnPhrase(store, line);
  addToGroup(store, channelOf(room), person.id);
  const text = readIn(line, reader?.captionLanguage ?? captionLanguage);
  sendMessage(store, person.id, messageOf(room, person, text));
}
