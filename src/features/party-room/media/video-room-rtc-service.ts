/*
 * Takes a host from preview to broadcast, or a viewer into the channel, with one engine held at a
 * time. The variables of createVideoRoomRtcService are the shared state: held is the engine, stay
 * the session joined or being joined, role what the user may do. A join goes through enter, which
 * gets an engine from ensureEngine, and the stay counts as joined when the engine's events report
 * it. From then on syncEnvelope applies changes of token, title and role. Every way out runs
 * through release, which clears the state together.
 */
import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import { getErrorMessage } from '@/core/failure';
import { CONNECTION_STATE, type RtcEngine } from '@/platform/rtc-engine/types';
import { setVoiceRoomRtcConnectionState } from '../runtime/room';
import type { VideoRoomBeautyUpdate } from './beauty/beauty-state';
import type { BroadcastChoices } from './broadcast-choices';
import { isSameHeartbeat, stopRoomService, updateRoomService } from './room-service';
import type { VoiceRoomBackgroundHeartbeat, VoiceRoomRtcDriver } from './rtc-driver';
import { isSameSession, type RtcSession, sessionOf } from './session';
import {
  closeVideoEngine,
  createVideoEngine,
  openVideoEngine,
  PREFIX,
  setPreview,
  type VideoEngine,
} from './video-engine';
import { listenToVideoRoom } from './video-room-events';
import {
  resetVideoRoomMediaStore,
  setVideoRoomConnectionState,
  setVideoRoomEngineReady,
  setVideoRoomLastError,
} from './video-room-media.store';
import { createVideoSwitches } from './video-switches';

type Role = VoiceRoomJoinEnvelope['rtcRole'];

interface Stay {
  session: RtcSession;
  /** The engine has reported the join. */
  hasJoined: boolean;
  hostUid: number | null;
  token: string;
  roomTitle: string;
}

/**
 * Null when the host has no seat or the seat carries no uid; host events are then ignored.
 */
const getVideoRoomHostRtcUid = ({ room, seats }: VoiceRoomJoinEnvelope['snapshot']) =>
  seats.find(({ userId }) => userId === room.hostUserId)?.rtcUid ?? null;

/** The sound and picture of a video room. Its host is seen and heard, everybody else watches. */
export function createVideoRoomRtcService(createEngine: () => RtcEngine) {
  let held: VideoEngine | null = null;
  let stay: Stay | null = null;
  /** Also "broadcaster" during a preview. */
  let role: Role | null = null;
  /** A running preview waits to be carried into the room. */
  let isHandoffReserved = false;
  let heartbeat: VoiceRoomBackgroundHeartbeat | null = null;
  let handleCaption: Parameters<VoiceRoomRtcDriver['setCaptionMessageHandler']>[0] = null;

  // Both session flags are false without a stay, and at most one is true: a stay is pending until
  // the engine has reported the join.
  const describe = () => ({
    channelName: stay?.session.channelName,
    selfRtcUid: stay?.session.uid,
    sessionActive: stay?.hasJoined === true,
    pendingSessionActive: stay?.hasJoined === false,
    previewActive: held?.isPreviewing,
    role,
  });

  // The gate for whatever a host alone may do. Viewers and a broken engine get null, which turns
  // the calls behind it into no-ops or false.
  const getBroadcaster = () => (role === 'broadcaster' && held && !held.isBroken ? held : null);
  const switches = createVideoSwitches(getBroadcaster);

  function updateService() {
    // Before the join is reported there is nothing to keep running. onJoined calls this again, so
    // a heartbeat or title set earlier isn't lost.
    if (!stay?.hasJoined) return;
    const microphoneActive = role === 'broadcaster' && !switches.isMicrophoneMuted();
    updateRoomService({ heartbeat, microphoneActive, roomTitle: stay.roomTitle });
  }

  function change(choice: Partial<BroadcastChoices>) {
    if (switches.change(choice)) updateService();
  }

  // Ends the engine and all that depends on it, without throwing for a failed step. A second call
  // is harmless: with nothing held it reports success.
  function release() {
    if (!held) return { isReleased: true, failures: [] };
    const outcome = closeVideoEngine(held);
    const { isReleased, failures } = outcome;
    // An engine that wasn't released stays held, so that the next release can try it again and
    // ensureEngine can't create another beside it.
    if (isReleased) held = null;
    stay = null;
    role = null;
    heartbeat = null;
    isHandoffReserved = false;
    switches.reset();
    // Must come before the error is written, since the reset would wipe it.
    resetVideoRoomMediaStore();
    if (!isReleased) setVideoRoomLastError(`${PREFIX} engine cleanup pending: ${failures.join('; ')}`);
    setVoiceRoomRtcConnectionState(isReleased ? 'disconnected' : 'failed');
    return outcome;
  }

  const listenTo = (own: VideoEngine) =>
    listenToVideoRoom({
      // Compares with the engine these events were made for, so a late report from a replaced
      // engine can't touch its successor's stay.
      isCurrent: () => held === own && !own.isBroken,
      getRoom: () => stay && { channelName: stay.session.channelName, hostUid: stay.hostUid },
      music: own.music,
      describe,
      onJoined() {
        if (stay) stay.hasJoined = true;
        updateService();
      },
      onCaption: (uid, data) => handleCaption?.(uid, data),
    });

  // Reuses the engine if it belongs to the same app. Otherwise the old one has to be released
  // first, which also ends the stay and the role, so callers set those afterwards.
  function ensureEngine(appId: string): VideoEngine {
    if (held && !held.isBroken && held.appId === appId) return held;
    if (!release().isReleased) throw new Error(`${PREFIX} release failed before engine replacement`);
    const own = createVideoEngine(createEngine(), appId, describe);
    // Held before it is opened: isCurrent must accept events that arrive during the opening, and
    // release closes what is held if the opening fails.
    held = own;
    try {
      openVideoEngine(own, listenTo(own));
      setVideoRoomEngineReady(true);
      return own;
    } catch (error) {
      release();
      throw error;
    }
  }

  function preparePreview({ appId }: { appId: string }) {
    if (stay?.hasJoined) return;
    const { beauty } = ensureEngine(appId);
    // Set before any room is joined, because getBroadcaster goes by the role and the host's
    // switches and beauty should work in the preview.
    role = 'broadcaster';
    beauty.restorePreference();
  }

  // Takes the caption handler away even when no engine is held; the room service is stopped only
  // if there was one.
  function leave() {
    handleCaption = null;
    if (!held) return;
    release();
    stopRoomService();
  }

  function renewToken(token: string) {
    if (!held || !stay || stay.token === token) return;
    held.call('renewToken', token);
    // Stored after the engine has accepted it. If the call throws, the same token counts as new
    // and is sent again.
    stay.token = token;
  }

  function follow(envelope: VoiceRoomJoinEnvelope) {
    if (!stay) return;
    stay.hostUid = getVideoRoomHostRtcUid(envelope.snapshot);
    stay.roomTitle = envelope.snapshot.room.title;
    renewToken(envelope.rtcToken);
  }

  // Moves the running session to another role. The preview changes first, then the role in the
  // channel, and a refusal puts the preview back before the error goes on.
  function changeRole(own: VideoEngine, envelope: VoiceRoomJoinEnvelope) {
    const { rtcRole } = envelope;
    const isPromotion = rtcRole === 'broadcaster';
    const wasPreviewing = own.isPreviewing;
    // A host stepping down gives up the music and the beauty comparison while still the
    // broadcaster.
    if (!isPromotion) {
      own.music.stop();
      own.beauty.compare(false);
    }
    try {
      setPreview(own, isPromotion);
      own.call('updateChannelMediaOptions', { clientRole: rtcRole });
    } catch (error) {
      try {
        setPreview(own, wasPreviewing);
      } catch {
        // With the preview in an unknown state the old role can't be kept either, so the whole
        // stay ends.
        release();
        stopRoomService();
      }
      throw error;
    }
    // Recorded once the engine has agreed, and before the switches begin, since they reach the
    // engine through getBroadcaster. For a promotion the host's mutes are sent; for a demotion the
    // gate is closed, and the stores just show camera off and microphone muted.
    role = rtcRole;
    if (isPromotion) own.beauty.compare(false);
    switches.begin(envelope);
  }

  function syncEnvelope(envelope: VoiceRoomJoinEnvelope): void {
    // This and join hand over to each other without looping: join comes back here only for a
    // joined stay in the same session, which passes this test.
    if (!stay?.hasJoined || !isSameSession(stay.session, sessionOf(envelope))) {
      join(envelope);
      return;
    }
    follow(envelope);
    if (held && envelope.rtcRole !== role) changeRole(held, envelope);
    updateService();
  }

  // Three cases: another session is entered, a joined one is synchronized, and one still waiting
  // for the engine's report merely takes the new host, title and token.
  function join(envelope: VoiceRoomJoinEnvelope): void {
    const isSame = stay !== null && isSameSession(stay.session, sessionOf(envelope));
    if (!isSame) enter(envelope);
    else if (stay?.hasJoined) syncEnvelope(envelope);
    else follow(envelope);
  }

  function enter(envelope: VoiceRoomJoinEnvelope) {
    if (stay) leave();
    const { appId, rtcToken: token, rtcRole, snapshot } = envelope;
    const session = sessionOf(envelope);
    const own = ensureEngine(appId);
    const isBroadcaster = rtcRole === 'broadcaster';
    if (isBroadcaster) own.beauty.restorePreference();
    const hostUid = getVideoRoomHostRtcUid(snapshot);
    // Stay and role must stand before switches.begin, which finds the engine through the role, and
    // before joinChannel, whose report needs a stay to mark as joined.
    stay = { session, hasJoined: false, hostUid, token, roomTitle: snapshot.room.title };
    role = rtcRole;
    try {
      // Before the channel, so that nothing goes out which was switched off.
      switches.begin(envelope);
      setPreview(own, isBroadcaster);
      // Set ahead of the call, so that a release after a refused join still asks the engine to
      // leave the channel.
      own.isInChannel = true;
      own.call('joinChannel', token, session.channelName, session.uid, { clientRole: rtcRole });
    } catch (error) {
      // If the preview itself failed there is no picture to keep, and a broadcaster's engine is
      // released like a viewer's.
      if (isBroadcaster && own.isPreviewing) keepPreview(own, error);
      else release();
      throw error;
    }
    isHandoffReserved = false;
    setVideoRoomLastError(null);
    setVoiceRoomRtcConnectionState('connecting');
  }

  /** The host goes on seeing themselves until the next join. */
  function keepPreview(own: VideoEngine, error: unknown) {
    // Nothing was joined, so a later close mustn't leave a channel. With no stay, the next join
    // enters afresh and reuses this engine if the app is the same; the reservation keeps
    // stopPreview from ending it before then.
    own.isInChannel = false;
    stay = null;
    isHandoffReserved = true;
    setVideoRoomConnectionState(CONNECTION_STATE.failed);
    setVideoRoomLastError(getErrorMessage(error));
    setVoiceRoomRtcConnectionState('failed');
  }

  const driver: VoiceRoomRtcDriver = {
    setCaptionMessageHandler(handler) {
      handleCaption = handler;
    },
    join,
    syncEnvelope,
    renewToken,
    setLocalAudioMuted: (isMicrophoneMuted) => change({ isMicrophoneMuted }),

    setAppActive: switches.setAppActive,

    setBackgroundHeartbeat(next) {
      if (isSameHeartbeat(heartbeat, next)) return;
      // Kept even before the join, but a release clears it, so it has to be set again for the next
      // stay.
      heartbeat = next;
      updateService();
    },

    playBackgroundMusic: (request) => getBroadcaster()?.music.play(request),
    stopBackgroundMusic: () => void held?.music.stop(),
    leave,

    async leaveForRealtimeCall() {
      if (!held) return;
      const { isReleased, failures } = release();
      // Comes before the check, so that the room service ends even when the call is refused.
      stopRoomService();
      if (!isReleased || failures.length > 0)
        throw new Error(`${PREFIX} native cleanup failed before realtime call`);
      handleCaption = null;
    },
  };

  return {
    ...driver,

    /** Makes the engine ready for a host, with the camera still closed. */
    preparePreview,

    startPreview(options: { appId: string }): void {
      if (stay?.hasJoined) return;
      preparePreview(options);
      if (!held || held.isPreviewing) return;
      try {
        setPreview(held, true);
      } catch (error) {
        release();
        throw error;
      }
      // Shows camera and microphone as on, whatever was remembered; the remembered choices are
      // taken up when a room begins.
      switches.beginPreview();
    },

    /** Closes the camera. The engine stays. */
    suspendPreview(): void {
      // With a stay the camera belongs to the room, so a screen that closes its preview late can't
      // switch it off.
      if (!held || stay) return;
      try {
        setPreview(held, false);
      } catch (error) {
        release();
        throw error;
      }
    },

    /** Ends the preview with its engine, unless it is reserved for a room. */
    stopPreview(): void {
      // After a handoff the stay protects the engine; before it, the reservation does.
      if (!stay && !isHandoffReserved) release();
    },

    /** The next join carries the running preview into the room. */
    reservePreviewHandoff(): boolean {
      // Refused once a stay exists or without a host's engine. The preview needn't be running: a
      // prepared engine is enough.
      if (stay || !getBroadcaster()) return false;
      isHandoffReserved = true;
      return true;
    },

    setCameraEnabled: (isCameraOn: boolean): void => change({ isCameraOn }),
    setMicrophoneMuted: (isMicrophoneMuted: boolean): void => change({ isMicrophoneMuted }),
    switchCamera: (): void => getBroadcaster()?.call('switchCamera'),
    /** False where it wasn't taken: the picture is then as before. */
    updateBeauty: (update: VideoRoomBeautyUpdate): boolean =>
      getBroadcaster()?.beauty.update(update) ?? false,
    /** Shows the camera without beauty, or ends that. False where that failed. */
    setBeautyComparisonActive: (isActive: boolean): boolean =>
      getBroadcaster()?.beauty.compare(isActive) ?? false,
  };
}

export type VideoRoomRtcService = ReturnType<typeof createVideoRoomRtcService>;
