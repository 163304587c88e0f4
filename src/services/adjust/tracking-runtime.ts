/*
 * Joins the session runtime to the real SDK calls, key-value storage, clock and auth store. The
 * functions that take an event first sync a fresh snapshot of the signed-in user and the app, and
 * then hand the event over, so the runtime judges it by the present state and not by the last one
 * it heard of.
 */
import { getAppActivity } from '@/platform/app-state';
import { newUuid } from '@/platform/ids';
import { keyValueStore } from '@/platform/key-value-store';
import { hasAcceptedCurrentTerms, useAuthStore } from '@/store/auth.store';
import { type AdjustFeatureView, createAdjustSessionRuntime } from './create-session-runtime';
import {
  trackAdjustAiQuestionCompleted,
  trackAdjustFeatureViewed,
  trackAdjustGooglePlayActivation,
  trackAdjustGooglePlayProfileSubmission,
  trackAdjustGooglePlayRegistration,
} from './google-play-events';
import { initializeAdjustSdk, isAdjustGooglePlayApp, setAdjustSdkEnabled } from './sdk';
import { adjustTrackingStore } from './tracking-store';

/**
 * The ledgers and the start of the background time live in this one closure, while the session
 * fields live in the store.
 */
export const adjustTrackingRuntime = createAdjustSessionRuntime({
  store: adjustTrackingStore,
  transport: {
    isGooglePlay: isAdjustGooglePlayApp,
    initialize: initializeAdjustSdk,
    setEnabled: setAdjustSdkEnabled,
    viewed: trackAdjustFeatureViewed,
    activation: trackAdjustGooglePlayActivation,
    profile: trackAdjustGooglePlayProfileSubmission,
    registration: trackAdjustGooglePlayRegistration,
    questionCompleted: trackAdjustAiQuestionCompleted,
  },
  storage: keyValueStore,
  now: Date.now,
  generateId: newUuid,
  onDiagnostic: (diagnostic) => console.log('[Adjust tracking]', JSON.stringify(diagnostic)),
});

export function syncAdjustTrackingSnapshot(uiReady: boolean): void {
  const state = useAuthStore.getState();
  // A user id counts only while the user is authenticated. Otherwise the owner is null, and the
  // change from an id to null clears what waited for that user.
  adjustTrackingRuntime.syncSnapshot({
    hydrated: state.hasHydrated,
    ownerUserId: (state.isAuthenticated && state.authSession?.user.id) || null,
    consent: hasAcceptedCurrentTerms(state),
    appState: getAppActivity(),
    uiReady,
  });
}

/**
 * Callers of this one don't know the state of the interface, so the last known uiReady is kept.
 */
export const syncAdjustTrackingIdentity = (): void =>
  syncAdjustTrackingSnapshot(adjustTrackingStore.getState().uiReady);

// A view that was seen in an earlier session doesn't count in this one.
export function trackAdjustVisibleFeature(view: AdjustFeatureView, sessionId: string): void {
  syncAdjustTrackingIdentity();
  // The sync just above may have begun a new session, for example after a change of user, so the
  // ids are compared after it and not before.
  if (getAppActivity() !== 'active' || adjustTrackingStore.getState().sessionId !== sessionId) return;
  adjustTrackingRuntime.trackFeature(view);
}

export function trackAdjustConfirmedProfileSubmission(submission: {
  ownerUserId: string;
  operationId: string;
}): void {
  syncAdjustTrackingIdentity();
  adjustTrackingRuntime.confirmProfile(submission);
}

export function trackAdjustConfirmedRegistration(registration: { ownerUserId: string }): void {
  syncAdjustTrackingIdentity();
  adjustTrackingRuntime.confirmRegistration(registration);
}

export function trackAdjustConfirmedAiQuestion(question: { ownerUserId: string; sid: string }): void {
  syncAdjustTrackingIdentity();
  adjustTrackingRuntime.confirmAiQuestion(question);
}
