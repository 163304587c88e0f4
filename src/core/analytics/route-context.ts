import { type AnalyticsParams, sanitizeAnalyticsRouteParams } from './parameters';

export interface AnalyticsRoute {
  routePath: string;
  screenName: string;
  routeParams: AnalyticsParams;
}

let current: AnalyticsRoute = { routePath: '/', screenName: 'unknown', routeParams: {} };

export const getCurrentAnalyticsRouteContext = (): AnalyticsRoute => current;

export function setCurrentAnalyticsRouteContext({
  routePath,
  screenName,
  routeParams,
}: AnalyticsRoute): void {
  current = { routePath, screenName, routeParams: sanitizeAnalyticsRouteParams(routeParams) };
}
