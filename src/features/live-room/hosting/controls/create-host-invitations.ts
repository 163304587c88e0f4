import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import { readEvent } from '../../viewer/read-event';

const VALID_MS = 30_000;
/** Panels that make way for the dialog are gone by then. */
const AFTER_PANELS_MS = 400;

export interface InvitingHost {
  liveID: string;
  userID: string;
  userName: string;
}

interface HostInvitationPorts {
  clock: Clock;
  isEnding(): boolean;
  /** Guests and other hosts don't share the stage, nor do those who have asked for a seat. */
  hasGuests(): boolean;
  /** Answers whether one was open. */
  closePanels(): boolean;
  accept(liveID: string): Promise<void>;
  reject(liveID: string): Promise<void>;
  onAcceptFailed(): void;
}

interface HeldInvitation {
  inviter: InvitingHost;
  deadline: number;
  disarm: () => void;
}

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** Both sides of a connection, as an event names them. */
export function readHostEvent(event: unknown): Record<'inviter' | 'invitee', InvitingHost> {
  const fields = readEvent(event);
  const hostOf = (side: unknown): InvitingHost => {
    const { liveID, userID, userName } = readEvent(side);
    return { liveID: text(liveID), userID: text(userID), userName: text(userName) };
  };
  return { inviter: hostOf(fields.inviter), invitee: hostOf(fields.invitee) };
}

/** Other hosts who want to connect with this one. The newest is asked about, for half a minute. */
export function createHostInvitations(ports: HostInvitationPorts) {
  const { clock } = ports;
  let held: HeldInvitation | null = null;
  /** Who is asked about now. */
  const store = createStore<{ inviter: InvitingHost | null }>(() => ({ inviter: null }));
  const show = (inviter: InvitingHost | null) => store.setState({ inviter });

  function clear() {
    held?.disarm();
    held = null;
    show(null);
  }

  /** Null when there is nothing to answer any more. */
  function take(): string | null {
    const answered = store.getState().inviter && held;
    clear();
    return answered && clock.now() < answered.deadline ? answered.inviter.liveID : null;
  }

  return {
    store,
    /** The inviting room, also while the dialog waits for a panel to go. */
    getPending: () => held?.inviter.liveID ?? '',
    clear,

    receive(inviter: InvitingHost) {
      const { liveID } = inviter;
      if (ports.isEnding() || !liveID || liveID === held?.inviter.liveID) return;
      if (ports.hasGuests()) {
        ports.reject(liveID).catch(() => {});
        return;
      }
      clear();
      const now = clock.now();
      const stops = [clock.at(now + VALID_MS, clear)];
      held = {
        inviter,
        deadline: now + VALID_MS,
        disarm() {
          for (const stop of stops) stop();
        },
      };
      if (ports.closePanels()) stops.push(clock.at(now + AFTER_PANELS_MS, () => show(inviter)));
      else show(inviter);
    },

    /** The other host has thought better of it, or has waited long enough. */
    withdraw(liveID: string) {
      if (held?.inviter.liveID === liveID) clear();
    },

    async accept() {
      const liveID = take();
      if (!liveID) return;
      await ports.accept(liveID).catch(() => {
        if (!held && !ports.isEnding()) ports.onAcceptFailed();
      });
    },

    async reject() {
      const liveID = take();
      if (liveID) await ports.reject(liveID).catch(() => {});
    },
  };
}
