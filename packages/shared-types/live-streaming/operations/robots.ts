/*
 * Schemas for enrolling users as robots, placing them in rooms and having them comment. An account
 * is created for a user, an assignment ties that account to one room session, and a comment
 * command refers to an assignment. Accounts and assignments carry a revision, and requests that
 * change or remove them name the revision they expect, so a stale one can be told apart. Creating
 * or removing requests carry an idempotency key, which lets a repeat be recognised. The list
 * endpoints share their paging fields and their response wrapper.
 */
import { z } from 'zod';
import { countSchema, numberLikeSchema, trimmedText, utcDateTimeSchema } from '../../common';
import { liveTextIdSchema as id } from '../ids';

// Users enrolled as robots sit in live rooms and comment there.

export const liveRobotErrorCodeSchema = z.enum([
  'ROBOT_USER_NOT_FOUND',
  'ROBOT_USER_INELIGIBLE',
  'ROBOT_ACCOUNT_ALREADY_EXISTS',
  'ROBOT_ACCOUNT_NOT_FOUND',
  'ROBOT_ACCOUNT_CONFLICT',
  'ROBOT_ACCOUNT_DISABLED',
  'ROBOT_ROOM_NOT_LIVE',
  'ROBOT_ROOM_CAPACITY_REACHED',
  'ROBOT_ASSIGNMENT_NOT_FOUND',
  'ROBOT_ASSIGNMENT_NOT_PRESENT',
  'ROBOT_RELEASE_NOT_SAFE',
  'ROBOT_REVISION_CONFLICT',
  'ROBOT_COMMENT_INVALID',
  'ROBOT_PROVIDER_UNAVAILABLE',
]);

export const liveRobotAccountStatusSchema = z.enum(['enabled', 'disabled']);
export const liveRobotDesiredStateSchema = z.enum(['present', 'absent']);
/**
 * What was last seen, as against the two states that can be wished for. It has steps in between
 * and 'unknown', so a comparison with the desired state must allow for values that exist here
 * alone.
 */
export const liveRobotObservedStateSchema = z.enum([
  'pending',
  'adding',
  'present',
  'removing',
  'absent',
  'unknown',
  'error',
]);
export const liveRobotCommentStatusSchema = z.enum(['pending', 'sent', 'failed', 'unknown']);

/**
 * One schema for both the revision in a record and the expectedRevision in a request, so a value
 * that was read can be sent back as it is.
 */
const revisionSchema = countSchema;
const idempotencyKey = z.uuid();
const commentTextSchema = trimmedText(1, 300);
const recordTimes = { createdAt: utcDateTimeSchema, updatedAt: utcDateTimeSchema };

export const liveRobotFailureSchema = z.strictObject({
  code: liveRobotErrorCodeSchema,
  occurredAt: utcDateTimeSchema,
});

export const liveRobotUserSummarySchema = z.strictObject({
  userId: id,
  userIdDisplay: trimmedText(1, 64).nullable(),
  displayName: trimmedText(1, 80),
  avatarUrl: z.url().nullable(),
});

export const liveRobotReservationSchema = z.strictObject({
  assignmentId: id,
  roomId: id,
  sessionId: id,
  reservedAt: utcDateTimeSchema,
});

/**
 * The reservation is null while no assignment holds the account. The key itself must be present,
 * as with the other nullable fields here.
 */
export const liveRobotAccountSchema = z.strictObject({
  accountId: id,
  user: liveRobotUserSummarySchema,
  providerUserId: id,
  status: liveRobotAccountStatusSchema,
  reservation: liveRobotReservationSchema.nullable(),
  revision: revisionSchema,
  lastAssignedAt: utcDateTimeSchema.nullable(),
  lastError: liveRobotFailureSchema.nullable(),
  ...recordTimes,
});

/**
 * 'already_enrolled' is apart from 'ineligible', so a user who is a robot already needn't be shown
 * as unfit.
 */
export const liveRobotEligibleUserSchema = z.strictObject({
  user: liveRobotUserSummarySchema,
  eligibility: z.enum(['eligible', 'already_enrolled', 'ineligible']),
  reasonCode: liveRobotErrorCodeSchema.nullable(),
});

/**
 * A full room is still valid: 3 robots with a capacity of 3 pass, 4 with 3 fail. The refinement
 * names no path, so its issue belongs to the whole object and not to a field.
 */
export const liveRobotRoomCandidateSchema = z
  .strictObject({
    roomId: id,
    sessionId: id,
    providerRoomId: id,
    title: trimmedText(1, 160),
    host: liveRobotUserSummarySchema,
    assignedRobotCount: countSchema,
    robotCapacity: z.int().min(1).max(30),
  })
  .refine(
    ({ assignedRobotCount, robotCapacity }) => assignedRobotCount <= robotCapacity,
    'assignedRobotCount must not exceed robotCapacity',
  );

/**
 * The desired and observed states are held side by side, so a record can say 'absent' is wanted
 * while the robot is still 'present'.
 */
export const liveRobotAssignmentSchema = z.strictObject({
  assignmentId: id,
  accountId: id,
  roomId: id,
  sessionId: id,
  providerRoomId: id,
  user: liveRobotUserSummarySchema,
  providerUserId: id,
  desiredState: liveRobotDesiredStateSchema,
  observedState: liveRobotObservedStateSchema,
  revision: revisionSchema,
  attemptCount: countSchema,
  nextAttemptAt: utcDateTimeSchema.nullable(),
  lastObservedAt: utcDateTimeSchema.nullable(),
  lastError: liveRobotFailureSchema.nullable(),
  ...recordTimes,
});

/**
 * 'unknown' is a status of its own beside 'failed': a comment whose outcome isn't known may have
 * been sent. providerMessageId and failure are null when there is nothing to give.
 */
export const liveRobotCommentCommandSchema = z.strictObject({
  commandId: id,
  idempotencyKey,
  assignmentId: id,
  roomId: id,
  sessionId: id,
  userId: id,
  text: commentTextSchema,
  status: liveRobotCommentStatusSchema,
  providerMessageId: id.nullable(),
  failure: liveRobotFailureSchema.nullable(),
  ...recordTimes,
});

/**
 * A plain object rather than a schema, so that a query can spread it and then replace a field.
 */
const listQuery = {
  cursor: trimmedText(1, 256).optional(),
  limit: numberLikeSchema.int().min(1).max(100).default(50),
};
/**
 * The type parameter keeps the item's own schema type, so inference on the result gives the
 * concrete item and not a general one. Lists hold up to 100 items unless the caller sets another
 * limit.
 */
const listOf = <Item extends z.ZodType>(item: Item, longest = 100) =>
  z.strictObject({ items: z.array(item).max(longest), nextCursor: z.string().min(1).max(256).nullable() });

/**
 * The search text may be empty here: '   ' trims to nothing and passes, where the query for
 * eligible users refuses it.
 */
export const liveRobotAccountListQuerySchema = z.strictObject({
  ...listQuery,
  query: trimmedText(0, 80).optional(),
  status: liveRobotAccountStatusSchema.optional(),
});
export const liveRobotAccountListResponseSchema = listOf(liveRobotAccountSchema);

/**
 * limit must come after the spread, because the later key wins. It narrows the shared 1 to 100
 * with a default of 50 to 1 to 20 with a default of 10, which fits the 20 items that the response
 * may hold.
 */
export const liveRobotEligibleUserQuerySchema = z.strictObject({
  ...listQuery,
  query: trimmedText(1, 80),
  limit: numberLikeSchema.int().min(1).max(20).default(10),
});
export const liveRobotEligibleUserResponseSchema = listOf(liveRobotEligibleUserSchema, 20);

export const liveRobotRoomCandidateListResponseSchema = z.strictObject({
  items: z.array(liveRobotRoomCandidateSchema).max(100),
});

export const liveRobotAssignmentListQuerySchema = z.strictObject({
  ...listQuery,
  roomId: id.optional(),
  state: liveRobotObservedStateSchema.optional(),
});
export const liveRobotAssignmentListResponseSchema = listOf(liveRobotAssignmentSchema);

export const liveRobotAccountCreateRequestSchema = z.strictObject({ userId: id, idempotencyKey });
export const liveRobotAccountUpdateRequestSchema = z.strictObject({
  status: liveRobotAccountStatusSchema,
  expectedRevision: revisionSchema,
});

/**
 * The two names below are this same schema object, so a change here alters the removal of accounts
 * and of assignments and the confirmed release together.
 */
export const liveRobotAccountRemoveRequestSchema = z.strictObject({
  expectedRevision: revisionSchema,
  idempotencyKey,
});
export const liveRobotAssignmentRemoveRequestSchema = liveRobotAccountRemoveRequestSchema;
export const liveRobotAssignmentConfirmReleaseRequestSchema = liveRobotAccountRemoveRequestSchema;

/**
 * The set drops repeats, so ['a', 'a'] gives a size of 1 against a length of 2 and is refused. The
 * limit of three matches the limits of the response's two lists.
 */
export const liveRobotAssignmentCreateRequestSchema = z.strictObject({
  roomId: id,
  userIds: z
    .array(id)
    .min(1)
    .max(3)
    .refine((ids) => new Set(ids).size === ids.length, 'userIds must be unique'),
  idempotencyKey,
});
/**
 * Names the user and not an assignment, so that a failure can be matched to an id in the request.
 */
export const liveRobotAssignmentFailureSchema = z.strictObject({
  userId: id,
  code: liveRobotErrorCodeSchema,
});
/** One of the two for each robot that was asked for. */
export const liveRobotAssignmentCreateResponseSchema = z.strictObject({
  assignments: z.array(liveRobotAssignmentSchema).max(3),
  failures: z.array(liveRobotAssignmentFailureSchema).max(3),
});

export const liveRobotCommentCreateRequestSchema = z.strictObject({
  text: commentTextSchema,
  idempotencyKey,
});
