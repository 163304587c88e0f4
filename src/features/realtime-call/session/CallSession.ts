/*
 * Runs one voice call by turning a route into an envelope, joining the sound, keeping step with
 * the server and closing the whole down once. State sits in one store, and every change goes
 * through publish(), which also lets the billing watch follow. Server answers come in by
 * applySession(), whether from entering, polling, heartbeats or room entry. Endings by hang-up,
 * server or media meet in endSessionLocally(), whereas close() just lets go of the room. After
 * each wait the code asks isLive again, since an end or a close may have come in between.
 */
import type { RealtimeCallSession } from '@orlavo/shared-types/realtime-call';
import { shallow } from 'zustand/shallow';
import { createStore } from 'zustand/vanilla';
import { getErrorStatus } from '@/core/failure';
import { hasConfirmedVoiceSettlement, toSettlementFromBillingState } from '../billing/billing-state';
import { type BillingWatch, createBillingWatch } from '../billing/create-billing-watch';
import { CallCaptions } from '../captions/CallCaptions';
import { type CaptionSettings, createCaptionSettings } from '../captions/create-caption-settings';
import { createConsultationPhase, type NewcomerContinuation } from '../continuation/consultation-phase';
import type { RealtimeCallSummaryTarget } from '../summary/realtimeCallSummaryRoute';
import { type Call, toErrorMessage } from './call';
import { type CallSound, createCallSound } from './create-call-sound';
import { createPresence, type Presence } from './create-presence';
import { createSessionSync, type SessionSync } from './create-session-sync';
import type { CallDependencies, CallRoute } from './dependencies';
import { type CallEnvelope, obtainEnvelope } from './obtain-envelope';
import {
  type EndSessionOptions,
  findMissedSummary,
  resolvePassiveEndSettlement,
  settleAndRefresh,
} from './settle';
import { type CallFailure, type CallSessionState, INITIAL_CALL_STATE, isToggleableAudioRoute } from './state';

/** One side of one voice call, from `start()` until it has ended or its room is closed. */
export class CallSession implements Call {
  readonly store = createStore<CallSessionState>(() => INITIAL_CALL_STATE);
  readonly captions: CallCaptions;
  /**
   * Set by close() alone. An ended call has this false and is known by its connectionState.
   */
  isClosed = false;

  private readonly consultation: ReturnType<typeof createConsultationPhase>;
  private readonly presence: Presence;
  private readonly sound: CallSound;
  private readonly captionSettings: CaptionSettings;
  private readonly sync: SessionSync;
  private readonly billing: BillingWatch;

  /**
   * Kept from one connection to the next, because a later envelope may come without the invitation
   * that tells the role and the peer.
   */
  private envelope: CallEnvelope | null = null;
  private ending: Promise<void> | null = null;
  /**
   * Filled when joining fails as 'gone' but a summary for that session is found; end() falls back
   * on it.
   */
  private missedSummary: RealtimeCallSummaryTarget | null = null;

  /**
   * The order counts: caption settings and sound take the presence, and sync takes both of them.
   * Until billing is assigned, no part may publish a change, as publish() calls on it.
   */
  constructor(
    private readonly route: CallRoute,
    readonly dependencies: CallDependencies,
  ) {
    this.captions = new CallCaptions(dependencies.clock);
    this.consultation = createConsultationPhase(dependencies.clock, (held) => this.publish(held));
    this.presence = createPresence(this);
    this.billing = createBillingWatch(this);
    this.captionSettings = createCaptionSettings(this, this.presence);
    // The callback looks up sync when it runs, so it may name a field that is assigned after the
    // sound.
    this.sound = createCallSound(
      this,
      this.presence,
      () => void this.sync.sendSessionHeartbeat('rtc_remote_user_left'),
    );
    this.sync = createSessionSync(this, { sound: this.sound, captionSettings: this.captionSettings });
  }

  start(): void {
    void this.connect();
  }

  /** Connects anew after a failure, with fresh credentials. */
  retry = (): void => {
    // The session poll may already be joining again after a failure. The sound is then no longer
    // out, and a second attempt beside it is refused.
    if (this.state.connectionState !== 'error' || !this.sound.isOut) return;
    this.publish({ connectionState: 'connecting', failure: null, errorMessage: null });
    void this.connect();
  };

  /** The room goes without an end: the server's session stays open, to be rejoined. */
  close(): void {
    // Goes before release(), so that waits still pending and media callbacks find the call no
    // longer live while it is taken down.
    this.isClosed = true;
    this.release();
  }

  toggleMute = (): void => {
    // The getter reads the store afresh, so the next line passes on the new value: false becomes
    // true here, and the media get true.
    this.publish({ isMuted: !this.state.isMuted });
    this.dependencies.media.setMuted(this.state.isMuted);
  };

  /**
   * Publishes nothing itself. The new route reaches the state when the media report it through
   * onAudioRouteChanged.
   */
  toggleSpeaker = (): void => {
    const { audioRoute } = this.state;
    if (isToggleableAudioRoute(audioRoute))
      this.dependencies.media.setSpeakerEnabled(audioRoute === 'earpiece');
  };

  setCaptionEnabled = (enabled: boolean): Promise<void> => this.captionSettings.setEnabled(enabled);

  applyNewcomerContinuation = (answer: NewcomerContinuation): void => {
    if (this.isLive) this.consultation.applyContinuation(answer);
  };

  /** Whoever asks after the first gets the same end. */
  endSessionLocally = (notifyBackend: boolean, options: EndSessionOptions = {}): Promise<void> => {
    if (this.isLive) {
      // Ends isLive at once, so a second caller falls to the other branch and is given the promise
      // of the first. After a close() without an end there is none, and the caller gets a resolved
      // one.
      this.publish({ connectionState: 'ending' });
      this.ending = this.end(notifyBackend, options);
    } else {
      this.debug('end_skipped_already_ending', { notify_backend: notifyBackend, reason: options.reason });
    }
    return this.ending ?? Promise.resolve();
  };

  get state() {
    return this.store.getState();
  }

  /** Checked after every wait. */
  get isLive() {
    return !this.isClosed && !this.hasEnd;
  }

  /**
   * 'error' doesn't count as an end: a failed call is still live, so polling goes on and retry()
   * can work.
   */
  private get hasEnd() {
    const { connectionState } = this.state;
    return connectionState === 'ending' || connectionState === 'ended';
  }

  publish(changes: Partial<CallSessionState>) {
    const next = { ...this.state, ...changes };
    // Compares field by field, so publishing the same values again wakes neither subscribers nor
    // billing. A new object with equal contents still counts as a change.
    if (shallow(next, this.state)) return;
    this.store.setState(next);
    this.billing.follow();
  }

  applySession(session: RealtimeCallSession): boolean {
    this.captions.syncCaptionState(session.captions);
    this.consultation.syncConsultationState(session.consultation ?? null, session.serverNow);
    return this.presence.sync(session);
  }

  private async connect() {
    const { action } = this.route;
    const { sessionId } = this.state;
    // Once a session is known, a retry joins it. A 'create' route that got as far as session A
    // comes back as a join of A and doesn't create a second one.
    const route: CallRoute = sessionId ? { action: 'join', sessionId } : this.route;
    if (route.action !== 'create' && !route.sessionId)
      return this.failSession(new Error('A session ID is required to join a call.'), 'gone');

    const { hangUps, telemetry } = this.dependencies;
    const fail = async (error: unknown, failure: CallFailure) => {
      // A session that is gone may have ended while this side was away. If it left a summary, the
      // call takes the way of a normal end and shows no error.
      if (this.isLive && failure === 'gone' && route.sessionId)
        this.missedSummary = await findMissedSummary(this.dependencies, route.sessionId);
      if (!this.isLive) return;
      if (this.missedSummary) return this.followServerEnd('room_entry_ended');
      const params = { action, requested_session_id: this.route.sessionId };
      telemetry.reportRealtimeCallFailure('rtc_room_restore_fail', error, params);
      this.failSession(error, failure);
    };
    try {
      // A reload in mid-hang-up must not open the microphone again.
      if (route.sessionId) await hangUps.ensureHeard(route.sessionId);
      // The callback lets the fetching learn that the call is over while it is still under way.
      const envelope = await obtainEnvelope(route, this.dependencies, () => !this.isLive);
      if (!envelope) return await fail(new Error('Unable to restore the invitation call.'), 'gone');
      // A hang-up during 'create' ran without a session ID, so the session that arrives afterwards
      // is hung up here. After a mere close() it stays open.
      if (this.isLive) await this.enter(envelope);
      else if (this.hasEnd && route.action === 'create')
        hangUps.hangUp(envelope.session.sessionId).catch(() => {});
    } catch (error) {
      // For example, 404 gives 'gone' while 503, or an error without a status, gives 'connection'.
      // The poll joins again by itself for 'connection' but not for 'gone'.
      await fail(error, [403, 404, 409, 410].includes(getErrorStatus(error) ?? 0) ? 'gone' : 'connection');
    }
  }

  private async enter(envelope: CallEnvelope) {
    const { userId } = this.dependencies;
    const { session, counterpart, invitation = this.envelope?.invitation } = envelope;
    const { sessionId } = session;
    const own = { ...envelope, invitation };
    this.envelope = own;
    const role = invitation?.callerUserId === userId ? 'caller' : 'callee';
    this.publish({ sessionId, counterpart, role: invitation ? role : null });
    // Comes before the check for an ended session, because end() needs to know whether the other
    // side was met when it picks the summary.
    const isRemotePresent = this.applySession(session);
    if (session.status === 'ended') return this.followServerEnd('room_entry_ended');

    // join() leaves 'out' before its first wait, so the polling started next can't begin a second
    // join. Polling doesn't wait for the join, and goes on if it fails.
    const joining = this.sound.join(own);
    this.sync.start(own);
    await joining;
    // join() reports its failures through failSession() and doesn't throw, so the phase has to be
    // asked.
    if (!this.isLive || !this.sound.isIn) return;
    if (isRemotePresent) void this.sync.sendSessionHeartbeat('post_connect_remote_present');
    this.log('rtc_room_connect_ok', {
      action: this.route.action,
      session_id: sessionId,
      remote_present: isRemotePresent,
      session_status: session.status,
    });
  }

  failSession(error: unknown, failure: CallFailure): void {
    this.publish({ connectionState: 'error', failure, errorMessage: toErrorMessage(error) });
    // Leaves without disposing of the media, as a retry or the poll may join with them again.
    this.dependencies.media.leaveCall();
  }

  followServerEnd(reason: string): void {
    const { sessionId, lastSettlement, billingState } = this.state;
    // Picked now, because end() sets billingState to null. The last settlement goes before one
    // derived from the billing state.
    const fallback = lastSettlement ?? toSettlementFromBillingState(billingState);
    void this.endSessionLocally(false, {
      reason,
      resolveSettlement: async () =>
        sessionId ? resolvePassiveEndSettlement(this.dependencies, sessionId, fallback) : null,
    });
  }

  private async end(notifyBackend: boolean, options: EndSessionOptions) {
    const { reason = 'unknown' } = options;
    const { action } = this.route;
    const { dependencies } = this;
    // The other side must hear nothing more, however long the server takes.
    dependencies.media.setAudioSuspended(true);
    // Who hangs up before the session has arrived has ended it all the same.
    const sessionId = this.state.sessionId ?? (this.state.failure === 'gone' ? null : this.route.sessionId);
    this.debug('end_requested', { notify_backend: notifyBackend, reason });
    this.debug('end_cleanup_start', { reason, settled: hasConfirmedVoiceSettlement(options.settlement) });

    const peerUserId = this.envelope?.invitation?.calleeUserId.trim();
    // Meant for the caller who has met the other side. A callee gets null here unless a missed
    // summary was found.
    const summary =
      this.state.role === 'caller' && this.presence.hasMetRemote && sessionId && peerUserId
        ? { peerUserId, sessionId }
        : this.missedSummary;
    const settling =
      sessionId &&
      settleAndRefresh(dependencies, { ...options, action, sessionId, notifyBackend }).then((settlement) => {
        // May arrive after 'ended' has been published, when the server isn't waited for; a closed
        // room takes no more of it.
        if (settlement && !this.isClosed) this.publish({ lastSettlement: settlement });
        return settlement;
      });
    // An end of our own waits here in 'ending' until the settling is through. One that the server
    // already knows of goes straight on to release the room.
    if (notifyBackend) await settling;
    this.debug('end_summary_decision', {
      reason,
      should_show_summary: !!summary,
      summary_session_id: sessionId,
    });

    // Must precede onEnded(), which promises that the media are released.
    this.release();
    this.publish({
      connectionState: 'ended',
      billingState: null,
      isRemoteUserPresent: false,
      remoteNetworkQuality: 'unknown',
      isUpdatingCaptionEnabled: false,
    });
    if (this.isClosed) return;
    this.debug(summary ? 'end_summary_redirect' : 'end_leave_room', { reason });
    dependencies.onEnded(summary);
    if (summary)
      this.log('rtc_room_billing_stop', { action, session_id: sessionId, stop_reason: 'summary_redirect' });
    else if (settling && reason !== 'rtc_joined_elsewhere') {
      // A broken connection also notifies the server, but has set a failure first, so it isn't
      // told as the user's own hang-up.
      const isOwnEnd = notifyBackend && !this.state.failure;
      dependencies.tellHowItEnded({ isOwnEnd, settlement: await settling, call: this.state });
    }
  }

  /**
   * Runs twice if the room is closed while end() is waiting, so each step has to bear a repeat.
   * Sync stops first, so that no new poll or heartbeat starts during the rest.
   */
  private release() {
    this.sync.stop();
    this.billing.stop();
    this.consultation.syncConsultationState(null);
    this.captions.clear();
    this.sound.release();
  }

  private log(event: string, params: Record<string, unknown>) {
    void this.dependencies.telemetry.logRealtimeCallAnalyticsEvent(event, params);
  }

  private debug(event: string, fields: object) {
    this.dependencies.logRoomDebugEvent(event, fields);
  }
}
