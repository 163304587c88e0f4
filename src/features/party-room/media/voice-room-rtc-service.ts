/*
 * Keeps at most one engine joined to a voice room and matches its token, role and microphone to
 * the latest envelope. A join creates a stay, which the functions and engine events below share;
 * with no stay most of them do nothing. Engine events flow the other way, into the runtime store,
 * the speaking ring, the music queue and the caption handler. There are two ways out: a plain
 * leave, which tears down without checking results, and one for a realtime call, which checks each
 * step and keeps the stay when one fails.
 */
import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import type { RtcEngine, RtcEventHandler } from '@/platform/rtc-engine/types';
import { logVoiceRoomDebug, logVoiceRoomError, logVoiceRoomWarning } from '../runtime/log';
import { findVoiceRoomSeatForEnvelope } from '../runtime/own-seat';
import { setVoiceRoomConnectedRtcUids, setVoiceRoomRtcConnectionState } from '../runtime/room';
import { createActiveSpeaker } from './active-speaker';
import { assertEngineCall, checkedCalls, type EngineCall } from './engine-calls';
import { createMusicQueue, type MusicQueue } from './music/music-queue';
import { stopFailedMusic } from './music/stop-failed-music';
import { isSameHeartbeat, stopRoomService, updateRoomService } from './room-service';
import type { VoiceRoomBackgroundHeartbeat, VoiceRoomRtcDriver } from './rtc-driver';
import { isSameSession, type RtcSession, sessionOf, toVoiceRoomRtcConnectionState } from './session';

const PREFIX = '[voice-room][rtc]';
/**
 * Time between two volume reports, and so the pace at which the speaking ring can move.
 */
const VOLUMES_EVERY_MS = 500;

type Role = VoiceRoomJoinEnvelope['rtcRole'];

/** An engine, from its join to its release. */
interface Stay {
  /**
   * Called directly where a refusal must not stop the teardown. Calls through the checked form
   * below throw on a failure code.
   */
  engine: RtcEngine;
  call: EngineCall;
  music: MusicQueue;
  session: RtcSession;
  /**
   * The last token the engine has accepted.
   */
  token: string;
  role: Role;
  /** Null while a change of it has failed. */
  isMuted: boolean | null;
  roomTitle: string;
  /**
   * Changed in place. The store is given a new array each time.
   */
  uids: Set<number>;
  /**
   * Whether the event handler is registered, so that a repeated handover doesn't unregister it
   * twice.
   */
  isListening: boolean;
}

/**
 * Being heard takes the broadcaster role, an own seat and no mute by host or self. An audience
 * envelope is silent even with an open seat.
 */
function isSilent(envelope: VoiceRoomJoinEnvelope) {
  const seat = findVoiceRoomSeatForEnvelope(envelope.snapshot.seats, envelope);
  return envelope.rtcRole !== 'broadcaster' || !seat || seat.hostMuted || seat.muted;
}

const detailsOf = ({ snapshot, rtcRole, selfRtcUid: uid }: VoiceRoomJoinEnvelope) => ({
  channelName: snapshot.room.channelName,
  roomId: snapshot.room.roomId,
  rtcRole,
  uid,
});

/** The sound of a voice room. Whoever sits on a seat that isn't muted is heard. */
export function createVoiceRoomRtcService(createEngine: () => RtcEngine): VoiceRoomRtcDriver {
  const speaker = createActiveSpeaker();
  // Null outside a room. Events that arrive late find it null and change nothing in the list of
  // uids.
  let stay: Stay | null = null;
  let heartbeat: VoiceRoomBackgroundHeartbeat | null = null;
  let handleCaption: Parameters<VoiceRoomRtcDriver['setCaptionMessageHandler']>[0] = null;

  const describeStay = () => ({
    channelName: stay?.session.channelName,
    role: stay?.role,
    selfRtcUid: stay?.session.uid,
    sessionActive: stay !== null,
  });

  // The result of the change is ignored, so Set methods can be passed as they are.
  function publishUids(change: (uids: Set<number>) => void) {
    if (!stay) return;
    change(stay.uids);
    setVoiceRoomConnectedRtcUids([...stay.uids]);
  }

  // One object for the driver's whole life, because unregistering needs the same reference that
  // was registered.
  const eventHandler: RtcEventHandler = {
    onJoinChannelSuccess({ localUid }) {
      setVoiceRoomRtcConnectionState('connected');
      publishUids((uids) => uids.add(localUid));
    },
    onConnectionStateChanged({ localUid }, engineState, reason) {
      const state = toVoiceRoomRtcConnectionState(engineState);
      logVoiceRoomDebug('voice-room.connection-state', { ...describeStay(), reason, state: engineState });
      setVoiceRoomRtcConnectionState(state);
      // The join event may have added this uid already; a set takes it twice without harm. States
      // other than these three leave the list alone.
      if (state === 'connected') publishUids((uids) => uids.add(localUid));
      if (state === 'disconnected' || state === 'failed') publishUids((uids) => uids.clear());
    },
    onUserJoined: (_connection, uid) => publishUids((uids) => uids.add(uid)),
    onUserOffline: (_connection, uid) => publishUids((uids) => uids.delete(uid)),
    onAudioVolumeIndication(_connection, speakers) {
      // The own uid is passed since reports name the local user 0, and the music flag since music
      // reaching the microphone could pass for speech.
      if (stay) speaker.hear(speakers, stay.session.uid, stay.music.isPlaying());
    },
    onStreamMessage({ channelId }, uid, _streamId, data) {
      if (channelId === stay?.session.channelName) handleCaption?.(uid, data);
    },
    onAudioMixingFinished: () => stay?.music.advance(),
    onAudioMixingFailed: () => stay && stopFailedMusic(stay.music),
    onError: (errorCode, message) =>
      logVoiceRoomWarning('voice-room.rtc-error', { ...describeStay(), errorCode, message }),
  };

  function updateService() {
    if (!stay) return;
    const { role, isMuted, roomTitle } = stay;
    // Null counts as not active: after a failed mute change the service doesn't claim an open
    // microphone.
    const microphoneActive = role === 'broadcaster' && isMuted === false;
    updateRoomService({ heartbeat, microphoneActive, roomTitle });
  }

  function renewToken(token: string) {
    if (!stay || stay.token === token) return;
    stay.call('renewToken', token);
    // Stored after the call, so a token the engine refused is sent again next time.
    stay.token = token;
  }

  function applyMute(isMuted: boolean) {
    if (!stay || stay.isMuted === isMuted) return false;
    // Stays null if either call throws. Null equals neither true nor false, so the next request
    // sends both calls again, whichever way it goes.
    stay.isMuted = null;
    stay.call('enableLocalAudio', !isMuted);
    stay.call('muteRecordingSignal', isMuted);
    stay.isMuted = isMuted;
    return true;
  }

  function syncEnvelope(envelope: VoiceRoomJoinEnvelope) {
    // An envelope of another session is ignored here; changing rooms goes through join.
    if (!stay || !isSameSession(stay.session, sessionOf(envelope))) return;
    stay.roomTitle = envelope.snapshot.room.title;
    renewToken(envelope.rtcToken);
    if (envelope.rtcRole !== stay.role) {
      stay.call('updateChannelMediaOptions', { clientRole: envelope.rtcRole });
      // Must come before updateService, which reads the role from the stay.
      stay.role = envelope.rtcRole;
    }
    applyMute(isSilent(envelope));
    updateService();
  }

  function forgetStay() {
    // Cleared first, so that an event during the rest finds no stay. The heartbeat and caption
    // handler go with it and have to be set again for the next room.
    stay = null;
    heartbeat = null;
    handleCaption = null;
    speaker.clear();
    setVoiceRoomRtcConnectionState('disconnected');
    setVoiceRoomConnectedRtcUids([]);
    stopRoomService();
  }

  function leave() {
    // Held apart because forgetStay clears the shared variable before the engine is torn down.
    const left = stay;
    left?.music.stop();
    left?.engine.unregisterEventHandler(eventHandler);
    forgetStay();
    // Result codes go unchecked: a refused leaveChannel must not keep release from running.
    left?.engine.leaveChannel();
    left?.engine.release();
  }

  function enter(envelope: VoiceRoomJoinEnvelope) {
    const { appId, rtcToken: token, rtcRole: role, snapshot } = envelope;
    const engine = createEngine();
    const call = checkedCalls(engine, PREFIX);
    const session = sessionOf(envelope);
    // Set before the first checked call. If one throws, the catch in join finds this engine
    // through the stay and releases it.
    stay = {
      engine,
      call,
      music: createMusicQueue(engine),
      session,
      token,
      role,
      isMuted: null,
      roomTitle: snapshot.room.title,
      uids: new Set(),
      isListening: false,
    };
    setVoiceRoomRtcConnectionState('connecting');
    setVoiceRoomConnectedRtcUids([]);
    call('initialize', { appId });
    call('enableAudio');
    call('setDefaultAudioRouteToSpeakerphone', true);
    // Registered before joinChannel, so the join event can't be missed.
    stay.isListening = engine.registerEventHandler(eventHandler);
    call('enableAudioVolumeIndication', VOLUMES_EVERY_MS);
    // The stay starts with a mute of null, so this sends both calls in either case, and the
    // microphone is settled before the channel is joined.
    applyMute(isSilent(envelope));
    updateService();
    call('joinChannel', token, session.channelName, session.uid, { clientRole: role });
  }

  return {
    setCaptionMessageHandler(handler) {
      handleCaption = handler;
    },

    join(envelope) {
      const details = detailsOf(envelope);
      if (stay && isSameSession(stay.session, sessionOf(envelope))) {
        // An error here leaves join without ending the stay, since the try block below isn't
        // reached.
        syncEnvelope(envelope);
        return logVoiceRoomDebug('rtc:join:same-session-renewed', details);
      }
      logVoiceRoomDebug('rtc:join:start', details);
      // Also drops the heartbeat and caption handler of the room before.
      if (stay) leave();
      try {
        enter(envelope);
        logVoiceRoomDebug('rtc:join:join-channel-called', details);
      } catch (error) {
        logVoiceRoomError('rtc:join:failure', error, details);
        leave();
        throw error;
      }
    },

    syncEnvelope,
    renewToken,
    setLocalAudioMuted(isMuted) {
      // The service is told only when the mute has really changed.
      if (applyMute(isMuted)) updateService();
    },
    // The sound goes on in the background.
    setAppActive() {},

    setBackgroundHeartbeat(next) {
      if (isSameHeartbeat(heartbeat, next)) return;
      // Kept even without a stay; the next join then hands it to the service.
      heartbeat = next;
      updateService();
    },

    playBackgroundMusic: (request) => stay?.music.play(request),
    stopBackgroundMusic: () => void stay?.music.stop(),

    leave,

    async leaveForRealtimeCall() {
      // Each step below throws on failure and leaves the stay in place, so the caller can try
      // again. The microphone counts as free once the promise resolves.
      if (!stay) return;
      const { engine, call, music } = stay;
      assertEngineCall(PREFIX, 'stopAudioMixing', music.stop());
      if (stay.isListening && !engine.unregisterEventHandler(eventHandler))
        throw new Error(`${PREFIX} unregisterEventHandler failed`);
      // Noted at once: if leaveChannel then fails with -2, the next attempt skips unregistering
      // and goes straight to leaveChannel.
      stay.isListening = false;
      call('leaveChannel');
      call('release');
      // Last, because the store and the foreground service should show the room as left only after
      // the engine is released.
      forgetStay();
    },
  };
}
