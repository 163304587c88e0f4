import { router } from 'expo-router';

// A page that a link or a reload has opened has none behind it.
export function leavePage(): void {
  if (router.canGoBack()) router.back();
  else router.replace('/(tabs)');
}
