/*
 * Turns a PartyRoom into what clients get to see. stateOf joins the room, its seats and the counts
 * for the change events, and snapshotOf adds version, time and captions for a complete picture.
 * Most of it only reads, but building captions may store a new revision in the room.
 */
import type { LiveCaptionRoomState } from '@orlavo/shared-types/live-caption';
import type {
  VoiceRoom,
  VoiceRoomAudiencePreviewMember,
  VoiceRoomSeat,
  VoiceRoomSnapshot,
} from '@orlavo/shared-types/voice-room';
import type { Person } from '../../people/person';
import type { Store } from '../../store';
import { channelOf, isHost, isHostMuted, type PartyRoom, type Seat, visitorsHere } from '../room';

const CAPTION_STREAMS_FROM = 9000;

/** The host's number is 1 in every opening, also before they have come. */
export const HOST_UID = 1;

/**
 * Speaker 3 gets caption stream 9003.
 */
export const captionStreamOf = (rtcUid: number) => CAPTION_STREAMS_FROM + rtcUid;

/**
 * The host holds a seat from the start of an opening, before there is a visitor entry to take a
 * number from, hence the fallback.
 */
const uidOf = ({ visitors }: PartyRoom, { id }: Person) => visitors.get(id)?.rtcUid ?? HOST_UID;

export const isMuted = (room: PartyRoom, seat: Seat) => seat.selfMuted || isHostMuted(room, seat);

/**
 * Fields are picked one by one, so the password stays out, and a new field of PartyRoom reaches
 * clients only when it is added here.
 */
const recordOfRoom = (room: PartyRoom): VoiceRoom => ({
  roomId: room.roomId,
  status: room.isOpen ? 'open' : 'closed',
  hostUserId: room.host.id,
  title: room.title,
  category: room.category,
  mediaMode: room.mediaMode,
  accessType: room.accessType,
  coverUrl: room.coverUrl,
  channelName: channelOf(room),
  chatHidden: room.chatHidden,
  createdAt: room.createdAt,
  updatedAt: room.updatedAt,
});

function recordOfSeat(room: PartyRoom, seat: Seat, seatIndex: number): VoiceRoomSeat {
  const { person, locked, hold } = seat;
  // A free seat has the same fields as a taken one, with null in them, so a change event
  // overwrites whoever sat there.
  const free = { userId: null, rtcUid: null, displayName: null, avatarUrl: null, muted: false };
  return {
    seatIndex,
    locked,
    hostMuted: isHostMuted(room, seat),
    reservation: hold && { expiresAt: hold.expiresAt, avatarUrl: hold.person.avatarUrl },
    ...(person
      ? {
          userId: person.id,
          rtcUid: uidOf(room, person),
          displayName: person.name,
          avatarUrl: person.avatarUrl,
          muted: isMuted(room, seat),
        }
      : free),
  };
}

/**
 * With the host and 3 guests here and 1 guest gone, the audience is 4, the displayed audience 3
 * and the total entered 5 - 1 = 4. Heat 10, 5 likes and a benefit of 2.5 give a hot score of 10 +
 * 5 + 3 = 18.
 */
export const countsOf = (room: PartyRoom) => {
  const here = visitorsHere(room);
  const hasHostEntered = room.visitors.has(room.host.id);
  return {
    audienceCount: here.length,
    /** As many as the list of listeners has. */
    displayAudienceCount: here.filter(({ person }) => !isHost(room, person)).length,
    /** The host is no viewer of their own room. */
    totalEnteredCount: room.visitors.size - Number(hasHostEntered),
    hotScore: room.heat + room.likes + Math.round(room.gifts.benefit),
    totalLikes: room.likes,
  };
};

/** Everybody on a seat whose microphone is open is transcribed. */
function captionsOf(room: PartyRoom): LiveCaptionRoomState {
  const speakers = room.seats.flatMap((seat) => {
    const visitor = seat.person && room.visitors.get(seat.person.id);
    // Muting by the person or by the host ends the transcription, and a closed room has no
    // speakers at all.
    if (!visitor || !room.isOpen || isMuted(room, seat)) return [];
    const { rtcUid, captionLanguage } = visitor;
    return {
      speakerRtcUid: rtcUid,
      streamUid: captionStreamOf(rtcUid),
      sourceLanguage: captionLanguage,
      status: 'active' as const,
    };
  });
  // Each language is named once: three people with two languages between them give two targets.
  const targetLanguages = [...new Set(visitorsHere(room).map(({ captionLanguage }) => captionLanguage))];
  const content = { enabled: room.isOpen, targetLanguages, speakers };
  const state = JSON.stringify(content);
  // The revision goes up only when the content differs from the last one built, compared as text.
  // Repeated snapshots of an unchanged room therefore keep their revision, but a mere change of
  // order counts as new.
  if (state !== room.captions.state) room.captions = { state, revision: room.captions.revision + 1 };
  return { ...content, revision: room.captions.revision };
}

/**
 * Has no captions, so a change of speakers or languages reaches clients with their next snapshot.
 */
export const stateOf = (room: PartyRoom) => ({
  room: recordOfRoom(room),
  seats: room.seats.map((seat, index) => recordOfSeat(room, seat, index)),
  ...countsOf(room),
});

export const snapshotOf = (store: Store, room: PartyRoom): VoiceRoomSnapshot => ({
  ...stateOf(room),
  stateVersion: room.stateVersion,
  serverTime: store.clock.iso(),
  captions: captionsOf(room),
});

export const previewMemberOf = ({ id, name, avatarUrl }: Person): VoiceRoomAudiencePreviewMember => ({
  userId: id,
  displayName: name,
  avatarUrl,
});
