/*
 * Starts the real room upkeep over mocked services and hands a test the levers to move it. The
 * services read one mutable state object, and three listener lists stand for app activity, the
 * chat's lease and store changes. The runtime's room state and the auth store are the real ones
 * and are shared, so a test has to call stop and reset what it leaves behind. Events reach the
 * upkeep through the subscriber that it registered with the mocked socket.
 */
import type { VoiceRoomChatAccess } from '@orlavo/shared-types/voice-room';
import { vi } from 'vitest';
import { createListeners } from '@/core/listeners';
import { systemClock } from '@/core/time/clock';
import { useAuthStore } from '@/store/auth.store';
import { createChatMute } from '../chat/writing';
import type { VoiceRoomRtcDriver } from '../media/rtc-driver';
import { setVoiceRoomRtcConnectionState } from '../runtime/room';
import type { RealtimeSubscriber } from '../server/socket/create-room-connection';
import type { RoomEvent } from '../server/socket/read-event';
import type { RoomServices } from '../upkeep/room-context';
import { startRoomUpkeep } from '../upkeep/start-room-upkeep';
import { roomEnvelope, roomSnapshot } from './room';

/**
 * Narrowed by hand, because the envelope's type allows a chat in any status while the default is a
 * ready one.
 */
export const READY_CHAT = roomEnvelope().chat as Extract<VoiceRoomChatAccess, { status: 'ready' }>;

/** The upkeep over services that agree to everything, until a mock is told otherwise. */
export function startTestUpkeep({ userId = 'guest' } = {}) {
  const activity = createListeners<[]>();
  const lease = createListeners<['active']>();
  const changes = createListeners<[]>();
  // Read anew at each question. Writing to it directly tells nobody, so use change or show when
  // the upkeep should notice.
  const state = {
    isSignedIn: true,
    isActive: true,
    isInCall: false,
    accessToken: 'access',
    isMuted: false,
    hasHeartbeatService: true,
    isInView: true,
  };
  const texts: string[] = [];
  let subscriber: RealtimeSubscriber | undefined;
  // The session in the store has only a user. The access token that the upkeep sees comes from
  // getSession below.
  useAuthStore.setState({ authSession: { user: { id: userId } } as never, isAuthenticated: true });

  // Joining and leaving set the connection state in the runtime at once, so the upkeep sees a
  // connected channel without any engine.
  const driver = {
    setCaptionMessageHandler: vi.fn(),
    join: vi.fn(() => setVoiceRoomRtcConnectionState('connected')),
    syncEnvelope: vi.fn(),
    renewToken: vi.fn(),
    setLocalAudioMuted: vi.fn((isMuted: boolean) => {
      // The mute comes back through videoMedia and is told as a change, so a mute made by the
      // upkeep is also seen by it.
      state.isMuted = isMuted;
      changes.tell();
    }),
    setAppActive: vi.fn(),
    setBackgroundHeartbeat: vi.fn(),
    playBackgroundMusic: vi.fn(),
    stopBackgroundMusic: vi.fn(),
    leave: vi.fn(() => setVoiceRoomRtcConnectionState('disconnected')),
    leaveForRealtimeCall: vi.fn(async () => {}),
  } satisfies VoiceRoomRtcDriver;
  const rooms = {
    enterVoiceRoom: vi.fn(async () => roomEnvelope()),
    joinVoiceRoom: vi.fn(async () => roomEnvelope()),
    leaveVoiceRoom: vi.fn(async () => {}),
    getVoiceRoom: vi.fn(async () => roomSnapshot()),
    joinVoiceRoomChat: vi.fn(async (): Promise<VoiceRoomChatAccess> => READY_CHAT),
    getVoiceRoomAudiencePreview: vi.fn(async () => ({ viewers: [] })),
    muteVoiceRoomSeat: vi.fn(async () => roomSnapshot()),
  } satisfies RoomServices['rooms'];
  const chat = {
    connect: vi.fn(async () => {}),
    disconnect: vi.fn(async (_chat: { chatRoomId: string }) => {}),
    isConnected: vi.fn(async () => true),
    subscribe: vi.fn(() => () => {}),
    subscribeToLeaseState: lease.add,
    fetchHistory: vi.fn(async () => ({ cursor: null, messages: [] })),
    fetchLocalHistory: vi.fn(async () => ({ cursor: null, messages: [] })),
  } satisfies RoomServices['chat'];
  const isMutedIn = vi.fn(async (_roomId: string) => false);
  // A heartbeat counts as sent. A test that needs a dead socket makes the mock answer false.
  const socket = { sendHeartbeat: vi.fn(() => true), close: vi.fn() };
  const openPartyTab = vi.fn();
  const sendLeave = vi.fn();

  const stop = startRoomUpkeep(
    {
      clock: systemClock,
      // A change of accessToken in the state looks like a renewed token, and isSignedIn set to
      // false like signing out.
      getSession: () => (state.isSignedIn ? { userId, accessToken: state.accessToken } : null),
      activity: { isActive: () => state.isActive, subscribe: activity.add },
      // The same driver for whatever is asked, so a test finds all calls on one object.
      selectDriver: () => driver,
      videoMedia: { getState: () => ({ engineReady: true, microphoneMuted: state.isMuted }) },
      rooms,
      chat,
      chatMute: createChatMute({ isMutedIn }),
      // Fixed: this device is never taken over here, so the chat's connecting is not held back by
      // it.
      getTakeover: () => ({ isTakenOver: false, returns: 0 }),
      realtime: {
        // Keeps only the latest subscriber, the one that receive, reconnect and failToConnect
        // speak to.
        subscribe(next: RealtimeSubscriber) {
          subscriber = next;
          return socket;
        },
      } as never,
      sendLeave,
      getRealtimeUrl: (roomId, token) => `wss://${roomId}/${token}`,
      hasHeartbeatService: () => state.hasHeartbeatService,
      startCaptions: () => () => {},
      startVisit: () => () => {},
      getMusicUrl: (id) => `https://music/${id}`,
      isInCall: () => state.isInCall,
      isRoomInView: () => state.isInView,
      openPartyTab,
      // Collects the texts as the upkeep names them, before any translation.
      tell: (text) => texts.push(text),
    },
    changes.add,
  );

  return {
    driver,
    rooms,
    chat,
    isMutedIn,
    socket,
    state,
    texts,
    openPartyTab,
    sendLeave,
    stop,
    // Plays a change of the chat's lease, which makes a running chat session connect again.
    invalidateChat: () => lease.tell('active'),
    // The event's own fields come last, so a test can give another room or time. Does nothing
    // before the upkeep has subscribed. The event is cast and not checked against a schema, so its
    // payload has to be given as the upkeep expects it.
    receive: (event: object) =>
      subscriber?.onEvent({
        eventId: 'e',
        roomId: 'room-1',
        sentAt: '2026-03-01T20:05:00.000Z',
        payload: {},
        ...event,
      } as RoomEvent),
    reconnect: () => subscriber?.onReconnect?.(),
    failToConnect: () => subscriber?.onError?.(new Error('Refused')),
    // The state is set before the listeners are told, because they are given no value and ask
    // isActive themselves.
    show(isActive: boolean) {
      state.isActive = isActive;
      activity.tell();
    },
    // Several fields change together with one signal, so the upkeep doesn't see a state in
    // between.
    change(next: Partial<typeof state>) {
      Object.assign(state, next);
      changes.tell();
    },
  };
}
