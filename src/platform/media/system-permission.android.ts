import { PermissionsAndroid } from 'react-native';
import type { DeviceKind, MediaPermission } from './types';

const RESULTS = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;

export async function askSystem(kind: DeviceKind, mayPrompt: boolean): Promise<MediaPermission> {
  const { RECORD_AUDIO, CAMERA } = PermissionsAndroid.PERMISSIONS;
  const permission = kind === 'microphone' ? RECORD_AUDIO : CAMERA;
  if (await PermissionsAndroid.check(permission)) return 'granted';
  if (!mayPrompt) return 'denied';
  const answer = await PermissionsAndroid.request(permission);
  // Android says so too of somebody who has closed its question with Back. Where it is true, no second one shows.
  return RESULTS[answer === 'never_ask_again' ? await PermissionsAndroid.request(permission) : answer];
}
