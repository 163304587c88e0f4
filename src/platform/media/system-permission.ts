import { requireOptionalNativeModule } from 'expo';
import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import type { DeviceKind, MediaPermission } from './types';

type Ask = () => Promise<{ granted: boolean; canAskAgain?: boolean }>;

interface RealtimeCallPermissions {
  getMicrophonePermissionStatusAsync: Ask;
  requestMicrophonePermissionAsync: Ask;
}

function ask(kind: DeviceKind, mayPrompt: boolean) {
  if (kind === 'camera') return mayPrompt ? requestCameraPermissionsAsync() : getCameraPermissionsAsync();
  const native = requireOptionalNativeModule<RealtimeCallPermissions>('RealtimeCallPermissions');
  return mayPrompt
    ? native?.requestMicrophonePermissionAsync()
    : native?.getMicrophonePermissionStatusAsync();
}

/** iOS's side. */
export async function askSystem(kind: DeviceKind, mayPrompt: boolean): Promise<MediaPermission> {
  const answer = await ask(kind, mayPrompt);
  if (!answer) return 'unavailable';
  if (answer.granted) return 'granted';
  return answer.canAskAgain === false ? 'blocked' : 'denied';
}
