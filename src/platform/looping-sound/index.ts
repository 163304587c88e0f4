import { requireOptionalNativeModule } from 'expo';
import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import type { LoopingSound } from './types';

export type { LoopingSound } from './types';

// Else the end of a sound would silence the whole app on iOS, calls and rooms included. Android would hold back the
// user's own music for as long as there is a player.
const OPTIONS = { keepAudioSessionActive: Platform.OS === 'ios' };

// Beside the user's own music. Android needs none, and would leave a call for the loudspeaker at each.
async function setMode(playsInSilentMode: boolean) {
  if (Platform.OS !== 'ios') return;
  await setAudioModeAsync({
    allowsRecording: false,
    interruptionMode: 'mixWithOthers',
    playsInSilentMode,
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: false,
  });
}

export function createLoopingSound(asset: number, volume: number): LoopingSound {
  const player = createAudioPlayer(asset, OPTIONS);
  player.loop = true;
  player.volume = volume;
  let isWanted = false;
  return {
    play() {
      isWanted = true;
      setMode(true)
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
  let isOver = false;
  // In a room with sound, the SDK settles it.
  const isReady = requireOptionalNativeModule('HybridBridgeProxy') ? Promise.resolve() : setMode(false);
  isReady.catch(() => {}).then(() => isOver || player.play());
  return () => {
    isOver = true;
    // A removed player sounds on until the script engine clears it away.
    player.pause();
    player.remove();
  };
}
