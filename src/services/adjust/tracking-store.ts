import { create } from 'zustand';

export interface AdjustTrackingFields {
  // One visit to the app, as attribution counts it.
  sessionId: string | null;
  ownerUserId: string | null;
  hydrated: boolean;
  consent: boolean;
  foreground: boolean;
  uiReady: boolean;
  sdkInitSubmitted: boolean;
  // The last state that the SDK accepted.
  sdkEnabledSubmitted: boolean | null;
}

export interface AdjustTrackingState extends AdjustTrackingFields {
  // Rises with every change of another field.
  epoch: number;
}

export const createAdjustTrackingStore = () =>
  create<AdjustTrackingState>(() => ({
    sessionId: null,
    ownerUserId: null,
    hydrated: false,
    consent: false,
    foreground: false,
    uiReady: false,
    sdkInitSubmitted: false,
    sdkEnabledSubmitted: null,
    epoch: 0,
  }));

export type AdjustTrackingStore = ReturnType<typeof createAdjustTrackingStore>;

export function writeTracking(store: AdjustTrackingStore, fields: Partial<AdjustTrackingFields>) {
  store.setState(({ epoch }) => ({ ...fields, epoch: epoch + 1 }));
}

export const adjustTrackingStore = createAdjustTrackingStore();
