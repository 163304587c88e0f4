/*
 * Turns the running update's details into label and value pairs of plain text for the debug page.
 */
import { appUpdates } from '@/platform/app-updates';
import { getSettingsVersionValue } from '../settings/settings-version';

/**
 * False becomes "false" and 0 becomes "0", both non-empty strings, so only null, undefined and
 * blank text end as "unknown".
 */
export function normalizeDebugValue(value: Date | boolean | number | string | null | undefined): string {
  if (value instanceof Date) return value.toISOString();
  return String(value ?? '').trim() || 'unknown';
}

function describeId(updateId: string | null): string {
  const id = normalizeDebugValue(updateId);
  // Puts the first eight characters before the full ID, as in "0b7c9a52 | 0b7c9a52-6f31-…". A
  // missing ID stays a single "unknown".
  return updateId?.trim() ? `${id.slice(0, 8)} | ${id}` : id;
}

export const getUpdateFacts = (update = appUpdates.running): [label: string, value: string][] => [
  ['App version', getSettingsVersionValue()],
  ['Runtime version', normalizeDebugValue(update.runtimeVersion)],
  ['Channel', normalizeDebugValue(update.channel)],
  ['Update ID', describeId(update.updateId)],
  ['Embedded launch', normalizeDebugValue(update.isEmbeddedLaunch)],
  ['Updates enabled', normalizeDebugValue(update.isEnabled)],
  ['Emergency launch', normalizeDebugValue(update.isEmergencyLaunch)],
  ['Emergency reason', normalizeDebugValue(update.emergencyLaunchReason)],
  ['Created at', normalizeDebugValue(update.createdAt)],
  ['Check automatically', normalizeDebugValue(update.checkAutomatically)],
  ['Launch duration', update.launchDuration === null ? 'unknown' : `${update.launchDuration}ms`],
];
