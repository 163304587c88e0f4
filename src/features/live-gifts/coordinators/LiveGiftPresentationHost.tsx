/*
 * Mounts the gift overlay only while the presentation store has a room, and fetches its code the
 * first time that happens.
 */
import { lazy, Suspense } from 'react';
import { useLiveGiftPresentationStore } from '../presentation/presentation-store';

const LiveGiftOverlay = lazy(async () => {
  const [{ LiveGiftOverlay: Overlay }, { LiveGiftAnimationPlayer }] = await Promise.all([
    import('../presentation/LiveGiftOverlay'),
    import('../presentation/LiveGiftAnimationPlayer'),
  ]);
  // The overlay is handed its player here, so both modules must have arrived.
  return { default: () => <Overlay AnimationPlayer={LiveGiftAnimationPlayer} /> };
});

/** Loads what shows gifts with the first party room. */
export function LiveGiftPresentationHost() {
  const isInRoom = useLiveGiftPresentationStore((state) => state.roomId !== null);
  return isInRoom ? (
    <Suspense>
      <LiveGiftOverlay />
    </Suspense>
  ) : null;
}
