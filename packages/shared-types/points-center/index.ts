/*
 * Describes the points centre: a bean balance, a daily sign-in with its reward calendar, and the
 * tasks assigned for today. A task has separate answers for being activated, completed and
 * claimed, and each allows only the statuses that can follow that step. Field groups shared by the
 * task and these answers are kept as plain objects and spread in, so a change to a group reaches
 * every schema that uses it.
 */
import { z } from 'zod';
import {
  countSchema,
  nonEmptyTextSchema,
  positiveIntSchema,
  trimmedText,
  utcDateTimeSchema,
} from '../common';

export const pointsCenterTaskCodeSchema = z.enum(['live_room_visit', 'master_profile_visit', 'article_open']);
export type PointsCenterTaskCode = z.infer<typeof pointsCenterTaskCodeSchema>;

export const pointsCenterTaskStatusSchema = z.enum(['inactive', 'active', 'claimable', 'completed']);
export const pointsCenterTaskRouteKeySchema = z.enum(['party', 'home']);
export const pointsCenterTaskTargetDomainSchema = z.enum(['party_room', 'master_detail', 'article_detail']);
export const pointsCenterTaskSourceTypeSchema = z.enum(['room', 'master', 'article']);
export const pointsCenterRewardCalendarStatusSchema = z.enum(['completed', 'current', 'pending']);

/** The server's rule for when visits complete a task. The app only reports them. */
export const pointsCenterTaskCompletionModeSchema = z.enum([
  'first_success_open',
  'distinct_source_count',
  'dwell_seconds_after_data_ready',
]);

/**
 * Neither number is tied to the completion mode here, so `distinct_source_count` with an empty
 * config still parses. A reader must cope with either being absent.
 */
export const pointsCenterTaskCompletionConfigSchema = z.object({
  countTarget: positiveIntSchema.optional(),
  dwellSeconds: positiveIntSchema.optional(),
});

export const pointsCenterRewardCalendarItemSchema = z.object({
  /** Of the seven in a row, whatever the date. */
  day: positiveIntSchema,
  rewardBeans: countSchema,
  status: pointsCenterRewardCalendarStatusSchema,
});
export type PointsCenterRewardCalendarItem = z.infer<typeof pointsCenterRewardCalendarItemSchema>;

/**
 * Plain field maps and not schemas, because they are spread into `z.object` calls. This one
 * identifies the task in the task itself and in all three answers.
 */
const assignment = { assignmentId: nonEmptyTextSchema, taskCode: pointsCenterTaskCodeSchema };
/**
 * The target is at least 1, so dividing by it is sound. The current value may be 0 and is not
 * capped at the target.
 */
const progress = { progressCurrent: countSchema, progressTarget: positiveIntSchema };
const countedSource = {
  completionSourceId: nonEmptyTextSchema,
  completionSourceType: pointsCenterTaskSourceTypeSchema,
};

/**
 * A missing `completionConfig` comes out as an empty object, so readers can look inside it without
 * a check; null is still refused.
 */
export const pointsCenterTaskSchema = z.object({
  ...assignment,
  status: pointsCenterTaskStatusSchema,
  rewardBeans: countSchema,
  routeKey: pointsCenterTaskRouteKeySchema,
  targetDomain: pointsCenterTaskTargetDomainSchema,
  completionMode: pointsCenterTaskCompletionModeSchema,
  completionConfig: pointsCenterTaskCompletionConfigSchema.default({}),
  ...progress,
});
export type PointsCenterTask = z.infer<typeof pointsCenterTaskSchema>;

/**
 * The calendar must have exactly seven entries; six or eight fail the whole response.
 * `currentDayIndex` may be 0, while `nextDayIndex` starts at 1.
 */
export const pointsCenterSignInSchema = z.object({
  hasCheckedInToday: z.boolean(),
  streakCount: countSchema,
  currentDayIndex: countSchema,
  nextDayIndex: positiveIntSchema,
  nextRewardBeans: countSchema,
  rewardCalendar: z.array(pointsCenterRewardCalendarItemSchema).length(7),
});
export type PointsCenterSignIn = z.infer<typeof pointsCenterSignInSchema>;

export const pointsCenterResponseSchema = z.object({
  beanBalance: countSchema,
  signIn: pointsCenterSignInSchema,
  tasks: z.object({ todayAssignedTasks: z.array(pointsCenterTaskSchema) }),
});
export type PointsCenterResponse = z.infer<typeof pointsCenterResponseSchema>;

/**
 * Returns the whole page again with the reward added, so a client can replace what it holds
 * without another request. `extend` swaps in a stricter `signIn`: an answer that still says
 * `hasCheckedInToday: false` is refused.
 */
export const pointsCenterCheckInResponseSchema = pointsCenterResponseSchema.extend({
  rewardBeans: countSchema,
  signIn: pointsCenterSignInSchema.extend({ hasCheckedInToday: z.literal(true) }),
});

export const pointsCenterCompleteTaskRequestSchema = z.object({
  sourceId: trimmedText(),
  sourceType: pointsCenterTaskSourceTypeSchema,
  triggeredAt: utcDateTimeSchema.optional(),
});
export type PointsCenterCompleteTaskRequest = z.infer<typeof pointsCenterCompleteTaskRequestSchema>;

export const pointsCenterActivateTaskResponseSchema = z.object({
  ...assignment,
  status: z.literal('active'),
});

/**
 * A reported visit need not finish the task: `active` with progress 1 of 3 is a valid answer. Only
 * `inactive` is ruled out.
 */
export const pointsCenterCompleteTaskResponseSchema = z.object({
  ...assignment,
  status: pointsCenterTaskStatusSchema.exclude(['inactive']),
  ...countedSource,
  ...progress,
});

/**
 * Carries the balance beside the reward, so the client need not add the two up itself.
 */
export const pointsCenterClaimTaskResponseSchema = z.object({
  ...assignment,
  status: z.literal('completed'),
  rewardBeans: countSchema,
  beanBalance: countSchema,
  ...countedSource,
});
