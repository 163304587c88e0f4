import { type Href, useRouter } from 'expo-router';
import { useEffect } from 'react';
import { subscribeDeliveredLinks } from '@/platform/app-links';
import { redirectSystemPath } from './redirect-system-path';

// Opens the links that arrive while the app runs.
export function LinkReceiver(): null {
  const router = useRouter();

  useEffect(
    () =>
      subscribeDeliveredLinks((link) => {
        const target = redirectSystemPath({ initial: false, path: link });
        if (target) router.navigate(target as Href);
      }),
    [router],
  );

  return null;
}
