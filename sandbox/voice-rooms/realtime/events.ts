/*
 * Builds the events of a room and hands them to the roomEvent topic, from which the sockets take
 * them. Callers give only stream, type and payload; framed adds id, room and time. Changes of
 * state also raise the room's version, and changes of the counts are gathered for a second before
 * they go out as one such change.
 */
import {
  VOICE_ROOM_SNAPSHOT_EVENT_TYPE,
  type VoiceRoomRealtimeEvent,
  type VoiceRoomStateDelta,
} from '@orlavo/shared-types/voice-room';
import type { VoiceRoomManagementRestrictionUpdatedEvent } from '@orlavo/shared-types/voice-room-management';
import { newId } from '../../people/people';
import { type Store, shelf } from '../../store';
import { topic } from '../../topic';
import type { PartyRoom } from '../room';
import { countsOf, snapshotOf, stateOf } from './snapshots';

export type RoomEvent = VoiceRoomRealtimeEvent | VoiceRoomManagementRestrictionUpdatedEvent;
/**
 * The conditional makes Omit work on each event of the union by itself; on the whole union it
 * would keep only the fields they share.
 */
type WithoutFrame<Event> = Event extends unknown ? Omit<Event, 'eventId' | 'roomId' | 'sentAt'> : never;

/** Everybody whose window follows the room hears of it. */
export const roomEvent = topic<{ room: PartyRoom; event: RoomEvent }>();

const COUNTS_EVERY_MS = 1000;
const countsDue = shelf(() => new Set<PartyRoom>());

const framed = (store: Store, { roomId }: PartyRoom, event: WithoutFrame<RoomEvent>) =>
  ({ ...event, eventId: newId(), roomId, sentAt: store.clock.iso() }) as RoomEvent;

export const tellRoom = (store: Store, room: PartyRoom, event: WithoutFrame<RoomEvent>) =>
  roomEvent.emit(store, { room, event: framed(store, room, event) });

export const snapshotEvent = (store: Store, room: PartyRoom) =>
  framed(store, room, {
    stream: 'state',
    type: VOICE_ROOM_SNAPSHOT_EVENT_TYPE,
    payload: snapshotOf(store, room),
  });

/**
 * Carries the time of the clearing instead of the time of sending, because it is also sent to
 * people who connect later.
 */
export const chatClearedEvent = (store: Store, room: PartyRoom, sentAt: string) => ({
  ...framed(store, room, { stream: 'chat', type: 'voice-room.chat.cleared', payload: {} }),
  sentAt,
});

/** After every change of the room: it has a new version, and those who follow it are told what is different. */
export function stateChanged(
  store: Store,
  room: PartyRoom,
  type: VoiceRoomStateDelta['type'],
  why: Pick<VoiceRoomStateDelta['payload'], 'reason' | 'targetUserId'> = {},
) {
  // Both versions go out, so a client can notice a gap: from version 4 the event says 4 and 5.
  const prevVersion = room.stateVersion++;
  const payload = type === 'voice-room.state.counts.changed' ? countsOf(room) : stateOf(room);
  tellRoom(store, room, {
    stream: 'state',
    type,
    prevVersion,
    nextVersion: room.stateVersion,
    payload: { ...payload, ...why },
  });
}

/** Likes and people come in crowds: their numbers go out together. */
export function countsChanged(store: Store, room: PartyRoom) {
  // The first change starts the timer and later ones join it. The numbers are read when it fires,
  // so they include everything up to then.
  const due = store.get(countsDue);
  if (due.has(room)) return;
  due.add(room);
  store.clock.after(COUNTS_EVERY_MS, () => {
    // Taken out before sending, so the next change starts a new timer.
    due.delete(room);
    if (room.isOpen) stateChanged(store, room, 'voice-room.state.counts.changed');
  });
}
