import { recordTelemetry } from '../telemetry-recorder';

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

// No crash reporting SDK is linked into the app. A release that has one calls it here.
export const crashReporter = {
  addBreadcrumb(breadcrumb: Breadcrumb): void {
    recordTelemetry('crashReports', { call: 'addBreadcrumb', ...breadcrumb });
  },
  captureException(error: Error, details: ExceptionDetails): void {
    recordTelemetry('crashReports', {
      call: 'captureException',
      name: error.name,
      message: error.message,
      ...details,
    });
  },
};
