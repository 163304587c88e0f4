/*
 * Keeps a log of what hosts have done to people in their rooms. The log starts with the entries of
 * PAST, dated back from the sandbox clock, and record puts each new action in front of them. Past
 * and new entries both go through recordOf, so they have one shape, and recordsBy picks out those
 * of one host.
 */
import type {
  VoiceRoomManagementAction,
  VoiceRoomManagementRecord,
} from '@orlavo/shared-types/voice-room-management';
import { DAY_MS, MINUTE_MS } from '../../clock';
import { ARIF, DARA, MEI, PUTRI } from '../../people/friends';
import { newId } from '../../people/people';
import type { Person } from '../../people/person';
import { CHEN, LIN, SOMCHAI } from '../../people/seed';
import { type Store, shelf } from '../../store';
import type { PartyRoom } from '../room';

/** What Lin and Master Chen have done in rooms of earlier evenings. */
const PAST: [host: Person, title: string, daysAgo: number, [VoiceRoomManagementAction, Person][]][] = [
  [
    LIN,
    'Sunday tea',
    2,
    [
      ['mic_ban', ARIF],
      ['chat_mute', DARA],
      ['chat_unmute', DARA],
    ],
  ],
  [
    LIN,
    'Songs for a new moon',
    9,
    [
      ['message_hide', PUTRI],
      ['remove', SOMCHAI],
    ],
  ],
  [
    CHEN,
    '八字夜话',
    1,
    [
      ['chat_mute', MEI],
      ['global_block', SOMCHAI],
    ],
  ],
];

/**
 * Name, avatar and room title are written into the entry, so a later rename doesn't change it. The
 * actor is the room's host, whoever calls.
 */
const recordOf = (
  room: Pick<PartyRoom, 'roomId' | 'generation' | 'host' | 'title'>,
  action: VoiceRoomManagementAction,
  target: Person,
  createdAt: string,
): VoiceRoomManagementRecord => ({
  recordId: newId(),
  roomId: room.roomId,
  sessionId: sessionIdOf(room),
  generation: room.generation,
  actorUserId: room.host.id,
  targetUserId: target.id,
  targetDisplayName: target.name,
  targetAvatarUrl: target.avatarUrl,
  action,
  createdAt,
  metadata: { roomTitle: room.title },
});

/**
 * Takes in the generation, so each opening of a room is a session of its own: room 880001 in its
 * second opening gives 880001-2.
 */
export const sessionIdOf = ({ roomId, generation }: Pick<PartyRoom, 'roomId' | 'generation'>) =>
  `${roomId}-${generation}`;

/** The newest first. */
const records = shelf((store) =>
  PAST.flatMap(([host, title, daysAgo, actions], evening) =>
    actions.map(([action, target], index) =>
      recordOf(
        { roomId: `evening-${evening}`, generation: 1, host, title },
        action,
        target,
        store.clock.iso(-daysAgo * DAY_MS - index * MINUTE_MS),
      ),
    ),
  ),
);

/**
 * Goes to the front, because recordsBy keeps the order of the shelf and doesn't sort.
 */
export function record(store: Store, room: PartyRoom, action: VoiceRoomManagementAction, target: Person) {
  store.get(records).unshift(recordOf(room, action, target, store.clock.iso()));
}

export const recordsBy = (store: Store, { id }: Person) =>
  store.get(records).filter(({ actorUserId }) => actorUserId === id);
