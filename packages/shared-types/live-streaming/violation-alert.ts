/*
 * Decides whether a custom message in a live room is a violation alert that the host should see.
 * The parser first compares sender, room and business id with the room's binding, then measures
 * the text, parses it against the strict schema, and last matches the alert's own scope and age.
 * Whatever fails on the way gives null, so a caller need not tell the reasons apart.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';
import { tencentSdkAppIdSchema } from '../master-chat/transport';
import { liveUntrimmedIdSchema } from './ids';
import type { LiveRoomBinding } from './room';
import { utf8Length } from './utf8-length';

export const LIVE_ROOM_VIOLATION_ALERT_BUSINESS_ID = 'violation_alert';
export const LIVE_ROOM_VIOLATION_ALERT_TTL_MS = 300_000;
export const LIVE_ROOM_VIOLATION_ALERT_FUTURE_SKEW_MS = 30_000;
/**
 * Applies twice: to the text as received, white space included, and in the schema to the alert
 * written out again as JSON.
 */
export const LIVE_ROOM_VIOLATION_ALERT_MAX_BYTES = 8192;

/** The content monitoring warns a host by a custom message in their room. */
export const liveRoomViolationAlertSchema = z
  .strictObject({
    version: z.literal('1.0'),
    messageSource: z.literal('live_background'),
    messageType: z.literal('violation_alert'),
    content: z.strictObject({
      violationType: trimmedText(1, 100),
      violationTime: utcDateTimeSchema,
      violationContent: trimmedText(1, 1000),
      handleSuggestion: trimmedText(1, 500),
    }),
    scope: z.strictObject({
      roomId: liveUntrimmedIdSchema,
      sessionId: liveUntrimmedIdSchema,
      providerRoomId: liveUntrimmedIdSchema,
      sdkAppId: tencentSdkAppIdSchema,
    }),
    alertId: z.uuid(),
    issuedAt: utcDateTimeSchema,
  })
  .refine((alert) => utf8Length(JSON.stringify(alert)) <= LIVE_ROOM_VIOLATION_ALERT_MAX_BYTES);
export type LiveRoomViolationAlert = z.infer<typeof liveRoomViolationAlertSchema>;

/** The user who speaks for the monitoring in a room. */
export const liveMonitorMessageUserId = (first: string, second: string) => `lm_${first}_${second}`;

export interface LiveRoomCustomMessage {
  senderUserId: string;
  providerRoomId: string;
  businessId: string;
  data: unknown;
}

export interface LiveRoomAlertTarget {
  roomId: string;
  sessionId: string;
  binding: Pick<LiveRoomBinding, 'sdkAppId' | 'providerRoomId' | 'monitorMessageUserId'>;
}

/** The alert in a message, if it is a genuine and current one for this room. Never throws. */
export function parseLiveRoomViolationAlert(
  message: LiveRoomCustomMessage,
  room: LiveRoomAlertTarget,
  now = Date.now(),
): LiveRoomViolationAlert | null {
  try {
    const { monitorMessageUserId, providerRoomId, sdkAppId } = room.binding;
    // A binding without `monitorMessageUserId` has nobody to speak for the monitoring, so no
    // message counts as an alert there.
    const isFromMonitor =
      Boolean(monitorMessageUserId) &&
      message.senderUserId === monitorMessageUserId &&
      message.providerRoomId === providerRoomId &&
      message.businessId === LIVE_ROOM_VIOLATION_ALERT_BUSINESS_ID;
    if (!isFromMonitor) return null;

    // Data may come as JSON text or as an object. For undefined, `JSON.stringify` gives undefined,
    // the count below throws, and the catch turns that into null.
    const text = typeof message.data === 'string' ? message.data : JSON.stringify(message.data);
    // Measured before parsing, so an oversized text costs no JSON work.
    if (utf8Length(text) > LIVE_ROOM_VIOLATION_ALERT_MAX_BYTES) return null;
    const alert = liveRoomViolationAlertSchema.parse(JSON.parse(text));

    const { scope } = alert;
    const isForRoom =
      scope.roomId === room.roomId &&
      scope.sessionId === room.sessionId &&
      scope.providerRoomId === providerRoomId &&
      scope.sdkAppId === sdkAppId;
    // Negative when the sender's clock runs ahead: an alert issued 20 seconds from now has an age
    // of -20000 and passes, one 40 seconds ahead does not.
    const ageMs = now - Date.parse(alert.issuedAt);
    const isCurrent =
      ageMs >= -LIVE_ROOM_VIOLATION_ALERT_FUTURE_SKEW_MS && ageMs <= LIVE_ROOM_VIOLATION_ALERT_TTL_MS;
    return isForRoom && isCurrent ? alert : null;
  } catch {
    return null;
  }
}
