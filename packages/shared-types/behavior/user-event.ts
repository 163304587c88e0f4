/*
 * Describes the events of a user's activity, from visits to time spent in a live room. The kind
 * decides which optional fields must be present, a rule that a flat shape cannot express, so both
 * schemas pass their parsed fields on to `checkKindFields`. They differ only in the environment,
 * which is free in the request and must be a known one in the event.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';
import { behaviorEnvironmentSchema, behaviorPointIdSchema } from './behavior-point';

export const userBehaviorKinds = [
  'visit',
  'report_preview',
  'master_consultation',
  'ai_message',
  'live_enter',
  'live_duration',
  'point',
] as const;
export type UserBehaviorKind = (typeof userBehaviorKinds)[number];

const userEventShape = {
  eventId: z.uuid(),
  kind: z.enum(userBehaviorKinds),
  pointId: behaviorPointIdSchema.optional(),
  occurredAt: utcDateTimeSchema,
  platform: z.enum(['ios', 'android']),
  appVersion: trimmedText(1, 64).optional(),
  sourceChannel: trimmedText(1, 128).optional(),
  /** Seconds of live-room presence. */
  value: z.int().min(1).max(300).optional(),
};

type KindFields = { kind: UserBehaviorKind; pointId?: string; value?: number };

/**
 * Each comparison fails when exactly one side holds, so one test covers a missing field and a
 * misplaced one. A 'point' without `pointId` gives true against false and is refused, as is a
 * 'visit' with `value` 1. The two checks are independent, so one event can collect both issues.
 */
function checkKindFields({ kind, pointId, value }: KindFields, context: z.RefinementCtx) {
  if ((kind === 'point') !== (pointId !== undefined)) {
    context.addIssue({
      code: 'custom',
      path: ['pointId'],
      message: 'pointId is required only for point events',
    });
  }
  if ((kind === 'live_duration') !== (value !== undefined)) {
    context.addIssue({
      code: 'custom',
      path: ['value'],
      message: 'value is required only for live_duration',
    });
  }
}

export const userBehaviorEventRequestSchema = z
  .strictObject({ ...userEventShape, environment: z.unknown().optional() })
  .superRefine(checkKindFields);
export type UserBehaviorEventRequest = z.infer<typeof userBehaviorEventRequestSchema>;

export const userBehaviorEventSchema = z
  .strictObject({ ...userEventShape, environment: behaviorEnvironmentSchema })
  .superRefine(checkKindFields);
export type UserBehaviorEvent = z.infer<typeof userBehaviorEventSchema>;
