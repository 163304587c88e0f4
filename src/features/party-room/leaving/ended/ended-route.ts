/*
 * Carries an ended room's details through the address of its page and reads them back. One
 * function flattens a snapshot into text parameters, and the parser checks them again, since an
 * address can hold anything. The parser's result also defines the EndedRoom type.
 */
import {
  type VoiceRoomEndedSummary,
  type VoiceRoomSnapshot,
  voiceRoomEndedSummarySchema,
  voiceRoomIdSchema,
} from '@orlavo/shared-types/voice-room';
import { z } from 'zod';
import { twoDigits } from '@/core/time/duration';

export const LIVE_ROOM_ENDED_ROUTE = '/live-room-ended';

/** All that the ended room's page shows, since the room itself is forgotten by then. */
export function createLiveRoomEndedRoute(
  { room, audienceCount, totalEnteredCount = audienceCount, totalLikes = 0 }: VoiceRoomSnapshot,
  currentUserId?: string | null,
  summary?: VoiceRoomEndedSummary | null,
) {
  const isHost = currentUserId === room.hostUserId;
  // The room's cover travels as the host's picture, just as its title travels as the host's name.
  const hostAvatarUrl = room.coverUrl?.trim();
  return {
    pathname: LIVE_ROOM_ENDED_ROUTE,
    params: {
      roomId: room.roomId,
      category: room.category,
      hostName: room.title,
      ...(hostAvatarUrl && { hostAvatarUrl }),
      createdAt: room.createdAt,
      updatedAt: room.updatedAt,
      mediaMode: room.mediaMode ?? 'voice',
      role: isHost ? 'host' : 'audience',
      audienceCount: String(totalEnteredCount),
      totalLikes: String(totalLikes),
      ...(isHost &&
        summary && { giftCount: String(summary.giftCount), benefitAmount: summary.benefitAmount }),
    },
  } as const;
}

/**
 * A parameter given twice arrives as an array, of which the first counts. Blank text is refused
 * after trimming.
 */
const oneText = z.preprocess((value) => (Array.isArray(value) ? value[0] : value), z.string().trim().min(1));
const date = oneText.refine((text) => !Number.isNaN(Date.parse(text)));
/**
 * "7.9" becomes 7 and "-4" becomes 0. Missing or non-numeric text also ends as 0, so a bad count
 * never costs the page.
 */
const count = oneText
  .transform((text) => Math.max(0, Math.floor(Number(text))))
  .refine(Number.isFinite)
  .catch(0);

/**
 * A field without a catch refuses the whole address when it is wrong.
 */
const paramsSchema = z.object({
  roomId: oneText.pipe(voiceRoomIdSchema),
  category: oneText,
  hostName: oneText,
  createdAt: date,
  updatedAt: date,
  mediaMode: oneText.pipe(z.enum(['voice', 'video'])),
  role: oneText.pipe(z.enum(['audience', 'host'])),
  hostAvatarUrl: oneText.optional().catch(undefined),
  audienceCount: count,
  totalLikes: count,
  giftCount: oneText.transform(Number).optional().catch(undefined),
  benefitAmount: oneText.optional().catch(undefined),
});

/** Null for an address that shows no room. */
export function parseLiveRoomEndedRouteParams(params: unknown) {
  const { data } = paramsSchema.safeParse(params);
  if (!data) return null;
  const { giftCount, benefitAmount, ...ended } = data;
  // Both figures must pass together. A gift count of "2.5" isn't rounded, but drops the summary.
  const summary = voiceRoomEndedSummarySchema.safeParse({ giftCount, benefitAmount });
  return { ...ended, endedSummary: ended.role === 'host' && summary.success ? summary.data : null };
}

export type EndedRoom = NonNullable<ReturnType<typeof parseLiveRoomEndedRouteParams>>;

export function formatLiveRoomEndedDuration(createdAt: string, updatedAt: string): string {
  const milliseconds = Date.parse(updatedAt) - Date.parse(createdAt);
  if (Number.isNaN(milliseconds)) return '--:--';
  const seconds = Math.max(0, Math.floor(milliseconds / 1000));
  // 3723 seconds give 1 hour, 62 % 60 = 2 minutes and 3 seconds, written 01:02:03. Under an hour
  // the hours are left out.
  const [hours, minutes] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60];
  return [...(hours > 0 ? [hours] : []), minutes, seconds % 60].map(twoDigits).join(':');
}
