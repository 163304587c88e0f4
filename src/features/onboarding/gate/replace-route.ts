import { type Href, router } from 'expo-router';
import type { RouteTarget } from './onboarding-routes';

// The page to replace may have come up by the browser's Back. Replaced in the same moment, it would count as a
// second step back and lead out of the app.
export function replaceRoute(target: RouteTarget): void {
  setTimeout(() => router.replace(target as Href));
}
