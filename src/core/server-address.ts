import { keyValueStore } from '@/platform/key-value-store';
import { buildSettings, resolveServerAddress } from './build-settings';

const OVERRIDE_KEY = 'api.base-url-override';

const withoutTrailingSlashes = (address: string) => address.trim().replace(/\/+$/, '');

export const getRuntimeApiBaseUrlOverride = (): string | null => keyValueStore.get(OVERRIDE_KEY);

// Answers the address as it is now in force.
export function setRuntimeApiBaseUrlOverride(address: string): string {
  const override = withoutTrailingSlashes(address);
  keyValueStore.set(OVERRIDE_KEY, override);
  return override;
}

export const clearRuntimeApiBaseUrlOverride = (): void => keyValueStore.remove(OVERRIDE_KEY);

export const getApiBaseUrl = (): string =>
  getRuntimeApiBaseUrlOverride() ?? withoutTrailingSlashes(resolveServerAddress(buildSettings.apiBaseUrl));

export const buildApiUrl = (path: string): string => getApiBaseUrl() + path;

// These addresses may carry the access token: never log them.
export function buildApiWebSocketUrl(path: string, query: Record<string, string> = {}): string {
  const address = buildApiUrl(path).replace(/^http/i, 'ws');
  const parameters = Object.entries(query).map((pair) => pair.map(encodeURIComponent).join('='));
  return parameters.length > 0 ? `${address}?${parameters.join('&')}` : address;
}
