/*
 * Describes a newcomer's reminder about one master, with its status and times. Setting and
 * cancelling take no body, and both times of ending may be null.
 */
import { z } from 'zod';
import { id, revision, time } from './fields';

export const NEWCOMER_CONSULTATION_REMINDER_STATUSES = ['active', 'cancelled', 'delivered'] as const;
export const newcomerConsultationReminderStatusSchema = z.enum(NEWCOMER_CONSULTATION_REMINDER_STATUSES);

/** A wish to be told when a master can be called again. */
export const newcomerConsultationReminderSchema = z.strictObject({
  reminderId: id,
  masterId: id,
  status: newcomerConsultationReminderStatusSchema,
  createdAt: time,
  cancelledAt: time.nullable(),
  deliveredAt: time.nullable(),
  revision,
});
export type NewcomerConsultationReminder = z.infer<typeof newcomerConsultationReminderSchema>;

/**
 * The parameters name the master, not the reminder, so a caller needs no reminderId to address
 * one.
 */
export const newcomerConsultationReminderParamsSchema = z.strictObject({ masterId: id });
/**
 * Undefined is the one accepted body; an empty object is refused.
 */
export const upsertNewcomerConsultationReminderRequestSchema = z.undefined();
export const cancelNewcomerConsultationReminderRequestSchema = z.undefined();
export const newcomerConsultationReminderResponseSchema = z.strictObject({
  reminder: newcomerConsultationReminderSchema,
  serverNow: time,
});
