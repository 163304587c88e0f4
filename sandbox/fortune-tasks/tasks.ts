/*
 * Works out a person's tasks from a hash instead of storing them, so the same person, mode and
 * date give the same draw each time. Only the completion times are kept, and they are joined in on
 * each call. The finished tasks of all modes then become raises of the scores.
 */
import { createHash } from 'node:crypto';
import {
  FORTUNE_TASK_DIMENSIONS,
  FORTUNE_TASK_LEVELS,
  type FortuneTaskDimension,
  type FortuneTaskLocale,
  type FortuneTaskMode,
  type FortuneTaskPackage,
  type FortuneTaskTranslations,
  formatFortuneTaskFullText,
  fortuneTaskModeSchema,
} from '@orlavo/shared-types/fortune-task';
import { DAY_MS, SERVER_DAY_OFFSET_MS } from '../clock';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import { INVENTORY } from './inventory';

const POINTS = { low: 1, medium: 3, high: 5 };

/**
 * Wraps the lot round the list, which may not be empty: lot 9 over four entries takes index 1.
 */
const draw = <T>(from: readonly T[], lot: number) => from[lot % from.length] as T;

/** When a task was completed, by person and task. */
export const completions = shelf(() => new Map<string, string>());
export const taskServing = shelf(() => ({ form: 'current' as 'current' | 'legacy' | 'out-of-stock' }));

/**
 * Shifts the time before cutting off the date, so that the day turns by the server's offset and
 * not at midnight UTC.
 */
export const businessDateOf = ({ clock }: Store) => clock.iso(SERVER_DAY_OFFSET_MS).slice(0, 10);

/** Three of the four dimensions, another one left out for each person, school and day. */
export function todaysTasks(
  store: Store,
  person: Pick<Person, 'id'>,
  mode: FortuneTaskMode,
  locale: FortuneTaskLocale,
): FortuneTaskPackage {
  const businessDate = businessDateOf(store);
  const lots = createHash('sha256').update([person.id, mode, businessDate].join()).digest();
  const tasks = FORTUNE_TASK_LEVELS.map((level, index) => {
    // All levels share this byte, and the index steps on to the next dimension, so none comes
    // twice. With four dimensions, byte 6 gives 2, 3 and 0, and leaves out 1.
    const dimension = draw(FORTUNE_TASK_DIMENSIONS, lots.readUInt8(3) + index);
    const texts = draw(INVENTORY[dimension], lots.readUInt8(index));
    const translations = Object.fromEntries(
      Object.entries(texts).map(([language, [subject, supplement]]) => [language, { subject, supplement }]),
    ) as FortuneTaskTranslations;
    // The id doesn't name the person, so the key of a completion has to put the person's id before
    // it.
    const dailyTaskId = [businessDate, mode, dimension].join('_');
    const completedAt = store.get(completions).get(`${person.id}:${dailyTaskId}`) ?? null;
    return {
      dailyTaskId,
      dimension,
      level,
      translations,
      ...translations[locale],
      fullText: formatFortuneTaskFullText(translations[locale]),
      points: POINTS[level],
      completed: completedAt !== null,
      completedAt,
    };
  });
  const done = tasks.filter((task) => task.completed);
  // The reset is the midnight at +08:00 that ends the business date, which is 16:00 UTC on that
  // same date.
  return {
    businessDate,
    nextResetAt: new Date(Date.parse(`${businessDate}T00:00+08:00`) + DAY_MS).toISOString(),
    locale,
    mode,
    totalPoints: done.reduce((sum, task) => sum + task.points, 0),
    completedCount: done.length,
    tasks,
  };
}

/** What the tasks that somebody has done today add to their scores: to each area its points, and one to the whole. */
export function raisesToday(store: Store, personId: string) {
  const done = fortuneTaskModeSchema.options
    .flatMap((mode) => todaysTasks(store, { id: personId }, mode, 'en').tasks)
    .filter(({ completed }) => completed);
  const pointsIn = (area: FortuneTaskDimension) =>
    done.reduce((sum, { dimension, points }) => sum + (dimension === area ? points : 0), 0);
  // A finished love task of 5 points and a wealth task of 1 raise those areas by 5 and 1, and the
  // whole by 2.
  return {
    fortune_score: done.length,
    love_score: pointsIn('love'),
    career_score: pointsIn('career'),
    wealth_score: pointsIn('wealth'),
    health_score: pointsIn('health'),
  };
}
