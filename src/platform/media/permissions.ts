import { requireOptionalNativeModule } from 'expo';
import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import type { DeviceKind, MediaPermission } from './types';

interface Answer {
  granted: boolean;
  canAskAgain?: boolean;
}

interface IosMicrophone {
  getMicrophonePermissionStatusAsync(): Promise<Answer>;
  requestMicrophonePermissionAsync(): Promise<Answer>;
}

const permissionOf = (answer: Answer | undefined): MediaPermission => {
  if (!answer) return 'unavailable';
  if (answer.granted) return 'granted';
  return answer.canAskAgain === false ? 'blocked' : 'denied';
};

async function askAndroid(kind: DeviceKind, mayPrompt: boolean): Promise<Answer> {
  const { RECORD_AUDIO, CAMERA } = PermissionsAndroid.PERMISSIONS;
  const permission = kind === 'microphone' ? RECORD_AUDIO : CAMERA;
  const granted = await PermissionsAndroid.check(permission);
  if (granted || !mayPrompt) return { granted };
  const result = await PermissionsAndroid.request(permission);
  return { granted: result === 'granted', canAskAgain: result !== 'never_ask_again' };
}

async function askIos(kind: DeviceKind, mayPrompt: boolean): Promise<Answer | undefined> {
  if (kind === 'camera') return mayPrompt ? requestCameraPermissionsAsync() : getCameraPermissionsAsync();
  const microphone = requireOptionalNativeModule<IosMicrophone>('RealtimeCallPermissions');
  return mayPrompt ? microphone?.requestMicrophonePermissionAsync() : microphone?.getMicrophonePermissionStatusAsync();
}

async function ask(kind: DeviceKind, mayPrompt: boolean): Promise<MediaPermission> {
  // Without the SDKs nothing would be sent, and a paid call would be silent.
  if (!requireOptionalNativeModule('HybridBridgeProxy')) return 'unavailable';
  return permissionOf(await (Platform.OS === 'ios' ? askIos : askAndroid)(kind, mayPrompt));
}

export const getMediaPermission = (kind: DeviceKind): Promise<MediaPermission> => ask(kind, false);
export const requestMediaPermission = (kind: DeviceKind): Promise<MediaPermission> => ask(kind, true);

/** Whether it could be opened. */
export const openPermissionSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
