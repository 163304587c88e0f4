/*
 * Turns the push plugin's callbacks into promises with a time limit, so that a plugin that never
 * answers can't block the binding queue for good.
 */
import { withTimeout } from '@/core/time/with-timeout';
import type { ImPush } from '@/platform/push/types';

/**
 * The timeout ends the wait, not the plugin's own work: a callback that comes later finds its
 * promise abandoned.
 */
function awaitCallback<Value = void>(
  timeoutMs: number,
  call: (resolve: (value: Value) => void, reject: (error: Error) => void) => void,
): Promise<Value> {
  return withTimeout(new Promise<Value>(call), timeoutMs, 'TIMPush callback timed out');
}

export const registerPlugin = (plugin: ImPush, config: { sdkAppId: number; appKey: string }) =>
  awaitCallback(15_000, (resolve, reject) =>
    plugin.registerPush(config.sdkAppId, config.appKey, resolve, (code, message) =>
      reject(new Error(`TIMPush registration failed: ${code} ${message}`)),
    ),
  );

/**
 * Passes no failure callback, so a silent plugin shows up only as the timeout after 8 seconds.
 */
export const readRegistrationId = (plugin: ImPush) =>
  awaitCallback<string>(8000, (resolve) => plugin.getRegistrationID(resolve));

export const unregisterPlugin = (plugin: ImPush) =>
  awaitCallback(2000, (resolve, reject) =>
    plugin.unRegisterPush(resolve, (code, message) =>
      reject(new Error(`TIMPush unregister failed: ${code} ${message}`)),
    ),
  );
