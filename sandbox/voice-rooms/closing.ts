/*
 * Ends an opening of a room and starts the next one on the same room object. Closing marks the
 * room, frees the held seats, tells the visitors, shuts the relay channel and the chat group, and
 * then lets listeners of the topic know. Reopening overwrites the state of the opening in place,
 * so references to the room stay valid.
 */
import type { CloseVoiceRoomResponse } from '@orlavo/shared-types/voice-room';
import { closeGroup } from '../im/admission';
import { closeChannel } from '../relay/channels';
import type { Store } from '../store';
import { topic } from '../topic';
import { stateChanged } from './realtime/events';
import { snapshotOf } from './realtime/snapshots';
import { channelOf, freshOpening, type PartyRoom } from './room';

export const roomClosed = topic<PartyRoom>();

export function closeRoom(store: Store, room: PartyRoom) {
  if (!room.isOpen) return;
  // Set before anything is told, so a second call returns above and sends no second round of
  // events.
  room.isOpen = false;
  room.updatedAt = store.clock.iso();
  for (const seat of room.seats) seat.hold = null;
  stateChanged(store, room, 'voice-room.state.room.closed');
  closeChannel(store, channelOf(room));
  closeGroup(store, channelOf(room));
  roomClosed.emit(store, room);
}

/** The same again, however often it is asked for. */
export const closedRoomFor = (store: Store, room: PartyRoom): CloseVoiceRoomResponse => ({
  ...snapshotOf(store, room),
  endedSummary: {
    giftCount: room.gifts.count,
    benefitAmount: String(Math.round(room.gifts.benefit * 10) / 10),
  },
});

/** A new opening: nobody is in it yet, and what the host forbade is forgotten. */
export function reopenRoom(store: Store, room: PartyRoom) {
  if (room.isOpen) return;
  // The generation comes last in the assignment and so wins over whatever the fresh opening holds:
  // 3 becomes 4.
  Object.assign(room, freshOpening(room.host, store.clock.iso()), { generation: room.generation + 1 });
  stateChanged(store, room, 'voice-room.state.room.reopened');
}
