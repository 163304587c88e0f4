import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { openDevice } from './browser/open-device';
import type { DeviceError } from './device-error';
import type { DeviceKind, MediaPermission } from './types';

/** A browser needs none. */
export const hasCallSdk = (): boolean => true;

const PERMISSIONS: Record<PermissionState, MediaPermission> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

export async function getMediaPermission(kind: DeviceKind): Promise<MediaPermission> {
  // Missing on plain http hosts other than localhost.
  if (!navigator.mediaDevices) return 'unavailable';
  const status = await navigator.permissions.query({ name: kind }).catch(() => null);
  return PERMISSIONS[status?.state ?? 'prompt'];
}

/** Opens the device for a moment: a permission is worth nothing without one. */
export async function requestMediaPermission(kind: DeviceKind): Promise<MediaPermission> {
  try {
    (await openDevice(kind, {})).stop();
    return 'granted';
  } catch (error) {
    if ((error as DeviceError).code !== RELAY_CODE.deviceDenied) return 'unavailable';
    return (await getMediaPermission(kind)) === 'blocked' ? 'blocked' : 'denied';
  }
}

export { getMediaPermission as getRoomPermission, requestMediaPermission as requestRoomPermission };

/** A browser asks while it opens the device. */
export const askBeforeOpening = async (_kind: DeviceKind): Promise<void> => {};

/** No page can open the browser's settings. */
export const openPermissionSettings = async (): Promise<boolean> => false;
