/*
 * Keeps the latest telemetry records in memory, by channel, unless the build profile starts with
 * "production". The console reads the very arrays that recordTelemetry fills.
 */
import { buildSettings } from '@/core/build-settings';

export type TelemetryChannel = 'analytics' | 'attribution' | 'crashReports';

export interface TelemetryRecord {
  call: string;
  [detail: string]: unknown;
}

const CAPACITY = 500;

const records: Record<TelemetryChannel, TelemetryRecord[]> = {
  analytics: [],
  attribution: [],
  crashReports: [],
};

/**
 * Without a build profile this is true as well.
 */
const isRecording = !buildSettings.buildProfile?.startsWith('production');

// Tests and developers read what was sent from the console: __orlavo.analytics
if (isRecording) Object.assign(globalThis, { __orlavo: records });

export function recordTelemetry(channel: TelemetryChannel, record: TelemetryRecord): void {
  if (!isRecording) return;
  const entries = records[channel];
  entries.push(record);
  // Each call adds one record, so dropping one is enough: the 501st pushes out the oldest.
  if (entries.length > CAPACITY) entries.shift();
}
