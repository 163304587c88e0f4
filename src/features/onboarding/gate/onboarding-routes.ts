/**
 * Tells which paths belong to onboarding, to sign-in and to the app entry, and reduces a route to
 * a form that can be kept and compared. Some paths count as onboarding only with flow=onboarding
 * in their params.
 */
export type RouteTarget = string | { pathname: string; params: Record<string, string> };
export type RouteParams = Record<string, string | string[] | undefined>;

const ONBOARDING_ROUTES = [
  '/onboarding-interest',
  '/onboarding-report-generating',
  '/onboarding-report-preview',
];
const ONBOARDING_ROUTES_WHEN_FLAGGED = ['/location-search', '/report-preview', '/user-profile-edit'];
/**
 * One to 128 characters, starting with a letter or digit.
 */
const ROUTE_ID = /^[A-Za-z0-9][A-Za-z0-9_-]{0,127}$/;

/**
 * A repeated param arrives as an array and counts as missing here.
 */
const scalar = (value: RouteParams[string]): string | undefined =>
  typeof value === 'string' ? value.trim() : undefined;

export function isOnboardingFlowRoute(path: string, params: RouteParams = {}): boolean {
  return (
    ONBOARDING_ROUTES.includes(path) ||
    (ONBOARDING_ROUTES_WHEN_FLAGGED.includes(path) && scalar(params.flow) === 'onboarding')
  );
}

export const isAuthEntryPath = (path: string): boolean => path === '/login';
export const isAppEntryPath = (path: string): boolean => path === '/' || path === '/(tabs)';

// The only routes that are worth coming back to after onboarding, in the form the router takes.
export function toDeferredRoute(path: string, params: RouteParams): RouteTarget | null {
  const present = Object.keys(params).filter((name) => params[name] !== undefined);
  if (path === '/language') return present.length === 0 ? path : null;
  const idName = { '/user-profile-edit': 'profileId', '/report-preview': 'reportId' }[path];
  // The id must be the sole param: a preview with both flow and reportId isn't kept.
  if (!idName || present.length !== 1) return null;
  const id = scalar(params[idName]);
  return id && ROUTE_ID.test(id) ? { pathname: path, params: { [idName]: id } } : null;
}

/**
 * Depends on the order of the params, so equal targets must list them alike.
 */
export const routeFingerprint = (target: RouteTarget): string =>
  typeof target === 'string' ? target : `${target.pathname}:${JSON.stringify(target.params)}`;
