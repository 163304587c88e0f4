/*
 * Turns snapshots of the user and the app into a session id and a decision whether events may go
 * out. A snapshot passes through syncSnapshot, which compares it with the store, forgets what no
 * longer belongs to the user, renews the session where due, writes the result and flushes what
 * waits if the SDK control agrees. The confirm and track methods read the state that the last sync
 * left, so a caller syncs first.
 */
import type { AppActivity } from '@/platform/app-state';
import { createSdkControl } from './create-sdk-control';
import { createTrackedEvents } from './create-tracked-events';
import type { AdjustFeatureEvent } from './event-tokens';
import { type AdjustRuntimeSetup, createReport } from './runtime-setup';
import { writeTracking } from './tracking-store';

/**
 * Thirty minutes in milliseconds, 1,800,000: a return from the background after at least that long
 * begins a new session.
 */
const SESSION_RENEWAL = 30 * 60_000;

export interface AdjustSnapshot {
  hydrated: boolean;
  ownerUserId: string | null;
  consent: boolean;
  appState: AppActivity;
  uiReady: boolean;
}

export interface AdjustFeatureView {
  eventName: AdjustFeatureEvent;
  screenKey: string;
  ready: boolean;
  visible: boolean;
}

// Follows the user and the app: the attribution SDK runs, and hears of events, only while both allow it.
export function createAdjustSessionRuntime(setup: AdjustRuntimeSetup) {
  const { store, transport, now, generateId } = setup;
  const report = createReport(setup);
  const sdk = createSdkControl({ store, transport, report });
  const events = createTrackedEvents({ ...setup, report, canSend: sdk.canSend });
  let backgroundSince: number | null = null;

  function startSession(): string {
    // Seen features count per session, so a new id has to come with an emptied ledger.
    events.forgetSession();
    return generateId();
  }

  function syncSnapshot({ appState, ...snapshot }: AdjustSnapshot): void {
    const held = store.getState();
    const isOwnerChanged = held.ownerUserId !== snapshot.ownerUserId;
    const isConsentLost = held.consent && !snapshot.consent;
    if (isOwnerChanged || isConsentLost || !snapshot.hydrated) events.forgetOwner();

    let { sessionId } = held;
    if (isOwnerChanged || (sessionId === null && snapshot.hydrated)) sessionId = startSession();

    const foreground = appState === 'active';
    // Repeated background snapshots keep the first time, and an inactive one neither starts nor
    // ends the count.
    if (appState === 'background') backgroundSince ??= now();
    if (foreground && backgroundSince !== null) {
      if (now() - backgroundSince >= SESSION_RENEWAL) sessionId = startSession();
      backgroundSince = null;
    }

    const next = { ...snapshot, foreground, sessionId };
    // A write raises the epoch, on which the view hook's effect depends, and that effect leads
    // back to a sync. Writing unchanged fields would set the two going in circles.
    if ((Object.keys(next) as (keyof typeof next)[]).some((field) => next[field] !== held[field])) {
      sdk.noticeChange();
      writeTracking(store, next);
    }
    if (sdk.control()) events.flush();
  }

  function isOwner(ownerUserId: string): boolean {
    const state = store.getState();
    return transport.isGooglePlay() && state.hydrated && state.consent && state.ownerUserId === ownerUserId;
  }

  return {
    syncSnapshot,

    setUiReady(uiReady: boolean): void {
      const { hydrated, ownerUserId, consent, foreground } = store.getState();
      // Inactive stands here for whatever isn't active, so this call can't start the background
      // count.
      const appState = foreground ? 'active' : 'inactive';
      syncSnapshot({ hydrated, ownerUserId, consent, appState, uiReady });
    },

    trackFeature({ eventName, screenKey, ready, visible }: AdjustFeatureView): void {
      if (ready && visible) events.view(eventName, screenKey, store.getState().sessionId);
    },

    confirmProfile({ ownerUserId, operationId }: { ownerUserId: string; operationId: string }): void {
      if (isOwner(ownerUserId)) events.addProfile(operationId);
    },

    confirmRegistration({ ownerUserId }: { ownerUserId: string }): void {
      if (isOwner(ownerUserId)) events.addRegistration();
    },

    confirmAiQuestion({ ownerUserId, sid }: { ownerUserId: string; sid: string }): void {
      if (isOwner(ownerUserId) && sid.trim()) events.addQuestion(sid);
    },
  };
}
