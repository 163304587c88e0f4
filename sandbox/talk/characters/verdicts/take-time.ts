import { hearMatter } from '../hearing';
import { EITHER, THAT_MONTH } from './asked-words';
import { giveVerdict } from './give-verdict';
import { type Horizon, hearHorizon, hearHorizons } from './horizons';
import type { Asked } from './open-charts';
import { dayIn, daysIn, timesIn } from './times';
import { hearWish } from './wishes';

/** "Today or tomorrow?" chooses between these. */
export function hearDays(message: string, now: Date): string[] | undefined {
  const times = EITHER.test(message) ? hearHorizons(message) : [];
  return times.length > 1
    ? times
        .flatMap((time) => timesIn(time, now))
        .flatMap((time) => (time.period === 'daily' ? dayIn(time, now) : daysIn(time, now)))
    : undefined;
}

/** "Which day?" is about the month that was talked of or chosen before, and "what time?" about the day. */
export function takeTime(asked: Asked, message: string, earlier: readonly string[]): Horizon | undefined {
  const isOfMonth = THAT_MONTH.test(message);
  const wanted = isOfMonth || asked.wish === 'day' ? 'month' : asked.wish === 'hour' ? 'day' : undefined;
  if (!wanted) return undefined;
  const periods = wanted === 'day' ? ['daily'] : isOfMonth ? ['monthly'] : ['weekly', 'monthly'];
  const isChosen = (one: string) => hearWish(one) === wanted;
  const isNamed = (one: string) => periods.includes(hearHorizon(one)?.period ?? '');
  const place = earlier.findLastIndex((one) => isChosen(one) || isNamed(one));
  const before = earlier[place];
  if (!before || (!isOfMonth && place < earlier.length - 1)) return undefined;
  if (!isChosen(before)) return hearHorizon(before);
  const question: Asked = { ...asked, wish: wanted, subject: hearMatter(before) ?? asked.subject };
  const horizon = hearHorizon(before) ?? takeTime(question, before, earlier.slice(0, place));
  return giveVerdict({ ...question, horizon, days: hearDays(before, asked.now) }).time;
}
