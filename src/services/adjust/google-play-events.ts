/*
 * Sends an event to the attribution SDK and answers with a status, even when the SDK throws. The
 * exported functions differ in the token they look up; submit then checks the build, the settings
 * and the token in that order, so the first obstacle gives the reason.
 */
import { attribution } from '@/platform/attribution';
import { type AdjustFeatureEvent, getAdjustEventToken } from './event-tokens';
import { isAdjustConfigured, isAdjustGooglePlayApp } from './sdk';

export interface AdjustSubmissionIds {
  callbackId: string;
  deduplicationId: string;
}

/**
 * The tracking runtime counts submitted alone as taken; after the other two the event keeps
 * waiting.
 */
export type AdjustSubmission =
  | { status: 'submitted'; callbackId: string }
  | { status: 'disabled'; reason: 'not-gp' | 'not-configured' }
  | { status: 'failed'; reason: 'sdk-call-failed' };

// The events of the Google Play build, which the tracking runtime alone sends.
export const trackAdjustFeatureViewed = ({
  eventName,
  ...ids
}: AdjustSubmissionIds & { eventName: AdjustFeatureEvent }) => submit(getAdjustEventToken(eventName), ids);

export const trackAdjustAiQuestionCompleted = (ids: AdjustSubmissionIds) =>
  submit(getAdjustEventToken('firstAiQuestionAsked'), ids);

export const trackAdjustGooglePlayActivation = (ids: AdjustSubmissionIds) =>
  submit(getAdjustEventToken('appActivated'), ids);

export const trackAdjustGooglePlayProfileSubmission = (ids: AdjustSubmissionIds) =>
  submit(getAdjustEventToken('registrationProfileEntrySubmitted'), ids);

export const trackAdjustGooglePlayRegistration = ({
  nonUnique,
  ...ids
}: AdjustSubmissionIds & { nonUnique: boolean }) =>
  submit(getAdjustEventToken(nonUnique ? 'registrationCompletedNonUnique' : 'registrationCompleted'), ids);

function submit(
  eventToken: string | null,
  { callbackId, deduplicationId }: AdjustSubmissionIds,
): AdjustSubmission {
  if (!isAdjustGooglePlayApp()) return { status: 'disabled', reason: 'not-gp' };
  // A missing token for this one event gives the same reason as a switch that is off.
  if (!isAdjustConfigured() || !eventToken) return { status: 'disabled', reason: 'not-configured' };
  try {
    // Submitted means that this call returned without a throw, not that the event has arrived.
    attribution.trackEvent({ eventToken, callbackId, deduplicationId });
    return { status: 'submitted', callbackId };
  } catch {
    return { status: 'failed', reason: 'sdk-call-failed' };
  }
}
