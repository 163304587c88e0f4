/*
 * Describes what the tracking runtime needs from outside, so that its clock, ids, storage and SDK
 * calls can be exchanged, and builds the function that reports its stages.
 */
import type { AdjustFeatureEvent } from './event-tokens';
import type { AdjustSubmission, AdjustSubmissionIds } from './google-play-events';
import type { AdjustSdkOptions } from './sdk';
import type { AdjustTrackingStore } from './tracking-store';

interface AdjustDiagnostic {
  stage: string;
  timestamp: string;
  [field: string]: unknown;
}

/**
 * The answers come at once, without promises: the ledger marks an event by the value that a send
 * returns.
 */
export interface AdjustTransport {
  isGooglePlay(): boolean;
  initialize(options: AdjustSdkOptions): boolean;
  setEnabled(isEnabled: boolean): boolean;
  viewed(event: AdjustSubmissionIds & { eventName: AdjustFeatureEvent }): AdjustSubmission;
  activation(ids: AdjustSubmissionIds): AdjustSubmission;
  profile(ids: AdjustSubmissionIds): AdjustSubmission;
  registration(event: AdjustSubmissionIds & { nonUnique: boolean }): AdjustSubmission;
  questionCompleted(ids: AdjustSubmissionIds): AdjustSubmission;
}

export interface AdjustRuntimeSetup {
  store: AdjustTrackingStore;
  transport: AdjustTransport;
  storage: { get(key: string): string | null; set(key: string, value: string): void };
  now(): number;
  generateId(): string;
  onDiagnostic(diagnostic: AdjustDiagnostic): void;
}

export type ReportStage = (stage: string, fields?: Record<string, unknown>) => void;

export const createReport =
  ({ now, onDiagnostic }: Pick<AdjustRuntimeSetup, 'now' | 'onDiagnostic'>): ReportStage =>
  (stage, fields) => {
    try {
      // The timestamp comes after the fields, so a field of that name can't replace it. A receiver
      // that throws doesn't disturb the tracking.
      onDiagnostic({ stage, ...fields, timestamp: new Date(now()).toISOString() });
    } catch {}
  };
