/*
 * Connects the SDK's events about host connections to the invitation store, and gives the
 * component the inviter to ask about. Events are parsed first, then either change the held
 * invitation or tell the host by a toast how their own request went. The invitations object is
 * created once per mount and reads changing values through a ref that each render refreshes.
 */
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { systemClock } from '@/core/time/clock';
import { useCoGuestState } from '@/features/live-kit/guests/co-guest-state';
import { useCoHostState } from '@/features/live-kit/hosts/co-host-state';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { say } from '@/features/live-kit/toasts';
import { createHostInvitations, type InvitingHost, readHostEvent } from './create-host-invitations';

interface HostInvitationOptions {
  liveID: string;
  isEnding: () => boolean;
  /** Answers whether a panel was open that has to make way. */
  closePanels: () => boolean;
}

/** Asks the host about others who want to connect, and tells them what has become of their own wish. */
export function useHostInvitations(options: HostInvitationOptions) {
  const { liveID } = options;
  const { loginUserInfo } = useLoginState();
  const guests = useCoGuestState(liveID);
  const { acceptHostConnection, rejectHostConnection, addCoHostListener } = useCoHostState(liveID);
  const latest = useRef({ ...options, guests, ownUserID: loginUserInfo?.userID });
  latest.current = { ...options, guests, ownUserID: loginUserInfo?.userID };

  const [invitations] = useState(() => {
    // Turns the SDK's callbacks into a promise, which is what the invitation ports expect. It
    // settles only when one of the two callbacks is called.
    const answer = (answerWith: typeof acceptHostConnection) => (fromHostLiveID: string) =>
      new Promise<void>((onSuccess, onError) => {
        void answerWith({ liveID, fromHostLiveID, onSuccess, onError });
      });
    return createHostInvitations({
      clock: systemClock,
      isEnding: () => latest.current.isEnding(),
      hasGuests() {
        const { connected, applicants } = latest.current.guests;
        // A single connected entry doesn't count as a guest. With one connected and no applicants
        // the answer is false; a second connected user or one applicant makes it true.
        return connected.length > 1 || applicants.length > 0;
      },
      closePanels: () => latest.current.closePanels(),
      accept: answer(acceptHostConnection),
      reject: answer(rejectHostConnection),
      onAcceptFailed: () => say('toast.operationFailed'),
    });
  });

  useEffect(() => {
    // An empty id is not taken for somebody else, since the event then doesn't say whom it means.
    const isForOthers = ({ userID }: InvitingHost) => userID !== '' && userID !== latest.current.ownUserID;
    const handlers: Record<string, (inviter: InvitingHost, invitee: InvitingHost) => void> = {
      onCoHostRequestReceived: (inviter) => invitations.receive(inviter),
      onCoHostRequestAccepted: () => say('anchor.coHostAccepted'),
      onCoHostRequestRejected: () => say('anchor.coHostRejected'),
      onCoHostRequestTimeout(inviter, invitee) {
        // A timeout without an invitee, or with another user as invitee, is about this host's own
        // request. Otherwise the invitation to this host has run out, and if the event lacks the
        // room, the pending one is withdrawn.
        if (!invitee.userID || isForOthers(invitee)) say('anchor.coHostTimeout');
        else invitations.withdraw(inviter.liveID || invitations.getPending());
      },
      onCoHostRequestCancelled(inviter, invitee) {
        if (inviter.liveID && !isForOthers(invitee)) invitations.withdraw(inviter.liveID);
      },
    };
    const handles = Object.entries(handlers).map(([event, handle]) =>
      addCoHostListener(event, (value) => {
        const { inviter, invitee } = readHostEvent(value);
        handle(inviter, invitee);
      }),
    );
    // Clearing also stops the timers of a held invitation, so none of them fires after the
    // listeners are gone.
    return () => {
      for (const handle of handles) handle?.remove();
      invitations.clear();
    };
  }, [invitations, addCoHostListener]);

  const inviter = useStore(invitations.store, (state) => state.inviter);
  return { inviter, invitations };
}
