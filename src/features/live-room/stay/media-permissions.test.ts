/*
 * Checks how permission requests are shared, queued and abandoned, with the platform's permission
 * and app-state modules replaced by mocks. The tests move the app in and out of the foreground
 * through setActivity, which also calls the listeners, and faked timers cover the wait. By default
 * the microphone gets granted and the camera blocked.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { DeviceKind } from '@/platform/media';
import { requestTencentMediaPermissions } from './media-permissions';

/**
 * Vitest lifts vi.mock above the imports, so what the factories use has to be created in
 * vi.hoisted.
 */
const { permissions, app } = vi.hoisted(() => ({
  permissions: { getMediaPermission: vi.fn(), requestMediaPermission: vi.fn() },
  app: { activity: 'active', listeners: new Set<() => void>() },
}));
vi.mock('@/platform/media/permissions', () => permissions);
vi.mock('@/platform/app-state', () => ({
  getAppActivity: () => app.activity,
  subscribeAppActivity(listener: () => void) {
    app.listeners.add(listener);
    return () => void app.listeners.delete(listener);
  },
}));

function setActivity(activity: string) {
  app.activity = activity;
  for (const listener of app.listeners) listener();
}

const isThere = () => true;

beforeEach(() => {
  vi.useFakeTimers();
  // The reset also drops implementations, so the defaults are set after it.
  vi.resetAllMocks();
  app.activity = 'active';
  permissions.getMediaPermission.mockResolvedValue('denied');
  permissions.requestMediaPermission.mockImplementation(async (kind: DeviceKind) =>
    kind === 'microphone' ? 'granted' : 'blocked',
  );
});

test('asks once for all who want the same device, and answers each for what they need', async () => {
  let isFirstThere = true;
  const answers = Promise.all([
    requestTencentMediaPermissions(false, () => isFirstThere),
    requestTencentMediaPermissions(false, isThere),
    requestTencentMediaPermissions(true, isThere),
  ]);
  // All three calls have registered by now, so the first caller shares the granted answer and
  // still gets false.
  isFirstThere = false;
  expect(await answers).toEqual([false, true, false]);
  expect(permissions.requestMediaPermission.mock.calls).toEqual([['microphone'], ['camera']]);
});

test("waits for the app to come back from the system's dialog, but not for one that was left", async () => {
  permissions.requestMediaPermission.mockImplementation(async () => {
    setActivity('inactive');
    return 'granted';
  });
  const back = requestTencentMediaPermissions(false, isThere);
  await vi.advanceTimersByTimeAsync(1000);
  setActivity('active');
  expect(await back).toBe(true);

  const away = requestTencentMediaPermissions(false, isThere);
  // Five seconds is the full absence allowed, after which the granted permission no longer counts.
  await vi.advanceTimersByTimeAsync(5000);
  expect(await away).toBe(false);
  setActivity('background');
  permissions.getMediaPermission.mockClear();
  expect(await requestTencentMediaPermissions(false, isThere)).toBe(false);
  expect(permissions.getMediaPermission).not.toHaveBeenCalled();
});
