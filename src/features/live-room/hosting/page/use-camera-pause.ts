import { useEffect, useRef } from 'react';
import { useDeviceState } from '@/features/live-kit/devices/use-device-state';
import { subscribeAppActivity } from '@/platform/app-state';

/** Nobody is filmed while the app is out of sight. A camera that was on comes back with the app. */
export function useCameraPause(isLiving: boolean): void {
  const devices = useDeviceState();
  const latest = useRef(devices);
  latest.current = devices;

  useEffect(() => {
    if (!isLiving) return;
    let isPaused = false;
    let isOver = false;
    const unsubscribe = subscribeAppActivity((activity) => {
      const { cameraStatus, isFrontCamera = true, openLocalCamera, closeLocalCamera } = latest.current;
      if (activity === 'background' && !isPaused && cameraStatus === 'ON') {
        isPaused = true;
        void closeLocalCamera();
      } else if (activity === 'active' && isPaused) {
        isPaused = false;
        void openLocalCamera({ isFront: isFrontCamera, isActive: () => !isOver });
      }
    });
    return () => {
      isOver = true;
      unsubscribe();
    };
  }, [isLiving]);
}
