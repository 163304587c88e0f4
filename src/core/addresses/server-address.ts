/*
 * Resolves the API server's address, which can be overridden at runtime, and builds HTTP and
 * WebSocket addresses from it. Both builders ask for the base on each call instead of keeping a
 * copy.
 */
import { buildSettings } from '../build-settings';
import { createOverridableAddress } from './overridable-address';

export const {
  get: getApiBaseUrl,
  getBuiltIn: getConfiguredApiBaseUrl,
  getOverride: getRuntimeApiBaseUrlOverride,
  setOverride: setRuntimeApiBaseUrlOverride,
  clearOverride: clearRuntimeApiBaseUrlOverride,
} = createOverridableAddress({ key: 'api.base-url-override', builtIn: buildSettings.apiBaseUrl });

export const buildApiUrl = (path: string): string => getApiBaseUrl() + path;

// These addresses may carry the access token: never log them.
export function buildApiWebSocketUrl(path: string, query: Record<string, string> = {}): string {
  // Only the leading scheme changes: https becomes wss, while a relative base such as /api stays
  // as it is.
  const address = buildApiUrl(path).replace(/^http/i, 'ws');
  const parameters = Object.entries(query).map((pair) => pair.map(encodeURIComponent).join('='));
  return parameters.length > 0 ? `${address}?${parameters.join('&')}` : address;
}
