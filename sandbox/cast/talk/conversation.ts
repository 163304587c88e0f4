import { inEveryLanguage, readIn, type Translated } from '../../languages';
import { fill } from '../../talk/characters/describe';
import { hearSubject, hearTone, words } from '../../talk/characters/hearing';
import { isQuestion } from '../../talk/characters/verdicts/wishes';
import { SAID_ANYWHERE, WRITTEN_ANYWHERE } from './anybody';
import { GREETINGS, THANKS, WAVES } from './courtesies';
import {
  ANSWERED_ANYWHERE,
  HELLOS,
  IN_DANGER,
  IN_SORROW,
  REMARKS,
  REPLIES,
  YOU_ARE_WELCOME,
} from './replies';
import type { RoomTalk } from './room-talk';

const WRITERS = 4;
/** "Love this room" is no matter of the heart. */
const PRAISE = words('love this, love it, love your, love the, love you all');

/** Puts a name or a gift into a line, each language its own. */
export const fillIn = (line: Translated | undefined, values: Record<string, (language: string) => string>) =>
  line &&
  inEveryLanguage((language) => {
    const own = Object.entries(values).map(([word, write]) => [word, write(language)]);
    return fill(readIn(line, language), Object.fromEntries(own));
  });

const named = (line: Translated | undefined, name: string) => fillIn(line, { name: () => name });

/** Remembers what has been said in one room: no line comes round again before all others of its kind. */
export function converse({ host, guests, chat, answers }: RoomTalk) {
  const turns = new Map<readonly Translated[], number>();
  const turnOf = (lines: readonly Translated[]) => {
    const turn = turns.get(lines) ?? 0;
    turns.set(lines, turn + 1);
    return turn % lines.length;
  };
  const next = (lines: readonly Translated[]) => lines[turnOf(lines)];
  const saidByGuests = [...guests, ...SAID_ANYWHERE];
  const written = [...chat, ...WRITTEN_ANYWHERE];
  const answered = [...answers, ...ANSWERED_ANYWHERE];
  const isSpent = (lines: readonly Translated[]) => (turns.get(lines) ?? 0) >= lines.length;

  function replyTo(message: string) {
    switch (hearTone(message)) {
      case 'hello':
        return next(HELLOS);
      case 'thanks':
        return next(YOU_ARE_WELCOME);
      case 'danger':
        return next(IN_DANGER);
      case 'sorrow':
        return next(IN_SORROW);
      default: {
        const subject = PRAISE.test(message) ? undefined : hearSubject(message);
        if (!subject && !isQuestion(message)) return next(REMARKS);
        const ofSubject = (subject && REPLIES[subject]) ?? [];
        return next(isSpent(ofSubject) ? answered : ofSubject);
      }
    }
  }

  return {
    byHost: () => next(host),
    byGuest: () => next(saidByGuests),
    /** With the number of the one who writes it: each of them keeps their manner. */
    inChat(lines: readonly Translated[] = written) {
      const turn = turnOf(lines);
      return { line: lines[turn], writer: turn % WRITERS };
    },
    next,
    greeting: (name: string, greetings = GREETINGS) => named(next(greetings), name),
    wave: (name: string) => named(next(WAVES), name),
    thanks: (name: string, gift: (language: string) => string) =>
      fillIn(next(THANKS), { name: () => name, gift }),
    reply: (message: string, name: string) => named(replyTo(message), name),
  };
}

export type Conversation = ReturnType<typeof converse>;
