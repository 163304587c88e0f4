/*
 * Builds the app's gift reports from the device's store, the login and the server calls, and
 * starts them as soon as the module is loaded. From then on they are woken when the app's activity
 * changes and when the access token becomes a different one, since tasks that had to wait may be
 * able to go on.
 */
import { getApiBaseUrl } from '@/core/addresses/server-address';
import { isAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { subscribeAppActivity } from '@/platform/app-state';
import { keyValueStore } from '@/platform/key-value-store';
import { withWindowLock } from '@/platform/window-lock';
import { getUserId, useAuthStore } from '@/store/auth.store';
import { createGiftReports } from './create-gift-reports';
import { getTencentGiftOrderByIdempotency, reportTencentGiftProviderResult } from './orders';
import { createReportTasks, type ReportScope } from './report-tasks';

const diagnosed = new Set<string>();

/**
 * Warns once per key and code in a run, however often a retry meets the same trouble. The log gets
 * the code without the key.
 */
function diagnose(key: string, code: string) {
  const name = `${key} ${code}`;
  if (diagnosed.has(name)) return;
  diagnosed.add(name);
  console.warn('[TencentGiftRecovery]', code);
}

export function getReportScope(): ReportScope | null {
  const accountId = getUserId();
  return accountId ? { accountId, apiBaseUrl: getApiBaseUrl() } : null;
}

const getToken = () => useAuthStore.getState().authSession?.accessToken;

export const giftReports = createGiftReports({
  clock: systemClock,
  tasks: createReportTasks(keyValueStore, diagnose),
  diagnose,
  getScope: getReportScope,
  getToken,
  isAppActive,
  inTurn: (work) => withWindowLock('gift-reports', work),
  report: reportTencentGiftProviderResult,
  query: getTencentGiftOrderByIdempotency,
  onSettled: () => void refreshBillingSnapshot().catch(() => {}),
});

// For the whole run of the app.
giftReports.wake();
subscribeAppActivity(giftReports.wake);
let lastToken = getToken();
useAuthStore.subscribe(() => {
  // The auth store also changes for other reasons, and those must not wake the reports.
  if (lastToken === getToken()) return;
  lastToken = getToken();
  giftReports.wake();
});
