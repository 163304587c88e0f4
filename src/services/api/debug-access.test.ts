import { beforeEach, expect, it, vi } from 'vitest';

beforeEach(() => {
  vi.resetModules();
  vi.unstubAllEnvs();
});

it('opens for five minutes with the pass phrase of the build', async () => {
  vi.stubEnv('EXPO_PUBLIC_DEBUG_PASSPHRASE', 'mirth');
  const gate = await import('./debug-access');
  expect(gate.isApiBaseUrlDebugPassphrase(' mirth ')).toBe(true);
  expect(gate.isApiBaseUrlDebugPassphrase('Mirth')).toBe(false);
  expect(gate.canAccessApiBaseUrlDebug()).toBe(false);
  gate.grantApiBaseUrlDebugAccess(1000);
  expect(gate.canAccessApiBaseUrlDebug(1000 + 299_999)).toBe(true);
  expect(gate.canAccessApiBaseUrlDebug(1000 + 300_000)).toBe(false);
});

it.each([undefined, ' '])('stays shut in a build whose pass phrase is %j', async (setting) => {
  vi.stubEnv('EXPO_PUBLIC_DEBUG_PASSPHRASE', setting);
  const gate = await import('./debug-access');
  expect(gate.isApiBaseUrlDebugPassphrase('')).toBe(false);
});
