import { useUnstableGlobalHref } from 'expo-router';
import { useEffect } from 'react';

let currentPath = '/';

// The page in view with all its parameters. Analytics keeps a record of its own, which leaves most of them out.
export const buildCurrentRoutePath = (): string => currentPath;

export function CurrentPathRecorder(): null {
  const href = useUnstableGlobalHref();
  useEffect(() => {
    currentPath = String(href) || '/';
  }, [href]);
  return null;
}
