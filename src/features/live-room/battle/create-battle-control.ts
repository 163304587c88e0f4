/*
 * Leads a host from choosing a duration, through the invitation, to the end of the battle, and
 * keeps what the page shows in a small store. invite clears away a leftover battle, has the server
 * prepare a new one and then asks the peers, while outgoing goes from null to "pending" to the
 * battle's id. follow is told which battle runs; it closes the invitation and reports the battle
 * to the server. endBattle releases the battle on both sides, and start must give the control its
 * beginning and end.
 */
import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import type { BattleInfo } from '@/features/live-kit/battle/battle-state';
import type { LiveTextKey } from '@/i18n';
import type { LivePageBattle } from '../hosting/live-page-business';
import { readBattleRequest } from './battle-request';
import { releaseBattle } from './release-battle';

export const BATTLE_DURATIONS = [180, 300, 600] as const;
type BattleDuration = (typeof BATTLE_DURATIONS)[number];

const USUAL_DURATION: BattleDuration = 300;
export const ANSWER_WITHIN_SECONDS = 30;
const PREPARED_WITHIN_MS = 120_000;
const REPORTS = 6;
const REPORT_AGAIN_MS = 750;

interface BattleControlState {
  open: 'picker' | 'end' | null;
  duration: BattleDuration;
  /** "pending" until the SDK has numbered the battle that this host asks for. */
  outgoing: string | null;
  isEnding: boolean;
}

interface Battle {
  battleID: string;
}

interface BattleControlPorts {
  clock: Clock;
  /** The hosts who are on screen with this one. */
  getPeers(): string[];
  /** Absent until the server has confirmed the room. */
  getServer(): LivePageBattle | undefined;
  request(peerUserIDs: string[], duration: BattleDuration): Promise<Partial<BattleInfo> | null | undefined>;
  cancel(battle: Battle & { userIDList: string[] }): Promise<void>;
  exit(battleID: string): Promise<void>;
  tell(text: LiveTextKey, options?: object): void;
}

/** How a host asks the others for a battle, and ends the one that runs. */
export function createBattleControl(ports: BattleControlPorts) {
  const { clock, getPeers, getServer, tell } = ports;
  const store = createStore<BattleControlState>(() => ({
    open: null,
    duration: USUAL_DURATION,
    outgoing: null,
    isEnding: false,
  }));
  const { getState, setState } = store;
  // A new object for each invitation, compared by identity. After each wait invite checks that its
  // own is still here, so a late answer can't touch a later invitation.
  let request: object | null = null;
  let disarm = () => {};
  let running = '';
  /** The server's name for the battle that this host has prepared. */
  let prepared: string | undefined;
  let ending: Promise<boolean> | null = null;
  let isGone = false;

  function closeRequest(text?: LiveTextKey) {
    request = null;
    disarm();
    setState({ outgoing: null });
    if (text) tell(text);
  }

  // closeRequest alone keeps prepared, because an accepted battle is still reported and ended
  // under that name. Here the battle won't come about, and the name must not pass to another
  // host's battle.
  function giveUp(text?: LiveTextKey) {
    prepared = undefined;
    closeRequest(text);
  }

  const release = (battleID: string, pkSessionId?: string) =>
    releaseBattle(
      { battleID, ...(pkSessionId && { pkSessionId }) },
      { exit: ports.exit, tellServer: getServer()?.end },
    );

  async function invite() {
    if (getState().outgoing) return;
    const own = {};
    request = own;
    const isWanted = () => request === own;
    // There is one deadline at a time: 120 seconds for the preparation, replaced by 30 seconds for
    // the answer just before the peers are asked.
    const waitFor = (milliseconds: number, text: LiveTextKey) => {
      disarm();
      disarm = clock.at(clock.now() + milliseconds, () => giveUp(text));
    };
    const { duration } = getState();
    const peers = getPeers();
    setState({ open: null, outgoing: 'pending' });
    waitFor(PREPARED_WITHIN_MS, 'toast.operationFailed');
    try {
      const server = getServer();
      const leftOver = await server?.unfinished();
      if (!isWanted()) return;
      if (leftOver && (await release(leftOver.battleId, leftOver.pkSessionId)) !== 'released')
        throw new Error('PK_STILL_ACTIVE');
      if (!isWanted()) return;
      const pk = await server?.prepare({
        peerUserIDs: peers,
        durationSeconds: duration,
        isRequestCurrent: isWanted,
      });
      if (!isWanted()) return;
      prepared = pk?.pkSessionId;
      waitFor(ANSWER_WITHIN_SECONDS * 1000, 'battle.invitationTimeout');
      const battleID = (await ports.request(peers, duration))?.battleID;
      if (!isWanted() || !battleID) return;
      setState({ outgoing: battleID });
      // A failure is let go, since report tells the server again once the battle runs.
      server?.observe({ battleID, pkSessionId: prepared }).catch(() => {});
    } catch {
      if (isWanted()) giveUp('battle.unavailable');
    }
  }

  async function cancel() {
    const { outgoing } = getState();
    if (!outgoing) return;
    if (outgoing === 'pending') return tell('battle.waitingNotice', { seconds: ANSWER_WITHIN_SECONDS });
    const own = request;
    try {
      await ports.cancel({ battleID: outgoing, userIDList: getPeers() });
      if (request === own) giveUp();
    } catch {
      if (request === own) tell('toast.operationFailed');
    }
  }

  /** The server has to know which battle of the SDK it counts for. */
  async function report(battleID: string) {
    // Read once, because prepared may change during the waits below while the report still belongs
    // to this battle.
    const pkSessionId = prepared;
    // Six tries with five waits of 750 ms spread over at least 3.75 seconds, and they stop as soon
    // as another battle or none is running.
    for (let attempt = 1; attempt <= REPORTS && running === battleID; attempt++) {
      try {
        return await getServer()?.observe({ battleID, pkSessionId });
      } catch {
        if (attempt < REPORTS) await clock.wait(REPORT_AGAIN_MS);
      }
    }
  }

  // Gives true when there is no battle left to end. Without a running one it asks the server for a
  // leftover, and a failed lookup counts as none.
  async function endRunning(isAnnounced: boolean): Promise<boolean> {
    const say = (text: LiveTextKey) => isAnnounced && !isGone && tell(text);
    const current = running;
    const leftOver = current
      ? null
      : await getServer()
          ?.unfinished()
          .catch(() => null);
    const battleID = current || leftOver?.battleId;
    if (isGone || !battleID) return !isGone;
    const outcome = await release(battleID, prepared ?? leftOver?.pkSessionId);
    if (isGone) return false;
    // It may have run out at the same moment.
    if (outcome === 'blocked' && running) {
      say('toast.operationFailed');
      return false;
    }
    setState({ open: null });
    if (outcome !== 'released') say('battle.endedSyncing');
    return true;
  }

  function endBattle(mode: 'announce' | 'quiet' = 'announce'): Promise<boolean> {
    ending ??= (async () => {
      setState({ isEnding: true });
      try {
        // The await matters: without it the finally block would run before ending is assigned, and
        // the settled promise would stay there for good.
        return await endRunning(mode === 'announce');
      } finally {
        ending = null;
        setState({ isEnding: false });
      }
    })();
    return ending;
  }

  const endRequest = (text: LiveTextKey) => (event: unknown) => {
    // With b1 outgoing, an event for b0 or one without a readable id changes nothing.
    if (request && readBattleRequest(event)?.battleId === getState().outgoing) giveUp(text);
  };

  return {
    store,
    invite,
    cancel,
    endBattle,
    onCancelled: endRequest('battle.invitationCancelled'),
    onTimeout: endRequest('battle.invitationTimeout'),
    onRejected: endRequest('battle.invitationRejected'),

    open() {
      const { outgoing, isEnding } = getState();
      if (outgoing) return;
      if (isEnding) return tell('battle.stateSyncing');
      if (running) return setState({ open: 'end' });
      if (getPeers().length === 0) return tell('battle.connectFirst');
      setState({ open: 'picker', duration: USUAL_DURATION });
    },

    choose: (duration: BattleDuration) => setState({ duration }),
    close: () => setState({ open: null }),

    /** The SDK's battle in this room, or none. */
    follow(battleID: string) {
      // Repeated word of the same battle must neither start a second report nor close a sheet that
      // is open.
      if (battleID === running) return;
      running = battleID;
      if (battleID) closeRequest();
      else prepared = undefined;
      setState({ open: null });
      if (battleID) void report(battleID);
    },

    /** Gives back its own end. */
    start() {
      // Set back here so that the control can be started again after its end. While it is true,
      // endRunning tells nothing and gives false.
      isGone = false;
      return () => {
        isGone = true;
        running = '';
        closeRequest();
      };
    },
  };
}

export type BattleControl = ReturnType<typeof createBattleControl>;
