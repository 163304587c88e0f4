import { useCallback, useEffect, useRef, useState } from 'react';
import { type CameraPermission, getCameraPermission, requestCameraPermission } from '@/platform/qr-camera';

/** Asks for the camera once by itself, and reads the answer anew whenever the page becomes active. */
export function useCameraPermission(isActive: boolean) {
  const [permission, setPermission] = useState<CameraPermission>('undetermined');
  const hasAsked = useRef(false);

  const ask = useCallback(async (): Promise<CameraPermission> => {
    hasAsked.current = true;
    const answer = await requestCameraPermission();
    setPermission(answer);
    return answer;
  }, []);

  useEffect(() => {
    if (!isActive) return;
    void getCameraPermission().then((current) => {
      // Once asked, "undetermined" only means that the question was waved away, or still stands.
      if (current !== 'undetermined') setPermission(current);
      else if (!hasAsked.current) void ask();
    });
  }, [isActive, ask]);

  return { permission, ask };
}
