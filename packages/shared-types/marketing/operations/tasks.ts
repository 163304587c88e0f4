/*
 * Defines the task that an operator creates, the states of tasks and of their deliveries, and the
 * policy that limits how often users are contacted. A task starts from the country targeting rules
 * and adds its own on schedule, expiry and jump page. The policy and its update share one set of
 * limits, and the update also names the version it expects.
 */
import { z } from 'zod';
import { countSchema, offsetDateTimeSchema, trimmedText } from '../../common';
import { marketingContentSchema, marketingJumpSchema, marketingPopupFrequencySchema } from '../content';
import { identifierSchema } from '../identifier';
import { marketingChannelSchema } from '../preferences';
import { getMarketingScenario, marketingScenarioSchema } from '../scenarios';
import { distinctList, marketingCountryTargetingSchema } from './countries';

const content = marketingContentSchema;

/**
 * `safeExtend` keeps the country refinements, which run before the ones added here. Expiry is
 * compared only when both times are given, and as instants, because offsets may differ:
 * 2026-01-01T08:00:00+08:00 equals 2026-01-01T00:00:00Z, so that pair is refused as not later. The
 * page check prefers `destinationPage` over `page` and passes when no scenario is found. A field
 * of the wrong type keeps all these refinements from running.
 */
export const createMarketingTaskSchema = marketingCountryTargetingSchema
  .safeExtend({
    name: trimmedText(1, 200),
    scenario: marketingScenarioSchema.nullish(),
    popupFrequency: marketingPopupFrequencySchema.optional(),
    content,
    channelContent: z
      .object({ email: content, push: content, popup: content, in_app: content, banner: content })
      .partial()
      .optional(),
    channels: distinctList(marketingChannelSchema, 50),
    targetUserIds: distinctList(identifierSchema, 100_000),
    audienceImportId: identifierSchema.optional(),
    jump: marketingJumpSchema,
    sendMode: z.enum(['draft', 'immediate', 'scheduled']),
    scheduledAt: offsetDateTimeSchema.nullish(),
    expiresAt: offsetDateTimeSchema.nullish(),
    requestId: identifierSchema,
  })
  .refine(({ sendMode, scheduledAt }) => sendMode !== 'scheduled' || scheduledAt, {
    message: 'Scheduled time required',
    path: ['scheduledAt'],
  })
  .refine(
    ({ scheduledAt, expiresAt }) =>
      !scheduledAt || !expiresAt || Date.parse(expiresAt) > Date.parse(scheduledAt),
    {
      message: 'Expiry must follow scheduled time',
      path: ['expiresAt'],
    },
  )
  .refine(
    ({ scenario, jump }) =>
      getMarketingScenario(scenario)?.allowedPages.includes(jump.destinationPage ?? jump.page) ?? true,
    {
      message: 'Jump page is not available for this marketing scenario',
      path: ['jump', 'page'],
    },
  );

export const marketingTaskStatusSchema = z.enum([
  'draft',
  'queued',
  'scheduled',
  'running',
  'completed',
  'partially_failed',
  'failed',
  'cancelled',
  'expired',
]);

export const marketingDeliveryStatusSchema = z.enum([
  'pending',
  'dispatching',
  'accepted',
  'available',
  'retry_wait',
  'failed',
  'unknown',
  'skipped',
  'cancelled',
  'expired',
]);

const cap = z.int().min(1).max(100);
/**
 * A cap of 0 is refused, so caps cannot switch a channel off. Banners have no cap; `bannerLimit`
 * covers them.
 */
export const marketingFrequencyCapsSchema = z.object({ email: cap, push: cap, popup: cap, in_app: cap });

/**
 * Spread into both the stored policy and its update, so that what may be saved can also be read
 * back.
 */
const limits = { caps: marketingFrequencyCapsSchema, bannerLimit: z.int().min(1).max(3) };

export const marketingPolicySchema = z.object({
  version: countSchema,
  ...limits,
  updatedAt: offsetDateTimeSchema.nullable(),
  updatedBy: z.string().nullable(),
});

/**
 * Not a partial change: all four caps and the banner limit must be sent each time.
 */
export const updateMarketingPolicySchema = z.object({
  expectedVersion: countSchema,
  requestId: identifierSchema,
  ...limits,
});
