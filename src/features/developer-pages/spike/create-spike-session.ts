/*
 * Runs one stay in a video room for the test page, from the API call through permissions, room
 * subscription and heartbeat to the RTC engine. All progress lands in a store made for this
 * session, which the page reads. A join first leaves whatever came before and then remembers the
 * visit number; after each wait it compares the two and stops if they differ. Beauty changes go
 * through a rate limiter on their way to the engine.
 */
import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import { create } from 'zustand';
import { getErrorMessage } from '@/core/failure';
import { systemClock } from '@/core/time/clock';
import {
  joinVoiceRoom,
  requestVideoRoomBroadcastPermissions,
  voiceRoomRealtimeService,
} from '@/features/party-room/public/developer';
import { useVoiceRoomRuntimeStore } from '@/features/party-room/public/runtime';
import { type BeautyOptions, CONNECTION_STATE } from '@/platform/rtc-engine/types';
import { createCoalescedVideoRoomBeautyUpdater } from './coalesced-updater';
import { videoRoomSpikeRtcService as rtc } from './spike-rtc-service';

export const VIDEO_ROOM_SPIKE_NATURAL_BEAUTY: BeautyOptions = {
  lighteningLevel: 0.35,
  rednessLevel: 0.15,
  sharpnessLevel: 0.1,
  smoothnessLevel: 0.45,
};
export const VIDEO_ROOM_SPIKE_NOTICEABLE_BEAUTY: BeautyOptions = {
  lighteningLevel: 0.65,
  rednessLevel: 0.3,
  sharpnessLevel: 0.25,
  smoothnessLevel: 0.75,
};

type Status =
  'idle' | 'joining-api' | 'requesting-permission' | 'joining-rtc' | 'connected' | 'leaving' | 'error';

/**
 * Leaves out roomId and status, so spreading it resets a stay but keeps the ID in the field. The
 * casts widen the nulls to the types that arrive later.
 */
const NO_ROOM = {
  message: null as string | null,
  envelope: null as VoiceRoomJoinEnvelope | null,
  connectionState: null as number | null,
  /** State and reason. */
  localVideo: null as string | null,
  remoteVideo: null as string | null,
  remoteUid: null as number | null,
  isCameraMuted: false,
  isMicrophoneMuted: false,
  isBeautyOn: false,
  beauty: VIDEO_ROOM_SPIKE_NATURAL_BEAUTY,
  beautyMessage: null as string | null,
};

const HEARTBEAT_MS = { broadcaster: 5000, audience: 15_000 };
/**
 * The engine's result for a device that can't run the effect; it gets a message of its own.
 */
const UNSUPPORTED = -4;

/** Joins a video room outside the room's own screens. */
export function createSpikeSession() {
  const useSpike = create(() => ({ ...NO_ROOM, roomId: '', status: 'idle' as Status }));
  const set = useSpike.setState;
  let subscription: ReturnType<typeof voiceRoomRealtimeService.subscribe> | null = null;
  let stopHeartbeat: (() => void) | null = null;
  // Whatever a join still waits for once the page has left it comes too late.
  let visit = 0;

  // An undefined result means there was no broadcasting engine to call, so the on/off state stays
  // as it is. Zero or more is success; a negative code marks the effect as off and shows why.
  function applyBeauty({ isOn, options }: { isOn: boolean; options: BeautyOptions }) {
    const result = rtc.setBeautyEffect(isOn, options);
    if (result === undefined) return set({ beautyMessage: null });
    if (result >= 0) return set({ beautyMessage: null, isBeautyOn: isOn });
    set({
      isBeautyOn: false,
      beautyMessage:
        result === UNSUPPORTED
          ? '当前设备性能不支持美颜，已自动关闭。'
          : `美颜设置失败（错误码 ${result}），已自动关闭。`,
    });
  }
  const beautyUpdater = createCoalescedVideoRoomBeautyUpdater(applyBeauty);

  // Order matters. Raising the visit first makes pending joins stale, the goodbye needs an open
  // subscription, and beauty must be switched off before rtc.leave(), after which there is no
  // engine to reach. The flush also drops a waiting slider value. The status is left to the
  // caller.
  function leave({ tellRoom = true } = {}) {
    visit += 1;
    stopHeartbeat?.();
    stopHeartbeat = null;
    if (tellRoom) subscription?.sendLeave();
    subscription?.close();
    subscription = null;
    beautyUpdater.flush({ isOn: false, options: useSpike.getState().beauty });
    rtc.leave();
  }

  // Not a pure check: when a voice room is active it also writes the error into the store.
  function isMediaFree() {
    const isFree = !useVoiceRoomRuntimeStore.getState().activeEnvelope;
    if (!isFree) set({ status: 'error', message: '请先退出当前语音直播间，再启动视频测试。' });
    return isFree;
  }

  async function start(envelope: VoiceRoomJoinEnvelope, own: number) {
    const { roomId } = envelope.snapshot.room;
    set({ roomId });
    if (envelope.rtcRole === 'broadcaster') {
      set({ status: 'requesting-permission' });
      const { granted, deniedPermission } = await requestVideoRoomBroadcastPermissions();
      // The user may have left while the permission prompt was open; going on would subscribe to a
      // room nobody is watching.
      if (own !== visit) return;
      if (!granted) {
        const device = deniedPermission === 'camera' ? '相机' : '麦克风';
        // Caught in join, which cleans up and shows this text.
        throw new Error(`未获得${device}权限，无法开启视频直播。`);
      }
    }
    const room = voiceRoomRealtimeService.subscribe({
      roomId,
      onEvent(event) {
        if (event.type !== 'voice-room.state.room.closed') return;
        // The room is already closed, so no goodbye is sent. The reset comes afterwards and
        // carries the message.
        leave({ tellRoom: false });
        set({ ...NO_ROOM, status: 'idle', message: '主播已关闭直播间。' });
      },
    });
    // Kept before the engine starts, so that if rtc.join throws, the leave in join's catch can
    // close it and stop the heartbeat.
    subscription = room;
    stopHeartbeat = systemClock.every(HEARTBEAT_MS[envelope.rtcRole], () => room.sendHeartbeat());
    set({ status: 'joining-rtc', envelope });
    rtc.join(envelope, {
      // Other states only update the number; spreading false adds nothing, so the status stays.
      onConnectionStateChanged: (connectionState) =>
        set({
          connectionState,
          ...(connectionState === CONNECTION_STATE.connected && { status: 'connected' as const }),
        }),
      onError: (message) => set({ status: 'error', message }),
      onFirstRemoteVideoFrame: (remoteUid) => set({ status: 'connected', remoteUid }),
      onLocalVideoStateChanged: (state, reason) => set({ localVideo: `${state} / ${reason}` }),
      onRemoteVideoStateChanged: (_, state, reason) => set({ remoteVideo: `${state} / ${reason}` }),
    });
  }

  return {
    useSpike,
    isMediaFree,
    leave,

    async join() {
      const roomId = useSpike.getState().roomId.trim();
      if (!roomId) return set({ status: 'error', message: '请输入房间 ID。' });
      if (!isMediaFree()) return;
      leave();
      // Read after leave(), which raises the number. If leave makes it 1, a second press makes it
      // 2, and the first answer no longer matches and is dropped.
      const own = visit;
      set({ ...NO_ROOM, status: 'joining-api' });
      try {
        const envelope = await joinVoiceRoom(roomId);
        if (own === visit) await start(envelope, own);
      } catch (error) {
        // A late failure must not overwrite the status of a newer join.
        if (own !== visit) return;
        leave();
        set({ envelope: null, status: 'error', message: getErrorMessage(error) });
      }
    },

    leaveRoom() {
      set({ status: 'leaving' });
      leave();
      set({ ...NO_ROOM, status: 'idle' });
    },

    toggleCamera() {
      const isCameraMuted = !useSpike.getState().isCameraMuted;
      rtc.setCameraMuted(isCameraMuted);
      set({ isCameraMuted });
    },
    toggleMicrophone() {
      const isMicrophoneMuted = !useSpike.getState().isMicrophoneMuted;
      rtc.setMicrophoneMuted(isMicrophoneMuted);
      set({ isMicrophoneMuted });
    },

    setBeauty(isOn: boolean, change: Partial<BeautyOptions> = {}) {
      const options = { ...useSpike.getState().beauty, ...change };
      set({ beauty: options });
      beautyUpdater.flush({ isOn, options });
    },
    // The store takes every step so the thumb keeps up, while the engine gets the newest options
    // at most once per interval. Moving a slider also turns the effect on.
    slideBeauty(change: Partial<BeautyOptions>) {
      const options = { ...useSpike.getState().beauty, ...change };
      set({ beauty: options });
      beautyUpdater.schedule({ isOn: true, options });
    },

    // Leaving comes first: a disposed updater ignores the flush that switches beauty off.
    end() {
      leave();
      beautyUpdater.dispose();
    },
  };
}
