import type {
  VoiceRoomAudiencePreviewMember,
  VoiceRoomJoinEnvelope,
  VoiceRoomMediaMode,
  VoiceRoomSnapshot,
} from '@orlavo/shared-types/voice-room';
import { create } from 'zustand';
import { areSemanticValuesEqual } from '@/core/semantic-equality';

export type VoiceRoomRtcConnectionState =
  'disconnected' | 'connecting' | 'connected' | 'reconnecting' | 'failed';

export type VoiceRoomMicrophonePermissionStatus = 'unknown' | 'granted' | 'settingsRequired';

export interface VoiceRoomChatMessage {
  /** Begins with "pending-" until the message has been sent. */
  id: string;
  /** The id that the sending device gave it. */
  clientMessageId?: string;
  /** Absent: "text". */
  kind?: 'text' | 'system';
  sender: 'self' | 'peer';
  /** Null in what others write: `useSenders` knows them. */
  senderName: string | null;
  senderAvatarUrl: string | null;
  senderUserId: string | null;
  text: string;
  status: 'sending' | 'sent' | 'failed';
  timestamp: number;
}

export interface VoiceRoomLikeBurst {
  senderUserId: string;
  senderName: string;
  senderAvatarUrl: string | null;
  count: number;
  /** Grows with each event of the sender, so that the banner starts anew. */
  presentationKey: number;
}

export interface VoiceRoomSettings {
  /** Only the first one plays. */
  appliedBackgroundMusicTrackIds: string[];
  selectedBackgroundMusicTrackIds: string[];
  backgroundMusicPlaying: boolean;
  backgroundMusicLoopEnabled: boolean;
  /** 0 to 1. */
  backgroundMusicVolume: number;
  soundEffectsEnabled: boolean;
}

export interface VoiceRoomRuntimeState {
  /** Chooses the media driver. */
  activeRoomMediaMode: VoiceRoomMediaMode;
  /** The room that the user is in. */
  activeEnvelope: VoiceRoomJoinEnvelope | null;
  /** A room that is only shown, such as a closed one. */
  activeSnapshot: VoiceRoomSnapshot | null;
  activeSpeakerRtcUid: number | null;
  audiencePreview: VoiceRoomAudiencePreviewMember[];
  /** The last 30, oldest first. */
  chatMessages: VoiceRoomChatMessage[];
  /** Older messages never come back. */
  chatClearedAt: number | null;
  connectedRtcUids: number[];
  /** The host has muted the user in the chat. */
  isChatMuted: boolean;
  likeBursts: VoiceRoomLikeBurst[];
  latestLikeBurst: VoiceRoomLikeBurst | null;
  microphonePermissionStatus: VoiceRoomMicrophonePermissionStatus;
  /** The room screen performs this join. */
  pendingJoinRoomId: string | null;
  pendingJoinRoomCategory: string | null;
  /** The seat that the user is leaving by their own choice. */
  pendingSelfSeatLeave: { roomId: string; seatIndex: number } | null;
  presentation: 'expanded' | 'minimized';
  roomSettings: VoiceRoomSettings;
  rtcConnectionState: VoiceRoomRtcConnectionState;
}

/** What belongs to one room, and starts anew with the next. */
export const NEW_ROOM = {
  activeSpeakerRtcUid: null,
  chatClearedAt: null,
  connectedRtcUids: [],
  isChatMuted: false,
  roomSettings: {
    appliedBackgroundMusicTrackIds: [],
    selectedBackgroundMusicTrackIds: [],
    backgroundMusicPlaying: false,
    backgroundMusicLoopEnabled: true,
    backgroundMusicVolume: 0.68,
    soundEffectsEnabled: true,
  },
  rtcConnectionState: 'disconnected',
} satisfies Partial<VoiceRoomRuntimeState>;

export const NO_CHAT = {
  chatMessages: [],
  likeBursts: [],
  latestLikeBurst: null,
} satisfies Partial<VoiceRoomRuntimeState>;

export const NO_ROOM: Omit<VoiceRoomRuntimeState, 'microphonePermissionStatus'> = {
  ...NEW_ROOM,
  ...NO_CHAT,
  activeRoomMediaMode: 'voice',
  activeEnvelope: null,
  activeSnapshot: null,
  audiencePreview: [],
  pendingJoinRoomId: null,
  pendingJoinRoomCategory: null,
  pendingSelfSeatLeave: null,
  presentation: 'expanded',
};

/** The one party room of the app. Screens write it; the runtime coordinator runs what it says. */
export const useVoiceRoomRuntimeStore = create<VoiceRoomRuntimeState>(() => ({
  ...NO_ROOM,
  microphonePermissionStatus: 'unknown',
}));

/** Writes the fields that differ. Where none does, nobody is notified: the coordinator answers every notice. */
export function change(next: Partial<VoiceRoomRuntimeState>): void {
  const held = useVoiceRoomRuntimeStore.getState();
  const changed = Object.entries(next).filter(
    ([field, value]) => !areSemanticValuesEqual(held[field as keyof VoiceRoomRuntimeState], value),
  );
  if (changed.length > 0) useVoiceRoomRuntimeStore.setState(Object.fromEntries(changed));
}

type HeldRoom = Pick<VoiceRoomRuntimeState, 'activeEnvelope' | 'activeSnapshot'>;

export const selectActiveSnapshot = ({ activeEnvelope, activeSnapshot }: HeldRoom) =>
  activeEnvelope?.snapshot ?? activeSnapshot;

export const selectActiveRoom = (state: HeldRoom) => selectActiveSnapshot(state)?.room ?? null;

export const selectActiveRoomId = (state: HeldRoom) => selectActiveRoom(state)?.roomId ?? null;

export const getActiveSnapshot = () => selectActiveSnapshot(useVoiceRoomRuntimeStore.getState());

export const getActiveRoom = () => selectActiveRoom(useVoiceRoomRuntimeStore.getState());

export const getActiveRoomId = () => selectActiveRoomId(useVoiceRoomRuntimeStore.getState());

/** In an open room, or on the way into one. */
export const isInPartyRoom = (): boolean =>
  getActiveRoom()?.status === 'open' || Boolean(useVoiceRoomRuntimeStore.getState().pendingJoinRoomId);
