/*
 * Ties the SDK's state of seats and guests to two stores, one for the viewer's own seat and one
 * for the host's work. Both are made once per mount and get the same ports. Effects then feed
 * them: the viewer's slot, whether they are muted, offers found in the chat, and the SDK's events
 * for the role at hand. What comes back joins the laid out slots, the guest lists and the state of
 * both stores for the screen.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { systemClock } from '@/core/time/clock';
import { callNativeAPI } from '@/features/live-kit/calls/call-native-api';
import { useBarrageState } from '@/features/live-kit/chat/use-barrage-state';
import { useDeviceState } from '@/features/live-kit/devices/use-device-state';
import { readCoGuests, useCoGuestState } from '@/features/live-kit/guests/co-guest-state';
import { readSeats, useLiveSeatState } from '@/features/live-kit/seats/seat-state';
import { getLiveSessionSnapshot } from '@/features/live-kit/session/live-session';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { createArrivals } from '../../chat/create-arrivals';
import { useIsMuted } from '../../chat/use-is-muted';
import type { BusinessLiveContext } from '../../stay/business-live-context';
import { tell } from '../tell';
import { createHostSeats } from './create-host-seats';
import { createOwnSeat } from './create-own-seat';
import { readSeatOffer } from './seat-offer';
import { layOutSeats } from './seat-slots';

interface VoiceSeatsOptions {
  context: BusinessLiveContext;
  liveID: string;
  isHost: boolean;
  seatCount: number;
  owner: LiveUser | undefined;
  /** The one who looks at the room. */
  userID: string | undefined;
}

/** The seats of a voice room, and what its host or a listener can do there. */
export function useVoiceSeats({ context, liveID, isHost, seatCount, owner, userID }: VoiceSeatsOptions) {
  const { seatList, speakingUsers } = useLiveSeatState(liveID);
  const coGuests = useCoGuestState(liveID);
  const { applicants, invitees, addCoGuestGuestListener, addCoGuestHostListener } = coGuests;
  const { openLocalMicrophone } = useDeviceState();
  const slots = useMemo(() => layOutSeats(seatList, seatCount, owner), [seatList, seatCount, owner]);
  // The ports below are made in the first render and would otherwise keep its seat count and owner
  // for good.
  const latest = useRef({ seatCount, owner });
  latest.current = { seatCount, owner };

  // The initializer runs once, so both stores keep the `liveID` and `context` of the first render,
  // and another room takes a new mount.
  const [{ own, host }] = useState(() => {
    const ports = {
      clock: systemClock,
      liveID,
      call: callNativeAPI,
      getSession: getLiveSessionSnapshot,
      tell,
    };
    async function openMicrophone(isActive: () => boolean) {
      // A failure is reported through `onError`, so the result is true unless that was called
      // before the opening settled.
      let isOpen = true;
      const onError = () => {
        isOpen = false;
      };
      await openLocalMicrophone({ isActive, onError });
      return isOpen;
    }
    // What was rendered last can be older than the answer that is being judged by it.
    function getRoom() {
      const { seatCount: count, owner: host } = latest.current;
      return { ...readCoGuests(liveID), slots: layOutSeats(readSeats(liveID).seatList, count, host) };
    }
    const permit = () => context.requestPermissions('voice');
    return {
      own: createOwnSeat({ ...ports, permit, openMicrophone }),
      host: createHostSeats({ ...ports, getRoom }),
    };
  });
  // Effects run in the order they are written, so on mount both stores are opened before the
  // effects below tell them of seats, muting or offers.
  useEffect(() => own.open(), [own]);
  useEffect(() => host.open(), [host]);

  const ownSlot = slots.find(({ user }) => user?.userID === userID);
  const ownUser = ownSlot?.user ?? null;
  // Runs again whenever the seat list brings a new object for the same person, so `noticeSeat` has
  // to bear repeats.
  useEffect(() => own.noticeSeat(ownUser), [own, ownUser]);
  const ownerID = owner?.userID;
  const isMuted = useIsMuted(liveID, ownerID, userID) && !isHost;
  useEffect(() => own.noticeMuted(isMuted), [own, isMuted]);

  const { messageList } = useBarrageState(liveID);
  const [arrivalsIn] = useState(createArrivals);
  useEffect(() => {
    // An offer is judged by whether the owner sent it, so no messages are taken from `arrivalsIn`
    // until the owner is known.
    if (isHost || !ownerID) return;
    for (const message of arrivalsIn(messageList)) {
      const offer = readSeatOffer(message, { liveID, ownerID, userID, seatCount });
      if (offer) own.noticeOffer(offer);
    }
  }, [own, isHost, arrivalsIn, messageList, liveID, ownerID, userID, seatCount]);

  useEffect(() => {
    // Only the events of one role are listened to, and a change of role removes the old listeners
    // first. The handlers are passed without their store, so they must not rely on `this`.
    const handles = isHost
      ? (['onHostInvitationResponded', 'onHostInvitationNoResponse'] as const).map((event) =>
          addCoGuestHostListener(event, host[event]),
        )
      : (
          [
            'onGuestApplicationResponded',
            'onGuestApplicationNoResponse',
            'onKickedOffSeat',
            'onHostInvitationReceived',
            'onHostInvitationCancelled',
          ] as const
        ).map((event) => addCoGuestGuestListener(event, own[event]));
    return () => {
      for (const handle of handles) handle?.remove();
    };
  }, [isHost, addCoGuestHostListener, addCoGuestGuestListener, host, own]);

  const { isBusy, phase } = useStore(own.store);
  const { invitation } = useStore(own.invitation);
  const hostState = useStore(host.store);
  return {
    slots,
    speakingUsers,
    applicants,
    invitees,
    ownSlot,
    /** Kept from writing by the host, and so from the seats. A seat's microphone is in its `user`. */
    isMuted,
    isBusy: isBusy || hostState.isBusy,
    waiting: phase.name === 'waiting' ? phase : null,
    invitation,
    reservations: hostState.reservations,
    own,
    host,
  };
}

export type VoiceSeats = ReturnType<typeof useVoiceSeats>;
