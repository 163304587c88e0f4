import { VOICE_ROOM_MANAGEMENT_INVITE_WINDOW_SECONDS } from '@orlavo/shared-types/voice-room-management';
import { useCountdown } from '@/core/time/countdown';
import { toDeviceClock } from '@/core/time/server-time';

/** The seconds for which a seat is still held for an invited person. Never more than an invitation lasts. */
export const useInviteCountdown = (expiresAt?: string | null): number =>
  Math.min(VOICE_ROOM_MANAGEMENT_INVITE_WINDOW_SECONDS, useCountdown(toDeviceClock(expiresAt)));
