import { systemClock } from '@/core/time/clock';
import type { RtcSpeaker } from '@/platform/rtc-engine/types';
import { setActiveVoiceRoomSpeakerRtcUid } from '../runtime/room';

const QUIETEST_SPEECH = 15;
const RING_STAYS_MS = 800;
const SELF = 0;

/** Whose seat shows the speaking ring. It holds for a moment, so that it doesn't flicker between two words. */
export function createActiveSpeaker() {
  let speakerUid: number | null = null;
  let cancelRelease: (() => void) | null = null;

  function show(uid: number | null) {
    cancelRelease?.();
    cancelRelease = null;
    speakerUid = uid;
    setActiveVoiceRoomSpeakerRtcUid(uid);
  }

  return {
    clear: () => show(null),

    /** Music goes out with the own voice, and doesn't make its host the speaker. */
    hear(speakers: RtcSpeaker[], ownUid: number, isMusicPlaying: boolean): void {
      const loudest = speakers
        .filter(({ uid, vad }) => !(isMusicPlaying && uid === SELF && vad !== 1))
        .reduce<RtcSpeaker | null>((held, next) => (next.volume > (held?.volume ?? 0) ? next : held), null);
      if (loudest && loudest.volume >= QUIETEST_SPEECH) show(loudest.uid === SELF ? ownUid : loudest.uid);
      else if (speakerUid !== null)
        cancelRelease ??= systemClock.at(systemClock.now() + RING_STAYS_MS, () => show(null));
    },
  };
}
