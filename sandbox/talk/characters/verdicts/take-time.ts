import { hearMatter } from '../hearing';
import { EITHER, THAT_MONTH, type Wish } from './asked-words';
import { giveVerdict } from './give-verdict';
import { type Horizon, hearHorizon, hearHorizons } from './horizons';
import type { Asked } from './open-charts';
import { dayIn, daysIn, timesIn } from './times';
import type { LuckyThing } from './verdict-words';
import { hearLuckyThing, hearWish } from './wishes';

/** "Today or tomorrow?" chooses between these. */
export function hearDays(message: string, now: Date): string[] | undefined {
  const times = EITHER.test(message) ? hearHorizons(message) : [];
  return times.length > 1
    ? times
        .flatMap((time) => timesIn(time, now))
        .flatMap((time) => (time.period === 'daily' ? dayIn(time, now) : daysIn(time, now)))
    : undefined;
}

/** What is asked of the day that was talked of before: the hour, and what to wear. */
const isOfDay = (wish: Wish | undefined, thing?: LuckyThing) =>
  wish === 'hour' || (wish === 'luck' && (thing === 'colour' || thing === 'jewel'));

/** "Which day?" is about the month that was talked of or chosen before, and "what time?" about the day. */
export function takeTime(asked: Asked, message: string, earlier: readonly string[]): Horizon | undefined {
  const last = hearHorizon(earlier.at(-1) ?? '');
  // "Which month?" chooses from the three that were named.
  if (asked.wish === 'month') return last?.count ? last : undefined;
  const isOfMonth = THAT_MONTH.test(message);
  const wanted =
    isOfMonth || asked.wish === 'day' ? 'month' : isOfDay(asked.wish, asked.thing) ? 'day' : undefined;
  if (!wanted) return undefined;
  const periods = wanted === 'day' ? ['daily'] : isOfMonth ? ['monthly'] : ['weekly', 'monthly'];
  const isChosen = (one: string) => hearWish(one) === wanted;
  const isNamed = (one: string) => periods.includes(hearHorizon(one)?.period ?? '');
  const place = earlier.findLastIndex((one) => isChosen(one) || isNamed(one));
  const before = earlier[place];
  const since = earlier.slice(place + 1);
  const isStillMeant = isOfMonth || since.every((one) => isOfDay(hearWish(one), hearLuckyThing(one)));
  if (!before || !isStillMeant) return undefined;
  if (!isChosen(before)) return hearHorizon(before);
  const question: Asked = { ...asked, wish: wanted, subject: hearMatter(before) ?? asked.subject };
  const horizon = hearHorizon(before) ?? takeTime(question, before, earlier.slice(0, place));
  return giveVerdict({ ...question, horizon, days: hearDays(before, asked.now) }).time;
}
