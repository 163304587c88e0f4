import {
  type FortuneTaskItem,
  type FortuneTaskLocale,
  type FortuneTaskPackage,
  formatFortuneTaskFullText,
} from '@orlavo/shared-types/fortune-task';
import { getServerTime } from '@/core/time/server-time';

/** A time that can't be read never comes. */
export const isPackageExpired = (nextResetAt: string, now = getServerTime()): boolean =>
  now >= Date.parse(nextResetAt);

const areSame = (a: FortuneTaskItem[], b: FortuneTaskItem[]) => a.every((task, index) => task === b[index]);

/** Gives the same record back where nothing changes. */
export function localizeTaskPackage(held: FortuneTaskPackage | undefined, locale: FortuneTaskLocale) {
  if (!held) return undefined;
  const tasks = held.tasks.map((task) => {
    const copy = task.translations[locale] ?? task.translations['zh-CN'];
    const fullText = formatFortuneTaskFullText(copy);
    const isSame =
      task.subject === copy.subject && task.supplement === copy.supplement && task.fullText === fullText;
    return isSame ? task : { ...task, ...copy, fullText };
  });
  return held.locale === locale && areSame(tasks, held.tasks) ? held : { ...held, locale, tasks };
}

/** Changes one task, and counts anew unless it is told the counts. */
export function updateTaskPackage(
  held: FortuneTaskPackage | undefined,
  taskId: string,
  change: (task: FortuneTaskItem) => FortuneTaskItem,
  counts?: Pick<FortuneTaskPackage, 'completedCount' | 'totalPoints'>,
) {
  if (!held) return undefined;
  const tasks = held.tasks.map((task) => (task.dailyTaskId === taskId ? change(task) : task));
  const done = tasks.filter((task) => task.completed);
  const completedCount = counts?.completedCount ?? done.length;
  const totalPoints = counts?.totalPoints ?? done.reduce((sum, task) => sum + task.points, 0);
  const isSame =
    areSame(tasks, held.tasks) && completedCount === held.completedCount && totalPoints === held.totalPoints;
  return isSame ? held : { ...held, tasks, completedCount, totalPoints };
}
