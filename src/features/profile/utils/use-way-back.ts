import { type Href, useRouter } from 'expo-router';

// Back to the page before, or to `parent` when a link or a reload has opened this one.
export function useWayBack(parent: Href): () => void {
  const router = useRouter();
  return () => (router.canGoBack() ? router.back() : router.replace(parent));
}
