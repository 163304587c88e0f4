/*
 * Two components that render nothing and hand the router's state and the user's id to analytics.
 * The route tracker also stores each new route as the context from which later button presses take
 * their page.
 */
import { useGlobalSearchParams, usePathname, useSegments } from 'expo-router';
import { useEffect, useRef } from 'react';
import { setAnalyticsUserId, trackScreenView } from './events';
import { sanitizeAnalyticsRouteParams } from './parameters';
import { setCurrentAnalyticsRouteContext } from './route-context';
import { getScreenName } from './screen-name';

// Reports a screen view whenever the path, the screen or a reportable parameter changes.
export function AnalyticsRouteTracker(): null {
  const routePath = usePathname() || '/';
  const screenName = getScreenName(useSegments());
  // Sorted by key, so the same parameters in another order do not count as a change.
  const params = Object.entries(sanitizeAnalyticsRouteParams(useGlobalSearchParams())).sort(([a], [b]) =>
    a < b ? -1 : 1,
  );
  // The array is new on each render; as text it can be compared by content in the effect's
  // dependencies.
  const paramsText = JSON.stringify(params);
  const reported = useRef<string>(undefined);

  useEffect(() => {
    const identity = [routePath, screenName, paramsText].join('|');
    // Keeps the same view from being reported twice when the effect runs again with unchanged
    // values.
    if (identity === reported.current) return;
    reported.current = identity;
    const route = { routePath, screenName, routeParams: Object.fromEntries(JSON.parse(paramsText)) };
    setCurrentAnalyticsRouteContext(route);
    void trackScreenView(route);
  }, [routePath, screenName, paramsText]);

  return null;
}

// Mounted while the user's consent holds, so the id goes when this does.
export function AnalyticsUserIdTracker({ userId }: { userId: string | null }): null {
  useEffect(() => {
    void setAnalyticsUserId(userId);
  }, [userId]);
  // A separate effect without dependencies, so null is sent at unmount and not between two user
  // ids.
  useEffect(() => () => void setAnalyticsUserId(null), []);
  return null;
}
