import type { CaptionSettings } from '../captions/create-caption-settings';
import type { Call } from './call';
import type { CallSound } from './create-call-sound';
import type { CallEnvelope } from './obtain-envelope';
import { POLL_EVERY_MS, repeat } from './repeat';

const HEARTBEAT_EVERY_MS = 5000;

interface Parts {
  sound: CallSound;
  captionSettings: CaptionSettings;
}

/** Keeps this side and the server's session in step: it tells that it is there, and asks how the call stands. */
export function createSessionSync(call: Call, { sound, captionSettings }: Parts) {
  const { clock, service, telemetry, logRoomDebugEvent: debug } = call.dependencies;
  let ends: (() => void)[] = [];
  /** The newest: a retry brings fresh credentials. */
  let envelope: CallEnvelope;

  /** Only a side whose sound is connected beats: the server bills by it. */
  async function sendSessionHeartbeat(source: string) {
    const { sessionId, connectionState } = call.state;
    if (!call.isLive || !sessionId || connectionState !== 'connected') return;
    const params = { heartbeat_session_id: sessionId };
    try {
      const session = await service.heartbeatRealtimeCallSession(sessionId);
      if (!call.isLive) return;
      call.applySession(session);
      if (session.status !== 'ended') return;
      debug('heartbeat_reported_session_ended', { ...params, source });
      void telemetry.logRealtimeCallAnalyticsEvent('rtc_room_heartbeat_end', params);
      call.followServerEnd(`heartbeat:${source}`);
    } catch (error) {
      if (call.isLive) telemetry.reportRealtimeCallFailure('rtc_room_heartbeat_fail', error, params);
    }
  }

  async function syncSessionState(sessionId: string) {
    const session = await service.getRealtimeCallSession(sessionId);
    if (!call.isLive) return;
    const hasRemoteEntered = call.applySession(session);
    if (session.status === 'ended') {
      debug('session_poll_reported_session_ended', { poll_session_id: sessionId });
      return call.followServerEnd('session_poll_ended');
    }
    void captionSettings.syncLanguage();
    if (sound.isIn) void sound.confirmRtcRoomEntry(envelope, 'session_poll');
    // A refused microphone is asked for again only when the user comes back to it.
    else if (hasRemoteEntered && call.state.failure === 'connection') void sound.join(envelope);
  }

  return {
    sendSessionHeartbeat,

    start(obtained: CallEnvelope) {
      envelope = obtained;
      if (!call.isLive || ends.length > 0) return;
      const { sessionId } = envelope.session;
      ends = [
        repeat(clock, POLL_EVERY_MS, () => syncSessionState(sessionId)),
        clock.every(HEARTBEAT_EVERY_MS, () => void sendSessionHeartbeat('interval')),
      ];
    },

    stop() {
      for (const end of ends) end();
      ends = [];
    },
  };
}

export type SessionSync = ReturnType<typeof createSessionSync>;
