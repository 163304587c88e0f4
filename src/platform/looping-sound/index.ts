import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { LoopingSound } from './types';

export type { LoopingSound } from './types';

// Else the end of a sound would silence the whole app on iOS, calls and rooms included.
const OPTIONS = { keepAudioSessionActive: true };

export function createLoopingSound(asset: number, volume: number): LoopingSound {
  const player = createAudioPlayer(asset, OPTIONS);
  player.loop = true;
  player.volume = volume;
  let isWanted = false;
  return {
    play() {
      isWanted = true;
      setAudioModeAsync({
        allowsRecording: false,
        interruptionMode: 'mixWithOthers',
        playsInSilentMode: true,
        shouldPlayInBackground: false,
        shouldRouteThroughEarpiece: false,
      })
        .then(() => isWanted && player.play())
        .catch(() => {});
    },
    pause() {
      isWanted = false;
      player.pause();
    },
    release() {
      isWanted = false;
      player.pause();
      player.remove();
    },
  };
}

/** Plays the sound at an address to its end. Gives back how to stop it. */
export function playOnce(address: string): () => void {
  const player = createAudioPlayer({ uri: address }, OPTIONS);
  player.play();
  return () => player.remove();
}
