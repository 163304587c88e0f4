import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import { toDeviceClock } from '@/core/time/server-time';
import type { CommandPorts } from './create-commands';
import { ANY_SEAT, SEAT_OFFER_MS, type SeatOffer } from './seat-offer';

interface Invitation {
  hostID: string;
  seatIndex: number;
  until: number;
}

interface OwnInvitationPorts extends Pick<CommandPorts, 'tell'> {
  clock: Clock;
  isHere(): boolean;
}

/** A host's invitation to a seat of their voice room: the SDK brings it, and the chat its seat and its deadline. */
export function createOwnInvitation({ clock, tell, isHere }: OwnInvitationPorts) {
  const store = createStore<{ invitation: Invitation | null }>(() => ({ invitation: null }));
  const get = () => store.getState().invitation;
  let offer: SeatOffer | null = null;
  let disarm = () => {};

  function drop() {
    disarm();
    store.setState({ invitation: null });
  }

  /** Until it is over. */
  function show(invitation: Invitation) {
    disarm();
    store.setState({ invitation });
    disarm = clock.at(invitation.until, () => {
      drop();
      if (isHere()) tell('invitationExpired');
    });
  }

  return {
    store,
    get,
    show,
    drop,
    /** The user has said yes: it doesn't run out while the SDK is told. */
    hold: () => disarm(),

    noticeOffer(next: SeatOffer) {
      if (next.sentAt <= (offer?.sentAt ?? 0)) return;
      offer = next;
      const invitation = get();
      if (!invitation || !isHere()) return;
      const until = Math.min(invitation.until, toDeviceClock(next.expiresAt));
      show({ ...invitation, until, seatIndex: next.seatIndex });
    },

    receive(hostID: string) {
      const now = clock.now();
      const until = toDeviceClock(offer?.expiresAt);
      if (offer && until > now) show({ hostID, seatIndex: offer.seatIndex, until });
      else show({ hostID, seatIndex: ANY_SEAT, until: now + SEAT_OFFER_MS });
    },
  };
}
