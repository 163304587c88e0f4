import { keepPlaying } from './autoplay';

/** Plays one person. Their track is silent until an element plays it, and this one outlives every screen. */
export function createLoudspeaker(userId: string) {
  const element = document.createElement('audio');
  element.dataset.person = userId;
  document.body.append(element);
  let current: MediaStreamTrack | null = null;
  let stopTrying: (() => void) | undefined;

  function play(track: MediaStreamTrack | null, volume: number) {
    element.volume = volume;
    if (track === current) return;
    current = track;
    stopTrying?.();
    element.srcObject = track && new MediaStream([track]);
    stopTrying = track ? keepPlaying(element) : undefined;
  }

  return {
    play,
    close() {
      play(null, 0);
      element.remove();
    },
  };
}
