/*
 * Gives components the state of the devices together with the operations on them. Values pushed by
 * the native side pass through the field readers, which turn its codes into the names that the
 * store holds; the operations translate the other way where the native side expects numbers.
 * Opening and closing go through the guarded functions for devices, and the remaining calls go to
 * the native side directly.
 */
import { useMemo } from 'react';
import { decode } from '../bridge/decode';
import { callNativeAPI } from '../calls/call-native-api';
import { assertSuccess, nativeOperation, operation } from '../calls/operation';
import { eventListenersOf } from '../stores/event-listeners';
import { fieldReaders, readJson, readNumber } from '../stores/pushed-fields';
import { useAppWideState } from '../stores/use-store-state';
import { type DeviceState, deviceStore, type NetworkInfo } from './device-store';
import {
  AudioOutput,
  DeviceErrorCode,
  DeviceErrorEnum,
  DeviceStatus,
  DeviceStatusCode,
  type MirrorType,
} from './device-types';
import { closeDevice, openDevice } from './open-device';

/**
 * The native numbers for the routes, used both for sending a route and for recognising a pushed
 * one.
 */
const ROUTE_CODES = { SPEAKERPHONE: 0, EARPIECE: 1 };
const QUALITY_CODES = {
  VIDEOQUALITY_360P: 1,
  VIDEOQUALITY_540P: 2,
  VIDEOQUALITY_720P: 3,
  VIDEOQUALITY_1080P: 4,
};

type VideoQuality = keyof typeof QUALITY_CODES;

/** An unknown code leaves the field as it was. */
const readCode =
  <Name extends string>(codes: Record<number, string>, names: Record<string, Name>) =>
  (pushed: unknown): Name => {
    // Goes from code to name through the enum's reverse mapping: 1 gives "ON" in DeviceStatusCode,
    // and "ON" gives DeviceStatus.ON. The two enums must therefore share their member names. A
    // code without a name ends in undefined and throws.
    const name = names[codes[pushed as number] ?? ''];
    if (!name) throw new Error('Unknown code');
    return name;
  };

const readStatus = readCode(DeviceStatusCode, DeviceStatus);
const readError = readCode(DeviceErrorCode, DeviceErrorEnum);

/**
 * A route may come as its name or as its number, and both are accepted.
 */
const isEarpiece = (route: unknown) => route === AudioOutput.EARPIECE || route === ROUTE_CODES.EARPIECE;

export const DEVICE_FIELDS = fieldReaders<DeviceState>({
  microphoneStatus: readStatus,
  microphoneLastError: readError,
  captureVolume: readNumber,
  currentMicVolume: readNumber,
  outputVolume: readNumber,
  cameraStatus: readStatus,
  cameraLastError: readError,
  isFrontCamera: Boolean,
  localMirrorType: readNumber,
  localVideoQuality: (pushed) => readJson<unknown>(pushed, {}),
  // Whatever is not the earpiece counts as the speakerphone, so an unknown route does not throw as
  // an unknown status does.
  currentAudioRoute: (pushed) =>
    isEarpiece(decode(pushed)) ? AudioOutput.EARPIECE : AudioOutput.SPEAKERPHONE,
  screenStatus: readStatus,
  networkInfo: (pushed) => readJson<NetworkInfo>(pushed, {}),
});

const { add: addDeviceListener, removeAll: removeDeviceListener } = eventListenersOf(deviceStore.name);

/**
 * Built once for the module, so the functions keep their identity between renders and can stand in
 * dependency lists.
 */
const operations = {
  openLocalMicrophone: openDevice('microphone'),
  closeLocalMicrophone: closeDevice('microphone'),
  setCaptureVolume: nativeOperation<{ volume: number }>('setCaptureVolume', 'Set capture volume failed'),
  setOutputVolume: nativeOperation<{ volume: number }>('setOutputVolume', 'Set output volume failed'),
  setAudioRoute: nativeOperation<{ route: AudioOutput }>('setAudioRoute', 'Set audio route failed', {
    // The native side takes the route as a number under another name; a route missing from the
    // table is sent as 0, the speakerphone.
    toNative: ({ route, ...params }) => ({ ...params, audioRoute: ROUTE_CODES[route] ?? 0 }),
  }),
  openLocalCamera: openDevice('camera'),
  closeLocalCamera: closeDevice('camera'),
  switchCamera: operation<{ isFront: boolean }>(async (params) => {
    // Throws on failure, so the store keeps the former camera side unless the switch succeeded.
    assertSuccess(await callNativeAPI('switchCamera', params), 'Switch camera failed');
    deviceStore.setState({ isFrontCamera: params.isFront });
  }),
  switchMirror: nativeOperation<{ mirrorType: MirrorType }>('switchMirror', 'Switch mirror failed'),
  updateVideoQuality: nativeOperation<{ quality: VideoQuality }>(
    'updateVideoQuality',
    'Update video quality failed',
    { toNative: (params) => ({ ...params, quality: QUALITY_CODES[params.quality] ?? 1 }) },
  ),
  // The result is dropped: the caller learns when the call has ended, but not what it answered.
  startScreenShare: async () => void (await callNativeAPI('startScreenShare')),
  stopScreenShare: async () => void (await callNativeAPI('stopScreenShare')),
  addDeviceListener,
  removeDeviceListener,
};

/** The devices of this phone or window, whichever room it is in. */
export function useDeviceState() {
  const state = useAppWideState(deviceStore, DEVICE_FIELDS);
  // A new object appears only when the state changes, which spares consumers that compare by
  // identity.
  return useMemo(() => ({ ...state, ...operations }), [state]);
}
