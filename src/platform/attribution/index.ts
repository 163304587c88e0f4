/*
 * Turns each attribution call into a telemetry record under "attribution", with the method's name
 * in `call` and its arguments beside it.
 */
import { recordTelemetry } from '../telemetry-recorder';

export interface AttributionEvent {
  eventToken: string;
  callbackId?: string;
  deduplicationId?: string;
}

interface EventAnswer {
  eventToken: string;
  callbackId: string;
  timestamp: string;
}

export interface AttributionCallbacks {
  onSessionSuccess?: (session: { timestamp: string }) => void;
  onSessionFailure?: (session: { timestamp: string; willRetry: boolean }) => void;
  onSuccess?: (event: EventAnswer) => void;
  onFailure?: (event: EventAnswer & { willRetry: boolean }) => void;
}

export interface AttributionConfig extends AttributionCallbacks {
  appToken: string;
  environment: 'production' | 'sandbox';
  logLevel: 'info' | 'verbose';
}

// No attribution SDK is linked into the app. A release that has one calls it here.
export const attribution = {
  // Picks out the three plain settings, so the callbacks in the config don't enter the record.
  initialize({ appToken, environment, logLevel }: AttributionConfig): void {
    recordTelemetry('attribution', { call: 'initialize', appToken, environment, logLevel });
  },
  setEnabled(isEnabled: boolean): void {
    recordTelemetry('attribution', { call: 'setEnabled', isEnabled });
  },
  trackEvent(event: AttributionEvent): void {
    // The event's fields lie flat beside `call`: an event with the token "abc" and no ids is
    // recorded as `{ call: 'trackEvent', eventToken: 'abc' }`.
    recordTelemetry('attribution', { call: 'trackEvent', ...event });
  },
};
