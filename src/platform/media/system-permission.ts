/*
 * Looks up the pair of Expo functions for a device, calls the one that prompts or the one that
 * only reads, and reduces the answer to a `MediaPermission`.
 */
import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';
import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import type { DeviceKind, MediaPermission } from './types';

const ASK = {
  camera: { state: getCameraPermissionsAsync, prompt: requestCameraPermissionsAsync },
  microphone: { state: getRecordingPermissionsAsync, prompt: requestRecordingPermissionsAsync },
};

/** iOS's side. */
export async function askSystem(kind: DeviceKind, mayPrompt: boolean): Promise<MediaPermission> {
  const { granted, canAskAgain } = await ASK[kind][mayPrompt ? 'prompt' : 'state']();
  if (granted) return 'granted';
  // Not granted but still askable is "denied", which also covers a question never put.
  return canAskAgain ? 'denied' : 'blocked';
}
