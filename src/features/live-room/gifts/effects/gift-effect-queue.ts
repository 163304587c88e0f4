import { createStore } from 'zustand/vanilla';
import { lineUp } from '@/features/rooms/public/gift-line-up';
import { type GiftEffect, giftEffectKind } from './gift-effect';
import { createKeyMemory } from './key-memory';

const REMEMBERED_KEYS = 2000;

/** "hold" keeps what comes for later, "skip" lets it pass for good. */
type GiftEffectMode = 'play' | 'hold' | 'skip';

const isFilm = ({ resourceURL }: GiftEffect) => giftEffectKind(resourceURL) !== 'image';

/** The animations of one room, one after the other. */
export function createGiftEffectQueue() {
  const store = createStore<{ current: GiftEffect | null }>(() => ({ current: null }));
  const { getState, setState } = store;
  const isNew = createKeyMemory(REMEMBERED_KEYS);
  let waiting: GiftEffect[] = [];
  let mode: GiftEffectMode = 'hold';

  const playNext = () => setState({ current: waiting.shift() ?? null });

  return {
    store,

    setMode(next: GiftEffectMode) {
      if (next === mode) return;
      mode = next;
      const { current } = getState();
      // It plays from its beginning, as another object: the end of its earlier play doesn't count any more.
      if (current) waiting.unshift({ ...current });
      if (next === 'skip') waiting = [];
      if (next === 'play') playNext();
      else setState({ current: null });
    },

    enqueue(effect: GiftEffect) {
      if (giftEffectKind(effect.resourceURL) === 'none' || !isNew(effect.eventKey)) return;
      if (mode === 'skip') return;
      waiting = lineUp(waiting, { ...effect }, isFilm);
      if (mode === 'play' && !getState().current) playNext();
    },

    /** Only the effect that plays can end. */
    complete(effect: GiftEffect) {
      if (getState().current === effect) playNext();
    },
  };
}
