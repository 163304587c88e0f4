/*
 * Stands in for a media engine where there is no device access: its methods keep the shape of the
 * real ones but hold no state. Opening a device rejects, tracks are null, and subscribing gives
 * back an end that does nothing.
 */
import { DeviceError } from './device-error';
import type { MediaEngine } from './types';
import { createVideoFeed } from './video-source';

const nothing = () => {};
/**
 * One source serves everybody, because its feed is dropped here and so its picture stays null.
 */
const NO_VIDEO = createVideoFeed().source;

/** Knows who is there and who speaks, and neither sends nor plays sound or picture. */
export const engineWithoutDevices: MediaEngine = {
  createLocalMedia: () => ({
    openMicrophone: () => Promise.reject(new DeviceError('microphone', 'unavailable')),
    closeMicrophone: nothing,
    setMicrophoneGain: nothing,
    readLevel: () => 0,
    // Reports the failure in a later task, so `onEnd` never runs before `playMusic` has returned.
    playMusic: (_url, options) => void setTimeout(() => options?.onEnd?.('failed')),
    stopMusic: nothing,
    setMusicVolume: nothing,
    openCamera: () => Promise.reject(new DeviceError('camera', 'unavailable')),
    closeCamera: nothing,
    setVideoSize: nothing,
    setBeauty: nothing,
    setLook: nothing,
    video: NO_VIDEO,
    getTracks: () => ({ audio: null, video: null }),
    onTracksChange: () => nothing,
    onDeviceLost: () => nothing,
    close: nothing,
  }),
  createPeers: () => ({
    update: nothing,
    takeSignal: nothing,
    speak: nothing,
    setVolume: nothing,
    videoOf: () => NO_VIDEO,
    readQuality: async () => 0,
    close: nothing,
  }),
};
