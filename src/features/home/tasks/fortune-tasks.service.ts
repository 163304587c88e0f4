import {
  FORTUNE_TASK_LOCALES,
  type FortuneTaskCompletion,
  type FortuneTaskLocale,
  type FortuneTaskMode,
  type FortuneTaskPackage,
  type FortuneTaskTranslations,
  fortuneTaskCompleteResponseSchema,
  fortuneTasksTodayResponseSchema,
  legacyFortuneTasksTodayResponseSchema,
} from '@orlavo/shared-types/fortune-task';
import { isRecord } from '@/core/is-record';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';

export async function getTodayFortuneTasks(
  locale: FortuneTaskLocale = 'zh-CN',
  mode?: FortuneTaskMode,
): Promise<FortuneTaskPackage> {
  const query = new URLSearchParams(mode ? { locale, mode } : { locale });
  return parseTodayResponse(await apiGet(buildApiUrl(`/fortune-tasks/today?${query}`)), locale);
}

export async function completeTodayFortuneTask(dailyTaskId: string): Promise<FortuneTaskCompletion> {
  const url = buildApiUrl(apiPath`/fortune-tasks/today/${dailyTaskId}/complete`);
  return fortuneTaskCompleteResponseSchema.parse(await apiPost(url));
}

export function parseTodayResponse(body: unknown, locale: FortuneTaskLocale): FortuneTaskPackage {
  if (!isLegacyResponseWithoutTranslations(body)) return fortuneTasksTodayResponseSchema.parse(body);
  const legacy = legacyFortuneTasksTodayResponseSchema.parse(body);
  const tasks = legacy.tasks.map((task) => {
    const copy = { subject: task.subject, supplement: task.supplement };
    const translations = Object.fromEntries(FORTUNE_TASK_LOCALES.map((each) => [each, copy]));
    return { ...task, translations: translations as FortuneTaskTranslations };
  });
  return { ...legacy, locale, legacyLocale: locale, tasks };
}

const isLegacyResponseWithoutTranslations = (body: unknown) =>
  isRecord(body) &&
  Array.isArray(body.tasks) &&
  body.tasks.every((task) => isRecord(task) && !('translations' in task));
