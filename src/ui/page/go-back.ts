import { type Href, router, useNavigation } from 'expo-router';
import { useCallback, useRef } from 'react';

/** Back to the page before, or to `parent` when a link or a reload has opened this one. */
export function goBackOr(parent: Href): void {
  if (router.canGoBack()) router.back();
  else router.replace(parent);
}

/** The same once an answer has come. Whoever has gone elsewhere meanwhile stays there. */
export function useLeaveWhenDone(parent: Href): () => void {
  const navigation = useNavigation();
  const latestParent = useRef(parent);
  latestParent.current = parent;
  return useCallback(() => {
    if (navigation.isFocused()) goBackOr(latestParent.current);
  }, [navigation]);
}
