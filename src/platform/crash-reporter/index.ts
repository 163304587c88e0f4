/*
 * Hands the calls of a crash reporter to the telemetry recorder, all under one channel name. Each
 * record carries the call's own name next to its arguments, so that the different kinds can be
 * told apart in the one stream. Nothing is kept here between calls, and none of them checks that
 * start has run.
 */
import { recordTelemetry } from '../telemetry-recorder';

export interface CrashReporterOptions {
  dsn: string;
  environment: string;
  release?: string;
  dist?: string;
  tracesSampleRate: number;
  tags: Record<string, string>;
}

export interface Breadcrumb {
  category: string;
  message: string;
  level: 'info' | 'error';
  data: Record<string, unknown>;
}

export interface ExceptionDetails {
  tags: Record<string, string>;
  extra: Record<string, unknown>;
}

export interface CrashReporterEvent extends ExceptionDetails {
  message: string;
  level: 'info';
  contexts: Record<string, Record<string, unknown>>;
}

// No crash reporting SDK is linked into the app. A release that has one calls it here.
export const crashReporter = {
  start(options: CrashReporterOptions): void {
    recordTelemetry('crashReports', { call: 'start', ...options });
  },
  setTag(name: string, value: string): void {
    recordTelemetry('crashReports', { call: 'setTag', name, value });
  },
  setContext(name: string, context: Record<string, unknown>): void {
    recordTelemetry('crashReports', { call: 'setContext', name, context });
  },
  addBreadcrumb(breadcrumb: Breadcrumb): void {
    recordTelemetry('crashReports', { call: 'addBreadcrumb', ...breadcrumb });
  },
  captureEvent(event: CrashReporterEvent): void {
    recordTelemetry('crashReports', { call: 'captureEvent', ...event });
  },
  captureException(error: Error, details: ExceptionDetails): void {
    // Name and message are copied one by one, because spreading an Error would leave both out:
    // neither is normally an enumerable property of its own.
    recordTelemetry('crashReports', {
      call: 'captureException',
      name: error.name,
      message: error.message,
      ...details,
    });
  },
};
