import { requireOptionalNativeModule } from 'expo';
import { Linking } from 'react-native';
import { askSystem } from './system-permission';
import type { DeviceKind, MediaPermission } from './types';

/** For party rooms, which have an engine of their own. */
export const getRoomPermission = (kind: DeviceKind): Promise<MediaPermission> => askSystem(kind, false);
export const requestRoomPermission = (kind: DeviceKind): Promise<MediaPermission> => askSystem(kind, true);

/** Whether this phone can carry calls and lives. Without the SDKs nothing would be sent, and a paid call would be silent. */
export const hasCallSdk = (): boolean => requireOptionalNativeModule('HybridBridgeProxy') !== null;

const ask = async (kind: DeviceKind, mayPrompt: boolean): Promise<MediaPermission> =>
  hasCallSdk() ? askSystem(kind, mayPrompt) : 'unavailable';

export const getMediaPermission = (kind: DeviceKind): Promise<MediaPermission> => ask(kind, false);
export const requestMediaPermission = (kind: DeviceKind): Promise<MediaPermission> => ask(kind, true);

/** What the SDKs need before they open a device. They report a refusal themselves. */
export const askBeforeOpening = async (kind: DeviceKind): Promise<void> =>
  void (await requestMediaPermission(kind));

/** Whether it could be opened. */
export const openPermissionSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
