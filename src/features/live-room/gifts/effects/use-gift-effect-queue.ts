import { useLayoutEffect, useState } from 'react';
import { useStore } from 'zustand';
import { createGiftEffectQueue } from './gift-effect-queue';
import { useGiftPlayback } from './gift-playback';

/**
 * The room's animations, for a `GiftEffectHost`. They wait while the room isn't `active`, and another `key`, which
 * names the room, begins anew.
 */
export function useGiftEffectQueue(active: boolean, key: string) {
  const [held, setHeld] = useState(() => ({ key, queue: createGiftEffectQueue() }));
  if (held.key !== key) setHeld({ key, queue: createGiftEffectQueue() });
  const { queue } = held;
  const { effectsEnabled } = useGiftPlayback();
  const mode = effectsEnabled ? (active ? 'play' : 'hold') : 'skip';
  useLayoutEffect(() => queue.setMode(mode), [queue, mode]);

  const current = useStore(queue.store, (state) => state.current);
  return { current, enqueue: queue.enqueue, complete: queue.complete };
}
