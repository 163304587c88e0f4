import type { LuckyEggDrawCount, LuckyEggOrder } from '@orlavo/shared-types/lucky-egg';
import { createStore } from 'zustand/vanilla';
import { systemClock } from '@/core/time/clock';
import { startPolling } from '@/core/time/polling';
import { refreshWallet, updateWalletFromBalance } from '@/features/rooms/public/wallet';
import { paidCommand } from '@/services/paid-command';
import { fulfillLuckyEgg, luckyEggErrorCode, playLuckyEgg, recoverLuckyEgg } from './lucky-egg.service';
import { pendingEggOf, pendingEggSchema, type RoomSession } from './pending-egg';

const ASK_EVERY_MS = 2000;
const LONGEST_REVEAL_MS = 10_000;

/** "checking": nobody knows yet whether the last eggs were paid. */
export type EggNotice = 'configChanged' | 'inFlight' | 'checking' | 'failed';

interface EggReveal {
  order: LuckyEggOrder;
  /** Another window may have bought other eggs since. */
  key: string | undefined;
  /** By the device's clock. Null when the gifts have gone out already. */
  deadline: number | null;
}

interface EggGameState {
  isSmashing: boolean;
  /** While the outcome of so many eggs is unknown, no others can be bought. */
  lockedTo: LuckyEggDrawCount | null;
  notice: EggNotice | null;
  reveal: EggReveal | null;
}

interface EggGameSetup extends RoomSession {
  /** The server has opened the eggs. */
  onResult(): void;
  /** The gifts have gone out. */
  onGiven(): void;
  /** Resolves when the new terms are known, or can't be fetched. */
  onConfigChanged(): Promise<unknown>;
  onInsufficientBalance(): void;
}

type Answer = { order: LuckyEggOrder; isRecovered: boolean } | { order: null };

/** The eggs of one user in one session of a room. */
export function createEggGame(setup: EggGameSetup, clock = systemClock) {
  const { roomId, sessionId } = setup;
  const journal = pendingEggOf(setup);
  const findPending = () => journal.list()[0];
  const store = createStore<EggGameState>(() => ({
    isSmashing: false,
    lockedTo: findPending()?.drawCount ?? null,
    notice: null,
    reveal: null,
  }));
  const { getState, setState } = store;
  let isOver = false;
  let stopTimer = () => {};

  const command = paidCommand<ReturnType<typeof pendingEggSchema.parse>, Answer>({
    name: 'lucky-egg',
    journal,
    schema: pendingEggSchema,
    subject: (egg) => JSON.stringify([egg.roomId, egg.sessionId]),
    send: async ({ roomId: _room, ...request }) => ({
      order: await playLuckyEgg(roomId, request),
      isRecovered: false,
    }),
    async find({ idempotencyKey }) {
      const order = await recoverLuckyEgg(roomId, idempotencyKey);
      if (order.status === 'processing') return { order: null };
      return order.status === 'succeeded' ? { order, isRecovered: true } : null;
    },
    openCodes: ['GAME_IN_FLIGHT'],
    isSettled: ({ order }) => order !== null,
    staysUntilSeen: true,
  });

  function show(order: LuckyEggOrder) {
    const { status, dueAt, serverTime } = order.fulfillment;
    const wait = status === 'pending' ? Date.parse(dueAt) - Date.parse(serverTime) : 0;
    const deadline = wait > 0 ? clock.now() + Math.min(wait, LONGEST_REVEAL_MS) : null;
    const key = findPending()?.idempotencyKey;
    setState({ notice: null, lockedTo: null, reveal: { order, key, deadline } });
    setup.onResult();
    if (deadline !== null) stopTimer = clock.at(deadline, endReveal);
    else if (key) command.release(key);
  }

  /** By the button or by the time, whichever comes first. */
  function endReveal() {
    const { reveal } = getState();
    if (!reveal) return;
    stopTimer();
    setState({ reveal: null });
    const { key, deadline } = reveal;
    if (!key || deadline === null) return setup.onGiven();
    command.release(key);
    // Without this call, the server gives them when they are due.
    void fulfillLuckyEgg(roomId, key).then(setup.onGiven, setup.onGiven);
  }

  async function settle(result: Awaited<ReturnType<typeof command.run>>) {
    if (result.outcome === 'answered') {
      const { answer } = result;
      if (!answer.order) return setState({ notice: 'inFlight' });
      // What an earlier answer says of the wallet may be long out of date.
      if (answer.isRecovered) refreshWallet();
      else updateWalletFromBalance(answer.order.remainingBalance);
      return show(answer.order);
    }
    const code = luckyEggErrorCode(result.error);
    if (result.outcome === 'unknown')
      return setState({
        notice: code === 'GAME_IN_FLIGHT' ? 'inFlight' : findPending() ? 'checking' : 'failed',
      });
    if (code === 'INSUFFICIENT_BALANCE') return setup.onInsufficientBalance();
    if (code === 'CONFIG_CHANGED') await setup.onConfigChanged();
    setState({ notice: code === 'CONFIG_CHANGED' ? 'configChanged' : 'failed' });
  }

  return {
    store,
    endReveal,

    async smash(drawCount: LuckyEggDrawCount, expectedConfigVersion: number) {
      const { isSmashing, reveal } = getState();
      if (isSmashing || reveal) return;
      const earlier = findPending();
      if (earlier && earlier.drawCount !== drawCount)
        return setState({ lockedTo: earlier.drawCount, notice: 'checking' });
      setState({ isSmashing: true, notice: null });
      const result = await command
        .run({ roomId, sessionId, drawCount, expectedConfigVersion })
        .catch((error: unknown) => ({ outcome: 'unknown' as const, error }));
      if (isOver) return;
      await settle(result);
      setState({
        isSmashing: false,
        lockedTo: getState().reveal ? null : (findPending()?.drawCount ?? null),
      });
    },

    /**
     * Asks what has become of eggs whose result was never seen. While the game is open it goes on asking, since a
     * request may arrive late. Gives back its own end.
     */
    follow(isOpen: boolean): () => void {
      if (!isOpen && !findPending()) return () => {};
      const stop = startPolling(
        {
          intervalMs: ASK_EVERY_MS,
          immediately: true,
          async run(signal) {
            const pending = findPending();
            const isBusy = () => getState().isSmashing || getState().reveal !== null;
            if (isBusy()) return;
            if (!pending) {
              // Another window has brought it to its end: the next press is for new eggs.
              for (const { idempotencyKey } of command.unsettled()) command.release(idempotencyKey);
              return getState().lockedTo && setState({ lockedTo: null, notice: null });
            }
            const order = await recoverLuckyEgg(roomId, pending.idempotencyKey).catch(() => null);
            if (signal.aborted || isBusy()) return;
            if (order?.status === 'succeeded') {
              refreshWallet();
              show(order);
            } else if (isOpen) {
              setState({ lockedTo: pending.drawCount, notice: getState().notice ?? 'checking' });
            } else if (order?.status === 'not_found') stop();
          },
        },
        clock,
      );
      return stop;
    },

    /** What isn't settled waits for the next visit to the room. */
    stop() {
      isOver = true;
      stopTimer();
    },
  };
}
