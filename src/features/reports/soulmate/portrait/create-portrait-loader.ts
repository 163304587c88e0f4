/*
 * Holds the state of one portrait in a small store and moves it from idle through loading and
 * revealing to ready, or to an error. `loadResult` polls until the portrait arrives; the picture
 * events then push the phase on, and each ignores a call that comes in the wrong phase. The
 * `running` controller is shared by all of this: it blocks a second load, cancels the request, and
 * marks which load may still write its outcome.
 */
import type { SoulmatePortrait, SoulmatePortraitResponse } from '@orlavo/shared-types/soulmate';
import { createStore } from 'zustand/vanilla';
import { getErrorCode } from '@/core/failure';
import { systemClock } from '@/core/time/clock';
import { pollUntil } from '@/core/time/polling';

export const SOULMATE_PORTRAIT_POLL_TIMEOUT_MS = 300_000;

/** Right after a purchase, "invalid profile" only means that there is no result under its id yet. */
const NOT_THERE_YET = { status: 'processing', retryAfterMs: 5000 } as const;
const isInvalidProfile = (error: unknown) => getErrorCode(error) === 'SOULMATE_PROFILE_INVALID';

export interface PortraitState {
  /** A portrait that has arrived stays "loading" until its picture can be drawn. */
  phase: 'idle' | 'loading' | 'revealing' | 'ready' | 'error';
  /**
   * Stays in place when the picture fails, so `imageFailed` can go together with a portrait.
   */
  portrait: SoulmatePortrait | null;
  error: 'failed' | 'invalidProfile' | 'imageFailed' | null;
}

const IDLE: PortraitState = { phase: 'idle', portrait: null, error: null };

type GetPortrait = (resultId: string, signal: AbortSignal) => Promise<SoulmatePortraitResponse>;

/** Waits for one portrait at a time, and carries it through its reveal. */
export function createPortraitLoader(getPortrait: GetPortrait, clock = systemClock) {
  const store = createStore<PortraitState>(() => IDLE);
  const { getState, setState } = store;
  // Null when no load is under way, which is also how `interrupt` knows that there is nothing to
  // stop.
  let running: AbortController | null = null;

  async function poll(resultId: string, retryMissingResult: boolean, signal: AbortSignal) {
    const answer = await pollUntil(
      {
        ask: () =>
          getPortrait(resultId, signal).catch((error: unknown) => {
            // Only this one error is taken for "not yet", and only on request. Other errors end
            // the polling at once.
            if (retryMissingResult && isInvalidProfile(error)) return NOT_THERE_YET;
            throw error;
          }),
        retryAfterMs: (answer) => (answer.status === 'processing' ? answer.retryAfterMs : null),
        timeoutMs: SOULMATE_PORTRAIT_POLL_TIMEOUT_MS,
        signal,
      },
      clock,
    );
    // Reached with no answer or with one that isn't a success; `loadResult` turns the error into
    // `failed`.
    if (answer?.status !== 'succeeded') throw new Error('Portrait request timed out');
    return answer.portrait;
  }

  /** Does nothing while another load runs. */
  async function loadResult(resultId: string, { retryMissingResult = false } = {}) {
    if (running) return;
    const load = new AbortController();
    running = load;
    setState({ ...IDLE, phase: 'loading' });
    // Both branches return a state, so a failed request ends up in the store and not as a
    // rejection for the caller.
    const outcome = await poll(resultId, retryMissingResult, load.signal).then(
      (portrait): PortraitState => ({ phase: 'loading', portrait, error: null }),
      (error): PortraitState => ({
        phase: 'error',
        portrait: null,
        error: isInvalidProfile(error) ? 'invalidProfile' : 'failed',
      }),
    );
    // After `replay`, `running` is null or belongs to a newer load. Writing now would overwrite
    // that state with a stale answer.
    if (running !== load) return;
    running = null;
    setState(outcome);
  }

  function replay() {
    running?.abort();
    running = null;
    // `true` replaces the whole state instead of merging into it.
    setState(IDLE, true);
  }

  return {
    store,
    loadResult,
    replay,
    /** A portrait that has arrived is kept. */
    interrupt() {
      if (running) replay();
    },
    imageLoaded() {
      const { phase, portrait } = getState();
      if (phase === 'loading' && portrait) setState({ phase: 'revealing' });
    },
    imageFailed() {
      const { phase } = getState();
      // A failure that comes after a replay, or after another error, is ignored, so the first
      // error stays.
      if (phase !== 'idle' && phase !== 'error') setState({ phase: 'error', error: 'imageFailed' });
    },
    revealComplete() {
      if (getState().phase === 'revealing') setState({ phase: 'ready' });
    },
  };
}
