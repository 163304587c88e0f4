import { type AnalyticsParams, sanitizeAnalyticsRouteParams } from './parameters';

export interface AnalyticsRoute {
  routePath: string;
  screenName: string;
  routeParams: AnalyticsParams;
}

let current: AnalyticsRoute = { routePath: '/', screenName: 'unknown', routeParams: {} };

export const getCurrentAnalyticsRouteContext = (): AnalyticsRoute => current;

/** For an answer that may come late: tells whether the user is still on the page where they asked for it. */
export function rememberPage(): () => boolean {
  const { routePath } = current;
  return () => current.routePath === routePath;
}

export function setCurrentAnalyticsRouteContext({
  routePath,
  screenName,
  routeParams,
}: AnalyticsRoute): void {
  current = { routePath, screenName, routeParams: sanitizeAnalyticsRouteParams(routeParams) };
}
