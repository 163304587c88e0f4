/*
 * Carries a room's sound and picture over a relay channel. Role, device and mute calls change a
 * record of wishes, and `applyWishes` then opens or closes what differs and publishes the result.
 * `stay` is the room at hand: joining sets it, leaving clears it, and the outcome of a join counts
 * only while its own stay is still the current one. Calls answer with a number at once, while what
 * comes of them is told to the handlers a microtask later.
 */
import { type ChannelMember, RELAY_CODE } from '@orlavo/shared-types/relay';
import { systemClock } from '@/core/time/clock';
import type { Facing, MediaEngine } from '../media';
import { type Channel, joinChannel } from '../media/channel';
import type { DeviceError } from '../media/device-error';
import type { Relay } from '../relay';
import type { Pictures } from './pictures';
import {
  CONNECTION_STATE,
  LOCAL_VIDEO_STATE,
  REMOTE_VIDEO_STATE,
  type RtcConnection,
  type RtcEngine,
  type RtcEventHandler,
} from './types';

const OK = 0;
const NOT_IN_THIS_STATE = -8;

/**
 * One visit to a channel. Visits are told apart by object identity, so joining the same channel
 * again doesn't revive the callbacks of the earlier visit.
 */
interface Stay {
  connection: RtcConnection;
  channel: Channel;
  /** Who sends a picture now, and who doesn't. */
  filmed: Map<number, boolean>;
  /**
   * Unknown until the first list of members has come.
   */
  selfId?: string;
}

interface Doors {
  relay: Relay;
  media: MediaEngine;
  pictures: Pictures;
}

/** A caption robot is no member. Its number stands in its id. */
const numberIn = (userId: string) => Number(/\d+$/.exec(userId)?.[0] ?? 0);

const memberOf = ({ channel }: Stay, userId: string) =>
  channel.getMembers().find((member) => member.userId === userId);

/** An engine over the relay's channels. */
export function createEngine({ relay, media, pictures }: Doors): RtcEngine {
  const local = media.createLocalMedia();
  const handlers = new Set<RtcEventHandler>();
  const wishes = {
    isBroadcaster: false,
    hasAudio: false,
    hasVideo: false,
    isPreviewing: false,
    isMicrophoneOn: true,
    isSignalMuted: false,
    isAudioMuted: false,
    isVideoMuted: false,
  };
  // What has been asked of the devices, not what they have reached. A flag turns true before the
  // device has opened.
  const open = { microphone: false, camera: false };
  let token = '';
  let facing: Facing = 'front';
  let volumesEveryMs = 0;
  let stay: Stay | undefined;
  let stopVolumes = () => {};

  // Looks the number up in the current stay each time, so after a leave every number but 0 finds
  // nothing.
  const stopPictures = pictures.comeFrom((uid) => {
    if (uid === 0) return local.video;
    const member = stay?.channel.getMembers().find((each) => each.uid === uid);
    return member && stay?.channel.videoOf(member.userId);
  });

  /** Later, so that no call hears of itself before it returns. */
  function tell(event: (handler: RtcEventHandler) => void) {
    // The handlers are read when the event goes out, not when it is queued: after `release` has
    // cleared them, queued events reach nobody. The copy lets a handler unregister itself during
    // the round.
    void Promise.resolve().then(() => {
      for (const handler of [...handlers]) event(handler);
    });
  }

  function tellState(connection: RtcConnection, state: keyof typeof CONNECTION_STATE, reason = 0) {
    tell((handler) => handler.onConnectionStateChanged?.(connection, CONNECTION_STATE[state], reason));
  }

  const tellLocalVideo = (state: keyof typeof LOCAL_VIDEO_STATE, reason = 0) =>
    tell((handler) => handler.onLocalVideoStateChanged?.(LOCAL_VIDEO_STATE[state], reason));

  const tellError = (code: number, message: string) => tell((handler) => handler.onError?.(code, message));

  // Opening takes time. If the camera is no longer wanted when the outcome arrives, neither
  // success nor failure is told.
  const openCamera = () =>
    local.openCamera(facing).then(
      () => open.camera && tellLocalVideo('capturing'),
      ({ code }: DeviceError) => open.camera && tellLocalVideo('failed', code),
    );

  /** Brings the devices, and what is sent, in step with what was asked for. */
  function applyWishes() {
    const { isBroadcaster, hasAudio, hasVideo, isPreviewing, isVideoMuted } = wishes;
    // `stay` has to be set or cleared before this runs, because it decides whether anything is
    // sent.
    const sends = stay !== undefined && isBroadcaster;
    // Someone in the audience with video enabled and a preview running gets an open camera, yet
    // `sends` is false and nothing is published.
    const needs = {
      microphone: sends && hasAudio && wishes.isMicrophoneOn && !wishes.isAudioMuted,
      camera: (sends || isPreviewing) && hasVideo && !isVideoMuted,
    };
    // Only a difference touches the device, so repeating a wish has no effect on it.
    if (needs.microphone !== open.microphone) {
      open.microphone = needs.microphone;
      if (needs.microphone) {
        local.openMicrophone().catch(({ code, message }: DeviceError) => tellError(code, message));
      } else local.closeMicrophone();
    }
    if (needs.camera !== open.camera) {
      open.camera = needs.camera;
      if (needs.camera) void openCamera();
      else {
        local.closeCamera();
        tellLocalVideo('stopped');
      }
    }
    // A muted signal leaves the microphone open at gain 0, whereas `isAudioMuted` closes it.
    local.setMicrophoneGain(wishes.isSignalMuted ? 0 : 1);
    // Audio depends on the role and not on the microphone, since a broadcaster's music is sent
    // too.
    stay?.channel.publish({ audio: sends && hasAudio, video: sends && needs.camera });
  }

  function wish(change: Partial<typeof wishes>) {
    Object.assign(wishes, change);
    applyWishes();
    return OK;
  }

  function reportVolumes() {
    // The old timer goes first, so a new interval never runs beside it. With no stay or an
    // interval of 0, none is started.
    stopVolumes();
    if (!stay || volumesEveryMs === 0) return;
    const current = stay;
    stopVolumes = systemClock.every(volumesEveryMs, () => {
      // One's own level is reported under 0, so a level of 40 becomes uid 0 with volume 40. A
      // sender who isn't among the members is left out.
      const speakers = current.channel.readLevels().flatMap(({ userId, level: volume }) => {
        const uid = userId === current.selfId ? 0 : memberOf(current, userId)?.uid;
        return uid === undefined ? [] : { uid, volume, vad: 1 };
      });
      tell((handler) => handler.onAudioVolumeIndication?.(current.connection, speakers));
    });
  }

  function takeMembers(current: Stay, others: ChannelMember[], self: ChannelMember) {
    const { connection, filmed } = current;
    current.selfId = self.userId;
    for (const { uid, video } of others) {
      // A newcomer without a picture has no entry yet, and `false` differs from `undefined`, so
      // "stopped" is told once. The same list again tells nothing.
      if (video === filmed.get(uid)) continue;
      filmed.set(uid, video);
      const state = video ? REMOTE_VIDEO_STATE.playing : REMOTE_VIDEO_STATE.stopped;
      if (video) tell((handler) => handler.onFirstRemoteVideoFrame?.(connection, uid));
      tell((handler) => handler.onRemoteVideoStateChanged?.(connection, uid, state, 0));
    }
    // Views may have been waiting for a member who is only now in the list.
    pictures.refresh();
  }

  function leave() {
    const left = stay;
    // Cleared before the channel is left, so that an end reported by the channel no longer counts
    // as this stay's. The devices are not touched here: callers follow up with `applyWishes` or
    // close them.
    stay = undefined;
    stopVolumes();
    void left?.channel.leave();
    pictures.refresh();
  }

  /** After "failed", a new token or another try may help. */
  function end({ connection }: Stay, state: 'disconnected' | 'failed', code: number) {
    leave();
    // With the stay gone nothing is sent, so the microphone closes. The camera stays open if a
    // preview still wants it.
    applyWishes();
    tellState(connection, state, code);
  }

  // Another device may take its place. If none does, that is told.
  local.onDeviceLost((kind) => {
    // Marks the device as closed, so that `applyWishes` sees a difference and opens it again if it
    // is still needed.
    open[kind] = false;
    applyWishes();
  });

  return {
    initialize: () => OK,
    registerEventHandler(handler) {
      handlers.add(handler);
      return true;
    },
    unregisterEventHandler: (handler) => handlers.delete(handler),

    joinChannel(firstToken, channelId, uid, { clientRole }) {
      // One room at a time: `leaveChannel` has to come first.
      if (stay) return NOT_IN_THIS_STATE;
      token = firstToken;
      const connection = { channelId, localUid: uid };
      // `current` is assigned only after `joinChannel` has returned, so the callbacks that read it
      // must not run during that call.
      const isHere = () => stay === current;
      const channel = joinChannel({
        relay,
        engine: media,
        local,
        channel: channelId,
        // Reads the token at each entry, so a renewed one is used when the channel is entered
        // again.
        enter: (resume) => relay.call('channel.join', { channel: channelId, token, resume }),
        onMemberJoined: (member) => tell((handler) => handler.onUserJoined?.(connection, member.uid)),
        onMemberLeft(member) {
          // Forgotten, so that a member who returns has their picture state told anew.
          current.filmed.delete(member.uid);
          tell((handler) => handler.onUserOffline?.(connection, member.uid));
        },
        onMembers: (others, self) => isHere() && takeMembers(current, others, self),
        onData({ userId, cmdId, data }) {
          // For a sender who isn't a member, the digits at the end of the id count: "robot12"
          // gives 12, and an id without any gives 0.
          const senderUid = memberOf(current, userId)?.uid ?? numberIn(userId);
          tell((handler) => handler.onStreamMessage?.(connection, senderUid, cmdId, Uint8Array.from(data)));
        },
        onConnection: (state) => tellState(connection, state),
        onEnd(reason) {
          if (!isHere()) return;
          // Another window has the place, or there is nothing left to join.
          const isFinal = reason === 'kicked' || reason === 'closed';
          end(current, isFinal ? 'disconnected' : 'failed', RELAY_CODE.forbidden);
        },
      });
      const current: Stay = { connection, channel, filmed: new Map() };
      // Set before the wish below, or a broadcaster's devices would stay closed.
      stay = current;
      wish({ isBroadcaster: clientRole === 'broadcaster' });
      reportVolumes();
      tellState(connection, 'connecting');
      void channel.joined.then(({ code, message }) => {
        // Whoever left before the answer came hears nothing of it, not even of a success.
        if (!isHere()) return;
        if (code === RELAY_CODE.ok) {
          tell((handler) => handler.onJoinChannelSuccess?.(connection));
          return tellState(connection, 'connected');
        }
        // Another try can't help in such a build, so it ends as "disconnected" rather than
        // "failed".
        const isBuiltWithout = code === RELAY_CODE.unavailable;
        if (isBuiltWithout) tellError(code, message);
        end(current, isBuiltWithout ? 'disconnected' : 'failed', code);
      });
      return OK;
    },
    updateChannelMediaOptions: ({ clientRole }) => wish({ isBroadcaster: clientRole === 'broadcaster' }),
    renewToken(next) {
      token = next;
      return OK;
    },
    leaveChannel() {
      // Tells no connection state, and also succeeds outside a room.
      leave();
      return wish({ isBroadcaster: false });
    },
    release() {
      leave();
      handlers.clear();
      // Closes the devices directly, as `leave` doesn't and no wish is applied here.
      local.close();
      stopPictures();
      return OK;
    },

    enableAudio: () => wish({ hasAudio: true }),
    // Where the sound comes out is the browser's matter.
    setDefaultAudioRouteToSpeakerphone: () => OK,
    enableAudioVolumeIndication(everyMs) {
      // Remembered outside a room too, since joining starts the reports with it.
      volumesEveryMs = everyMs;
      reportVolumes();
      return OK;
    },
    enableLocalAudio: (isMicrophoneOn) => wish({ isMicrophoneOn }),
    muteRecordingSignal: (isSignalMuted) => wish({ isSignalMuted }),
    muteLocalAudioStream: (isAudioMuted) => wish({ isAudioMuted }),

    enableVideo: () => wish({ hasVideo: true }),
    startPreview: () => wish({ isPreviewing: true }),
    stopPreview: () => wish({ isPreviewing: false }),
    muteLocalVideoStream: (isVideoMuted) => wish({ isVideoMuted }),
    switchCamera() {
      facing = facing === 'front' ? 'back' : 'front';
      // The flag stays true while the camera is opened again with the other facing. A closed
      // camera uses it at its next opening.
      if (open.camera) void openCamera();
      return OK;
    },
    setBeautyEffectOptions(isEnabled, options) {
      const { smoothnessLevel: smooth, lighteningLevel: whiten, rednessLevel: ruddy } = options;
      local.setBeauty(isEnabled ? { smooth, whiten, ruddy, sharpen: options.sharpnessLevel } : null);
      return OK;
    },
    // The filter knows no faces.
    setFaceShapeBeautyOptions: () => OK,
    setFaceShapeAreaOptions: () => OK,

    startAudioMixing(url, _isLocalOnly, cycle) {
      local.playMusic(url, {
        loop: cycle === -1,
        onEnd: (how) =>
          tell((handler) =>
            how === 'completed' ? handler.onAudioMixingFinished?.() : handler.onAudioMixingFailed?.(),
          ),
      });
      return OK;
    },
    stopAudioMixing() {
      local.stopMusic();
      return OK;
    },
    adjustAudioMixingVolume(volume) {
      // From 0 to 100 down to 0 to 1: 50 becomes 0.5.
      local.setMusicVolume(volume / 100);
      return OK;
    },
  };
}
