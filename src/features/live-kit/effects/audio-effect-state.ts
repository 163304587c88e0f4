/*
 * Keeps the audio effects of the host's device and offers the operations that change them. Towards
 * the native side an effect travels as a number, its place in a list; from there it may come as a
 * number or a name, and the app sees names only. The same two lists serve both directions, so
 * their order is part of the contract with the native code.
 */
import { nativeOperation } from '../calls/operation';
import { PerLiveStore } from '../stores/per-live-store';
import { fieldReaders, readNumber } from '../stores/pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../stores/use-per-live-accessor';

/** Each at the place of its native code. */
const CHANGERS = [
  'NONE',
  'CHILD',
  'LITTLE_GIRL',
  'MAN',
  'HEAVY_METAL',
  'COLD',
  'FOREIGNER',
  'TRAPPED_BEAST',
  'FATSO',
  'STRONG_CURRENT',
  'HEAVY_MACHINERY',
  'ETHEREAL',
] as const;
/**
 * The place is the native code here too: DEEP is 4 and METALLIC is 6. Sorting the list, or adding
 * a name in the middle, would change what is sent and how reports are read. NONE has to stay
 * first, because codeOf falls back to 0.
 */
const REVERBS = ['NONE', 'KTV', 'SMALL_ROOM', 'AUDITORIUM', 'DEEP', 'LOUD', 'METALLIC', 'MAGNETIC'] as const;

export type AudioChangerType = (typeof CHANGERS)[number];
export type AudioReverbType = (typeof REVERBS)[number];

export interface AudioEffectState {
  /** The host hears their own voice. */
  isEarMonitorOpened: boolean;
  /** From 0 to 100. */
  earMonitorVolume: number;
  audioChangerType: AudioChangerType;
  audioReverbType: AudioReverbType;
}

/** Takes a code or a name. An unknown one leaves the field as it was. */
const readEffect =
  <Name extends string>(names: readonly Name[]) =>
  (pushed: unknown): Name => {
    // A name is matched as it is, and anything else is read as a place in the list: for the
    // reverbs, both 6 and "6" give METALLIC.
    const name = names.find((one) => one === pushed) ?? names[Number.parseInt(String(pushed), 10)];
    // Text that is no number and codes outside the list end here, since both look up undefined.
    if (!name) throw new Error('Unknown effect');
    return name;
  };

/** An unknown name switches the effect off. */
const codeOf = (names: readonly string[], name: string) => Math.max(0, names.indexOf(name));

export const audioEffects = perLiveAccessor({
  store: new PerLiveStore<AudioEffectState>('AudioEffectStore', {
    isEarMonitorOpened: false,
    earMonitorVolume: 0,
    audioChangerType: 'NONE',
    audioReverbType: 'NONE',
  }),
  fields: fieldReaders<AudioEffectState>({
    isEarMonitorOpened: Boolean,
    earMonitorVolume: readNumber,
    audioChangerType: readEffect(CHANGERS),
    audioReverbType: readEffect(REVERBS),
  }),
  operations: {
    setAudioChangerType: nativeOperation<{ changerType: AudioChangerType }>(
      'setAudioChangerType',
      'Set audio changer type failed',
      {
        filled: ['changerType'],
        // Swaps the name for its code and passes the other parameters on: ETHEREAL becomes 11.
        toNative: (params) => ({ ...params, changerType: codeOf(CHANGERS, params.changerType) }),
      },
    ),
    setAudioReverbType: nativeOperation<{ reverbType: AudioReverbType }>(
      'setAudioReverbType',
      'Set audio reverb type failed',
      {
        filled: ['reverbType'],
        // LOUD becomes 5.
        toNative: (params) => ({ ...params, reverbType: codeOf(REVERBS, params.reverbType) }),
      },
    ),
    setVoiceEarMonitorEnable: nativeOperation<{ enable: boolean }>(
      'setVoiceEarMonitorEnable',
      'Set voice ear monitor enable failed',
      { given: ['enable'] },
    ),
    setVoiceEarMonitorVolume: nativeOperation<{ volume: number }>(
      'setVoiceEarMonitorVolume',
      'Set voice ear monitor volume failed',
      { given: ['volume'] },
    ),
  },
  forRoom: ({ add, removeAll }) => ({ addAudioEffectListener: add, removeAudioEffectListener: removeAll }),
  keysNameRoom: false,
  listensWithoutRoom: true,
});

export const useAudioEffectState = (liveID: string | undefined) => usePerLiveAccessor(audioEffects, liveID);
