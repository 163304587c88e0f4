/*
 * Checks that news about stale readings survives a restart and is delivered once.
 */
import { expect, test, vi } from 'vitest';
import * as device from '@/platform/key-value-store';

/**
 * Loads the module afresh, so its listener is gone, while the mocked storage stays the same.
 */
function restart() {
  vi.resetModules();
  vi.doMock('@/platform/key-value-store', () => device);
  return import('./readings');
}

test('tells of a saved profile once, also after a restart that came before anybody listened', async () => {
  const told: string[] = [];
  (await restart()).forgetReadings('mother');
  (await restart()).forgetReadingsOfSavedProfiles((id) => told.push(id));
  (await restart()).forgetReadingsOfSavedProfiles((id) => told.push(id));
  expect(told).toEqual(['mother']);
});
