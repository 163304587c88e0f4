import { useCallback, useEffect, useRef, useState } from 'react';
import { type CameraPermission, getCameraPermission, requestCameraPermission } from '@/platform/qr-camera';

/** Asks for the camera once by itself, and reads the answer anew whenever the page becomes active. */
export function useCameraPermission(isActive: boolean) {
  const [permission, setPermission] = useState<CameraPermission>('undetermined');
  const hasAsked = useRef(false);

  const ask = useCallback(async () => {
    hasAsked.current = true;
    setPermission(await requestCameraPermission());
  }, []);

  const read = useCallback(async (): Promise<CameraPermission> => {
    const current = await getCameraPermission();
    // Once asked, "undetermined" only means that the question was waved away, or still stands.
    if (current !== 'undetermined') setPermission(current);
    else if (!hasAsked.current) await ask();
    return current;
  }, [ask]);

  useEffect(() => {
    if (isActive) void read();
  }, [isActive, read]);

  return { permission, ask, read };
}
