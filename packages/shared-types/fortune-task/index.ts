/*
 * Defines the daily fortune tasks: their wording in each language, the day's package of three, and
 * the answer to completing one. Subject and supplement share one pair of rules wherever they
 * appear, and a formatter joins them into the full text. The package repeats its locale and mode,
 * which the query fills with defaults when they are missing. Totals and counts are checked for
 * range only, not against the tasks in the list.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, trimmedText, utcDateTimeSchema } from '../common';
import { WRITTEN_LOCALES } from '../locales';

export const FORTUNE_TASK_SUBJECT_MAX_LENGTH = 500;
export const FORTUNE_TASK_SUPPLEMENT_MAX_LENGTH = 500;
export const FORTUNE_TASK_DIMENSIONS = ['love', 'career', 'wealth', 'health'] as const;
export const FORTUNE_TASK_LEVELS = ['low', 'medium', 'high'] as const;
export const FORTUNE_TASK_MODES = ['zodiac', 'eastern-fortune-telling'] as const;
export const FORTUNE_TASK_LOCALES = WRITTEN_LOCALES;
/**
 * Fixes the length of the task list and caps completedCount, so the two change together.
 */
const TASKS_PER_DAY = 3;

export const fortuneTaskDimensionSchema = z.enum(FORTUNE_TASK_DIMENSIONS);
export type FortuneTaskDimension = z.infer<typeof fortuneTaskDimensionSchema>;
export const fortuneTaskLevelSchema = z.enum(FORTUNE_TASK_LEVELS);
export type FortuneTaskLevel = z.infer<typeof fortuneTaskLevelSchema>;
export const fortuneTaskModeSchema = z.enum(FORTUNE_TASK_MODES);
export type FortuneTaskMode = z.infer<typeof fortuneTaskModeSchema>;
export const fortuneTaskLocaleSchema = z.enum(FORTUNE_TASK_LOCALES);
export type FortuneTaskLocale = z.infer<typeof fortuneTaskLocaleSchema>;

/** Measured in code points, so that an emoji counts once. */
const copyText = (name: string, max: number) =>
  trimmedText().refine((text) => [...text].length <= max, `${name} must contain at most ${max} characters`);

/**
 * Refuses both ASCII and full-width parentheses, because the full text puts the supplement in
 * full-width ones. Without any in the subject, the first opening one marks where the supplement
 * begins.
 */
export const fortuneTaskSubjectSchema = copyText('Subject', FORTUNE_TASK_SUBJECT_MAX_LENGTH).refine(
  (text) => !/[()（）]/.test(text),
  'Subject must not contain parentheses',
);
/**
 * Parentheses are allowed here, so the full text may contain more than one pair.
 */
export const fortuneTaskSupplementSchema = copyText('Supplement', FORTUNE_TASK_SUPPLEMENT_MAX_LENGTH);

export const fortuneTaskCopySchema = z.object({
  subject: fortuneTaskSubjectSchema,
  supplement: fortuneTaskSupplementSchema,
});
export type FortuneTaskCopy = z.infer<typeof fortuneTaskCopySchema>;

/**
 * Every language is required, and one missing or overlong copy fails the whole task. The keys are
 * written out by hand, so a language added to the locale list is not picked up here.
 */
export const fortuneTaskTranslationsSchema = z.object({
  'zh-CN': fortuneTaskCopySchema,
  en: fortuneTaskCopySchema,
  ms: fortuneTaskCopySchema,
  th: fortuneTaskCopySchema,
  id: fortuneTaskCopySchema,
  vi: fortuneTaskCopySchema,
  km: fortuneTaskCopySchema,
});
export type FortuneTaskTranslations = z.infer<typeof fortuneTaskTranslationsSchema>;

/**
 * Trims both parts itself, so it also suits copy that has not been parsed: "Walk " and "ten
 * minutes" give "Walk（ten minutes）".
 */
export const formatFortuneTaskFullText = ({ subject, supplement }: FortuneTaskCopy): string =>
  `${subject.trim()}（${supplement.trim()}）`;

/**
 * A default replaces a missing value only; an unknown locale or mode is still refused.
 */
export const fortuneTaskTodayQuerySchema = z.object({
  locale: fortuneTaskLocaleSchema.default('zh-CN'),
  mode: fortuneTaskModeSchema.default('zodiac'),
});

/**
 * Checks the shape and not the calendar: 2026-99-99 passes.
 */
const businessDateSchema = z.string().regex(/^[0-9]{4}-[0-9]{2}-[0-9]{2}$/);
const pointsSchema = z.int().min(1).max(5);

/**
 * Spreading the copy's shape puts subject and supplement at the top level, beside the
 * translations. The schema does not compare fullText with them, nor completed with completedAt.
 */
export const fortuneTaskTodayItemSchema = z.object({
  dailyTaskId: trimmedText(),
  dimension: fortuneTaskDimensionSchema,
  level: fortuneTaskLevelSchema,
  translations: fortuneTaskTranslationsSchema,
  ...fortuneTaskCopySchema.shape,
  fullText: trimmedText(),
  points: pointsSchema,
  completed: z.boolean(),
  completedAt: utcDateTimeSchema.nullable(),
});
export type FortuneTaskItem = z.infer<typeof fortuneTaskTodayItemSchema>;

/**
 * Exactly three tasks are required; a package of two or four is refused.
 */
export const fortuneTasksTodayResponseSchema = z.object({
  businessDate: businessDateSchema,
  nextResetAt: utcDateTimeSchema,
  locale: fortuneTaskLocaleSchema,
  mode: fortuneTaskModeSchema,
  totalPoints: countSchema,
  completedCount: countSchema.max(TASKS_PER_DAY),
  tasks: z.array(fortuneTaskTodayItemSchema).length(TASKS_PER_DAY),
});
export type FortuneTaskPackage = z.infer<typeof fortuneTasksTodayResponseSchema> & {
  /** Set by the app on a package that came without translations: the one locale whose copy it holds. */
  legacyLocale?: FortuneTaskLocale;
};

/**
 * Replaces only the tasks field and otherwise follows the current response. The current schema
 * would refuse such a package, since translations are required there.
 */
export const legacyFortuneTasksTodayResponseSchema = fortuneTasksTodayResponseSchema.extend({
  tasks: z.array(fortuneTaskTodayItemSchema.omit({ translations: true })).length(TASKS_PER_DAY),
});

/**
 * The count starts at 1, since the task just completed is part of it.
 */
export const fortuneTaskCompleteResponseSchema = z.object({
  businessDate: businessDateSchema,
  mode: fortuneTaskModeSchema,
  dailyTaskId: trimmedText(),
  points: pointsSchema,
  completedAt: utcDateTimeSchema,
  totalPoints: countSchema,
  completedCount: z.int().min(1).max(TASKS_PER_DAY),
});
export type FortuneTaskCompletion = z.infer<typeof fortuneTaskCompleteResponseSchema>;

/**
 * The literal status and code let a caller recognise this error by parsing.
 */
export const fortuneTaskExpiredErrorSchema = z.object({
  statusCode: z.literal(410),
  code: z.literal('FORTUNE_TASK_EXPIRED'),
  message: nonEmptyTextSchema,
});

export const fortuneTaskInventoryUnavailableErrorSchema = z.object({
  statusCode: z.literal(503),
  code: z.literal('FORTUNE_TASK_INVENTORY_UNAVAILABLE'),
  message: nonEmptyTextSchema,
});
