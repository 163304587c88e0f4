import { VOICE_ROOM_MANAGEMENT_INVITE_WINDOW_SECONDS } from '@orlavo/shared-types/voice-room-management';
import { useEffect, useState } from 'react';
import { getVoiceRoomInviteRemainingSeconds } from '../invitations/timing';

/** The seconds for which a seat is still held for an invited person. Never more than an invitation lasts. */
export function useInviteCountdown(expiresAt?: string | null): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!expiresAt) return;
    setNow(Date.now());
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [expiresAt]);
  return Math.min(
    VOICE_ROOM_MANAGEMENT_INVITE_WINDOW_SECONDS,
    getVoiceRoomInviteRemainingSeconds(expiresAt, now),
  );
}
