import { appInfo } from '@/platform/app-info';

export function getIosMajorVersion(version: string | number = appInfo.osVersion): number | null {
  const major = typeof version === 'number' ? Math.trunc(version) : Number.parseInt(version, 10);
  return Number.isFinite(major) ? major : null;
}

export const isIos26OrNewer = (version?: string | number): boolean =>
  (getIosMajorVersion(version) ?? 0) >= 26;
