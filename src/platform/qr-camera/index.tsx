/*
 * Reads QR codes with the phone's camera and boils the system's permission answer down to the
 * app's four states. The view is mounted only while it is active, which is what switches the
 * camera off.
 */
import { Camera, CameraView, type PermissionResponse } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { CameraPermission, QrCameraProps } from './types';

export type { CameraPermission } from './types';

/**
 * The order matters: a question never asked must not count as a refusal. Refused with
 * `canAskAgain` false gives "blocked".
 */
function toPermission({ status, granted, canAskAgain }: PermissionResponse): CameraPermission {
  if (granted) return 'granted';
  if (status === 'undetermined') return 'undetermined';
  return canAskAgain ? 'denied' : 'blocked';
}

export const getCameraPermission = async (): Promise<CameraPermission> =>
  toPermission(await Camera.getCameraPermissionsAsync());

export async function requestCameraPermission(): Promise<CameraPermission> {
  const ask = async () => toPermission(await Camera.requestCameraPermissionsAsync());
  // "blocked" is believed only when a second request says it too; any other answer stands at once.
  const permission = await ask();
  // As for the microphone: on Android, somebody may only have closed the question.
  return permission === 'blocked' ? ask() : permission;
}

/** The back camera, filling its parent. */
export const QrCamera = ({ isActive, onCode, onFailure }: QrCameraProps) =>
  isActive ? (
    <CameraView
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={onCode && (({ type, data }) => type === 'qr' && onCode(data))}
      onMountError={onFailure}
      style={StyleSheet.absoluteFill}
    />
  ) : null;
