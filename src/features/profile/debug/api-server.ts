/*
 * Switches the API server: leaves the present one if the origin changes, stores or clears the
 * override, then points the API client at the result.
 */
import { leaveServer } from '@/features/auth/public/sign-out';
import {
  clearRuntimeApiBaseUrlOverride,
  getApiBaseUrl,
  getConfiguredApiBaseUrl,
  setApiClientBaseUrl,
  setRuntimeApiBaseUrlOverride,
} from '@/services/api';

export async function saveApiServer(address: string): Promise<string> {
  // Must come before the override, since it compares with the address still in force. If leaving
  // fails, nothing is switched.
  await leaveForServerAt(address);
  return use(setRuntimeApiBaseUrlOverride(address));
}

export async function resetApiServer(): Promise<string> {
  await leaveForServerAt(getConfiguredApiBaseUrl());
  clearRuntimeApiBaseUrlOverride();
  return use(getApiBaseUrl());
}

// Another path on the same server keeps the session.
async function leaveForServerAt(address: string) {
  if (new URL(address).origin !== new URL(getApiBaseUrl()).origin) await leaveServer();
}

function use(address: string): string {
  setApiClientBaseUrl(address);
  return address;
}
