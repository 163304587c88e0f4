/*
 * Takes one call into its media channel and then tells the server that it is there. The phase
 * variable guards both: join() starts from 'out', and confirmRtcRoomEntry() from 'joined'. A
 * failed step falls back one phase, so the session poll or a retry can try again. Events from the
 * media pass through callbacksFor(), which turns them into published state, presence, captions or
 * an end of the call. Everything stops counting once the call isn't live.
 */
import type { RtcCallbacks, RtcJoinRequest } from '../media/types';
import { type Call, toErrorMessage } from './call';
import type { Presence } from './create-presence';
import type { CallEnvelope } from './obtain-envelope';
import { startTokenRenewal } from './token-renewal';

/**
 * Both are compared with the whole error message, so they must match the media's wording to the
 * letter. Any other fatal message counts as a lost connection.
 */
const ROOM_CLOSED_BY_SERVER = 'TRTC_ROOM_EXITED_closed';
const JOINED_ELSEWHERE = 'TRTC_ROOM_EXITED_kicked';

/** In the channel the two hear each other. The server bills once it has been told so too: "entered". */
type Phase = 'out' | 'joining' | 'joined' | 'entering' | 'entered';

/** The sound of one call: its way into the channel, and what the media report from there. */
export function createCallSound(call: Call, presence: Presence, onRemoteLeft: () => void) {
  const { dependencies } = call;
  const { media, service, telemetry, logRoomDebugEvent: debug } = dependencies;
  let phase: Phase = 'out';
  // Does nothing until a join has succeeded, so release() can call it at any phase.
  let stopRenewal = () => {};

  const log = (event: string, params: Record<string, unknown>) =>
    void telemetry.logRealtimeCallAnalyticsEvent(event, params);
  const paramsOf = ({ session }: CallEnvelope) => ({
    active_session_id: call.state.sessionId,
    channel_name: session.channelName,
  });

  function reportJoinFailure(envelope: CallEnvelope, error: unknown) {
    const params = { ...paramsOf(envelope), ...telemetry.toRealtimeCallAnalyticsErrorParams(error) };
    // An error already recorded elsewhere isn't recorded twice, but the analytics event goes out
    // in either case.
    if (!telemetry.hasRealtimeCallCrashlyticsErrorBeenRecorded(error))
      void telemetry.recordRealtimeCallCrashlyticsError('rtc_room_rtc_join_fail', error, params);
    log('rtc_room_rtc_join_fail', params);
  }

  // Looks up somebody the media have met, by a fresh answer from the server. The whole list
  // replaces the one in presence, while timer and presence flags stay as they are. Null means the
  // call is over or nobody matches.
  async function resolveParticipant(sessionId: string, rtcUserId: string) {
    const { status, participants } = await service.getRealtimeCallSession(sessionId);
    if (!call.isLive || status === 'ended') return null;
    presence.know(participants);
    return participants.find((each) => each.rtcUserId === rtcUserId) ?? null;
  }

  function endForMediaError(error: Error) {
    if (error.message === ROOM_CLOSED_BY_SERVER) return call.followServerEnd('rtc_room_closed');
    if (error.message === JOINED_ELSEWHERE) {
      // Must come before the end, which reads hasMetRemote at once to choose the summary. This
      // window is then left without one on that ground.
      presence.forgetRemote();
      return void call.endSessionLocally(false, { reason: 'rtc_joined_elsewhere' });
    }
    // The failure is published first, since end() reads it to tell a broken connection from a
    // hang-up.
    call.publish({ errorMessage: toErrorMessage(error), failure: 'connection' });
    void telemetry.recordRealtimeCallCrashlyticsError('rtc_room_connect_fail', error, {
      active_session_id: call.state.sessionId,
    });
    void call.endSessionLocally(true, { reason: 'rtc_connection_failed' });
  }

  function callbacksFor({ selfRtcUid, credentials, session }: CallEnvelope): RtcCallbacks {
    // Wraps each callback so that events arriving after an end or a close are dropped.
    const whileLive =
      <Values extends unknown[]>(callback: (...values: Values) => void) =>
      (...values: Values) => {
        if (call.isLive) callback(...values);
      };
    const params = { active_session_id: session.sessionId };
    return {
      onConnectionStateChange: whileLive((state) => {
        // Whatever isn't 'connected' becomes 'connecting', and heartbeats pause until the
        // connection is back.
        call.publish({ connectionState: state === 'connected' ? 'connected' : 'connecting' });
      }),
      onRemoteUserJoined: whileLive((remote_uid) => {
        presence.noteRemoteJoined();
        debug('rtc_remote_user_joined', { remote_uid, rtc_channel_name: session.channelName });
      }),
      onRemoteUserLeft: whileLive((remote_uid) => {
        // Noted before the heartbeat that onRemoteLeft() sends. Its answer may still list the
        // other side as entered, and must not mark them as present again.
        presence.noteRemoteLeft();
        debug('rtc_remote_user_left', { remote_uid, rtc_channel_name: session.channelName });
        void telemetry.logRealtimeCallCrashlyticsBreadcrumb('rtc_room_remote_left', params);
        log('rtc_room_remote_left', params);
        onRemoteLeft();
      }),
      onNetworkQualityChanged: whileLive((side, quality) => {
        call.publish(side === 'local' ? { localNetworkQuality: quality } : { remoteNetworkQuality: quality });
      }),
      onAudioRouteChanged: whileLive((audioRoute) => call.publish({ audioRoute })),
      onStreamMessage: whileLive((message) => {
        // Read for each packet, so that participants learned since the join are known to the
        // captions.
        const { participants } = presence;
        const own = { rtcUid: selfRtcUid, rtcUserId: credentials.userId };
        call.captions.takePacket(message, { ...own, participants });
      }),
      onConnectionError: whileLive((error, { fatal }) => {
        if (fatal) return endForMediaError(error);
        const warning = { ...params, error_message: error.message };
        void telemetry.logRealtimeCallCrashlyticsBreadcrumb('rtc_room_sdk_warning', warning);
      }),
    };
  }

  /** After a failure the sound stays on, and the session poll asks again. */
  async function confirmRtcRoomEntry(envelope: CallEnvelope, source: string) {
    // The poll calls this at every round while the sound is in. Rounds that find 'entering' or
    // 'entered' stop here, so one entry at a time is under way and none follows a success.
    if (phase !== 'joined') return;
    const { sessionId, channelName } = envelope.session;
    const trace = { confirm_source: source, confirm_session_id: sessionId, rtc_channel_name: channelName };
    debug('confirm_rtc_room_entry_start', { ...trace, rtc_uid: envelope.selfRtcUid });
    phase = 'entering';
    try {
      const session = await service.enterRealtimeCallRoom(sessionId);
      if (!call.isLive) return;
      phase = 'entered';
      // An ended session isn't applied here; followServerEnd() takes over.
      if (session.status === 'ended') return call.followServerEnd('room_entry_ended');
      const remote_present = call.applySession(session);
      const session_status = session.status;
      debug('confirm_rtc_room_entry_success', {
        ...trace,
        remote_room_entered: remote_present,
        session_status,
      });
      log('rtc_room_connect_ok', { ...paramsOf(envelope), remote_present, session_status, source });
      log('rtc_room_rtc_join_ok', paramsOf(envelope));
    } catch (error) {
      if (!call.isLive) return;
      // Back to 'joined' so that the next poll passes the check at the top again.
      phase = 'joined';
      debug('confirm_rtc_room_entry_fail', { ...trace, error_message: toErrorMessage(error) });
      reportJoinFailure(envelope, error);
    }
  }

  return {
    get isOut() {
      return phase === 'out';
    },
    // True for 'joined', 'entering' and 'entered', hence also while the server has yet to confirm.
    get isIn() {
      return phase !== 'out' && phase !== 'joining';
    },
    confirmRtcRoomEntry,

    async join(envelope: CallEnvelope) {
      if (phase !== 'out') return;
      const { session, credentials, selfRtcUid, expiresInSeconds } = envelope;
      const request: RtcJoinRequest = {
        credentials,
        channelName: session.channelName,
        uid: selfRtcUid,
        participants: session.participants,
        // Unlike the list above, which is fixed at the join, this gives the media the list as it
        // stands when they ask.
        getParticipants: () => presence.participants,
        resolveParticipant: (rtcUserId) => resolveParticipant(session.sessionId, rtcUserId),
      };
      phase = 'joining';
      try {
        // Asked for before the channel is joined, so a refusal lands in the catch below with no
        // channel entered.
        await dependencies.ensureMicrophone();
        if (!call.isLive) return;
        await media.joinCall(request, callbacksFor(envelope));
      } catch (error) {
        // Reset before the failure is published, so that a retry pressed at once finds the sound
        // out.
        phase = 'out';
        if (!call.isLive) return;
        reportJoinFailure(envelope, error);
        // A microphone failure keeps its own kind and is left to the user. Everything else becomes
        // 'connection', which the poll may mend.
        return call.failSession(error, dependencies.readMicrophoneFailure(error) ?? 'connection');
      }
      if (!call.isLive) return;
      phase = 'joined';
      call.publish({ connectionState: 'connected', failure: null, errorMessage: null });
      // Publishing runs subscribers at once, and one of them may end the call. A renewal started
      // after release() would have nobody to stop it.
      if (call.isLive) stopRenewal = startTokenRenewal(dependencies, session.sessionId, expiresInSeconds);
      await confirmRtcRoomEntry(envelope, 'join_success');
    },

    release() {
      stopRenewal();
      // Each step has its own try, so a leaveCall that throws doesn't keep dispose from running.
      for (const step of ['leaveCall', 'dispose'] as const) {
        try {
          media[step]();
        } catch (error) {
          debug('end_cleanup_fail', { error_message: toErrorMessage(error) });
        }
      }
    },
  };
}

export type CallSound = ReturnType<typeof createCallSound>;
