/*
 * Answers the calls by which a client lists, creates, joins, changes, leaves and ends lives, and
 * follows the events that change a room from outside. Creating and joining first check the
 * server's session through recordOf, then find or open the hub room and hand over to enterRoom.
 * The other calls start from the room that the caller is already in. Logins and logouts count only
 * if they come from the window that the member entered with, so an abandoned window cannot disturb
 * a newer one.
 */
import { z } from 'zod';
import type { Sandbox } from '../domain';
import { isHostOf, isOver, type LiveRoom, liveIdOf } from '../live/room';
import { liveRoomEnded, liveRoomOf, roomsOnAir } from '../live/rooms';
import { isAdmitted, viewerPutOut } from '../live/viewing/admission';
import { audienceCountOf } from '../live/viewing/audience';
import { isHeldHere } from '../media';
import type { Person } from '../people/person';
import { loggedIn, loggedOut } from '../relay/logins';
import { operation } from '../relay/operations';
import { forbidden, RelayRefusal } from '../relay/refusal';
import { openCastRoom } from './cast';
import {
  awaitReturn,
  endHubRoom,
  enterRoom,
  infoOf,
  leaveRoom,
  openHubRoom,
  showRoom,
  silence,
  welcome,
} from './membership';
import { hubRooms, isOwner, managedRoom, roomWith } from './room';
import { describeUser, sendEvent } from './tell';

const liveID = z.string().min(1).max(200);
const inRoom = z.object({ liveID: liveID.optional() });

const liveInfoSchema = z.object({
  liveID,
  liveName: z.string().max(200).default(''),
  coverURL: z.string().max(2000).refine(isHeldHere).default(''),
  isPublicVisible: z.boolean().default(true),
  seatMode: z.enum(['APPLY', 'FREE']).default('APPLY'),
  seatLayoutTemplateID: z.number().int().default(600),
  maxSeatCount: z.number().int().min(1).max(50).optional(),
});

const changesSchema = liveInfoSchema
  .pick({ liveName: true, coverURL: true, seatMode: true })
  .partial()
  .extend({ liveID, isMessageDisable: z.boolean().optional() });

const NO_SUCH_ROOM = 9021;

export default function liveHubRoomRoutes({ store }: Sandbox) {
  /** Each session of the server has a room here, once its host has created it. */
  function recordOf(id: string, person: Person): LiveRoom {
    // A session that is missing or over is refused before admission is looked at, so both cases
    // give the same answer to everybody.
    const record = liveRoomOf(store, id);
    if (!record || isOver(record)) throw new RelayRefusal(NO_SUCH_ROOM, 'There is no such live');
    if (!isAdmitted(record, person)) throw forbidden('The server has not let you in');
    return record;
  }

  operation(
    store,
    'fetchLiveList',
    z.object({ cursor: z.string().default(''), count: z.number().int().min(1).max(100).default(20) }),
    ({ connection }, { cursor, count }) => {
      // The cursor is the number of rooms shown so far, and an empty or unreadable one counts as
      // 0. With 45 public rooms and a count of 20, the calls show 20, 40 and then 45 rooms, with
      // the cursors "20", "40" and an empty one at the end.
      const shown = (Number(cursor) || 0) + count;
      const rooms = roomsOnAir(store).filter(({ accessType }) => accessType === 'public');
      // A page extends those before it.
      const liveList = rooms.slice(0, shown).map((record) => ({
        ...infoOf(store, record, liveIdOf(record)),
        liveOwner: describeUser(store, record.host),
        totalViewerCount: audienceCountOf(record),
      }));
      // The list travels as a push to the asking connection alone; the operation itself returns
      // nothing.
      connection.push(
        { store: 'LiveListStore', name: 'liveList' },
        { liveList, liveListCursor: rooms.length > shown ? String(shown) : '' },
      );
    },
  );

  // Sent again after a lost answer, it finds its room.
  operation(
    store,
    'createLive',
    z.object({ liveInfo: liveInfoSchema }),
    ({ person, connection }, { liveInfo }) => {
      const record = recordOf(liveInfo.liveID, person);
      if (!isHostOf(record, person)) throw forbidden('This is not your live');
      const { maxSeatCount, ...info } = liveInfo;
      // A room that is already open is used as it stands, and the liveInfo of the repeated call is
      // then ignored. For a new room, what the host sent goes over what the session says.
      const room =
        store.get(hubRooms).get(info.liveID) ??
        openHubRoom(store, record, { ...infoOf(store, record, info.liveID), ...info }, maxSeatCount);
      // The host enters like anybody else, which gives them the first seat and stops a countdown
      // to the end of the room.
      enterRoom(store, room, person, connection.windowId);
      return { liveID: info.liveID, isHost: true };
    },
  );

  operation(store, 'joinLive', z.object({ liveID }), ({ person, connection }, { liveID: id }) => {
    const record = recordOf(id, person);
    // A cast room is opened by whoever joins first. Other rooms wait for their host to call
    // createLive.
    const room = store.get(hubRooms).get(id) ?? (record.isCast ? openCastRoom(store, record) : undefined);
    if (!room) throw new RelayRefusal(NO_SUCH_ROOM, 'This live has not begun');
    enterRoom(store, room, person, connection.windowId);
    // A host may also come back through joinLive while the room is open, so the answer is worked
    // out and not fixed.
    return { liveID: id, isHost: isOwner(room, person) };
  });

  operation(store, 'leaveLive', inRoom, ({ person }) => {
    const room = roomWith(store, person.id);
    // Leaving while in no room is no error, so the call may be repeated.
    if (room) leaveRoom(store, room, person.id);
  });

  operation(store, 'endLive', inRoom, ({ person }) => {
    const room = roomWith(store, person.id);
    if (room && !isOwner(room, person)) throw forbidden('Only the host may end the live');
    // Passing the person on spares them the onLiveEnded event; they still get the empty
    // currentLive.
    if (room) endHubRoom(store, room, person);
  });

  operation(store, 'updateLiveInfo', changesSchema, ({ person }, { liveID: id, ...changes }) => {
    const room = managedRoom(store, person, id);
    // The info object is changed in place, so later descriptions of the room show the new values.
    // The liveID has been taken out of the changes, as the room is filed under it.
    Object.assign(room.info, changes);
    showRoom(store, room);
  });

  operation(store, 'callExperimentalAPI', z.looseObject({}), () => ({}));

  // The same window is back after a break. Membership and seat were kept, so it is enough to stop
  // the timers and tell it everything again, without going through enterRoom. A different window
  // has to join anew.
  loggedIn.on(store, ({ person, connection }) => {
    const room = roomWith(store, person.id);
    const member = room?.members.get(person.id);
    if (!room || !member || member.windowId !== connection.windowId) return;
    member.cancelGoodbye?.();
    // The host's countdown hangs on the room and not on the member, so it needs its own
    // cancelling.
    if (isOwner(room, person)) room.cancelEnd?.();
    welcome(store, room, member);
  });

  loggedOut.on(store, ({ person, connection, reason }) => {
    const room = roomWith(store, person.id);
    const member = room?.members.get(person.id);
    // After a move to a second window, the logout of the first one arrives with an old windowId
    // and must not remove the person.
    if (!room || !member || member.windowId !== connection.windowId) return;
    // An expired signature leaves sound and picture as they are.
    if (reason !== 'sigExpired') silence(store, room, member);
    // A viewer with another reason leaves at once. The host gets the waiting time whatever the
    // reason, since their absence would end the room for everybody.
    if (reason === 'lost' || reason === 'sigExpired' || isOwner(room, person))
      awaitReturn(store, room, member);
    else leaveRoom(store, room, person.id);
  });

  // endHubRoom takes the room off the shelf before it ends the session, so if that brings us back
  // here, no room is found and nothing runs twice.
  liveRoomEnded.on(store, (record) => {
    const room = store.get(hubRooms).get(liveIdOf(record));
    if (room) endHubRoom(store, room);
  });

  viewerPutOut.on(store, ({ room: record, person }) => {
    const room = store.get(hubRooms).get(liveIdOf(record));
    if (!room) return;
    // The event goes out before leaveRoom, which removes the member who is looked up here.
    sendEvent(store, room, room.members.get(person.id), ['LiveListStore', 'onKickedOutOfLive']);
    leaveRoom(store, room, person.id);
  });
}
