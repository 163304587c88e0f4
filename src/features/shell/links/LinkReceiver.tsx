import { useRouter, useUnstableGlobalHref } from 'expo-router';
import { useEffect } from 'react';
import { subscribeDeliveredLinks } from '@/platform/app-links';
import { buildCurrentRoutePath, recordCurrentPath } from './current-path';
import { redirectSystemPath } from './redirect-system-path';

// Opens the links that arrive while the app runs.
export function LinkReceiver(): null {
  const router = useRouter();
  const path = String(useUnstableGlobalHref());

  useEffect(() => recordCurrentPath(path), [path]);

  useEffect(
    () =>
      subscribeDeliveredLinks((link) => {
        const target = redirectSystemPath({ initial: false, path: link });
        if (target !== buildCurrentRoutePath()) router.navigate(target);
      }),
    [router],
  );

  return null;
}
