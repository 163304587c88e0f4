import { requireOptionalNativeModule } from 'expo';
import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import type { LoopingSound } from './types';

export type { LoopingSound } from './types';

// On iOS the last sound that ends silences the whole app, calls and rooms included, unless a player that has started
// keeps that from happening. Any may be removed, so a mute one stays. Android would hold back the user's own music.
let keeper: AudioPlayer | undefined;

function start(player: AudioPlayer) {
  if (Platform.OS === 'ios') {
    keeper ??= createAudioPlayer(null, { keepAudioSessionActive: true });
    keeper.play();
    keeper.pause();
  }
  player.play();
}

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
  const player = createAudioPlayer(asset);
  player.loop = true;
  player.volume = volume;
  let isWanted = false;
  return {
    play() {
      isWanted = true;
      setMode(true)
        .then(() => isWanted && start(player))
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
  const player = createAudioPlayer({ uri: address });
  let isOver = false;
  // In a room with sound, the SDK settles it.
  const isReady = requireOptionalNativeModule('HybridBridgeProxy') ? Promise.resolve() : setMode(false);
  isReady.catch(() => {}).then(() => isOver || start(player));
  return () => {
    isOver = true;
    // A removed player sounds on until the script engine clears it away.
    player.pause();
    player.remove();
  };
}
