import { LEVEL_EVERY_MS, type SpokenLine, type Tracks } from '@orlavo/shared-types/relay';
import { byLanguage, type Translated } from '../languages';
import type { Person } from '../people/person';
import { reportLevel, VOICE } from '../relay/channels';
import { type Member, members, membershipsOf, neighboursOf, publishedBy, tellMember } from '../relay/members';
import type { Store } from '../store';
import { topic } from '../topic';
import { languageOfLetters } from '../translation/letters';
import type { Actor } from './actor';

const SHORTEST_LINE_MS = 2000;
const MS_PER_LETTER = 70;
const MS_PER_CHINESE_CHARACTER = 240;
const SPEAKING_LEVEL = 140;

export type Words = string | (Pick<SpokenLine, 'text'> & Partial<SpokenLine>);

/** What is said in one language, with the others as its captions. */
export function spokenIn(language: string, line: Translated): Words {
  const { [language.split('-')[0] ?? language]: text = line[0], ...translations } = byLanguage(line);
  return { text, translations, language };
}

/** Somebody begins a line. Captions are made from this: real speech is not transcribed. */
export const lineSpoken = topic<{ channel: string; person: Person; line: SpokenLine }>();

/** A seeded person joins a channel to which they were admitted, and publishes. */
export function goOnAir(actor: Actor, channel: string, tracks: Tracks = VOICE) {
  actor.call('channel.join', { channel });
  actor.call('channel.publish', { channel, ...tracks });
}

function lineOf(words: Words): SpokenLine {
  const given = typeof words === 'string' ? { text: words } : words;
  const language = given.language ?? languageOfLetters(given.text);
  const pace = language.startsWith('zh') ? MS_PER_CHINESE_CHARACTER : MS_PER_LETTER;
  return {
    translations: {},
    lengthMs: Math.max(SHORTEST_LINE_MS, given.text.length * pace),
    ...given,
    language,
  };
}

function reportLevels(store: Store, speaker: Member, leftMs: number) {
  if (!store.get(members).has(speaker)) return;
  reportLevel(store, speaker, leftMs > 0 ? SPEAKING_LEVEL : 0);
  if (leftMs > 0)
    store.clock.after(LEVEL_EVERY_MS, () => reportLevels(store, speaker, leftMs - LEVEL_EVERY_MS));
}

/** Wherever this person's sound is published. A seeded person is heard; for a real one it only supplies the words. */
export function say(store: Store, person: Person, words: Words): SpokenLine {
  const line = lineOf(words);
  for (const speaker of membershipsOf(store, person.id)) {
    if (!publishedBy(speaker).audio) continue;
    if (speaker.connection.isCast) {
      for (const listener of neighboursOf(store, speaker))
        tellMember(listener, { type: 'line', userId: person.id, line });
      reportLevels(store, speaker, line.lengthMs);
    }
    lineSpoken.emit(store, { channel: speaker.channel, person, line });
  }
  return line;
}
