import type { AppActivity } from '@/platform/app-state';
import type { AdjustFeatureEvent } from './event-tokens';
import type { AdjustSubmission, AdjustSubmissionIds } from './google-play-events';
import type { AdjustSdkOptions } from './sdk';
import { createSubmissionLedger } from './submission-ledger';
import type { AdjustTrackingFields, AdjustTrackingStore } from './tracking-store';

const SESSION_RENEWAL = 30 * 60_000;
const ACTIVATION_KEY = 'adjust.gp.activation.v1';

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

interface AdjustDiagnostic {
  stage: string;
  timestamp: string;
  [field: string]: unknown;
}

interface AdjustTransport {
  isGooglePlay(): boolean;
  initialize(options: AdjustSdkOptions): boolean;
  setEnabled(isEnabled: boolean): boolean;
  viewed(event: AdjustSubmissionIds & { eventName: AdjustFeatureEvent }): AdjustSubmission;
  activation(ids: AdjustSubmissionIds): AdjustSubmission;
  profile(ids: AdjustSubmissionIds): AdjustSubmission;
  registration(event: AdjustSubmissionIds & { nonUnique: boolean }): AdjustSubmission;
  questionCompleted(ids: AdjustSubmissionIds): AdjustSubmission;
}

interface AdjustRuntimeSetup {
  store: AdjustTrackingStore;
  transport: AdjustTransport;
  storage: { get(key: string): string | null; set(key: string, value: string): void };
  now(): number;
  generateId(): string;
  onDiagnostic(diagnostic: AdjustDiagnostic): void;
}

// Starts, enables and disables the attribution SDK as the user's consent comes and goes, and sends
// events only while the app is really on screen for a consenting user.
export function createAdjustSessionRuntime({
  store,
  transport,
  storage,
  now,
  generateId,
  onDiagnostic,
}: AdjustRuntimeSetup) {
  const features = createSubmissionLedger<AdjustFeatureEvent>();
  const registrations = createSubmissionLedger<'unique' | 'nonUnique'>();
  const profiles = createSubmissionLedger<string>();
  const questions = createSubmissionLedger<string>();

  let snapshotCount = 0;
  let startAttemptedAt = -1;
  let enableAttemptedAt = -1;
  let blockingReason: string | null = null;
  let backgroundSince: number | null = null;
  let isActivationDone = false;
  let isControllingSdk = false;

  function report(stage: string, fields: Record<string, unknown> = {}) {
    try {
      onDiagnostic({ stage, ...fields, timestamp: new Date(now()).toISOString() });
    } catch {}
  }

  function write(fields: Partial<AdjustTrackingFields>) {
    store.setState(({ epoch }) => ({ ...fields, epoch: epoch + 1 }));
  }

  function startSession(): string {
    features.clear();
    return generateId();
  }

  function syncSnapshot({ appState, ...snapshot }: AdjustSnapshot): void {
    const held = store.getState();
    const isOwnerChanged = held.ownerUserId !== snapshot.ownerUserId;
    const isConsentLost = held.consent && !snapshot.consent;
    if (isOwnerChanged || isConsentLost || !snapshot.hydrated) {
      for (const ledger of [registrations, profiles, questions]) ledger.clear();
    }

    let { sessionId } = held;
    if (isOwnerChanged || (sessionId === null && snapshot.hydrated)) sessionId = startSession();

    const foreground = appState === 'active';
    if (appState === 'background') backgroundSince ??= now();
    if (foreground && backgroundSince !== null) {
      if (now() - backgroundSince >= SESSION_RENEWAL) sessionId = startSession();
      backgroundSince = null;
    }

    const next = { ...snapshot, foreground, sessionId };
    if ((Object.keys(next) as (keyof typeof next)[]).some((field) => next[field] !== held[field])) {
      snapshotCount += 1;
      write(next);
    }
    controlSdk();
  }

  // A sync can arrive while the SDK is being called: the running pass sees the change and goes round again.
  function controlSdk() {
    if (isControllingSdk) return;
    isControllingSdk = true;
    let seen: number;
    do {
      seen = snapshotCount;
      bringSdkInLine(seen);
    } while (transport.isGooglePlay() && seen !== snapshotCount);
    isControllingSdk = false;
    flushBusinessEvents();
  }

  function bringSdkInLine(snapshot: number) {
    const { hydrated, consent, ownerUserId, foreground, sdkInitSubmitted } = store.getState();
    const isAuthorized = hydrated && consent && ownerUserId !== null;
    const reason = getBlockingReason({ hydrated, isAuthorized, foreground });
    if (reason !== blockingReason) {
      blockingReason = reason;
      if (reason) report('gate_blocked', { reason });
    }
    if (!transport.isGooglePlay()) return;

    if (!sdkInitSubmitted && !reason && startAttemptedAt !== snapshot) {
      startAttemptedAt = snapshot;
      startSdk();
    }
    if (snapshot !== snapshotCount) return;

    const { sdkInitSubmitted: isStarted, sdkEnabledSubmitted } = store.getState();
    const isWanted = isAuthorized ? foreground || null : false;
    if (
      isStarted &&
      isWanted !== null &&
      isWanted !== sdkEnabledSubmitted &&
      enableAttemptedAt !== snapshot
    ) {
      enableAttemptedAt = snapshot;
      const isAccepted = transport.setEnabled(isWanted);
      if (isAccepted) write({ sdkEnabledSubmitted: isWanted });
      report(isAccepted ? (isWanted ? 'enable_submitted' : 'disable_submitted') : 'state_change_failed');
    }
  }

  function getBlockingReason(gates: { hydrated: boolean; isAuthorized: boolean; foreground: boolean }) {
    if (!transport.isGooglePlay()) return 'not-gp';
    if (!gates.hydrated) return 'not-hydrated';
    if (!gates.isAuthorized) return 'not-authorized';
    return gates.foreground ? null : 'not-foreground';
  }

  function startSdk() {
    let isFailureReported = false;
    const isStarted = transport.initialize({
      onInitializationFailure: (reason) => {
        isFailureReported = true;
        report('init_failed', { reason });
      },
      onSuccess: ({ eventToken, callbackId }) =>
        report('callback_success', { eventName: eventToken, callbackId }),
      onFailure: ({ eventToken, callbackId, willRetry }) =>
        report('callback_failure', { eventName: eventToken, callbackId, willRetry }),
      onSessionSuccess: ({ timestamp }) => report('session_success', { serverTimestamp: timestamp }),
      onSessionFailure: ({ timestamp, willRetry }) =>
        report('session_failure', { serverTimestamp: timestamp, willRetry }),
    });
    if (isStarted) write({ sdkInitSubmitted: true });
    if (isStarted) report('init_submitted');
    else if (!isFailureReported) report('init_failed');
  }

  function canSend(): boolean {
    const state = store.getState();
    return (
      !isControllingSdk &&
      transport.isGooglePlay() &&
      state.hydrated &&
      state.consent &&
      state.ownerUserId !== null &&
      state.foreground &&
      state.uiReady &&
      state.sdkInitSubmitted &&
      state.sdkEnabledSubmitted === true
    );
  }

  function submit(
    eventName: string,
    { callbackId }: AdjustSubmissionIds,
    call: () => AdjustSubmission,
    screenKey?: string,
  ): boolean {
    let isTaken = false;
    try {
      isTaken = call().status === 'submitted';
    } catch {}
    report(isTaken ? 'sdk_submitted' : 'sdk_failed', { eventName, callbackId, screenKey });
    return isTaken;
  }

  function trackFeature({ eventName, screenKey, ready, visible }: AdjustFeatureView): void {
    const { sessionId } = store.getState();
    if (!ready || !visible || !canSend()) return;
    features.add(eventName, () => ({
      callbackId: generateId(),
      deduplicationId: `${sessionId}:${eventName}`,
    }));
    features.submitOne(eventName, (ids) =>
      submit(eventName, ids, () => transport.viewed({ eventName, ...ids }), screenKey),
    );
  }

  function isOwner(ownerUserId: string): boolean {
    const state = store.getState();
    return transport.isGooglePlay() && state.hydrated && state.consent && state.ownerUserId === ownerUserId;
  }

  function flushBusinessEvents() {
    if (!canSend()) return;
    flushActivation();
    registrations.submitAll(canSend, (kind, ids) => {
      const nonUnique = kind === 'nonUnique';
      const eventName = nonUnique ? 'registrationCompletedNonUnique' : 'registrationCompleted';
      return submit(eventName, ids, () => transport.registration({ nonUnique, ...ids }));
    });
    profiles.submitAll(canSend, (_, ids) =>
      submit('registrationProfileEntrySubmitted', ids, () => transport.profile(ids)),
    );
    questions.submitAll(canSend, (_, ids) =>
      submit('first_ai_question_asked', ids, () => transport.questionCompleted(ids), 'ai-talk'),
    );
  }

  // Once for each installation: the id is stored before the first attempt, so a retry can't count twice.
  function flushActivation() {
    if (isActivationDone) return;
    try {
      const stored = storage.get(ACTIVATION_KEY);
      const record = stored === null ? { id: generateId(), submitted: false } : JSON.parse(stored);
      if (typeof record?.id !== 'string' || typeof record.submitted !== 'boolean') return;
      if (!record.submitted) storage.set(ACTIVATION_KEY, JSON.stringify(record));
      isActivationDone = true;
      if (record.submitted) return;
      const id = `activation:${record.id}`;
      const ids = { callbackId: id, deduplicationId: id };
      isActivationDone = submit('appActivated', ids, () => transport.activation(ids));
      if (isActivationDone) storage.set(ACTIVATION_KEY, JSON.stringify({ ...record, submitted: true }));
    } catch {}
  }

  return {
    syncSnapshot,

    setUiReady(uiReady: boolean): void {
      const { hydrated, ownerUserId, consent, foreground } = store.getState();
      const appState = foreground ? 'active' : 'inactive';
      syncSnapshot({ hydrated, ownerUserId, consent, appState, uiReady });
    },

    trackFeature,

    confirmProfile({ ownerUserId, operationId }: { ownerUserId: string; operationId: string }): void {
      if (!isOwner(ownerUserId)) return;
      profiles.add(operationId, () => ({
        callbackId: generateId(),
        deduplicationId: `profile:${operationId}`,
      }));
      flushBusinessEvents();
    },

    confirmRegistration({ ownerUserId }: { ownerUserId: string }): void {
      if (!isOwner(ownerUserId)) return;
      for (const kind of ['unique', 'nonUnique'] as const) {
        registrations.add(kind, () => {
          const callbackId = generateId();
          return { callbackId, deduplicationId: `registration:${callbackId}` };
        });
      }
      flushBusinessEvents();
    },

    confirmAiQuestion({ ownerUserId, sid }: { ownerUserId: string; sid: string }): void {
      if (!isOwner(ownerUserId) || !sid.trim()) return;
      questions.add(sid, () => ({ callbackId: generateId(), deduplicationId: `ai-question:${sid}` }));
      flushBusinessEvents();
    },
  };
}
