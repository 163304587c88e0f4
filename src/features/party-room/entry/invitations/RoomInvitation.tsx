/*
 * Connects the shared invitation flow to the card. Each change of user, readiness, newest
 * invitation or active room is handed to follow, which decides what to load or end; the card then
 * shows the state that comes back.
 */
import { useEffect } from 'react';
import { useOnboardingTerminalReadiness } from '@/features/onboarding/public/state';
import { useUserId } from '@/store/auth.store';
import type { VoiceRoomInviteIntent } from '@/store/room-invite-intent';
import { selectActiveRoomId, useVoiceRoomRuntimeStore } from '../../runtime/room-state';
import { findHostSeat } from '../../seats/seat-items';
import { InvitationCard } from './InvitationCard';
import { invitation } from './invitation';

/** Shows the newest invitation to a room as soon as its user can follow it. */
export function RoomInvitation({ invite: newest }: { invite: VoiceRoomInviteIntent }) {
  const userId = useUserId();
  const isReady = useOnboardingTerminalReadiness(userId ?? null);
  const activeRoomId = useVoiceRoomRuntimeStore(selectActiveRoomId);
  const { invite, snapshot, isAccepting } = invitation.useInvitation();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the user may have come into the room by another way.
  useEffect(() => {
    // Calling it again with the same values is harmless: an invitation already taken in or being
    // loaded isn't started twice.
    if (userId) invitation.follow({ id: userId, isReady }, newest);
  }, [userId, isReady, newest, activeRoomId]);

  const host = snapshot && findHostSeat(snapshot);
  // Stays hidden until the room has been read, and again while accepting. Seat 0 is a seat too,
  // hence the comparison with null; a video room gets the plain wording even if a seat was named.
  return (
    <InvitationCard
      visible={snapshot !== null && !isAccepting}
      hostName={host?.displayName}
      hostAvatarUrl={host?.avatarUrl}
      roomTitle={snapshot?.room.title}
      isForSeat={invite?.seatIndex != null && snapshot?.room.mediaMode !== 'video'}
      onAccept={() => void invitation.accept()}
      acceptAnalytics="party.voice_room_invite.accept"
      onDismiss={invitation.dismiss}
      dismissAnalytics="party.voice_room_invite.dismiss"
    />
  );
}
