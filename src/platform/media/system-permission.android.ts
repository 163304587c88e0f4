import { PermissionsAndroid } from 'react-native';
import type { DeviceKind, MediaPermission } from './types';

const RESULTS = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;

export async function askSystem(kind: DeviceKind, mayPrompt: boolean): Promise<MediaPermission> {
  const { RECORD_AUDIO, CAMERA } = PermissionsAndroid.PERMISSIONS;
  const permission = kind === 'microphone' ? RECORD_AUDIO : CAMERA;
  if (await PermissionsAndroid.check(permission)) return 'granted';
  return mayPrompt ? RESULTS[await PermissionsAndroid.request(permission)] : 'denied';
}
