import { useEffect, useMemo, useState } from 'react';
import { announceFirstPage } from '@/core/first-page-in-view';
import { hideNativeLaunchAnimation, hideSplash } from '@/platform/splash';
import { setWindowColor } from '@/platform/window-color';
import { hydrateAuthStore, useAuthStore } from '@/store/auth.store';
import { APP_COLOR } from '../app-color';
import { getAwaitedBackground } from './first-background';

interface LaunchInputs {
  pathname: string;
  isConsented: boolean;
  isFontsReady: boolean;
}

// Hands the screen over from the system's splash to the launch picture, and from there to the first page.
export function useLaunch({ pathname, isConsented, isFontsReady }: LaunchInputs) {
  const hasHydrated = useAuthStore((state) => state.hasHydrated);
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  const [isReady, setReady] = useState(false);
  const [isFinished, setFinished] = useState(false);
  const [isPostSplash, setPostSplash] = useState(false);
  const [backgroundReadyPath, setBackgroundReadyPath] = useState<string | null>(null);

  const awaited = getAwaitedBackground({ pathname, isSignedIn, isConsented });
  const isWaiting = awaited !== null && backgroundReadyPath !== pathname && !isFinished;
  const variant = isWaiting && awaited !== 'redirect' ? awaited : null;

  useEffect(() => {
    if (!useAuthStore.getState().hasHydrated) void hydrateAuthStore();
  }, []);

  // The rest of the app mounts in a later render than the one that uncovers the page.
  useEffect(() => {
    if (isFinished) queueMicrotask(() => setPostSplash(true));
  }, [isFinished]);

  return {
    isReady,
    isFinished,
    isPostSplash,
    canFinish: isFontsReady && hasHydrated && !isWaiting,
    backgroundRequest: useMemo(
      () => variant && { variant, onReady: () => setBackgroundReadyPath(pathname) },
      [variant, pathname],
    ),
    onReady() {
      setReady(true);
      setWindowColor(APP_COLOR);
      hideSplash();
    },
    onFinished() {
      setFinished(true);
      requestAnimationFrame(() =>
        requestAnimationFrame(() => {
          hideNativeLaunchAnimation();
          announceFirstPage();
        }),
      );
    },
  };
}
