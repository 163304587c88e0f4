import { buildSettings } from '@/core/build-settings';

const ACCESS_TIME = 5 * 60_000;

let expiresAt = 0;

// Without a pass phrase in the build settings, no text opens the server address screen.
export const isApiBaseUrlDebugPassphrase = (text: string): boolean =>
  buildSettings.debugPassphrase !== null && text.trim() === buildSettings.debugPassphrase;

export function grantApiBaseUrlDebugAccess(now = Date.now()): void {
  expiresAt = now + ACCESS_TIME;
}

export const canAccessApiBaseUrlDebug = (now = Date.now()): boolean => now < expiresAt;
