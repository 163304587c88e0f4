import type { VideoSource } from '../media';
import { createVideoFeed } from '../media/video-source';

type Find = (uid: number) => VideoSource | undefined;

/** The pictures of a room by their numbers. They outlive the engine that brings them, so a view follows a recovery. */
export function createPictures() {
  const refreshes = new Map<number, () => void>();
  const sources = new Map<number, VideoSource>();
  let find: Find = () => undefined;

  function refresh() {
    for (const attach of refreshes.values()) attach();
  }

  function createPicture(uid: number): VideoSource {
    const feed = createVideoFeed(undefined, attach);
    let origin: VideoSource | undefined;
    let end = () => {};
    function attach() {
      const next = feed.isWatched() ? find(uid) : undefined;
      if (next === origin) return;
      end();
      origin = next;
      end = next?.watch(feed.show) ?? (() => {});
      if (!next) feed.show(null);
    }
    refreshes.set(uid, attach);
    return {
      get userId() {
        return uid === 0 ? undefined : find(uid)?.userId;
      },
      watch: feed.source.watch,
    };
  }

  return {
    refresh,
    /** 0 is one's own camera. */
    of(uid: number): VideoSource {
      const source = sources.get(uid) ?? createPicture(uid);
      sources.set(uid, source);
      return source;
    },
    /** Gives back its own end. */
    comeFrom(origins: Find) {
      find = origins;
      refresh();
      return () => {
        if (find !== origins) return;
        find = () => undefined;
        refresh();
      };
    },
  };
}

export type Pictures = ReturnType<typeof createPictures>;
