/*
 * Keeps a current track and hands it to watchers, both when they begin and when it changes. The
 * owner holds `show` and `isWatched`; viewers get only `source`.
 */
import { createListeners } from '@/core/listeners';
import type { VideoSource } from './types';

export type VideoFeed = ReturnType<typeof createVideoFeed>;

/** A source, with the means to change its picture. */
export function createVideoFeed(userId?: string, onWatchersChange?: () => void) {
  const watchers = createListeners<[MediaStreamTrack | null]>();
  let current: MediaStreamTrack | null = null;
  let count = 0;
  const source: VideoSource = {
    userId,
    watch(show) {
      const end = watchers.add(show);
      show(current);
      // Counted before the owner is told, so that `isWatched` is already true inside its callback.
      count += 1;
      onWatchersChange?.();
      return () => {
        end();
        count -= 1;
        onWatchersChange?.();
      };
    },
  };
  return {
    source,
    isWatched: () => count > 0,
    show(track: MediaStreamTrack | null) {
      // Showing the same track again tells nobody, so owners may call this at every render.
      if (track === current) return;
      current = track;
      watchers.tell(track);
    },
  };
}
