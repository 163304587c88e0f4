import type {
  RealtimeCallCaptionLanguage,
  RealtimeCallParticipant,
  RealtimeCallSession,
  UpdateRealtimeCallSessionCaptionsRequest,
} from '@orlavo/shared-types/realtime-call';
import { shallow } from 'zustand/shallow';
import { createStore } from 'zustand/vanilla';
import { getErrorMessage, getErrorStatus, isFinalRefusal } from '@/core/failure';
import {
  hasConfirmedVoiceSettlement,
  isBillingStateRenderEquivalent,
  shouldEndRoomFromBillingState,
  toSettlementFromBillingState,
} from '../billing/billing-state';
import { CallCaptions } from '../captions/CallCaptions';
import { createConsultationPhase, type NewcomerContinuation } from '../continuation/consultation-phase';
import type { RtcCallbacks, RtcJoinRequest } from '../media/types';
import type { RealtimeCallSummaryTarget } from '../summary/realtimeCallSummaryRoute';
import type { CallDependencies, CallRoute } from './dependencies';
import { type CallEnvelope, obtainEnvelope } from './obtain-envelope';
import {
  getLatestParticipantRoomEnteredAtTimestamp,
  hasParticipantEnteredRoom,
  hasRemoteRoomEnteredParticipant,
} from './participants';
import { repeat } from './repeat';
import {
  type EndSessionOptions,
  findMissedSummary,
  resolvePassiveEndSettlement,
  settleAndRefresh,
} from './settle';
import {
  type CallFailure,
  type CallSessionState,
  INITIAL_CALL_STATE,
  isExitingConnectionState,
  isToggleableAudioRoute,
} from './state';
import { startTokenRenewal } from './token-renewal';

type Timer = 'heartbeat' | 'poll' | 'billing' | 'renewal';

const HEARTBEAT_EVERY_MS = 5000;
const POLL_EVERY_MS = 2000;
/** An answer's delay must not move the timer. What differs by more is a clock that has jumped. */
const LONGEST_USUAL_DELAY_MS = 15_000;
const ROOM_CLOSED_BY_SERVER = 'TRTC_ROOM_EXITED_closed';
const JOINED_ELSEWHERE = 'TRTC_ROOM_EXITED_kicked';

const toErrorMessage = (error: unknown) =>
  getErrorMessage(error).trim() || 'Unable to connect the realtime call.';

/** One side of one voice call, from `start()` until it has ended or its room is closed. */
export class CallSession {
  readonly store = createStore<CallSessionState>(() => INITIAL_CALL_STATE);
  readonly captions: CallCaptions;
  isClosed = false;

  private readonly phase: ReturnType<typeof createConsultationPhase>;
  private readonly timers = new Map<Timer, () => void>();
  private envelope: CallEnvelope | null = null;
  private participants: RealtimeCallParticipant[] = [];
  private ending: Promise<void> | null = null;
  private missedSummary: RealtimeCallSummaryTarget | null = null;
  private isEnding = false;
  private isConnecting = false;
  private media: 'out' | 'joining' | 'joined' = 'out';
  private roomEntry: 'due' | 'confirming' | 'confirmed' = 'due';
  private hasObservedRemoteParticipant = false;
  /** From then on the media say who is there: the server remembers somebody as entered after they have left. */
  private hasMediaReportedRemote = false;
  private askedCaptionLanguage: RealtimeCallCaptionLanguage | null = null;
  private isAskingCaptionLanguage = false;

  constructor(
    private readonly route: CallRoute,
    private readonly dependencies: CallDependencies,
  ) {
    this.captions = new CallCaptions(dependencies.clock);
    this.phase = createConsultationPhase(dependencies.clock, (held) => this.publish(held));
  }

  start(): void {
    void this.connect();
  }

  /** Connects anew after a failure, with fresh credentials. */
  retry = (): void => {
    if (this.state.connectionState !== 'error' || this.isConnecting || this.media !== 'out') return;
    this.publish({ connectionState: 'connecting', failure: null, errorMessage: null });
    void this.connect();
  };

  /** The room goes without an end: the server's session stays open, to be rejoined. */
  close(): void {
    this.isClosed = true;
    this.release();
  }

  toggleMute = (): void => {
    this.publish({ isMuted: !this.state.isMuted });
    this.dependencies.media.setMuted(this.state.isMuted);
  };

  toggleSpeaker = (): void => {
    const { audioRoute } = this.state;
    if (isToggleableAudioRoute(audioRoute))
      this.dependencies.media.setSpeakerEnabled(audioRoute === 'earpiece');
  };

  setCaptionEnabled = async (enabled: boolean): Promise<void> => {
    if (this.state.isUpdatingCaptionEnabled) return;
    this.publish({ isUpdatingCaptionEnabled: true });
    await this.updateCaptions({ enabled });
    this.publish({ isUpdatingCaptionEnabled: false });
  };

  applyNewcomerContinuation = (answer: NewcomerContinuation): void => {
    if (this.isLive) this.phase.applyContinuation(answer);
  };

  /** Whoever asks after the first gets the same end. */
  endSessionLocally = (notifyBackend: boolean, options: EndSessionOptions = {}): Promise<void> => {
    if (this.isLive) {
      this.isEnding = true;
      this.ending = this.end(notifyBackend, options);
    } else {
      this.debug('end_skipped_already_ending', { notify_backend: notifyBackend, reason: options.reason });
    }
    return this.ending ?? Promise.resolve();
  };

  private get state() {
    return this.store.getState();
  }

  /** Checked after every wait. */
  private get isLive() {
    return !this.isClosed && !this.isEnding;
  }

  private publish(changes: Partial<CallSessionState>) {
    const next = { ...this.state, ...changes };
    if (shallow(next, this.state)) return;
    this.store.setState(next);
    this.followBilling();
  }

  private async connect() {
    const { action } = this.route;
    const { sessionId } = this.state;
    const route: CallRoute = sessionId ? { action: 'join', sessionId } : this.route;
    if (route.action !== 'create' && !route.sessionId)
      return this.failSession(new Error('A session ID is required to join a call.'), 'gone');

    const { service, telemetry } = this.dependencies;
    const fail = async (error: unknown, failure: CallFailure) => {
      if (this.isLive && failure === 'gone' && route.sessionId)
        this.missedSummary = await findMissedSummary(this.dependencies, route.sessionId);
      if (!this.isLive) return;
      if (this.missedSummary) return this.followServerEnd('room_entry_ended');
      const params = { action, requested_session_id: this.route.sessionId };
      telemetry.reportRealtimeCallFailure('rtc_room_restore_fail', error, params);
      this.failSession(error, failure);
    };
    this.isConnecting = true;
    try {
      const envelope = await obtainEnvelope(route, this.dependencies, () => !this.isLive);
      if (!envelope) return await fail(new Error('Unable to restore the invitation call.'), 'gone');
      if (this.isLive) await this.enter(envelope);
      else if (this.isEnding && route.action === 'create')
        service.endRealtimeCallSession(envelope.session.sessionId).catch(() => {});
    } catch (error) {
      await fail(error, [403, 404, 409, 410].includes(getErrorStatus(error) ?? 0) ? 'gone' : 'connection');
    } finally {
      this.isConnecting = false;
    }
  }

  private async enter(envelope: CallEnvelope) {
    const { clock, userId } = this.dependencies;
    const { session, counterpart, invitation = this.envelope?.invitation } = envelope;
    const { sessionId } = session;
    this.envelope = { ...envelope, invitation };
    const role = invitation?.callerUserId === userId ? 'caller' : 'callee';
    this.publish({ sessionId, counterpart, role: invitation ? role : null });
    const isRemotePresent = this.applySession(session);
    if (session.status === 'ended') return this.followServerEnd('room_entry_ended');

    const joining = this.joinRtcChannel();
    this.startTimer('poll', () => repeat(clock, POLL_EVERY_MS, () => this.syncSessionState(sessionId)));
    this.startTimer('heartbeat', () =>
      clock.every(HEARTBEAT_EVERY_MS, () => void this.sendSessionHeartbeat('interval')),
    );
    await joining;
    if (!this.isLive || this.media !== 'joined') return;
    if (isRemotePresent) void this.sendSessionHeartbeat('post_connect_remote_present');
    this.log('rtc_room_connect_ok', {
      action: this.route.action,
      session_id: sessionId,
      remote_present: isRemotePresent,
      session_status: session.status,
    });
  }

  /** Takes in any answer that is the session. Tells whether the other side has entered the room. */
  private applySession({ captions, consultation, serverNow, participants }: RealtimeCallSession) {
    const { clock, userId } = this.dependencies;
    this.participants = participants;
    this.captions.syncCaptionState(captions);
    this.phase.syncConsultationState(consultation ?? null, serverNow);

    const hasRemoteEntered = hasRemoteRoomEnteredParticipant(participants, userId);
    this.hasObservedRemoteParticipant ||= hasRemoteEntered;
    if (hasRemoteEntered && !this.hasMediaReportedRemote) this.publish({ isRemoteUserPresent: true });

    const startedAt = getLatestParticipantRoomEnteredAtTimestamp(participants);
    const haveBothEntered = participants.filter(hasParticipantEnteredRoom).length === 2;
    if (startedAt && haveBothEntered) {
      const onDevice = startedAt + (serverNow ? clock.now() - Date.parse(serverNow) : 0);
      const hasMoved = Math.abs(onDevice - (this.state.callStartedAtTimestamp ?? 0)) > LONGEST_USUAL_DELAY_MS;
      if (hasMoved) this.publish({ callStartedAtTimestamp: onDevice });
    }
    return hasRemoteEntered;
  }

  private async joinRtcChannel() {
    const { envelope, dependencies } = this;
    if (!envelope || this.media !== 'out') return;
    const { session, credentials, selfRtcUid, expiresInSeconds } = envelope;
    const request: RtcJoinRequest = {
      credentials,
      channelName: session.channelName,
      uid: selfRtcUid,
      participants: session.participants,
      getParticipants: () => this.participants,
      resolveParticipant: (rtcUserId) => this.resolveParticipant(session.sessionId, rtcUserId),
    };
    this.media = 'joining';
    try {
      await dependencies.ensureMicrophone();
      if (!this.isLive) return;
      await dependencies.media.joinCall(request, this.mediaCallbacks(envelope));
    } catch (error) {
      this.media = 'out';
      if (!this.isLive) return;
      this.reportJoinFailure(error);
      return this.failSession(error, dependencies.readMicrophoneFailure(error) ?? 'connection');
    }
    if (!this.isLive) return;
    this.media = 'joined';
    this.publish({ connectionState: 'connected', failure: null, errorMessage: null });
    this.startTimer('renewal', () => startTokenRenewal(dependencies, session.sessionId, expiresInSeconds));
    await this.confirmRtcRoomEntry('join_success');
  }

  private async resolveParticipant(sessionId: string, rtcUserId: string) {
    const { status, participants } = await this.dependencies.service.getRealtimeCallSession(sessionId);
    if (!this.isLive || status === 'ended') return null;
    this.participants = participants;
    return participants.find((each) => each.rtcUserId === rtcUserId) ?? null;
  }

  /** After a failure the sound stays on, and the session poll asks again. */
  private async confirmRtcRoomEntry(source: string) {
    if (!this.envelope || this.roomEntry !== 'due') return;
    const { sessionId, channelName } = this.envelope.session;
    const trace = { confirm_source: source, confirm_session_id: sessionId, rtc_channel_name: channelName };
    this.debug('confirm_rtc_room_entry_start', { ...trace, rtc_uid: this.envelope.selfRtcUid });
    this.roomEntry = 'confirming';
    try {
      const session = await this.dependencies.service.enterRealtimeCallRoom(sessionId);
      if (!this.isLive) return;
      this.roomEntry = 'confirmed';
      if (session.status === 'ended') return this.followServerEnd('room_entry_ended');
      const remote_present = this.applySession(session);
      const session_status = session.status;
      this.debug('confirm_rtc_room_entry_success', {
        ...trace,
        remote_room_entered: remote_present,
        session_status,
      });
      this.log('rtc_room_connect_ok', { ...this.roomParams, remote_present, session_status, source });
      this.log('rtc_room_rtc_join_ok', this.roomParams);
    } catch (error) {
      if (!this.isLive) return;
      this.roomEntry = 'due';
      this.debug('confirm_rtc_room_entry_fail', { ...trace, error_message: toErrorMessage(error) });
      this.reportJoinFailure(error);
    }
  }

  private mediaCallbacks({ selfRtcUid, credentials, session }: CallEnvelope): RtcCallbacks {
    const whileLive =
      <Values extends unknown[]>(callback: (...values: Values) => void) =>
      (...values: Values) => {
        if (this.isLive) callback(...values);
      };
    const params = { active_session_id: session.sessionId };
    const { telemetry } = this.dependencies;
    return {
      onConnectionStateChange: whileLive((state) => {
        this.publish({ connectionState: state === 'connected' ? 'connected' : 'connecting' });
      }),
      onRemoteUserJoined: whileLive((remote_uid) => {
        this.hasObservedRemoteParticipant = this.hasMediaReportedRemote = true;
        this.publish({ isRemoteUserPresent: true });
        this.debug('rtc_remote_user_joined', { remote_uid, rtc_channel_name: session.channelName });
      }),
      onRemoteUserLeft: whileLive((remote_uid) => {
        this.hasMediaReportedRemote = true;
        this.publish({ isRemoteUserPresent: false, remoteNetworkQuality: 'unknown' });
        this.debug('rtc_remote_user_left', { remote_uid, rtc_channel_name: session.channelName });
        void telemetry.logRealtimeCallCrashlyticsBreadcrumb('rtc_room_remote_left', params);
        this.log('rtc_room_remote_left', params);
        void this.sendSessionHeartbeat('rtc_remote_user_left');
      }),
      onNetworkQualityChanged: whileLive((side, quality) => {
        this.publish(side === 'local' ? { localNetworkQuality: quality } : { remoteNetworkQuality: quality });
      }),
      onAudioRouteChanged: whileLive((audioRoute) => this.publish({ audioRoute })),
      onStreamMessage: whileLive((message) => {
        const { participants } = this;
        this.captions.takePacket(message, {
          rtcUid: selfRtcUid,
          rtcUserId: credentials.userId,
          participants,
        });
      }),
      onConnectionError: whileLive((error, { fatal }) => {
        if (fatal) return this.endForMediaError(error);
        const warning = { ...params, error_message: error.message };
        void telemetry.logRealtimeCallCrashlyticsBreadcrumb('rtc_room_sdk_warning', warning);
      }),
    };
  }

  private endForMediaError(error: Error) {
    if (error.message === ROOM_CLOSED_BY_SERVER) return this.followServerEnd('rtc_room_closed');
    // The call goes on in the user's other window.
    if (error.message === JOINED_ELSEWHERE) {
      this.hasObservedRemoteParticipant = false;
      return void this.endSessionLocally(false, { reason: 'rtc_joined_elsewhere' });
    }
    this.publish({ errorMessage: toErrorMessage(error), failure: 'connection' });
    void this.dependencies.telemetry.recordRealtimeCallCrashlyticsError('rtc_room_connect_fail', error, {
      active_session_id: this.state.sessionId,
    });
    void this.endSessionLocally(true, { reason: 'rtc_connection_failed' });
  }

  /** Only a side whose sound is connected beats: the server bills by it. */
  private async sendSessionHeartbeat(source: string) {
    const { sessionId, connectionState } = this.state;
    if (!this.isLive || !sessionId || connectionState !== 'connected') return;
    const params = { heartbeat_session_id: sessionId };
    try {
      const session = await this.dependencies.service.heartbeatRealtimeCallSession(sessionId);
      if (!this.isLive) return;
      this.applySession(session);
      if (session.status !== 'ended') return;
      this.debug('heartbeat_reported_session_ended', { ...params, source });
      this.log('rtc_room_heartbeat_end', params);
      this.followServerEnd(`heartbeat:${source}`);
    } catch (error) {
      if (this.isLive)
        this.dependencies.telemetry.reportRealtimeCallFailure('rtc_room_heartbeat_fail', error, params);
    }
  }

  private async syncSessionState(sessionId: string) {
    const session = await this.dependencies.service.getRealtimeCallSession(sessionId);
    if (!this.isLive) return;
    const hasRemoteEntered = this.applySession(session);
    if (session.status === 'ended') {
      this.debug('session_poll_reported_session_ended', { poll_session_id: sessionId });
      return this.followServerEnd('session_poll_ended');
    }
    void this.syncCaptionLanguage();
    if (this.media === 'joined') void this.confirmRtcRoomEntry('session_poll');
    // A refused microphone is asked for again only when the user comes back to it.
    else if (hasRemoteEntered && this.state.failure === 'connection') void this.joinRtcChannel();
  }

  /** A language that the server hasn't taken isn't asked for again. One whose request was lost is. */
  private async syncCaptionLanguage() {
    if (this.isAskingCaptionLanguage) return;
    const { userId, getCaptionLanguage } = this.dependencies;
    const own = this.participants.find((each) => each.userId === userId);
    const captionLanguage = getCaptionLanguage();
    const known = [own?.captionLanguageCode ?? own?.captionLanguage, this.askedCaptionLanguage];
    if (!own || known.includes(captionLanguage) || !this.captions.store.getState().isCaptionEnabled) return;
    this.isAskingCaptionLanguage = true;
    const isAnswered = await this.updateCaptions({ enabled: true, captionLanguage });
    this.askedCaptionLanguage = isAnswered ? captionLanguage : null;
    this.isAskingCaptionLanguage = false;
  }

  /** Tells whether the server has had its say. */
  private async updateCaptions(request: UpdateRealtimeCallSessionCaptionsRequest) {
    const { sessionId } = this.state;
    if (!this.isLive || !sessionId) return false;
    try {
      const session = await this.dependencies.service.updateRealtimeCallSessionCaptions(sessionId, request);
      if (!this.isLive) return true;
      if (session.status === 'ended') this.followServerEnd('caption_language_update_ended');
      else this.applySession(session);
      return true;
    } catch (error) {
      if (this.isLive) this.publish({ errorMessage: toErrorMessage(error) });
      return isFinalRefusal(error);
    }
  }

  private followBilling() {
    const { sessionId, role, consultation, connectionState, isRemoteUserPresent } = this.state;
    const isFree = consultation !== null && consultation.phase !== 'paid_active';
    const isPaying = role === 'caller' && !isFree && isRemoteUserPresent;
    if (!sessionId || !isPaying || isExitingConnectionState(connectionState))
      return this.stopTimer('billing');
    this.startTimer('billing', () =>
      repeat(this.dependencies.clock, POLL_EVERY_MS, (isStopped) =>
        this.syncVoiceBillingState(sessionId, isStopped),
      ),
    );
  }

  private async syncVoiceBillingState(sessionId: string, isStopped: () => boolean) {
    const { service, telemetry } = this.dependencies;
    try {
      const billingState = await service.syncRealtimeCallBilling(sessionId);
      if (isStopped()) return;
      if (!isBillingStateRenderEquivalent(this.state.billingState, billingState))
        this.publish({ billingState });
      if (!shouldEndRoomFromBillingState(billingState)) return;
      this.debug('billing_requested_local_end', {
        billing_session_id: sessionId,
        next_billing_auto_closed: billingState.autoClosed,
        next_billing_end_reason: billingState.order.endReason,
        next_billing_order_status: billingState.order.status,
      });
      const settlement = toSettlementFromBillingState(billingState);
      void this.endSessionLocally(false, { reason: 'billing_inactive', settlement });
    } catch (error) {
      if (!isStopped())
        telemetry.reportRealtimeCallFailure('rtc_room_billing_fail', error, { active_session_id: sessionId });
    }
  }

  private failSession(error: unknown, failure: CallFailure) {
    this.publish({ connectionState: 'error', failure, errorMessage: toErrorMessage(error) });
    this.dependencies.media.leaveCall();
  }

  private followServerEnd(reason: string) {
    const { sessionId, lastSettlement, billingState } = this.state;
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
    this.publish({ connectionState: 'ending' });
    this.debug('end_requested', { notify_backend: notifyBackend, reason });
    this.debug('end_cleanup_start', { reason, settled: hasConfirmedVoiceSettlement(options.settlement) });

    const peerUserId = this.envelope?.invitation?.calleeUserId.trim();
    const summary =
      this.shouldShowCallSummary() && sessionId && peerUserId
        ? { peerUserId, sessionId }
        : this.missedSummary;
    if (sessionId) {
      const settling = settleAndRefresh(dependencies, { ...options, action, sessionId, notifyBackend }).then(
        (lastSettlement) => lastSettlement && !this.isClosed && this.publish({ lastSettlement }),
      );
      if (notifyBackend) await settling;
    }
    this.debug('end_summary_decision', {
      reason,
      should_show_summary: !!summary,
      summary_session_id: sessionId,
    });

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
  }

  private shouldShowCallSummary() {
    return this.state.role === 'caller' && this.hasObservedRemoteParticipant;
  }

  private release() {
    for (const name of this.timers.keys()) this.stopTimer(name);
    this.phase.syncConsultationState(null);
    this.captions.clear();
    for (const step of ['leaveCall', 'dispose'] as const) {
      try {
        this.dependencies.media[step]();
      } catch (error) {
        this.debug('end_cleanup_fail', { error_message: toErrorMessage(error) });
      }
    }
  }

  private startTimer(name: Timer, start: () => () => void) {
    if (this.isLive && !this.timers.has(name)) this.timers.set(name, start());
  }

  private stopTimer(name: Timer) {
    this.timers.get(name)?.();
    this.timers.delete(name);
  }

  private get roomParams() {
    return { active_session_id: this.state.sessionId, channel_name: this.envelope?.session.channelName };
  }

  private reportJoinFailure(error: unknown) {
    const { telemetry } = this.dependencies;
    const params = { ...this.roomParams, ...telemetry.toRealtimeCallAnalyticsErrorParams(error) };
    if (!telemetry.hasRealtimeCallCrashlyticsErrorBeenRecorded(error))
      void telemetry.recordRealtimeCallCrashlyticsError('rtc_room_rtc_join_fail', error, params);
    this.log('rtc_room_rtc_join_fail', params);
  }

  private log(event: string, params: Record<string, unknown>) {
    void this.dependencies.telemetry.logRealtimeCallAnalyticsEvent(event, params);
  }

  private debug(event: string, fields: object) {
    this.dependencies.logRoomDebugEvent(event, fields);
  }
}
