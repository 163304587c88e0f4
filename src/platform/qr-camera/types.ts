/** "denied" may be asked again, "blocked" is changed in the settings only. */
export type CameraPermission = 'undetermined' | 'granted' | 'denied' | 'blocked';

export interface QrCameraProps {
  /** The camera is switched off otherwise. */
  isActive: boolean;
  /** Called for as long as a code is seen. Without it nothing is read. */
  onCode?: (text: string) => void;
  /** It didn't start, or was taken away. */
  onFailure: () => void;
}
