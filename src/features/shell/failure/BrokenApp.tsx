import type { ErrorBoundaryProps } from 'expo-router';
import { useEffect } from 'react';
import { PhoneFrame } from '@/platform/phone-frame';
import { hideNativeLaunchAnimation, hideSplash } from '@/platform/splash';
import { AppBackground } from '@/ui/AppBackground';
import { LoadFailed } from '@/ui/LoadFailed';

// The root layout itself has thrown, and there are no pages left to go to.
export function BrokenApp({ retry }: ErrorBoundaryProps) {
  useEffect(() => {
    hideSplash();
    hideNativeLaunchAnimation();
  }, []);
  return (
    <PhoneFrame>
      <AppBackground>
        <LoadFailed analytics="app.broken_app.retry" onRetry={retry} />
      </AppBackground>
    </PhoneFrame>
  );
}
