/*
 * Picks what the people of one room say, write and answer, and fills names and gifts into it.
 * Lines come from the room's own lists and the shared ones, and pass through a `Memory` that
 * several rooms can share, so that they don't repeat each other. A reply goes through
 * `answerWithCare` first, with all that this person has written here; only if that takes nothing
 * up does `replyTo` choose by tone, chart and subject. The name is put in last, whichever way the
 * answer came.
 */
import { inEveryLanguage, readIn, type Translated } from '../../languages';
import { fill } from '../../talk/characters/describe';
import { hearSubject, hearTone, isRest } from '../../talk/characters/hearing';
import { isSmallTalk } from '../../talk/characters/speech';
import { asSpelled } from '../../talk/characters/spelling';
import { isQuestion } from '../../talk/characters/verdicts/wishes';
import { words } from '../../talk/characters/word-lists';
import { answerWithCare } from './answer-with-care';
import { HOSTED_ANYWHERE, SAID_ANYWHERE, WRITTEN_ANYWHERE } from './anybody';
import { GREETINGS, THANKS, WAVES } from './courtesies';
import type { Memory } from './memory';
import { ANSWERED_ANYWHERE, GOODBYES, HELLOS, PRAISED, REMARKS, REPLIES, YOU_ARE_WELCOME } from './replies';
import type { Courtesies, RoomTalk } from './room-talk';

/**
 * Writers are numbered from 0 to 3. Whoever calls `inChat` needs somebody for each of these
 * numbers.
 */
const WRITERS = 4;
/** "Love this room" is no matter of the heart. */
const PRAISE = words(
  'love this, love it, love your, love the, love you, you(?:’re|’re all| are| are all) (?:so |very |really )?(?:pretty|beautiful|cute|funny|amazing|lovely|sweet|kind), nice voice, nice song, nice room, 好漂亮, 好美, 好听, 好可爱, 爱你, 喜欢你, cantiknya, comelnya, cantik banget, sedapnya suara, suaranya bagus, xinh quá, đẹp quá, dễ thương quá, สวยจัง, น่ารักจัง, เสียงเพราะ, ស្អាតណាស់, ពីរោះណាស់',
);
const GOODBYE = words(
  'bye+, goodbye, good night, goodnight, gn, see you, see ya, (?:gotta|got to|have to) go(?! \\p{L}), 晚安, 再见, 拜拜, 先走了, 我走了, 先下了, selamat tidur, selamat tinggal, jumpa lagi, sampai jumpa, tạm biệt, ngủ ngon, mình đi đây, ฝันดี, ราตรีสวัสดิ์, บาย, ไปก่อนนะ, រាត្រីសួស្ដី, លាហើយ, ខ្ញុំទៅហើយ',
);

/**
 * Stands in as a whole: a room that brings its own courtesies must bring each of these lists.
 */
const AMONG_PEOPLE: Courtesies = { hellos: HELLOS, praised: PRAISED, remarks: REMARKS, goodbyes: GOODBYES };

/** Puts a name or a gift into a line, each language its own. */
export const fillIn = (line: Translated | undefined, values: Record<string, (language: string) => string>) =>
  line &&
  inEveryLanguage((language) => {
    // A gift is called something else in each language, so every value is a function of the
    // language and not a text.
    const own = Object.entries(values).map(([word, write]) => [word, write(language)]);
    return fill(readIn(line, language), Object.fromEntries(own));
  });

/**
 * No line stays no line, so callers can hand on what the memory gives without looking.
 */
const named = (line: Translated | undefined, name: string) => fillIn(line, { name: () => name });

/** How the people of one room talk. Listeners rather say nothing than what was heard within half an hour. */
export function converse(
  { host, guests, chat, answers, courtesies = AMONG_PEOPLE }: RoomTalk,
  { next, nextRested, isSpent }: Memory,
) {
  // All that each person has written, by name, the oldest first. It lasts as long as the
  // conversation, so that danger spoken of earlier still counts in a later answer.
  const writtenBy = new Map<string, string[]>();
  // The room's own lines come first because `next` takes the first unsaid one in the order of the
  // list. The new array holds the same line objects, and the memory knows lines by these: a shared
  // line said in one room counts as said in the others.
  const saidByHost = [...host, ...HOSTED_ANYWHERE];
  const saidByGuests = [...guests, ...SAID_ANYWHERE];
  const written = [...chat, ...WRITTEN_ANYWHERE];
  const answered = [...answers, ...ANSWERED_ANYWHERE];

  // The first match wins, so the order matters. 你好漂亮 also begins with a hello, and gets thanks for
  // the praise only because praise is tested before the hello.
  function replyTo(message: string, byChart?: Translated) {
    const tone = hearTone(message);
    if (tone === 'thanks') return next(YOU_ARE_WELCOME);
    const isAsked = isQuestion(message);
    if (!isAsked && PRAISE.test(message)) return next(courtesies.praised);
    if (!isAsked && isRest(message) && GOODBYE.test(message)) return next(courtesies.goodbyes);
    if (tone === 'hello') return next(courtesies.hellos);
    // After the courtesies, so that a chart doesn't answer a greeting, and before the subjects,
    // whose replies are general.
    if (byChart) return byChart;
    // Praise that gets this far is inside a question, as the rest has been answered above. Its
    // "love" must not lead to advice about love.
    const subject = PRAISE.test(message) ? undefined : hearSubject(message);
    if (!subject && !isAsked) return next(courtesies.remarks);
    const ofSubject = (subject && REPLIES[subject]) ?? [];
    // An empty list counts as spent, so a question without a subject, or with one that has no
    // replies, goes to the general answers. So does a second question about money within half an
    // hour, as there is one reply to it. `next` would sooner repeat the oldest of these than leave
    // a question unanswered.
    return next(isSpent(ofSubject) ? answered : ofSubject);
  }

  return {
    byHost: () => next(saidByHost),
    byGuest: () => next(saidByGuests),
    /** With the number of the one who writes it: each of them keeps their manner. */
    inChat(own: readonly Translated[] = []) {
      // The writer's own lines go first. When all of them were said within half an hour, the
      // shared ones follow, and when those are spent too there is no line.
      const line = nextRested(own) ?? nextRested(written);
      const lines = line && own.includes(line) ? own : written;
      // The place in the list decides who writes, not the turn: the line at index 6 belongs to
      // writer 6 % 4 = 2 each time it comes round. Without a line the number is 0 and means
      // nothing, so look at `line` first.
      return { line, writer: line ? lines.indexOf(line) % WRITERS : 0 };
    },
    next,
    greeting: (name: string, greetings = GREETINGS) => named(next(greetings), name),
    wave: (name: string) => named(next(WAVES), name),
    thanks: (name: string, gift: (language: string) => string) =>
      fillIn(next(THANKS), { name: () => name, gift }),
    /** Answers what somebody has written since the last answer. `byChart` knows a yes, a day or a person. */
    reply(letters: readonly string[], name: string, byChart?: (message: string) => Translated | undefined) {
      // Earlier letters go before the new ones: `answerWithCare` expects the newest last.
      const own = [...(writtenBy.get(name) ?? []), ...letters];
      writtenBy.set(name, own);
      // When a question is followed by small talk, the question is what gets answered. If there is
      // nothing but small talk, the last of it is.
      const message = letters.findLast((one) => !isSmallTalk(one)) ?? letters.at(-1) ?? '';
      // A function, because `next` marks a line as said. Called too early, it would use up a line
      // that nobody hears when the answer is one of care.
      const answer = () => replyTo(asSpelled(message), byChart?.(message));
      // The number of new letters tells how far the talk has come since danger was first heard.
      // With 5 letters in all, 2 of them new, and danger first at index 1, it is 5 - 2 - 1 = 2,
      // the third answer in `IN_DANGER`.
      return named(answerWithCare(own, answer, letters.length), name);
    },
  };
}

export type Conversation = ReturnType<typeof converse>;
