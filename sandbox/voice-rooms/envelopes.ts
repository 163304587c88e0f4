/*
 * Puts together what a person needs to take part in a room: a token for the sound, access to the
 * chat and a snapshot of the room. The envelope for joining calls the chat part, which can also be
 * asked for alone to renew the credentials. Credentials are kept by person and not by room, so
 * someone who moves between rooms goes on with the same signature until it fails its check or a
 * renewal is asked for.
 */
import {
  parseVoiceRoomCapabilityVersion,
  VOICE_ROOM_CAPABILITY_HEADER,
  VOICE_ROOM_TENCENT_CAPABILITY_VERSION,
  type VoiceRoomChatAccess,
  type VoiceRoomChatCredentials,
  type VoiceRoomJoinEnvelope,
} from '@orlavo/shared-types/voice-room';
import type { Context } from 'hono';
import type { Person } from '../people/person';
import { issueRtcToken } from '../relay/rtc-tokens';
import { checkUserSig, issueUserSig } from '../relay/signatures';
import { type Store, shelf } from '../store';
import { snapshotOf } from './realtime/snapshots';
import { channelOf, isHost, type PartyRoom, restrictionsOn, seatOf, type Visitor } from './room';
import { grantVoice } from './seats';

const RTC_APP_ID = 'party-rooms';

const lastCredentials = shelf(() => new Map<string, VoiceRoomChatCredentials>());

/** An envelope repeats the last ones while they hold: the app begins its chat anew with every new signature. */
function credentialsOf(store: Store, person: Person, isRenewal: boolean): VoiceRoomChatCredentials {
  const last = store.get(lastCredentials).get(person.id);
  try {
    // A check that throws falls through to a new signature; a renewal skips the check and replaces
    // the stored one.
    if (last && !isRenewal) return checkUserSig(store, last) && last;
  } catch {
    // Expired or revoked.
  }
  const credentials = { provider: 'tencent', ...issueUserSig(store, person) };
  store.get(lastCredentials).set(person.id, credentials);
  return credentials;
}

/** Whether a client says that it can deal with the group chat. */
export const chatProviderFor = (c: Context) =>
  parseVoiceRoomCapabilityVersion(c.req.header(VOICE_ROOM_CAPABILITY_HEADER)) >=
  VOICE_ROOM_TENCENT_CAPABILITY_VERSION
    ? 'tencent'
    : undefined;

export function chatOf(
  store: Store,
  room: PartyRoom,
  person: Person,
  { provider, isRenewal = false }: { provider?: string; isRenewal?: boolean },
): VoiceRoomChatAccess {
  const chatRoomId = channelOf(room);
  const chatUserId = person.id;
  // A pending chat names no chat room yet, a deferred one does. Neither carries credentials, so no
  // signature is issued for them.
  if (room.chatStatus === 'pending') return { status: 'pending', provider, chatUserId };
  if (room.chatStatus === 'deferred') return { status: 'deferred', provider, chatRoomId, chatUserId };
  // Sending needs both that the room's chat is shown and that this person isn't muted.
  return {
    status: 'ready',
    provider,
    chatRoomId,
    chatUserId,
    conversationId: chatRoomId,
    credentials: credentialsOf(store, person, isRenewal),
    canSend: !room.chatHidden && !restrictionsOn(room, person.id).chatMuted,
  };
}

export function envelopeFor(
  store: Store,
  room: PartyRoom,
  { person, rtcUid }: Visitor,
  provider: string | undefined,
): VoiceRoomJoinEnvelope {
  const { rtcToken, expiresAtMs } = issueRtcToken(store, person, channelOf(room), rtcUid);
  // Comes before the snapshot is taken, so that the snapshot describes the room after this step.
  grantVoice(store, room, person);
  // The remaining time is rounded down, so the client never hears of more than the token has:
  // 90,500 ms become 90 seconds.
  return {
    appId: RTC_APP_ID,
    selfRtcUid: rtcUid,
    rtcRole: isHost(room, person) || seatOf(room, person) ? 'broadcaster' : 'audience',
    rtcToken,
    expiresInSeconds: Math.floor((expiresAtMs - store.clock.now()) / 1000),
    chat: chatOf(store, room, person, { provider }),
    snapshot: snapshotOf(store, room),
  };
}
