/*
 * Defines the vocabulary of behaviour points and the two shapes that a point event takes. A
 * request may carry anything or nothing as its environment, while the event itself must name one
 * of the three known ones. Both spread the same `pointShape` and run the same target rule, so a
 * change to either reaches both. Being strict objects, they refuse keys that are not listed.
 */
import { z } from 'zod';

export const behaviorPointIds = [
  'sheet1.p01',
  'sheet1.p02',
  'sheet1.p03',
  'sheet1.p04',
  'sheet1.p05',
  'sheet1.p06',
  'sheet1.p07',
  'sheet1.p08',
  'sheet1.p09',
  'sheet1.p10',
  'sheet1.p11',
  'sheet1.p12',
  'sheet1.p13',
  'sheet1.p14',
  'sheet1.p15',
  'sheet1.p16',
  'sheet1.p17',
  'sheet1.p18',
  'sheet1.p19',
  'sheet1.p20',
  'sheet1.p21',
  'sheet1.p22',
  'sheet1.p23',
  'sheet1.p24',
  'sheet1.p25',
  'sheet1.p26',
  'sheet1.p27',
  'sheet1.p28',
  'sheet1.p29',
  'sheet1.p30',
  'sheet1.p31',
  'sheet1.p32',
  'sheet1.p33',
  'sheet1.p34',
  'sheet1.p35',
] as const;
export const behaviorPointIdSchema = z.enum(behaviorPointIds);
export type BehaviorPointId = z.infer<typeof behaviorPointIdSchema>;

export const behaviorEnvironments = ['development', 'preview', 'production'] as const;
export const behaviorEnvironmentSchema = z.enum(behaviorEnvironments);
export type BehaviorEnvironment = z.infer<typeof behaviorEnvironmentSchema>;

export const behaviorTargets = [
  'profile_form',
  'fortune',
  'astrology',
  'bazi',
  'synastry',
  'reports',
] as const;
export type BehaviorTarget = (typeof behaviorTargets)[number];

export const behaviorErrorCodes = Object.freeze({
  environmentNotAllowed: 'BEHAVIOR_ENVIRONMENT_NOT_ALLOWED',
  eventTimeInvalid: 'BEHAVIOR_EVENT_TIME_INVALID',
});

/**
 * Typed as a list of any point ids, because `includes` on a narrower tuple would not accept an
 * arbitrary `BehaviorPointId`.
 */
const POINTS_WITH_TARGET: readonly BehaviorPointId[] = [
  'sheet1.p04',
  'sheet1.p05',
  'sheet1.p06',
  'sheet1.p07',
  'sheet1.p08',
];

const pointShape = {
  pointId: behaviorPointIdSchema,
  target: z.enum(behaviorTargets).optional(),
};

/**
 * A target is optional even where it is allowed: 'sheet1.p04' passes with or without one, while
 * 'sheet1.p09' passes only without. The rule spans two fields, so it is attached to the whole
 * object and its issue has an empty path.
 */
const targetFitsPoint = (point: { pointId: BehaviorPointId; target?: BehaviorTarget }) =>
  point.target === undefined || POINTS_WITH_TARGET.includes(point.pointId);
const TARGET_MESSAGE = 'target is only valid for points 4–8';

export const behaviorEventRequestSchema = z
  .strictObject({ ...pointShape, environment: z.unknown().optional() })
  .refine(targetFitsPoint, TARGET_MESSAGE);
export type BehaviorEventRequest = z.infer<typeof behaviorEventRequestSchema>;

export const behaviorEventSchema = z
  .strictObject({ ...pointShape, environment: behaviorEnvironmentSchema })
  .refine(targetFitsPoint, TARGET_MESSAGE);
export type BehaviorEvent = z.infer<typeof behaviorEventSchema>;

export const behaviorEventResponseSchema = z.strictObject({ accepted: z.literal(true) });
