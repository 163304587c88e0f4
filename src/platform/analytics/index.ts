import { recordTelemetry } from '../telemetry-recorder';

export type AnalyticsValue = string | number;

// No analytics SDK is linked into the app. A release that has one calls it here.
export const analytics = {
  async enableCollection(): Promise<void> {
    recordTelemetry('analytics', { call: 'enableCollection' });
  },
  async logEvent(name: string, params: Record<string, AnalyticsValue>): Promise<void> {
    recordTelemetry('analytics', { call: 'logEvent', name, params });
  },
  async setUserId(userId: string | null): Promise<void> {
    recordTelemetry('analytics', { call: 'setUserId', userId });
  },
};
