/*
 * Plays a list of tracks through the engine's audio mixing, one at a time. `queue` is the only
 * state: null means that nothing plays, otherwise it holds the last request and the index of the
 * current track. `play` starts or adjusts the music, and the owner has to call `advance` when a
 * track ends, as the queue doesn't listen to the engine.
 */
import type { RtcEngine } from '@/platform/rtc-engine/types';
import type { VoiceRoomBackgroundMusicRequest } from '../rtc-driver';

type MusicEngine = Pick<RtcEngine, 'startAudioMixing' | 'stopAudioMixing' | 'adjustAudioMixingVolume'>;

interface Queue extends VoiceRoomBackgroundMusicRequest {
  index: number;
}

const OK = 0;
const ENDLESS = -1;
const ONCE = 1;

export const toAudioMixingVolume = (volume: number): number =>
  Math.min(100, Math.max(0, Math.round(volume * 100)));

const hasSameTracks = (one: string[], other: string[]) =>
  one.length === other.length && one.every((url, index) => url === other[index]);

/** The host's music, which an engine mixes into their voice. */
export function createMusicQueue(engine: MusicEngine) {
  let queue: Queue | null = null;

  function start({ trackUrls, loopEnabled, index, volume }: Queue) {
    // A single looped track is repeated by the engine. In a longer list each track plays once, so
    // that its end can lead to the next.
    const cycle = loopEnabled && trackUrls.length === 1 ? ENDLESS : ONCE;
    engine.startAudioMixing(trackUrls[index] ?? '', false, cycle, 0);
    engine.adjustAudioMixingVolume(toAudioMixingVolume(volume));
  }

  /** Gives the engine's answer. */
  function stop(): number {
    // With nothing playing the engine isn't called, and the answer is 0.
    const wasPlaying = queue !== null;
    queue = null;
    return wasPlaying ? engine.stopAudioMixing() : OK;
  }

  return {
    isPlaying: () => queue !== null,
    stop,

    /** A new volume alone doesn't start the track anew. */
    play(request: VoiceRoomBackgroundMusicRequest): void {
      const held = queue;
      // Without a held queue the first comparison is false, so the music starts from the first
      // track.
      if (held?.loopEnabled === request.loopEnabled && hasSameTracks(held.trackUrls, request.trackUrls)) {
        queue = { ...request, index: held.index };
        const volume = toAudioMixingVolume(request.volume);
        // Compared as the engine's whole numbers: 0.68 and 0.681 are both 68 and cause no call.
        if (volume !== toAudioMixingVolume(held.volume)) engine.adjustAudioMixingVolume(volume);
        return;
      }
      stop();
      // An empty list just stops the music.
      if (request.trackUrls.length === 0) return;
      queue = { ...request, index: 0 };
      start(queue);
    },

    /** The engine has played a track to its end. */
    advance(): void {
      if (!queue) return;
      const { trackUrls, loopEnabled, index } = queue;
      const isLast = index + 1 >= trackUrls.length;
      if (isLast && !loopEnabled) {
        queue = null;
        return;
      }
      queue = { ...queue, index: isLast ? 0 : index + 1 };
      engine.stopAudioMixing();
      start(queue);
    },
  };
}

export type MusicQueue = ReturnType<typeof createMusicQueue>;
