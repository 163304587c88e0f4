import { Camera, CameraView, type PermissionResponse } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { CameraPermission, QrCameraProps } from './types';

export type { CameraPermission } from './types';

function toPermission({ status, granted, canAskAgain }: PermissionResponse): CameraPermission {
  if (granted) return 'granted';
  if (status === 'undetermined') return 'undetermined';
  return canAskAgain ? 'denied' : 'blocked';
}

export const getCameraPermission = async (): Promise<CameraPermission> =>
  toPermission(await Camera.getCameraPermissionsAsync());

export const requestCameraPermission = async (): Promise<CameraPermission> =>
  toPermission(await Camera.requestCameraPermissionsAsync());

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
