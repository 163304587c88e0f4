import { type Href, useNavigationContainerRef, useRouter } from 'expo-router';
import { useEffect } from 'react';
import { subscribeDeliveredLinks } from '@/platform/app-links';
import { redirectSystemPath } from './redirect-system-path';

// Opens the links that arrive while the app runs.
export function LinkReceiver(): null {
  const router = useRouter();
  const navigation = useNavigationContainerRef();

  // A browser's history keeps each page as it was at its last change. The first page has had none yet, and would
  // come back empty.
  useEffect(() => {
    const timer = setTimeout(() => {
      if (navigation.isReady()) router.setParams({});
    });
    return () => clearTimeout(timer);
  }, [navigation, router]);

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
