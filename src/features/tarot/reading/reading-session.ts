import type { TarotReading } from '@orlavo/shared-types/chat';
import { createStore } from 'zustand/vanilla';
import type { TarotDrawState } from '../draw/draw-state';

export interface ReadingServices {
  loadReading: (force: boolean) => Promise<TarotReading>;
  preloadCardBack: () => Promise<void>;
  /** False says that it failed. */
  complete: (reading: TarotReading) => Promise<boolean | undefined>;
}

type Job = 'idle' | 'running' | 'done' | 'failed';

interface ReadingState {
  reading?: TarotReading;
  load: Job;
  cardBack: Job;
  completion: Job;
  /** The deck is still being shuffled. */
  isPreparing: boolean;
}

const hasBegun = (job: Job) => job === 'running' || job === 'done';

/** One question's way from dealing to confirming. It outlasts the draw on the screen, and runs each job once at a time. */
export function createReadingSession(services: ReadingServices) {
  const store = createStore<ReadingState>(() => ({
    load: 'idle',
    cardBack: 'idle',
    completion: 'idle',
    isPreparing: true,
  }));
  const { getState, setState } = store;
  let progress: { readingId?: string; state: TarotDrawState } | undefined;

  async function load(force: boolean) {
    if (getState().load === 'running' || hasBegun(getState().completion)) return;
    setState({ load: 'running', completion: 'idle', isPreparing: true });
    try {
      setState({ reading: await services.loadReading(force), load: 'done' });
    } catch {
      setState({ load: 'failed', isPreparing: false });
    }
  }

  async function preloadCardBack() {
    if (hasBegun(getState().cardBack)) return;
    setState({ cardBack: 'running' });
    try {
      await services.preloadCardBack();
      setState({ cardBack: 'done' });
    } catch {
      setState({ cardBack: 'failed' });
    }
  }

  return {
    store,
    show() {
      if (getState().load === 'idle') void load(false);
      void preloadCardBack();
    },
    retry() {
      if (getState().load === 'failed') void load(false);
      void preloadCardBack();
    },
    redraw: () => void load(true),

    /** Takes the cards that the server holds, where a lost answer or another window has left others here. */
    follow(reading: TarotReading) {
      const { load, reading: shown } = getState();
      if (load === 'idle' || load === 'running' || shown?.readingId === reading.readingId) return;
      setState({ reading, load: 'done', completion: 'idle', isPreparing: true });
    },

    /** The draw begins only here, where the shuffled cards are at rest. */
    endShuffleCycle() {
      if (getState().load === 'done' && getState().cardBack === 'done') setState({ isPreparing: false });
    },

    async complete(): Promise<boolean> {
      const { reading, completion } = getState();
      if (!reading || hasBegun(completion)) return false;
      setState({ completion: 'running' });
      const isDone = (await services.complete(reading).catch(() => false)) !== false;
      if (getState().reading === reading) setState({ completion: isDone ? 'done' : 'failed' });
      return isDone;
    },

    saveProgress(state: TarotDrawState) {
      progress = { readingId: getState().reading?.readingId, state };
    },
    getProgress: () => (progress?.readingId === getState().reading?.readingId ? progress?.state : undefined),
  };
}

export type ReadingSession = ReturnType<typeof createReadingSession>;
