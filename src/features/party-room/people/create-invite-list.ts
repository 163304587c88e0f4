import type {
  VoiceRoomManagementInvite,
  VoiceRoomManagementInviteListItem,
} from '@orlavo/shared-types/voice-room-management';
import { createStore } from 'zustand/vanilla';
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import type { Clock } from '@/core/time/clock';
import { getServerTime } from '@/core/time/server-time';
import {
  createVoiceRoomInviteCooldownUiDeadline,
  createVoiceRoomInviteUiDeadline,
  getVoiceRoomInviteCooldownUiDeadline,
  getVoiceRoomInviteRemainingSeconds,
  getVoiceRoomInviteUiDeadline,
} from '../entry/invitations/timing';

const POLL_EVERY_MS = 5000;
const TICK_MS = 1000;

interface InviteListPorts {
  clock: Clock;
  load(): Promise<VoiceRoomManagementInviteListItem[]>;
  invite(userId: string, seatIndex: number): Promise<VoiceRoomManagementInvite>;
  onDeclined(name: string): void;
}

interface InviteList {
  /** Null before the first answer. */
  items: VoiceRoomManagementInviteListItem[] | null;
  error: unknown;
  /** Whose invitation is on its way. */
  sendingUserId: string | null;
  /** By the server's clock. */
  now: number;
}

type InviteState = 'banned' | 'on-mic' | 'invited' | 'cooling' | 'free';

/** What a host can do about somebody, and for how many seconds that holds. */
export function readInviteState(
  { micBanned, isOnMic, invite }: VoiceRoomManagementInviteListItem,
  now: number,
): { state: InviteState; seconds: number } {
  const held = getVoiceRoomInviteRemainingSeconds(invite?.reservationExpiresAt, now);
  const seconds = getVoiceRoomInviteRemainingSeconds(invite?.cooldownAvailableAt, now);
  if (micBanned) return { state: 'banned', seconds: 0 };
  if (isOnMic) return { state: 'on-mic', seconds: 0 };
  if (seconds === 0) return { state: 'free', seconds };
  return { state: invite?.status === 'pending' && held > 0 ? 'invited' : 'cooling', seconds };
}

/** The invitation that holds a seat. An old one may stay pending on the server long after its time. */
export const findReservation = ({ items, now }: InviteList, seatIndex: number) =>
  items?.find(
    ({ invite }) =>
      invite?.status === 'pending' &&
      invite.seatIndex === seatIndex &&
      getVoiceRoomInviteRemainingSeconds(invite.reservationExpiresAt, now) > 0,
  );

/** The people whom a room's host can ask to a seat, while the list is open. */
export function createInviteList({ clock, load, invite, onDeclined }: InviteListPorts) {
  const store = createStore<InviteList>(() => ({
    items: null,
    error: null,
    sendingUserId: null,
    now: getServerTime(),
  }));
  const { getState, setState } = store;
  // They stay as this device first counted them.
  const deadlines = new Map<
    string,
    Pick<VoiceRoomManagementInvite, 'reservationExpiresAt' | 'cooldownAvailableAt'>
  >();
  let loads = 0;
  let applied = 0;

  function timed(held: VoiceRoomManagementInvite): VoiceRoomManagementInvite {
    const { inviteId, createdAt } = held;
    const own = deadlines.get(inviteId) ?? {
      reservationExpiresAt: getVoiceRoomInviteUiDeadline(createdAt),
      cooldownAvailableAt: getVoiceRoomInviteCooldownUiDeadline(createdAt),
    };
    deadlines.set(inviteId, own);
    return { ...held, ...own };
  }

  function show(next: VoiceRoomManagementInviteListItem[]) {
    const { items } = getState();
    for (const person of next) {
      const before = items?.find(({ userId }) => userId === person.userId)?.invite?.status;
      if (before === 'pending' && person.invite?.status === 'rejected') onDeclined(person.displayName);
    }
    if (!areSemanticValuesEqual(items, next)) setState({ items: next });
  }

  async function refresh() {
    const own = ++loads;
    try {
      const items = await load();
      // A newer answer, or an invitation sent meanwhile, knows better.
      if (own <= applied) return;
      applied = own;
      setState({ error: null });
      show(items.map((item) => ({ ...item, invite: item.invite && timed(item.invite) })));
    } catch (error) {
      if (own > applied) setState({ error });
    }
  }

  return {
    store,
    refresh,

    /** Gives back its own end. */
    open(): () => void {
      void refresh();
      setState({ now: getServerTime() });
      const stops = [
        clock.every(POLL_EVERY_MS, () => void refresh()),
        clock.every(TICK_MS, () => setState({ now: getServerTime() })),
      ];
      return () => {
        for (const stop of stops) stop();
      };
    },

    /** One at a time. Rejects when the server refuses. */
    async send(userId: string, seatIndex: number): Promise<boolean> {
      if (getState().sendingUserId) return false;
      setState({ sendingUserId: userId });
      try {
        const sent = await invite(userId, seatIndex);
        deadlines.set(sent.inviteId, {
          reservationExpiresAt: createVoiceRoomInviteUiDeadline(),
          cooldownAvailableAt: createVoiceRoomInviteCooldownUiDeadline(),
        });
        applied = loads;
        const held = timed(sent);
        const items = getState().items?.map((item) =>
          item.userId === userId ? { ...item, invite: held } : item,
        );
        setState({ items: items ?? null, now: getServerTime() });
        return true;
      } finally {
        setState({ sendingUserId: null });
      }
    },
  };
}
