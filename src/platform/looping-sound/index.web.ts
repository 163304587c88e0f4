import { keepPlaying } from '../media/browser/autoplay';
import type { LoopingSound } from './types';

export type { LoopingSound } from './types';

export function createLoopingSound(asset: number, volume: number): LoopingSound {
  // In a browser's bundle a sound is its address.
  const element = Object.assign(new Audio(String(asset)), { loop: true, volume });
  document.body.append(element);
  let stopPlaying = () => {};
  function pause() {
    stopPlaying();
    element.pause();
  }
  return {
    play() {
      stopPlaying();
      stopPlaying = keepPlaying(element);
    },
    pause,
    release() {
      pause();
      element.remove();
    },
  };
}

/** Plays the sound at an address to its end. Gives back how to stop it. */
export function playOnce(address: string): () => void {
  const element = new Audio(address);
  element.play().catch(() => {});
  return () => element.pause();
}
