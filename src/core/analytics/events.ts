/*
 * Sends events, button presses, screen views and the user id to the platform's analytics. All of
 * them go through one function that first waits for collection to be enabled and then swallows any
 * failure. A button press takes its page from the shared route context, while a screen view is
 * given its route by the caller.
 */
import { analytics } from '@/platform/analytics';
import { buildSettings } from '../build-settings';
import { type AnalyticsParams, sanitizeAnalyticsParams, sanitizeAnalyticsRouteParams } from './parameters';
import { type AnalyticsRoute, getCurrentAnalyticsRouteContext } from './route-context';

export type ButtonPress = string | { name: string; params?: AnalyticsParams };

let collection: Promise<void> | null = null;

function enableCollection(): Promise<void> {
  // The promise is stored before it settles, so reports made meanwhile share one request. A
  // rejection is caught and stored as done: enabling is not tried again, and events are still
  // handed over.
  collection ??= analytics.enableCollection().catch(() => {});
  return collection;
}

// Nobody waits for analytics, and a failure never reaches the caller.
async function report(send: () => Promise<void>): Promise<void> {
  try {
    await enableCollection();
    await send();
  } catch {}
}

/**
 * The caller's parameters are merged last and may replace app_environment; the filter runs on the
 * merged result.
 */
export const trackAnalyticsEvent = (name: string, params: AnalyticsParams = {}): Promise<void> =>
  report(() =>
    analytics.logEvent(
      name,
      sanitizeAnalyticsParams({ app_environment: getAnalyticsEnvironment(), ...params }),
    ),
  );

export async function trackButtonPress(press: ButtonPress): Promise<void> {
  const { name, params } = typeof press === 'string' ? { name: press, params: {} } : press;
  const buttonName = name.trim();
  if (!buttonName) return;
  // Read before the first await, so a press keeps the page it was made on even if the user moves
  // on meanwhile.
  const { routePath, screenName, routeParams } = getCurrentAnalyticsRouteContext();
  await trackAnalyticsEvent('button_press', {
    button_name: buttonName,
    route_path: routePath,
    screen_name: screenName,
    ...asRouteParams(routeParams),
    ...params,
  });
}

/**
 * The route comes straight from the caller, so its parameters are filtered here; those in the
 * route context were filtered when it was set.
 */
export const trackScreenView = ({ routePath, screenName, routeParams }: AnalyticsRoute): Promise<void> =>
  trackAnalyticsEvent('screen_view', {
    route_path: routePath,
    ...asRouteParams(sanitizeAnalyticsRouteParams(routeParams)),
    screen_class: screenName,
    screen_name: screenName,
  });

export const setAnalyticsUserId = (userId: unknown): Promise<void> =>
  report(() => analytics.setUserId(normalizeAnalyticsUserId(userId)));

/**
 * The prefix keeps a route's parameters apart from the event's own: masterId becomes
 * route_param_masterId.
 */
const asRouteParams = (params: AnalyticsParams): AnalyticsParams =>
  Object.fromEntries(Object.entries(params).map(([key, value]) => [`route_param_${key}`, value]));

// An e-mail address is never an analytics id.
export function normalizeAnalyticsUserId(userId: unknown): string | null {
  const id = typeof userId === 'string' ? userId.trim() : '';
  // The length is measured after trimming, and exactly 256 characters still pass.
  return id === '' || id.length > 256 || id.includes('@') || /^email:/i.test(id) ? null : id;
}

// The first setting that names one of the three decides.
function getAnalyticsEnvironment(): string {
  const { analyticsEnvironment, buildProfile, appVariant } = buildSettings;
  for (const setting of [analyticsEnvironment, buildProfile, appVariant]) {
    // "preview-x" counts as preview. No other name loses its suffix, so one that does not match
    // leaves the choice to the next setting.
    const name = setting?.toLowerCase().replace(/^preview-.*/, 'preview');
    if (name === 'production' || name === 'preview' || name === 'development') return name;
  }
  return 'development';
}
