/*
 * Lets the cast act in a party room: castIn picks the visitors who can be played, putOnAir brings
 * the seated ones onto the room's channel, and speak and write carry their lines to ear and to
 * chat. No state is kept here; visitors, seats and restrictions are read from the room at each
 * call.
 */
import { actAs } from '../cast/actor';
import { goOnAir, say } from '../cast/speech';
import { addToGroup } from '../im/admission';
import { sendMessage } from '../im/messages';
import type { Person } from '../people/person';
import { admit, VOICE, VOICE_AND_PICTURE } from '../relay/channels';
import { connectionOf } from '../relay/logins';
import { memberOf } from '../relay/members';
import type { Store } from '../store';
import { lineIn, messageOf, spoken } from './lines';
import { channelOf, type PartyRoom, restrictionsOn, type Visitor, visitorsHere } from './room';
import { grantVoice } from './seats';
import type { Line } from './words';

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
    // Those already on the channel are skipped, so this can be called again whenever somebody
    // enters or takes a seat.
    if (!isSeated(room, person) || memberOf(store, channel, person.id)) continue;
    admit(store, channel, person.id, { uid: rtcUid });
    grantVoice(store, room, person);
    goOnAir(actAs(store, person), channel, room.mediaMode === 'video' ? VOICE_AND_PICTURE : VOICE);
  }
}

export function speak(store: Store, { person, captionLanguage }: Visitor, line: Line | undefined) {
  if (line) say(store, person, spoken(line, captionLanguage));
}

export function write(store: Store, room: PartyRoom, visitor: Visitor, line: Line | undefined) {
  const { person, captionLanguage } = visitor;
  const maySpeak = !room.chatHidden && !restrictionsOn(room, person.id).chatMuted;
  // A hidden chat, a mute, a closed room or an absent visitor drops the line silently. Callers
  // that write after a delay count on this and don't check again themselves.
  if (!room.isOpen || !maySpeak || visitor.presence !== 'here') return;
  addToGroup(store, channelOf(room), person.id);
  sendMessage(store, person.id, messageOf(room, person, lineIn(line, captionLanguage)));
}
