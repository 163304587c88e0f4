import { subscribeAppActivity } from '@/platform/app-state';

interface CameraPause {
  isCameraOn(): boolean;
  close(): void;
  /** The camera is no longer wanted once `isActive` says no. */
  reopen(isActive: () => boolean): void;
}

/** Nobody is filmed while the app is out of sight. A camera that was on comes back with the app. Gives back its own end. */
export function pauseCameraInBackground({ isCameraOn, close, reopen }: CameraPause): () => void {
  let isPaused = false;
  let isOver = false;
  const unsubscribe = subscribeAppActivity((activity) => {
    if (activity === 'background' && !isPaused && isCameraOn()) {
      isPaused = true;
      close();
    } else if (activity === 'active' && isPaused) {
      isPaused = false;
      reopen(() => !isOver);
    }
  });
  return () => {
    isOver = true;
    unsubscribe();
  };
}
