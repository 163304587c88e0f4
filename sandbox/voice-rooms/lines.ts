import type { Draft } from '../im/messages';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { channelOf, type PartyRoom } from './room';
import type { Line } from './words';

const baseOf = (language: string) => language.split('-')[0] ?? language;

export const lineIn = (line: Line | undefined, language: string) =>
  line?.[baseOf(language)] ?? line?.en ?? '';

/** What is said in one language, with the others as its captions. */
export function spoken(line: Line, language: string) {
  const { [baseOf(language)]: text = '', ...translations } = line;
  return { text, translations, language };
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
