import type { AdjustRuntimeSetup, ReportStage } from './runtime-setup';
import { type AdjustTrackingFields, writeTracking } from './tracking-store';

type ControlSetup = Pick<AdjustRuntimeSetup, 'store' | 'transport'> & { report: ReportStage };

// What has been tried since the last change. A failure isn't tried again before the next.
const untried = () => ({ start: false, enable: false });

const isAuthorized = ({ hydrated, consent, ownerUserId }: AdjustTrackingFields) =>
  hydrated && consent && ownerUserId !== null;

// Starts, enables and disables the attribution SDK as the user's consent comes and goes.
export function createSdkControl({ store, transport, report }: ControlSetup) {
  let tried = untried();
  let isControlling = false;
  let blockingReason: string | null = null;

  function findBlockingReason() {
    const state = store.getState();
    if (!transport.isGooglePlay()) return 'not-gp';
    if (!state.hydrated) return 'not-hydrated';
    if (!isAuthorized(state)) return 'not-authorized';
    return state.foreground ? null : 'not-foreground';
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
    if (isStarted) writeTracking(store, { sdkInitSubmitted: true });
    if (isStarted) report('init_submitted');
    else if (!isFailureReported) report('init_failed');
  }

  function switchSdk() {
    const state = store.getState();
    // In the background the SDK stays as it is.
    const isWanted = isAuthorized(state) ? state.foreground || null : false;
    const isDue = state.sdkInitSubmitted && isWanted !== null && isWanted !== state.sdkEnabledSubmitted;
    if (!isDue || tried.enable) return;
    tried.enable = true;
    const isAccepted = transport.setEnabled(isWanted);
    if (isAccepted) writeTracking(store, { sdkEnabledSubmitted: isWanted });
    report(isAccepted ? (isWanted ? 'enable_submitted' : 'disable_submitted') : 'state_change_failed');
  }

  function bringInLine() {
    const current = tried;
    const reason = findBlockingReason();
    if (reason !== blockingReason) {
      blockingReason = reason;
      if (reason) report('gate_blocked', { reason });
    }
    if (!transport.isGooglePlay()) return;
    if (!store.getState().sdkInitSubmitted && !reason && !current.start) {
      current.start = true;
      startSdk();
    }
    if (tried === current) switchSdk();
  }

  return {
    noticeChange() {
      tried = untried();
    },

    // Gives back whether it was done. A running pass sees what has changed meanwhile, and goes round again.
    control(): boolean {
      if (isControlling) return false;
      isControlling = true;
      let seen: typeof tried;
      do {
        seen = tried;
        bringInLine();
      } while (transport.isGooglePlay() && seen !== tried);
      isControlling = false;
      return true;
    },

    // Whether events may go out: the app is on screen, for a user who has agreed.
    canSend(): boolean {
      const state = store.getState();
      return (
        !isControlling &&
        transport.isGooglePlay() &&
        isAuthorized(state) &&
        state.foreground &&
        state.uiReady &&
        state.sdkInitSubmitted &&
        state.sdkEnabledSubmitted === true
      );
    },
  };
}
