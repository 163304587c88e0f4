/*
 * Opens live rooms on the hub, lets people in and out of them, and ends them with a summary. An
 * open room sits in the hubRooms shelf under its liveID, and its members map decides who gets told
 * of changes. Somebody whose connection drops stays a member while a timer runs: one per member
 * for viewers, one on the room for its host. Entering again cancels that timer; when it rings, the
 * viewer leaves or the whole room ends. Seats, channel rights and the server's own session are
 * changed along with the membership, so the order of the steps matters.
 */
import { MINUTE_MS } from '../clock';
import type { LiveRoom } from '../live/room';
import { endRoom } from '../live/rooms';
import { noteArrival, noteDeparture } from '../live/viewing/audience';
import type { Person } from '../people/person';
import { closeChannel, expel } from '../relay/channels';
import type { Store } from '../store';
import {
  type HubRoom,
  hubRoomEnded,
  hubRooms,
  isOwner,
  type LiveInfo,
  type Member,
  memberEntered,
  memberGone,
  roomWith,
  seatOf,
  VOICE_TEMPLATE,
} from './room';
import { grantTracks, showSeats, sit, standUp } from './seats/seats';
import { describeUser, sendEvent, tellMember, tellRoom } from './tell';

/** A room outlives its host's lost tab, so that a reload comes back into it. */
const HOST_AWAY_MS = MINUTE_MS;
const VIEWER_AWAY_MS = 30_000;
const VIDEO_SEATS = 9;

const describeRoom = (store: Store, { info, owner }: HubRoom) => ({
  ...info,
  liveOwner: describeUser(store, owner),
});

export const showRoom = (store: Store, room: HubRoom) =>
  tellRoom(store, room, 'LiveListStore', { currentLive: describeRoom(store, room) });

/**
 * The host is a member too but is no audience. Viewers whose connection is lost still count here
 * until their timer takes them out.
 */
const viewersIn = (room: HubRoom) =>
  [...room.members.values()].filter(({ person }) => !isOwner(room, person));

export const describeAudience = (store: Store, room: HubRoom) => ({
  audienceList: viewersIn(room).map(({ person }) => describeUser(store, person)),
  audienceCount: viewersIn(room).length,
});

/**
 * Makes the room and puts it on the shelf with nobody in it; the caller brings people in with
 * enterRoom. Seats are numbered from 0, and seat 0 is the one that enterRoom gives to the host. An
 * undefined seatCount falls back to nine, so a caller may pass on an optional number as it is.
 */
export function openHubRoom(
  store: Store,
  record: LiveRoom,
  info: LiveInfo,
  seatCount = VIDEO_SEATS,
): HubRoom {
  const room: HubRoom = {
    record,
    info,
    owner: record.host,
    members: new Map(),
    seats: Array.from({ length: seatCount }, (_, index) => ({ index, isLocked: false })),
    messages: [],
    lastSequence: 0,
    applicants: new Map(),
    invitees: new Map(),
    totals: { likes: 0, messages: 0, giftCoins: 0, gifters: new Set(), viewers: new Set() },
  };
  store.get(hubRooms).set(info.liveID, room);
  return room;
}

/**
 * Turns the server's session into the SDK's record. The template number has effects beyond looks:
 * isVoiceLive compares it with VOICE_TEMPLATE, and so decides whether video may be sent and how
 * seats are laid out. createTime is the moment of this call, from which summarise later counts the
 * duration.
 */
export const infoOf = (
  store: Store,
  { title, coverUrl, mediaMode, accessType }: LiveRoom,
  liveID: string,
): LiveInfo => ({
  liveID,
  liveName: title,
  coverURL: coverUrl ?? '',
  seatLayoutTemplateID: mediaMode === 'voice' ? VOICE_TEMPLATE : 600,
  seatMode: 'APPLY',
  isMessageDisable: false,
  isPublicVisible: accessType === 'public',
  createTime: store.clock.now(),
});

/** Tells a window everything about the room that it is in, at first and after each loss. */
export function welcome(store: Store, room: HubRoom, member: Member) {
  tellMember(store, room, member, 'LiveListStore', { currentLive: describeRoom(store, room) });
  memberEntered.emit(store, { room, member });
}

export function enterRoom(store: Store, room: HubRoom, person: Person, windowId: string) {
  const other = roomWith(store, person.id);
  // A person is in one room at a time: roomWith returns the first match, so a second membership
  // would stay hidden from it.
  if (other && other !== room) leaveRoom(store, other, person.id);

  const earlier = room.members.get(person.id);
  // The old timer calls leaveRoom by person id, so if left running it would throw out the member
  // who has just come back.
  earlier?.cancelGoodbye?.();
  // The order of the spread matters. The defaults serve a newcomer, earlier then restores what the
  // host allowed, and the last fields win over both: the new window takes over, with microphone
  // and camera off until it reports them.
  const member: Member = {
    mayOpenMicrophone: true,
    mayOpenCamera: true,
    isMuted: false,
    isAdministrator: false,
    ...earlier,
    person,
    windowId,
    microphone: false,
    camera: false,
    cancelGoodbye: undefined,
  };
  room.members.set(person.id, member);
  // A viewer who comes back may still hold a seat, as seats keep the person's id and not the
  // member. Their rights are therefore worked out again.
  grantTracks(store, room, member);
  if (isOwner(room, person)) {
    room.cancelEnd?.();
    const [hostSeat] = room.seats;
    // The host goes back to the first seat on each entry. The member must be in the map by now,
    // because sit shows the seats to those it finds there.
    if (hostSeat) sit(store, room, member, hostSeat);
  } else room.totals.viewers.add(person.id);
  noteArrival(store, room.record, person);
  welcome(store, room, member);
  tellRoom(store, room, 'LiveAudienceStore', describeAudience(store, room));
}

const endUnlessHostReturns = (store: Store, room: HubRoom) => {
  // Stops an earlier countdown first, so that the host's return has just one timer to cancel.
  room.cancelEnd?.();
  room.cancelEnd = store.clock.after(HOST_AWAY_MS, () => endHubRoom(store, room));
};

export function leaveRoom(store: Store, room: HubRoom, personId: string) {
  const member = room.members.get(personId);
  if (!member) return;
  const { person } = member;
  member.cancelGoodbye?.();
  // Standing up comes before the removal, so the person who leaves is still among those who see
  // the seat become empty.
  standUp(store, room, member);
  room.members.delete(personId);
  expel(store, room.info.liveID, personId);
  noteDeparture(room.record, person);
  // Listeners find the person gone from the members already. The co-guest code uses this to drop
  // their open application or invitation.
  memberGone.emit(store, { room, person });
  tellMember(store, room, member, 'LiveListStore', { currentLive: null });
  tellRoom(store, room, 'LiveAudienceStore', describeAudience(store, room));
  // The host's leaving does not end the room at once: it gets the same minute as a lost
  // connection.
  if (isOwner(room, person)) endUnlessHostReturns(store, room);
}

/** Nothing comes from their window any more. */
export function silence(store: Store, room: HubRoom, member: Member) {
  // What the host allows them is left alone; just the reported state of the devices goes off. The
  // others need to hear of it if the person sits, since seats carry these states.
  Object.assign(member, { microphone: false, camera: false });
  if (seatOf(room, member.person.id)) showSeats(store, room);
}

/** The login is gone, and perhaps only for a moment. */
export function awaitReturn(store: Store, room: HubRoom, member: Member) {
  if (isOwner(room, member.person)) return endUnlessHostReturns(store, room);
  // Until this rings they keep their membership, their seat and what they were allowed.
  member.cancelGoodbye = store.clock.after(VIEWER_AWAY_MS, () => leaveRoom(store, room, member.person.id));
}

const summarise = (store: Store, { info, totals }: HubRoom) => ({
  totalDuration: store.clock.now() - info.createTime,
  totalViewers: totals.viewers.size,
  totalMessageSent: totals.messages,
  totalGiftCoins: totals.giftCoins,
  totalGiftUniqueSenders: totals.gifters.size,
  totalLikesReceived: totals.likes,
});

/** Whoever ends it knows already; the others are told. */
export function endHubRoom(store: Store, room: HubRoom, endedBy?: Person) {
  // Taking the room off the shelf is also the guard against ending it twice: a second call finds
  // nothing to delete and stops here.
  if (!store.get(hubRooms).delete(room.info.liveID)) return;
  room.cancelEnd?.();
  // Sent while the members are still in the map, because the co-guest listener goes through them
  // to stop their waiting timers.
  hubRoomEnded.emit(store, room);
  tellRoom(store, room, 'LiveSummaryStore', { summaryData: summarise(store, room) });
  for (const member of room.members.values()) {
    member.cancelGoodbye?.();
    // When a timer or the server ends the room there is no endedBy, and then nobody is left out.
    if (member.person !== endedBy) sendEvent(store, room, member, ['LiveListStore', 'onLiveEnded']);
    tellMember(store, room, member, 'LiveListStore', { currentLive: null });
    noteDeparture(room.record, member.person);
  }
  closeChannel(store, room.info.liveID);
  endRoom(store, room.record);
}
