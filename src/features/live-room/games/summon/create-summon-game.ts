import type {
  EnabledLiveSummonPanel,
  LiveSummonDrawCount,
  SummonLiveGiftRequest,
  SummonLiveGiftResponse,
} from '@orlavo/shared-types/live-summon';
import { createStore } from 'zustand/vanilla';
import { systemClock } from '@/core/time/clock';
import { startPolling } from '@/core/time/polling';
import { refreshWallet, updateWalletFromBalance } from '@/features/rooms/public/wallet';
import { isOtherPrice } from '@/services/paid-price';
import { type PendingSummon, pendingSummons } from './pending-summons';
import { deliverLiveSummonOrder, getLiveSummonOrder, liveSummonErrorCode } from './summon.service';
import { summonCommand } from './summon-command';

const REVEAL_MS = 10_000;
const ASK_EVERY_MS = 2000;

export type SummonNotice = 'otherPrice' | 'insufficient' | 'inFlight' | 'failed' | 'disabled';

interface SummonReveal {
  order: SummonLiveGiftResponse;
  /** Another window may have made another draw since. */
  key: string | undefined;
  /** By the device's clock. */
  deadline: number;
}

interface SummonGameState {
  drawing: LiveSummonDrawCount | null;
  /** While the outcome of such a draw is unknown, no other can be made. */
  lockedTo: LiveSummonDrawCount | null;
  notice: SummonNotice | null;
  reveal: SummonReveal | null;
}

interface SummonGameSetup {
  roomId: string;
  sessionId: string;
  /** The server has drawn. It comes once for each order, before its reveal. */
  onDrawn(order: SummonLiveGiftResponse): void;
  /** The gifts went out before there was time to show them. */
  onMissed(order: SummonLiveGiftResponse): void;
  /** The gifts are to be announced by this device. */
  onPlayed(order: SummonLiveGiftResponse): void;
  onInsufficientBalance(): void;
  /** Resolves when the new prices are known, or can't be fetched. */
  onOtherPrice(): Promise<unknown>;
}

/** How long the gifts can still be shown before they go out. Both times are the server's. */
function waitOf({ delivery }: SummonLiveGiftResponse): number {
  if (!delivery) return REVEAL_MS;
  if (delivery.status === 'delivered') return 0;
  return Math.max(0, Date.parse(delivery.dueAt) - Date.parse(delivery.serverTime));
}

/** One user's draws in one session of a room. */
export function createSummonGame(setup: SummonGameSetup, clock = systemClock) {
  const { roomId, sessionId } = setup;
  const store = createStore<SummonGameState>(() => ({
    drawing: null,
    lockedTo: findPending()?.drawCount ?? null,
    notice: null,
    reveal: null,
  }));
  const { getState, setState } = store;
  let isOver = false;
  let stopAsking = () => {};
  let stopTimer = () => {};

  function isHere(one: PendingSummon) {
    return one.roomId === roomId && one.sessionId === sessionId;
  }
  function findPending() {
    return pendingSummons.list().find(isHere);
  }

  function show(order: SummonLiveGiftResponse, key = findPending()?.idempotencyKey) {
    stopAsking();
    setState({ lockedTo: null, notice: null });
    setup.onDrawn(order);
    const wait = waitOf(order);
    if (wait === 0) {
      setup.onMissed(order);
      return finish(order, key);
    }
    const deadline = clock.now() + wait;
    setState({ reveal: { order, key, deadline } });
    stopTimer = clock.at(deadline, endReveal);
  }

  /** By the button or by the time, whichever comes first. */
  function endReveal() {
    const { reveal } = getState();
    if (!reveal) return;
    stopTimer();
    setState({ reveal: null });
    finish(reveal.order, reveal.key);
  }

  function finish(order: SummonLiveGiftResponse, key: string | undefined) {
    if (key) summonCommand.release(key);
    if (!order.delivery) setup.onPlayed(order);
    // Without it, the server gives them when they are due.
    else if (order.delivery.status === 'pending' && key)
      void deliverLiveSummonOrder(roomId, key).catch(() => {});
  }

  /** Asks what has become of the draw until the server says so. */
  function follow(whenNone: SummonNotice | null, isKeySpent = false) {
    stopAsking();
    // Another window may have shown it to its end, and let go of it.
    const pending = summonCommand.unsettled().find(isHere);
    if (!pending) return setState({ lockedTo: null, notice: whenNone });
    const { idempotencyKey, drawCount } = pending;
    setState({ lockedTo: drawCount, notice: whenNone && 'inFlight' });
    stopAsking = startPolling(
      {
        intervalMs: ASK_EVERY_MS,
        immediately: true,
        async run(signal) {
          const order = await getLiveSummonOrder(roomId, idempotencyKey).catch(() => null);
          if (signal.aborted || getState().drawing) return;
          if (order?.status === 'succeeded') {
            refreshWallet();
            show(order, idempotencyKey);
          } else if (order?.status === 'not_found') {
            stopAsking();
            if (isKeySpent || !findPending()) summonCommand.release(idempotencyKey);
            setState({ lockedTo: null, notice: whenNone });
          } else setState({ notice: 'inFlight' });
        },
      },
      clock,
    );
  }

  return {
    store,
    endReveal,

    async draw(
      { count: drawCount, priceCoins }: EnabledLiveSummonPanel['tiers'][number],
      resultPresentation: SummonLiveGiftRequest['resultPresentation'],
    ) {
      const { drawing, lockedTo, reveal } = getState();
      if (drawing || reveal) return;
      if (lockedTo && lockedTo !== drawCount) return setState({ notice: 'inFlight' });
      const earlier = findPending();
      async function pay() {
        // The server didn't know that draw, but it may still arrive. Under one key, only one of the two is ever paid.
        if (earlier) pendingSummons.keep({ ...earlier, drawCount, priceCoins });
        return summonCommand.run({
          roomId,
          sessionId,
          drawCount,
          priceCoins,
          ...(resultPresentation && { resultPresentation }),
        });
      }

      setState({ drawing: drawCount, notice: null });
      const result = await pay().catch((error: unknown) => ({ outcome: 'unknown' as const, error }));
      const hasOtherPrice = result.outcome === 'refused' && isOtherPrice(result.error);
      if (hasOtherPrice) await setup.onOtherPrice();
      if (isOver) return;
      setState({ drawing: null });
      if (hasOtherPrice) return setState({ lockedTo: null, notice: 'otherPrice' });
      if (result.outcome === 'answered') {
        // The answer to a repeated request tells of the wallet as it was then.
        if (earlier) refreshWallet();
        else updateWalletFromBalance(result.answer.remainingBalance);
        return show(result.answer);
      }
      const code = liveSummonErrorCode(result.error);
      if (result.outcome === 'unknown')
        return follow(code === 'SUMMON_IN_FLIGHT' ? 'inFlight' : 'failed', code === 'IDEMPOTENCY_CONFLICT');
      stopAsking();
      const isShort = code === 'INSUFFICIENT_BALANCE';
      const notice = isShort ? 'insufficient' : code === 'SUMMON_DISABLED' ? 'disabled' : 'failed';
      setState({ lockedTo: null, notice });
      if (isShort) setup.onInsufficientBalance();
    },

    /** Goes on with a draw whose result was never seen. Gives back its own end. */
    resume() {
      const { drawing, reveal } = getState();
      if (!drawing && !reveal && findPending()) follow(null);
      return () => stopAsking();
    },

    /** What isn't settled waits for the next visit to the room. */
    stop() {
      isOver = true;
      stopAsking();
      stopTimer();
    },
  };
}
