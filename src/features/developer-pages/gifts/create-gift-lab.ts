/*
 * Holds the state of the gift animation lab and the rules by which it changes. Play turns the
 * current choices into a numbered request for the player, and the player's reports come back with
 * that number. The request says what should be on screen, while playback keeps the story of the
 * latest attempt and outlives the request.
 */
import { create } from 'zustand';
import { DEFAULT_GIFT_EFFECT_ASSET, GIFT_EFFECT_ASSETS, type GiftEffectId } from './gift-effects';

export interface GiftEffectRequest {
  requestId: number;
  label: string;
  loop: boolean;
  /** A Lottie document, or where one lies. */
  source: string;
}

type Status = 'idle' | 'loading' | 'playing' | 'completed' | 'stopped' | 'error';

/**
 * The casts widen the types; without them a field set to null here could hold nothing but null
 * later.
 */
const IDLE = {
  status: 'idle' as Status,
  activeLabel: null as string | null,
  requestId: null as number | null,
  startedAt: null as number | null,
  completedAt: null as number | null,
  loadDurationMs: null as number | null,
  errorMessage: null as string | null,
};

/**
 * canParse goes first because the URL constructor throws on bad input. The test runs on the
 * normalised href, so the scheme may be typed in capitals.
 */
const isHttps = (address: string) => URL.canParse(address) && /^https:\/\/[^/]/i.test(new URL(address).href);

/** Reports about an older request than the latest change nothing. */
export function createGiftLab(now: () => number = Date.now) {
  const useLab = create(() => ({
    selectedId: DEFAULT_GIFT_EFFECT_ASSET.id as GiftEffectId,
    remoteMode: false,
    remoteUrl: '',
    loop: false,
    request: null as GiftEffectRequest | null,
    playback: IDLE,
  }));
  const { getState: get, setState: set } = useLab;
  let requestCount = 0;

  function change(requestId: number, statuses: Status[], next: Partial<typeof IDLE>) {
    const { playback } = get();
    // The status check matters as well as the id: after stop the id still matches, but a late
    // finish must not turn stopped into completed.
    if (playback.requestId !== requestId || !statuses.includes(playback.status)) return;
    set({ playback: { ...playback, ...next } });
  }

  function end(requestId: number, next: Partial<typeof IDLE>) {
    // Clearing the request takes the picture off the screen. The id is compared so that an old
    // report cannot clear a newer request.
    if (get().request?.requestId === requestId) set({ request: null });
    // Loading is allowed too, because a request can fail before it has ever played.
    change(requestId, ['loading', 'playing'], { ...next, completedAt: now() });
  }

  return {
    useLab,

    play() {
      const { remoteMode, remoteUrl, selectedId, loop } = get();
      const address = remoteUrl.trim();
      if (remoteMode && !isHttps(address)) {
        const errorMessage = '请输入有效的 HTTPS Lottie JSON 或 .lottie 地址。';
        // Starting from IDLE also drops the previous request id, so reports still under way for it
        // no longer match.
        return set({ request: null, playback: { ...IDLE, status: 'error', errorMessage } });
      }
      const asset = GIFT_EFFECT_ASSETS.find(({ id }) => id === selectedId) ?? DEFAULT_GIFT_EFFECT_ASSET;
      const { label, source } = remoteMode ? { label: address, source: address } : asset;
      // Each play gets a new number, so playing the same asset again counts as a new request and
      // starts from the beginning.
      const requestId = ++requestCount;
      set({
        request: { requestId, label, loop, source },
        playback: { ...IDLE, status: 'loading', activeLabel: label, requestId, startedAt: now() },
      });
    },

    stop() {
      const { playback } = get();
      set({ request: null });
      // A repeated stop keeps the time of the first one.
      if (playback.status === 'stopped') return;
      set({ playback: { ...playback, status: 'stopped', completedAt: now(), errorMessage: null } });
    },

    loaded(requestId: number) {
      const { startedAt } = get().playback;
      // Accepted only while loading, so a second report cannot measure the load time again.
      change(requestId, ['loading'], {
        status: 'playing',
        loadDurationMs: startedAt === null ? null : now() - startedAt,
      });
    },
    finished: (requestId: number) => end(requestId, { status: 'completed', errorMessage: null }),
    failed: (requestId: number, errorMessage: string) => end(requestId, { status: 'error', errorMessage }),
  };
}

export type GiftLab = ReturnType<typeof createGiftLab>;
