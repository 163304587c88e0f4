/*
 * Schemas for registering a device for push messages and for the notices of started lives. The
 * platform decides which package ids a registration may name, and the registration id alone is
 * enough to undo it.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

export const livePushAndroidPackageIdSchema = z.enum(['com.tirel58.app', 'tech.orlavo', 'tech.orlavo.app']);

const registrationId = trimmedText(1, 512);
/**
 * businessNotifications is either true or left out; false is refused. A client without it
 * therefore omits the key.
 */
const device = { registrationId, businessNotifications: z.literal(true).optional() };

/**
 * An Android package id sent with platform 'ios' is refused, because the platform picks the shape
 * before the package is checked.
 */
export const livePushDeviceRegistrationRequestSchema = z.discriminatedUnion('platform', [
  z.strictObject({ ...device, platform: z.literal('android'), packageId: livePushAndroidPackageIdSchema }),
  z.strictObject({ ...device, platform: z.literal('ios'), packageId: z.literal('cn.tirel58.app') }),
]);
export type LivePushDeviceRegistrationRequest = z.infer<typeof livePushDeviceRegistrationRequestSchema>;

export const livePushDeviceRegistrationResponseSchema = z.object({ registered: z.literal(true) });

export const livePushDeviceUnregistrationRequestSchema = z.strictObject({ registrationId });
export const livePushDeviceUnregistrationResponseSchema = z.object({ unregistered: z.literal(true) });

export const livePushCapabilitiesRequestSchema = z.strictObject({ businessNotifications: z.literal(true) });
/**
 * The same object as the registration answer, so this too replies with { registered: true }.
 */
export const livePushCapabilitiesResponseSchema = livePushDeviceRegistrationResponseSchema;

export const livePushPresenceResponseSchema = z.strictObject({ present: z.boolean() });

export const liveStartNoticeSchema = z.strictObject({
  sessionId: trimmedText(),
  roomId: trimmedText(),
  title: trimmedText(),
  body: trimmedText(),
});
export type LiveStartNotice = z.infer<typeof liveStartNoticeSchema>;

export const liveStartNoticesResponseSchema = z.strictObject({ notices: z.array(liveStartNoticeSchema) });
