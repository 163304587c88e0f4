/*
 * Holds the last known state of this device's microphone, camera, sound, screen sharing and
 * network in one store for the whole app, not one for each room.
 */
import { AppWideStore } from '../stores/app-wide-store';
import { type AudioOutput, type DeviceErrorEnum, type DeviceStatus, MirrorType } from './device-types';

export interface NetworkInfo {
  /** In milliseconds. */
  delay?: number;
  /** A fraction up to 1, else a percentage. */
  downLoss?: number;
  upLoss?: number;
}

/**
 * Undefined stands for a value that has not been told yet, which differs from a device known to be
 * off.
 */
export interface DeviceState {
  microphoneStatus: DeviceStatus | undefined;
  microphoneLastError: DeviceErrorEnum | undefined;
  hasPublishAudioPermission: boolean;
  captureVolume: number;
  currentMicVolume: number;
  cameraStatus: DeviceStatus | undefined;
  cameraLastError: DeviceErrorEnum | undefined;
  /**
   * Written from two sides: by what the native side pushes, and by switchCamera once that call has
   * succeeded.
   */
  isFrontCamera: boolean | undefined;
  /**
   * Holds the numeric code itself, whereas the statuses and errors are held as names.
   */
  localMirrorType: MirrorType;
  /** As the native side names it. */
  localVideoQuality: unknown;
  outputVolume: number;
  currentAudioRoute: AudioOutput | undefined;
  screenStatus: DeviceStatus | undefined;
  networkInfo: NetworkInfo | undefined;
}

export const deviceStore = new AppWideStore<DeviceState>('DeviceStore', {
  microphoneStatus: undefined,
  microphoneLastError: undefined,
  hasPublishAudioPermission: true,
  captureVolume: 0,
  currentMicVolume: 0,
  cameraStatus: undefined,
  cameraLastError: undefined,
  isFrontCamera: undefined,
  localMirrorType: MirrorType.AUTO,
  localVideoQuality: undefined,
  outputVolume: 0,
  currentAudioRoute: undefined,
  screenStatus: undefined,
  networkInfo: undefined,
});
