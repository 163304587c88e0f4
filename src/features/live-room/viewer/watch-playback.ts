/*
 * Observes the host's picture and reads it again on a change, on the app's return to the
 * foreground and on request. Each snapshot goes to the caller, and a breadcrumb is left when a new
 * stretch of playback is seen. The caller is told it is ready after the first read or a time
 * limit, whichever comes first, and must call end when done.
 */
import { isAppActive } from '@/core/foreground';
import { type Clock, systemClock } from '@/core/time/clock';
import { subscribeLiveMediaObservation } from '@/features/live-kit/media-observation/media-observation';
import type {
  LiveMediaObservationScope,
  LiveMediaObservationSnapshot,
} from '@/features/live-kit/media-observation/snapshot';
import { subscribeAppActivity } from '@/platform/app-state';
import { newUuid } from '@/platform/ids';
import { recordLiveRoomBreadcrumb } from '../server/live-room-breadcrumb';

const FIRST_READ_LIMIT_MS = 500;

interface PlaybackWatch {
  scope: Omit<LiveMediaObservationScope, 'observationKey'>;
  /** The room is full size. */
  isExpanded: () => boolean;
  onSnapshot: (snapshot: LiveMediaObservationSnapshot) => void;
  /** The observation has begun, or keeps the viewer waiting no longer. */
  onReady: () => void;
  clock?: Clock;
}

/** Notes for crash reports when the host's picture plays, and when it plays again. */
export function watchPlayback({
  scope,
  isExpanded,
  onSnapshot,
  onReady,
  clock = systemClock,
}: PlaybackWatch) {
  const observation = subscribeLiveMediaObservation(
    { ...scope, observationKey: newUuid() },
    () => void refresh(),
  );
  let reading: Promise<void> | null = null;
  // The stretch noted last, null until the first. It tells a recovery from a first frame.
  let continuity: string | null = null;
  let lastFrame = 0;
  let isEnded = false;

  async function read() {
    const snapshot = await observation.readSnapshot();
    // The watch may have ended during the read; its snapshot is dropped then.
    if (isEnded) return;
    onSnapshot(snapshot);
    const { video, continuityKey, videoFrameSequence: frame = 0 } = snapshot;
    // Both the key and the frame must have moved on. After key "a" at frame 40, key "b" at 41 is
    // new, but "b" at 12 or "a" at 90 is not. A missing frame number counts as 0 and is never new.
    const isNew = continuityKey !== continuity && Number.isSafeInteger(frame) && frame > lastFrame;
    if (video !== 'playing' || !isNew || !isExpanded() || !isAppActive()) return;
    const { sessionId } = scope;
    recordLiveRoomBreadcrumb('audience-playback', continuity ? 'video_recovered' : 'video_first_frame', {
      sessionId,
    });
    // Kept only once noted, so a stretch passed over while the room was small or the app inactive
    // can still be noted later.
    continuity = continuityKey;
    lastFrame = frame;
  }

  function refresh() {
    // Calls during a read share its promise, so two reads never overlap.
    reading ??= read().finally(() => {
      reading = null;
    });
    return reading;
  }

  const disarm = clock.at(clock.now() + FIRST_READ_LIMIT_MS, onReady);
  void refresh().then(() => {
    disarm();
    // After a slow first read onReady is called a second time, so it has to bear that.
    if (!isEnded) onReady();
  });
  const stopWatching = subscribeAppActivity((activity) => {
    if (activity === 'active') void refresh();
  });
  return {
    refresh,
    readSnapshot: observation.readSnapshot,
    end() {
      isEnded = true;
      disarm();
      stopWatching();
      observation.remove();
    },
  };
}
