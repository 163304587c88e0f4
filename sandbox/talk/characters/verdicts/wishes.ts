import type { FortunePeriod } from '@orlavo/shared-types/fortune';
import { hearBeyond } from '../asides/hear-beyond';
import { hearMatter, isRest, lengthOf } from '../hearing';
import { firstHeard } from '../word-lists';
import {
  ADVICE,
  AND,
  BAD_NEWS,
  CLOSED,
  DECIDES,
  EITHER,
  FORTUNE,
  GOOD_TIME,
  GREAT,
  LUCKY,
  NAMED,
  OF_FORTUNE,
  OPEN,
  PAIR,
  REQUEST,
  SOMEONE,
  TWO_THINGS,
  WHEN,
  WHY,
  WHY_WORD,
  WILL,
  type Wish,
  YES_NO,
} from './asked-words';
import { type Horizon, hearHorizon, hearHorizons, withoutHorizons } from './horizons';
import type { LuckyThing } from './verdict-words';

/** Whether an answer is wanted at all. */
export const isQuestion = (message: string) =>
  /[?？]/.test(message) ||
  [OPEN, YES_NO, WILL, WHEN, CLOSED, REQUEST].some((asked) => asked.test(message)) ||
  !!(firstHeard(NAMED, message) ?? hearWish(message));

export const hearLuckyThing = (message: string): LuckyThing | undefined => firstHeard(LUCKY, message);

const IF = /^\s*((what )?if(?!\p{L})|如果|要是|kalau saya|kalau aku|kalo aku|kalo gue|nếu|ถ้า|បើ)/iu;

/** "And tomorrow?": the rest is as in the question before. */
export function isFollowUp(message: string): boolean {
  const rest = message.trim().replace(AND, '');
  const isTimeAlone = hearHorizon(message) && !/\p{L}/u.test(withoutHorizons(message));
  return isTimeAlone || (rest !== message.trim() && !OPEN.test(rest) && !IF.test(rest));
}

const LONGEST_FOLLOW_UP = 12;
const ASKING = [ADVICE, YES_NO, WILL, WHEN, ...Object.values(NAMED)];
/** What is asked about, without how and for when. */
export const withoutAsking = (message: string) =>
  ASKING.reduce((left, asked) => left.replace(asked, ''), withoutHorizons(message));
/** "And then?", "What should I do?": such a question says next to nothing of its own. */
export function leansOnTalk(message: string): boolean {
  const rest = withoutAsking(message).trim();
  return isFollowUp(message) || IF.test(message.replace(AND, '')) || lengthOf(rest) <= LONGEST_FOLLOW_UP;
}

/** A short question for the reason of what was said, which is about nobody: "Why Sunday?" */
export const asksWhy = (message: string) =>
  WHY.test(message) || (WHY_WORD.test(message) && lengthOf(message) <= 24 && !SOMEONE.test(message));

/** Of a day an hour is wanted, of a year a month. */
const MOMENTS: Record<FortunePeriod, Wish> = {
  daily: 'hour',
  weekly: 'day',
  monthly: 'day',
  annual: 'month',
};
/** Of the next three months one is wanted, and of ten days one. */
const momentIn = ({ period, count }: Horizon): Wish =>
  count ? (period === 'daily' ? 'day' : 'month') : MOMENTS[period];
const isMoment = (wish: Wish) => Object.values(MOMENTS).includes(wish);

/** `earlier` are the questions before this one: "And tomorrow?" wants what the last of them wanted. */
export function hearWish(message: string, earlier: readonly string[] = []): Wish | undefined {
  if (PAIR.test(message) || hearBeyond(message)) return undefined;
  if (OF_FORTUNE.test(message)) return 'outlook';
  const named = firstHeard(NAMED, message);
  if (named) return named;
  if (hearLuckyThing(message)) return 'luck';
  if (hearHorizons(message).length > 1 && EITHER.test(message)) return 'day';
  const horizon = hearHorizon(message);
  if (horizon && GOOD_TIME.test(message)) return 'outlook';
  const last = earlier.at(-1);
  if (WHEN.test(message)) {
    // "When?" asks for what the question before foretells.
    const foretold = isRest(message) && !DECIDES.test(message) ? (last ?? '') : '';
    const isGreat = GREAT.test(message) || GREAT.test(foretold) || WILL.test(foretold);
    return horizon ? momentIn(horizon) : isGreat ? 'month' : 'day';
  }
  const open = message.search(OPEN);
  const isOfTwo = open < 0 && TWO_THINGS.test(message);
  if (isOfTwo || (EITHER.test(message) && DECIDES.test(message))) return 'either';
  const before = open < 0 ? message : message.slice(0, open);
  const closed = firstHeard({ will: WILL, yesNo: YES_NO }, before);
  if (closed) return closed === 'will' && BAD_NEWS.test(message) ? 'feared' : closed;
  const taken = last && isFollowUp(message) ? hearWish(last, earlier.slice(0, -1)) : undefined;
  // "And money?" after a lucky number wants no other number.
  if (taken === 'luck' && hearMatter(message)) return 'outlook';
  if (taken) return horizon && isMoment(taken) ? momentIn(horizon) : taken;
  if (open < 0 && CLOSED.test(message.trim()) && (SOMEONE.test(message) || hearMatter(message)))
    return BAD_NEWS.test(message) ? 'feared' : 'is';
  const isAsked =
    isFollowUp(message) ||
    open >= 0 ||
    /[?？]\s*$/.test(message) ||
    CLOSED.test(message) ||
    REQUEST.test(message);
  return (isAsked && horizon) || (isRest(message) && FORTUNE.test(message)) ? 'outlook' : undefined;
}

/** A follow-up is about the time of the question before, unless it names its own. */
export function hearTime(message: string, earlier: readonly string[]): Horizon | undefined {
  const last = earlier.at(-1);
  return (
    hearHorizon(message) ?? (last && isFollowUp(message) ? hearTime(last, earlier.slice(0, -1)) : undefined)
  );
}
