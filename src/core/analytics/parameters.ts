/**
 * Filters event parameters by value, and route parameters by key as well. Route parameters keep
 * their booleans, which become 1 or 0 when the event that carries them passes the general filter.
 */
export type AnalyticsParams = Record<string, unknown>;

const SAFE_ROUTE_KEYS = ['id', 'sessionId', 'mode', 'type', 'status', 'tab', 'locale', 'source'];

/**
 * Zero and false count as values; NaN, infinities, blank texts, null and objects do not.
 */
const isReportable = (value: unknown): value is string | number | boolean =>
  typeof value === 'boolean' ||
  (typeof value === 'number' && Number.isFinite(value)) ||
  (typeof value === 'string' && value.trim() !== '');

/**
 * The ending is case-sensitive, so masterId passes by it, while a plain "id" has to be in the
 * list.
 */
const isSafeRouteKey = (key: string) =>
  SAFE_ROUTE_KEYS.includes(key) || (key.endsWith('Id') && key !== 'ticketId');

export function sanitizeAnalyticsParams(params: AnalyticsParams): Record<string, string | number> {
  return Object.fromEntries(
    Object.entries(params).flatMap(([key, value]) =>
      isReportable(value) ? [[key, typeof value === 'boolean' ? Number(value) : value]] : [],
    ),
  );
}

// Addresses carry free texts, links and whole profiles; only ids and modes may leave the device.
export function sanitizeAnalyticsRouteParams(
  params: AnalyticsParams,
): Record<string, string | number | boolean> {
  return Object.fromEntries(
    Object.entries(params).flatMap(([key, value]) =>
      isSafeRouteKey(key) && isReportable(value) ? [[key, value]] : [],
    ),
  );
}
