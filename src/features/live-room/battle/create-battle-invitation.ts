/*
 * Checks a battle request that the SDK delivers against the server's record, holds the one
 * invitation that may be shown, and carries the host's answer back. An event passes through
 * receive and confirm into the store; from there its deadline, an answer, a withdrawal or a
 * differing server record ends it through close. The run object ties the asynchronous steps
 * together: once it has been replaced, work that still waits under the old one drops its result.
 */
import type { LivePkSnapshot } from '@orlavo/shared-types/live-streaming';
import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import { type BattleRequest, type HostedSession, isBattleOf, readBattleRequest } from './battle-request';

const VALID_MS = 30_000;
const CHECK_AGAIN_MS = 3000;

interface ShownInvitation extends BattleRequest {
  pkSessionId: string;
  /**
   * On the clock, in milliseconds. The invitation is already over at this very millisecond.
   */
  deadline: number;
}

interface Snapshot {
  invitation: ShownInvitation | null;
  /** The host's answer is on its way. */
  isAnswering: boolean;
  hasFailed: boolean;
}

interface BattleInvitationPorts {
  clock: Clock;
  session: HostedSession;
  /** False once this room, its page or its sign-in is gone. */
  isCurrent(): boolean;
  /** The hosts who are on screen with this one. */
  getConnectedUsers(): string[];
  /** The room's battle as the server knows it by now. */
  readPk(): Promise<LivePkSnapshot | null>;
  /** Tells the server which battle of the SDK this is. */
  observe(pkSessionId: string, battleId: string): Promise<LivePkSnapshot | null>;
  accept(battleId: string): Promise<void>;
  reject(battleId: string): Promise<void>;
}

const NONE: Snapshot = { invitation: null, isAnswering: false, hasFailed: false };

/** The battle that another host asks for. Shown for half a minute, and only if the server knows of it too. */
export function createBattleInvitation(ports: BattleInvitationPorts) {
  const { clock, session, isCurrent } = ports;
  const store = createStore<Snapshot>(() => NONE);
  const { getState, setState } = store;
  // Set at the first sighting and reused, so offering the same event again doesn't prolong it: a
  // battle first received at 100,000 ends at 130,000, even if it is checked again at 103,000.
  const deadlines = new Map<string, number>();
  /** Answered, withdrawn or too old: they never come back. */
  const closed = new Set<string>();
  // While a battle is being confirmed, receive turns away further events, also those about other
  // battles.
  let checking: string | null = null;
  let run = {};
  let disarm = () => {};

  // Null has a meaning here: a missing invitee or inviter room isn't held against the request, and
  // a missing battle number on the server means that it may still be linked. A missing inviter
  // does rule it out.
  function isMeant(pk: LivePkSnapshot | null, request: BattleRequest): pk is LivePkSnapshot {
    const { battleId, inviterUserId, inviterRoomId, inviteeUserId } = request;
    return (
      pk?.status === 'inviting' &&
      inviterUserId !== null &&
      inviterUserId !== session.providerUserId &&
      (inviteeUserId === null || inviteeUserId === session.providerUserId) &&
      isBattleOf(pk, session) &&
      ports.getConnectedUsers().includes(inviterUserId) &&
      pk.participants.some(
        ({ withdrawn, providerUserId, providerRoomId }) =>
          !withdrawn &&
          providerUserId === inviterUserId &&
          (inviterRoomId === null || inviterRoomId === providerRoomId),
      ) &&
      (pk.battleId === null || pk.battleId === battleId)
    );
  }

  async function confirm(request: BattleRequest, isWanted: () => boolean, pkSessionId?: string) {
    const isRight = (pk: LivePkSnapshot | null): pk is LivePkSnapshot =>
      isWanted() && isMeant(pk, request) && (pkSessionId ?? pk.pkSessionId) === pk.pkSessionId;
    let pk = await ports.readPk();
    if (!isRight(pk)) return null;
    // The server may know the session without the SDK's battle number. Then observe reports the
    // number, and the reply must pass the same test, as the room may have changed during the wait.
    if (pk.battleId === null) pk = await ports.observe(pk.pkSessionId, request.battleId);
    return isRight(pk) && pk.battleId === request.battleId ? pk : null;
  }

  function close(battleId: string) {
    closed.add(battleId);
    // A battle that is neither being checked nor shown is just remembered as closed, which leaves
    // the current one undisturbed.
    if (battleId !== checking && battleId !== getState().invitation?.battleId) return;
    run = {};
    checking = null;
    disarm();
    setState(NONE);
  }

  async function receive(event: unknown) {
    const request = readBattleRequest(event);
    if (!request?.inviterUserId || !isCurrent()) return;
    const { battleId } = request;
    if (closed.has(battleId) || getState().invitation || checking) return;
    const deadline = deadlines.get(battleId) ?? clock.now() + VALID_MS;
    deadlines.set(battleId, deadline);
    const isOver = () => clock.now() >= deadline;
    if (isOver()) return close(battleId);
    disarm();
    const own = {};
    run = own;
    checking = battleId;
    const isWanted = () => run === own && isCurrent();
    const pk = await confirm(request, isWanted).catch(() => null);
    // After a close or an end a newer run may own this, and an outdated one must not clear it.
    if (run === own) checking = null;
    if (!isWanted() || isOver()) return;
    if (!pk) {
      // The server's answer was lost, or older than the invitation.
      disarm = clock.at(clock.now() + CHECK_AGAIN_MS, () => void receive(event));
      return;
    }
    disarm = clock.at(deadline, () => close(battleId));
    setState({ ...NONE, invitation: { ...request, pkSessionId: pk.pkSessionId, deadline } });
  }

  async function answer(choice: 'accept' | 'reject') {
    const { invitation, isAnswering } = getState();
    if (!invitation || isAnswering || !isCurrent()) return;
    const { battleId, pkSessionId, deadline } = invitation;
    const isOver = () => clock.now() >= deadline;
    if (isOver()) return close(battleId);
    // Takes the run that showed the invitation, not a new one, so a close or an end during the
    // wait silences this answer too.
    const own = run;
    const isWanted = () => run === own && isCurrent();
    setState({ isAnswering: true, hasFailed: false });
    try {
      // Accepting asks the server once more and insists on the same session; rejecting skips that.
      // If the invitation is no longer open, it is closed without a command to the SDK.
      const isOpen = choice === 'reject' || (await confirm(invitation, isWanted, pkSessionId)) !== null;
      if (!isWanted()) return;
      if (isOpen && !isOver()) await ports[choice](battleId);
      if (isWanted()) close(battleId);
    } catch {
      // The invitation itself stays in the store, so the host can try again until the deadline.
      if (isWanted()) setState({ isAnswering: false, hasFailed: true });
    }
  }

  return {
    store,
    receive,
    answer,

    withdraw(event: unknown) {
      const request = readBattleRequest(event);
      if (request) close(request.battleId);
    },

    /** Closes what the server no longer agrees with. */
    compare(pk: LivePkSnapshot | null) {
      const { invitation } = getState();
      if (!invitation) return;
      const { battleId, pkSessionId } = invitation;
      const isOpen =
        pk?.pkSessionId === pkSessionId &&
        pk.status === 'inviting' &&
        (pk.battleId === null || pk.battleId === battleId);
      if (!isOpen) close(battleId);
    },

    // Unlike close, this doesn't mark the battle as closed: a later receive may offer it again
    // within its first deadline.
    end() {
      run = {};
      checking = null;
      disarm();
      setState(NONE);
    },
  };
}
