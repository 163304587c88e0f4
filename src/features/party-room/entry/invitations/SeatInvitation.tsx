/*
 * Polls for a host's seat invitations and shows the current one with a countdown. The flow itself
 * lives in an object made once per mounted component, which gets server calls, guards, navigation
 * and toasts as ports. Polling fills its store, the card renders from that store, and the buttons
 * or the end of the reservation lead back into it.
 */
import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useCountdown } from '@/core/time/countdown';
import { startPolling } from '@/core/time/polling';
import { toDeviceClock } from '@/core/time/server-time';
import { appI18n, useTranslation } from '@/i18n';
import { showErrorToast, showInfoToast } from '@/store/toast.store';
import { expandActiveVoiceRoom } from '../../runtime/room';
import { findHostSeat } from '../../seats/seat-items';
import { listPendingVoiceRoomInvites, respondToVoiceRoomInvite } from '../../server/management';
import { getVoiceRoom, joinVoiceRoom, takeVoiceRoomSeat } from '../../server/rooms';
import { guardVoiceRoomJoinAgainstHostedRoom } from '../guards';
import { ensureVoiceRoomMicrophonePermission } from '../microphone-permission';
import { getLiveRoomRoute } from '../room-route';
import { undoRoomEntry } from '../undo-entry';
import { createSeatInvitation } from './create-seat-invitation';
import { InvitationCard } from './InvitationCard';

const POLL_EVERY_MS = 2000;

/**
 * Fetched anew for each toast, as this runs outside of rendering: null stands for the language in
 * use at that moment.
 */
const partyText = () => appI18n.getFixedT(null, 'party');

const createInvitations = () =>
  createSeatInvitation({
    listPending: listPendingVoiceRoomInvites,
    read: getVoiceRoom,
    respond: respondToVoiceRoomInvite,
    join: joinVoiceRoom,
    takeSeat: takeVoiceRoomSeat,
    undo: undoRoomEntry,
    mayJoin: guardVoiceRoomJoinAgainstHostedRoom,
    mayUseMicrophone: ensureVoiceRoomMicrophonePermission,
    // The room is expanded before the navigation, so its screen doesn't open on a minimized room.
    openRoom(mediaMode) {
      expandActiveVoiceRoom();
      router.navigate(getLiveRoomRoute(mediaMode));
    },
    showInfo: (text) => showInfoToast(partyText()(text)),
    showError: ({ key, values }) => showErrorToast(partyText()(key, { ...values })),
  });

/** Shows a host's invitation to a seat, wherever its guest is in the app. */
export function SeatInvitation() {
  const { t } = useTranslation('party');
  // The function itself is passed, not its result, so React calls it for the first render only. A
  // new object on each render would lose the invitation and restart the polling.
  const [invitation] = useState(createInvitations);
  // What startPolling returns serves as the effect's cleanup, which ties the polling to the time
  // the component is mounted.
  useEffect(
    () => startPolling({ intervalMs: POLL_EVERY_MS, immediately: true, run: invitation.look }),
    [invitation],
  );

  const { invite, snapshot } = useStore(invitation.store);
  // The expiry is a server time, so it is converted first; otherwise a device clock that is off
  // would shift the countdown.
  const seconds = useCountdown(toDeviceClock(invite?.reservationExpiresAt));
  useEffect(() => {
    // An expired reservation goes the same way as the cross. The check for an invitation keeps a
    // zero without one from dismissing anything.
    if (invite && seconds === 0) invitation.dismiss();
  }, [invite, seconds, invitation]);

  const host = snapshot && findHostSeat(snapshot);
  // Shown as soon as there is an invitation, even before its room is known. Until then the host's
  // name is empty and the card uses its default title.
  return (
    <InvitationCard
      visible={invite !== null}
      hostName={host?.displayName}
      hostAvatarUrl={host?.avatarUrl}
      roomTitle={snapshot?.room.title}
      isForSeat
      acceptAnalytics="voice_room_management_invite.accept"
      staysOpen
      onAccept={() => void invitation.respond('accept')}
      onDismiss={invitation.dismiss}
      decline={{
        label: t('voiceRoom.inviteSheet.decline', { seconds: String(seconds) }),
        accessibilityLabel: t('voiceRoom.a11y.declineInvite'),
        analytics: 'voice_room_management_invite.reject',
        onPress: () => void invitation.respond('reject'),
      }}
    />
  );
}
