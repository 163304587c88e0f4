import { type Href, router } from 'expo-router';

// Back to the page before, or to `parent` when a link or a reload has opened this one.
export function goBackOr(parent: Href): void {
  if (router.canGoBack()) router.back();
  else router.replace(parent);
}
