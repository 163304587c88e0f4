import { useRouter } from 'expo-router';
import { useEffect } from 'react';
import { subscribeDeliveredLinks } from '@/platform/app-links';
import { buildCurrentRoutePath } from './current-path';
import { redirectSystemPath } from './redirect-system-path';

export function LinkReceiver(): null {
  const router = useRouter();
  useEffect(
    () =>
      subscribeDeliveredLinks((link) => {
        const path = redirectSystemPath({ initial: false, path: link });
        if (path !== buildCurrentRoutePath()) router.navigate(path);
      }),
    [router],
  );
  return null;
}
