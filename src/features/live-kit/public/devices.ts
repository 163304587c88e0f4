export { useAudioEffectState } from '../state/audio-effect-state';
export { useBaseBeautyState } from '../state/beauty-state';
export * from '../state/devices/device-types';
export type { NetworkInfo } from '../state/devices/store';
export { useDeviceState } from '../state/devices/use-device-state';
