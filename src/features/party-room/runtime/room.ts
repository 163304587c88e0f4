import type {
  VoiceRoomChatAccess,
  VoiceRoomJoinEnvelope,
  VoiceRoomSnapshot,
  VoiceRoomStateDelta,
} from '@orlavo/shared-types/voice-room';
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import { onSignOut } from '@/store/sign-out-steps';
import { endRoomEntries } from './room-entries';
import {
  change,
  getActiveRoomId,
  getActiveSnapshot,
  NEW_ROOM,
  NO_CHAT,
  NO_ROOM,
  useVoiceRoomRuntimeStore,
  type VoiceRoomMicrophonePermissionStatus,
  type VoiceRoomRtcConnectionState,
  type VoiceRoomSettings,
} from './room-state';

const { getState, setState } = useVoiceRoomRuntimeStore;

const isSameOpening = ({ room: one }: VoiceRoomSnapshot, { room: other }: VoiceRoomSnapshot) =>
  one.roomId === other.roomId && one.createdAt === other.createdAt && one.channelName === other.channelName;

/** What to keep of a held and an incoming snapshot. The captions have a revision of their own. */
function mergeSnapshots(held: VoiceRoomSnapshot, incoming: VoiceRoomSnapshot): VoiceRoomSnapshot {
  if (!isSameOpening(held, incoming)) return incoming;
  if (incoming.stateVersion < held.stateVersion) return held;
  if (held.room.status !== 'open' || incoming.room.status !== 'open' || !held.captions) return incoming;
  const hasNewerCaptions = incoming.captions && incoming.captions.revision > held.captions.revision;
  return hasNewerCaptions ? incoming : { ...incoming, captions: held.captions };
}

function mergeEnvelopes(held: VoiceRoomJoinEnvelope, incoming: VoiceRoomJoinEnvelope): VoiceRoomJoinEnvelope {
  const isSameRoom = held.snapshot.room.roomId === incoming.snapshot.room.roomId;
  const keepsChat = isSameRoom && held.chat.status === 'ready' && incoming.chat.status !== 'ready';
  return {
    ...incoming,
    snapshot: mergeSnapshots(held.snapshot, incoming.snapshot),
    chat: keepsChat ? held.chat : incoming.chat,
  };
}

function getChatRoomKey(envelope: VoiceRoomJoinEnvelope | null): string | null {
  if (envelope?.chat.status !== 'ready') return null;
  const { credentials, chatRoomId, conversationId } = envelope.chat;
  return `tencent:${credentials.sdkAppId}:${chatRoomId}:${conversationId}`;
}

/** The user's own record of leaving a seat holds for its room only. */
function getSeatLeaveIn(roomId: string) {
  const { pendingSelfSeatLeave } = getState();
  return pendingSelfSeatLeave?.roomId === roomId ? pendingSelfSeatLeave : null;
}

/** The user is in this room from now on: after a join, a taken seat or a new token. */
export function setActiveVoiceRoomEnvelope(incoming: VoiceRoomJoinEnvelope): void {
  const { activeEnvelope: held } = getState();
  const envelope = held ? mergeEnvelopes(held, incoming) : incoming;
  const { roomId, mediaMode = 'voice' } = envelope.snapshot.room;
  const isSameRoom = getActiveRoomId() === roomId;
  change({
    ...(held && !isSameRoom && NEW_ROOM),
    ...(!isSameRoom && { audiencePreview: [] }),
    ...(getChatRoomKey(held) !== getChatRoomKey(envelope) && { ...NO_CHAT, chatClearedAt: null }),
    activeRoomMediaMode: mediaMode,
    activeEnvelope: envelope,
    activeSnapshot: null,
    pendingJoinRoomId: null,
    pendingJoinRoomCategory: null,
    pendingSelfSeatLeave: getSeatLeaveIn(roomId),
    presentation: 'expanded',
  });
}

/** Shows a room that the user isn't in, such as a closed one. */
export function setActiveVoiceRoomSnapshot(snapshot: VoiceRoomSnapshot): void {
  const { roomId, mediaMode = 'voice' } = snapshot.room;
  change({
    ...(getActiveRoomId() !== roomId && { ...NEW_ROOM, audiencePreview: [] }),
    ...NO_CHAT,
    activeRoomMediaMode: mediaMode,
    activeEnvelope: null,
    activeSnapshot: snapshot,
    pendingJoinRoomId: null,
    pendingJoinRoomCategory: null,
    pendingSelfSeatLeave: getSeatLeaveIn(roomId),
    presentation: 'expanded',
  });
}

function replaceSnapshot(snapshot: VoiceRoomSnapshot) {
  const { activeEnvelope, presentation } = getState();
  change({
    ...(activeEnvelope ? { activeEnvelope: { ...activeEnvelope, snapshot } } : { activeSnapshot: snapshot }),
    // A closed room has no mini window.
    presentation: snapshot.room.status === 'closed' ? 'expanded' : presentation,
  });
}

/** A newer state of the active room. */
export function updateActiveVoiceRoomSnapshot(incoming: VoiceRoomSnapshot): void {
  const active = getActiveSnapshot();
  if (active?.room.roomId !== incoming.room.roomId) return;
  const next = mergeSnapshots(active, incoming);
  if (next.stateVersion < active.stateVersion) return;
  const isNews =
    next.stateVersion !== active.stateVersion ||
    !areSemanticValuesEqual({ ...next, serverTime: active.serverTime }, active);
  replaceSnapshot(isNews ? next : active);
}

const omitMissing = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<Fields>;

/** After "gap" a change is missing, and the room has to be read again. */
export function applyVoiceRoomStateDelta(
  delta: VoiceRoomStateDelta,
): 'ignored' | 'stale' | 'gap' | 'applied' {
  const active = getActiveSnapshot();
  if (active?.room.roomId !== delta.roomId) return 'ignored';
  if (delta.nextVersion <= active.stateVersion) return 'stale';
  if (delta.prevVersion !== active.stateVersion) return 'gap';
  const { reason, targetUserId, ...fields } = delta.payload;
  replaceSnapshot({
    ...active,
    ...omitMissing(fields),
    // The count to show belongs to the count that it came with.
    ...(fields.audienceCount !== undefined && { displayAudienceCount: fields.displayAudienceCount }),
    stateVersion: delta.nextVersion,
    serverTime: delta.sentAt,
  });
  return 'applied';
}

export function updateActiveVoiceRoomChat(chat: VoiceRoomChatAccess): void {
  const { activeEnvelope } = getState();
  if (activeEnvelope) change({ activeEnvelope: { ...activeEnvelope, chat } });
}

/** The user asked for a room: the active one ends, and the room screen performs the join. */
export function setPendingVoiceRoomJoin(roomId: string, category?: string | null): void {
  const pendingJoinRoomId = roomId.trim();
  const pendingJoinRoomCategory = category?.trim() || null;
  const held = getState();
  const isPending =
    held.pendingJoinRoomId === pendingJoinRoomId && held.pendingJoinRoomCategory === pendingJoinRoomCategory;
  if (!pendingJoinRoomId || isPending) return;
  endRoomEntries();
  const { activeRoomMediaMode } = held;
  change({ ...NO_ROOM, activeRoomMediaMode, pendingJoinRoomId, pendingJoinRoomCategory });
}

export const clearPendingVoiceRoomJoin = (): void =>
  change({ pendingJoinRoomId: null, pendingJoinRoomCategory: null });

/** Ends the room: the coordinator leaves its channel, its chat and its socket. */
export function clearActiveVoiceRoom(): void {
  endRoomEntries();
  setState(NO_ROOM);
}

onSignOut(clearActiveVoiceRoom);

const isSeatLeave = (roomId: string, seatIndex: number) =>
  areSemanticValuesEqual(getState().pendingSelfSeatLeave, { roomId, seatIndex });

/** Marked before the server is asked, so that the user isn't told that somebody took the seat away. */
export const markPendingSelfVoiceRoomSeatLeave = (roomId: string, seatIndex: number): void =>
  change({ pendingSelfSeatLeave: { roomId, seatIndex } });

export function clearPendingSelfVoiceRoomSeatLeave(roomId: string, seatIndex: number): void {
  if (isSeatLeave(roomId, seatIndex)) change({ pendingSelfSeatLeave: null });
}

/** Whether the user left this seat by their own choice. */
export function consumePendingSelfVoiceRoomSeatLeave(roomId: string, seatIndex: number): boolean {
  const isOwnChoice = isSeatLeave(roomId, seatIndex);
  if (isOwnChoice) change({ pendingSelfSeatLeave: null });
  return isOwnChoice;
}

export const minimizeActiveVoiceRoom = (): void => change({ presentation: 'minimized' });

export const expandActiveVoiceRoom = (): void => change({ presentation: 'expanded' });

export const setActiveVoiceRoomSpeakerRtcUid = (activeSpeakerRtcUid: number | null): void =>
  change({ activeSpeakerRtcUid });

export const setVoiceRoomConnectedRtcUids = (uids: number[]): void =>
  change({ connectedRtcUids: [...new Set(uids)].sort((one, other) => one - other) });

export const setVoiceRoomRtcConnectionState = (rtcConnectionState: VoiceRoomRtcConnectionState): void =>
  change({ rtcConnectionState });

export const setVoiceRoomMicrophonePermissionStatus = (
  microphonePermissionStatus: VoiceRoomMicrophonePermissionStatus,
): void => change({ microphonePermissionStatus });

export const updateVoiceRoomSettings = (settings: Partial<VoiceRoomSettings>): void =>
  change({ roomSettings: { ...getState().roomSettings, ...settings } });
