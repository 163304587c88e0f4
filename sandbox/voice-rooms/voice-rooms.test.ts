/*
 * Tries out party rooms against a running sandbox, over HTTP, over the realtime socket and through
 * the sandbox's own switches. Each test starts a sandbox of its own, and afterEach also fails a
 * test whose sandbox has noted a fault. The helpers share one token per person, so requests and
 * sockets belong to the same sign-in. CHEN is the host of whatever openRoom opens, while LIN and
 * GUEST come from outside. Sandbox time moves through advanceClock; what arrives over a socket is
 * awaited with expect.poll.
 */
import type { TencentNativeMessage } from '@orlavo/shared-types/im';
import type { SpokenLine } from '@orlavo/shared-types/relay';
import {
  VOICE_ROOM_CAPABILITY_HEADER,
  type VoiceRoomJoinEnvelope,
  type VoiceRoomSnapshot,
  voiceRoomRealtimeEventSchema,
} from '@orlavo/shared-types/voice-room';
import { voiceRoomManagementRestrictionUpdatedEventSchema } from '@orlavo/shared-types/voice-room-management';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { z } from 'zod';
import { actAs } from '../cast/actor';
import { MEI } from '../people/friends';
import { AISYAH } from '../people/masters';
import { CHEN, LIN } from '../people/seed';
import { type RunningSandbox, startSandbox } from '../server';
import { ROOMS } from './seeded-rooms';

const CAPTIONS = { captionLanguage: 'en-US' };
/**
 * The terms for a new room; a test passes openRoom only what differs.
 */
const ROOM = { ...CAPTIONS, title: 'Night owls', category: 'chill', coverUrl: null, mediaMode: 'voice' };
const GUEST = { phoneNumber: '+60 123003301' };
/**
 * A restriction has a schema of its own, so both are accepted. A message that fits neither makes
 * parse throw in the socket's listener.
 */
const eventSchema = z.union([voiceRoomRealtimeEventSchema, voiceRoomManagementRestrictionUpdatedEventSchema]);
type Who = { phoneNumber: string };
/**
 * Promises more than a single answer holds: a refusal has a code, some routes send the envelope
 * and others the snapshot. A test reads only the fields that its route sends.
 */
type Answer = { http: number; code?: string } & VoiceRoomJoinEnvelope & VoiceRoomSnapshot;

let sandbox: RunningSandbox;
let sockets: WebSocket[];
let tokens: Map<string, string>;

beforeEach(async () => {
  sandbox = await startSandbox();
  sockets = [];
  tokens = new Map();
});
afterEach(async () => {
  for (const socket of sockets) socket.close();
  expect(sandbox.faults).toEqual([]);
  await sandbox.close();
});

/** Signing in again would end the sockets of the time before. */
function tokenOf({ phoneNumber }: Who): string {
  const token = tokens.get(phoneNumber) ?? sandbox.signIn(phoneNumber).accessToken;
  tokens.set(phoneNumber, token);
  return token;
}

/**
 * Any body makes it a POST, even an empty one, which is why actions without arguments are called
 * with {}. Without a body it is a GET.
 */
async function ask(who: Who, path: string, body?: object): Promise<Answer> {
  const answer = await fetch(`${sandbox.url}/api/voice-rooms${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { authorization: `Bearer ${tokenOf(who)}`, [VOICE_ROOM_CAPABILITY_HEADER]: '3' },
    body: body && JSON.stringify(body),
  });
  // Refusals are read as JSON too and don't throw, so a test can look at http and code directly.
  return { http: answer.status, ...((await answer.json()) as object) } as Answer;
}

/**
 * Opens the room's socket as this person and collects what it receives. The listener is attached
 * before the wait for the opening, so a message that comes right after it isn't lost.
 */
async function follow(who: Who, roomId: string) {
  // Only the first match is replaced, which turns http into ws and https into wss.
  const address = `${sandbox.url.replace('http', 'ws')}/api/voice-rooms/realtime/ws`;
  const socket = new WebSocket(`${address}?roomId=${roomId}&token=${tokenOf(who)}`);
  sockets.push(socket);
  const events: z.infer<typeof eventSchema>[] = [];
  socket.on('message', (data) => events.push(eventSchema.parse(JSON.parse(String(data)))));
  await new Promise((resolve) => socket.once('open', resolve));
  const send = (command: string, payload: object) =>
    socket.send(
      JSON.stringify({
        stream: 'command',
        type: `voice-room.command.${command}`,
        commandId: '1',
        roomId,
        payload,
      }),
    );
  // Worked out anew at each call, because events keeps growing; so the function itself can be
  // handed to expect.poll.
  const types = () => events.map(({ type }) => type.replace('voice-room.', ''));
  return { events, send, types };
}

async function openRoom(terms: object = {}) {
  const { snapshot } = await ask(CHEN, '', { ...ROOM, ...terms });
  return snapshot.room.roomId;
}

// The mute has to outlast a move to another seat, leaving the seat, and leaving the room, since it
// is recorded for the person and not for the seat.
test('a mute goes with the person until the host takes it back', async () => {
  const id = await openRoom();
  const sitDown = async () => (await ask(LIN, `/${id}/seats/4/take`, CAPTIONS)).snapshot.seats;
  await ask(LIN, `/${id}/enter`, CAPTIONS);
  await ask(LIN, `/${id}/seats/3/take`, CAPTIONS);
  await ask(CHEN, `/${id}/seats/3/mute`, { muted: true });
  // Seat 3 is empty after the move and shows no mute, although the mute itself goes on at seat 4.
  expect(await sitDown()).toMatchObject({ 3: { hostMuted: false }, 4: { hostMuted: true } });
  await ask(LIN, `/${id}/seats/4/leave`, {});
  expect(await sitDown()).toMatchObject({ 4: { hostMuted: true } });
  await ask(LIN, `/${id}/leave`, {});
  await ask(LIN, `/${id}/enter`, CAPTIONS);
  expect(await sitDown()).toMatchObject({ 4: { hostMuted: true } });
  // The host has to name the seat on which LIN sits now, because muteSeat refuses an empty one.
  await ask(CHEN, `/${id}/seats/4/mute`, { muted: false });
  await ask(LIN, `/${id}/seats/4/leave`, {});
  expect(await sitDown()).toMatchObject({ 4: { muted: false } });
});

test('a cleared chat is gone for those who come later, and for those who have it on their device', async () => {
  const id = await openRoom();
  const { snapshot } = await ask(LIN, `/${id}/enter`, CAPTIONS);
  const group = { conversationId: snapshot.room.channelName, conversationType: 'group' } as const;
  const lin = actAs(sandbox.store, LIN);
  lin.call('communication.joinGroup', { groupId: group.conversationId });
  const read = () => lin.call('communication.history', { ...group, limit: 20 });
  // The time of the message is kept, to be compared with that of the clearing.
  const { timestamp } = lin.call('communication.sendText', {
    ...group,
    text: 'Hello',
  }) as TencentNativeMessage;
  expect(read()).toMatchObject({ messages: [{ text: 'Hello' }] });

  (await follow(CHEN, id)).send('chat.clear', {});
  // The command goes over the socket and its effect isn't awaited by send, so the history is
  // polled until it is empty.
  await expect.poll(read).toMatchObject({ messages: [] });
  // This socket opens only after the clearing, so LIN has to be told of it as a latecomer, and of
  // nothing else.
  const { events } = await follow(LIN, id);
  await expect.poll(() => events).toMatchObject([{ type: 'voice-room.chat.cleared' }]);
  // Were the clearing dated before the message, a device that drops everything up to that time
  // would keep the message.
  expect(Date.parse(events[0]?.sentAt ?? '')).toBeGreaterThanOrEqual(timestamp);
});

test('tells everybody of every change, in versions without a gap', async () => {
  const id = await openRoom();
  // The host listens before anybody enters, so the list below begins with LIN's entry.
  const host = await follow(CHEN, id);
  await ask(LIN, `/${id}/enter`, CAPTIONS);
  const { rtcRole, selfRtcUid, snapshot } = await ask(LIN, `/${id}/seats/3/take`, CAPTIONS);
  expect([rtcRole, snapshot.seats[3]]).toMatchObject(['broadcaster', { userId: LIN.id, rtcUid: selfRtcUid }]);
  await ask(CHEN, `/${id}/seats/3/mute`, { muted: true });
  // Refused while the host's mute lasts, and without an event: only the host's two changes appear
  // as state.seat.muted below.
  expect((await ask(LIN, `/${id}/seats/3/mute`, { muted: false })).http).toBe(403);
  expect((await ask(CHEN, `/${id}/seats/3/mute`, { muted: false })).seats[3]?.muted).toBe(false);
  await ask(LIN, `/${id}/leave`, {});
  // LIN has both entered and left, yet the list expects a single state.counts.changed, after this
  // second of sandbox time.
  await sandbox.advanceClock(1000);
  host.send('heartbeat', CAPTIONS);

  // The heartbeat is answered with a snapshot. Messages on a socket keep their order, so once it
  // is there, whatever was sent before it has arrived as well.
  await expect.poll(() => host.types().at(-1)).toBe('state.snapshot');
  expect(host.types()).toEqual([
    'presence.user.entered',
    'state.seat.taken',
    'state.seat.muted',
    'state.seat.muted',
    'state.seat.left',
    'presence.user.left',
    'state.counts.changed',
    'state.snapshot',
  ]);
  // A new room starts at version 1. Events without versions are passed over; the others must link
  // up as 1 to 2, 2 to 3 and so on, for a gap would mean a missed change.
  let version = 1;
  for (const event of host.events) {
    if (!('prevVersion' in event)) continue;
    expect([event.prevVersion, event.nextVersion]).toEqual([version, version + 1]);
    version += 1;
  }
  // The snapshot carries the version at which the chain ended, and with LIN gone the host alone is
  // counted.
  expect(host.events.at(-1)).toMatchObject({ payload: { stateVersion: version, audienceCount: 1 } });
});

test('gives a seat to one of two who press at once', async () => {
  const id = await openRoom();
  for (const who of [LIN, GUEST]) await ask(who, `/${id}/enter`, CAPTIONS);
  // Both requests are under way together. takeSeat has no await between its check and its
  // assignment, so the second to reach it finds the seat taken.
  const answers = await Promise.all([LIN, GUEST].map((who) => ask(who, `/${id}/seats/4/take`, CAPTIONS)));
  // Whoever wins shows the status and the other the refusal's code; sorting makes the result the
  // same whichever of them was first.
  expect(answers.map(({ http, code }) => code ?? http).sort()).toEqual([200, 'VOICE_ROOM_SEAT_OCCUPIED']);
  await ask(CHEN, `/${id}/seats/5/lock`, { locked: true });
  expect((await ask(GUEST, `/${id}/seats/5/take`, CAPTIONS)).code).toBe('VOICE_ROOM_SEAT_LOCKED');
});

test('asks for the password at the door, and not inside', async () => {
  const id = await openRoom({ accessType: 'private', password: '001234' });
  const enter = (body = {}) => ask(LIN, `/${id}/enter`, { ...CAPTIONS, ...body });
  expect((await enter()).code).toBe('VOICE_ROOM_PASSWORD_REQUIRED');
  expect((await ask(LIN, `/${id}/access/verify`, { password: '001235' })).code).toBe(
    'VOICE_ROOM_PASSWORD_INCORRECT',
  );
  expect((await enter({ password: '001234' })).http).toBe(200);
  // LIN is inside by now, so joining needs no password. After leaving, the door asks for it again.
  expect((await ask(LIN, `/${id}/join`, CAPTIONS)).http).toBe(200);
  await ask(LIN, `/${id}/leave`, {});
  expect((await enter()).code).toBe('VOICE_ROOM_PASSWORD_REQUIRED');

  // The guesses run from 000000 to 000004. After them even the right password gets 429, but only
  // for LIN: GUEST still comes in, so the limit doesn't shut the room.
  for (let guess = 0; guess < 5; guess += 1) await enter({ password: `00000${guess}` });
  expect((await enter({ password: '001234' })).http).toBe(429);
  expect((await ask(GUEST, `/${id}/enter`, { ...CAPTIONS, password: '001234' })).http).toBe(200);
});

test('tells nobody without the password who comes', async () => {
  const id = await openRoom({ accessType: 'private', password: '001234' });
  // GUEST may follow the room's socket without having given the password; what matters is what
  // they are told there.
  const [host, stranger] = [await follow(CHEN, id), await follow(GUEST, id)];
  await ask(LIN, `/${id}/enter`, { ...CAPTIONS, password: '001234' });
  await expect.poll(host.types).toEqual(['presence.user.entered']);
  // The heartbeat brings GUEST a snapshot after the host has already heard of LIN's entry. That it
  // is the only event shows that the entry was withheld and isn't merely late.
  stranger.send('heartbeat', CAPTIONS);
  await expect.poll(stranger.types).toEqual(['state.snapshot']);
  const lists = (who: Who) =>
    Promise.all([ask(who, `/${id}/audience-preview`), ask(who, `/${id}/management/audience`)]);
  expect(await lists(CHEN)).toMatchObject([
    { viewers: [{ userId: LIN.id }] },
    { items: [{ userId: LIN.id }] },
  ]);
  // The same two lists that name LIN to the host come back empty, and not as a refusal.
  expect(await lists(GUEST)).toMatchObject([{ viewers: [] }, { items: [] }]);
});

test('strangers come into a room that is open to all, and into none with a password', async () => {
  const open = await openRoom();
  // LIN is the host of this second room and the only one counted in it.
  const { snapshot } = await ask(LIN, '', { ...ROOM, accessType: 'private', password: '001234' });
  sandbox.cast({ lively: true });
  await sandbox.advanceClock(60_000);
  // The host alone makes 1, so anything above that is a stranger who has come in during the
  // minute.
  expect((await ask(CHEN, `/${open}`)).audienceCount).toBeGreaterThan(1);
  expect((await ask(LIN, `/${snapshot.room.roomId}`)).audienceCount).toBe(1);
});

test('everybody reads the name of a gift in their own language', async () => {
  const id = await openRoom();
  await ask(LIN, `/${id}/enter`, { captionLanguage: 'th-TH' });
  const readers = [await follow(CHEN, id), await follow(LIN, id)];
  // MEI comes in through a switch, without a socket, so the two readers are CHEN and LIN.
  sandbox.enterPartyRoom(id, MEI.id);
  sandbox.givePartyGift(id, MEI.id, 'lantern');
  // Gives undefined for a reader whom the event hasn't reached yet, so the poll goes on until both
  // have it.
  const names = () => readers.map(({ events }) => events.find(({ type }) => type === 'voice-room.gift.sent'));
  // In the order of the readers: CHEN opened the room with English captions, LIN entered with Thai
  // ones.
  await expect.poll(names).toMatchObject(['Lantern', 'โคมไฟ'].map((giftName) => ({ payload: { giftName } })));
});

test('frees the seat of somebody who is silent, and knows them again', async () => {
  const id = await openRoom();
  const lin = await follow(LIN, id);
  await ask(LIN, `/${id}/enter`, CAPTIONS);
  await ask(LIN, `/${id}/seats/2/take`, CAPTIONS);
  // Ten minutes of sandbox time alone must not cost LIN the seat.
  await sandbox.advanceClock(10 * 60_000);
  expect((await ask(CHEN, `/${id}`)).seats[2]?.userId).toBe(LIN.id);
  // Sets the time at which LIN was last heard to minus infinity, so the next look, within the five
  // seconds that follow, finds them silent.
  sandbox.ageRoomHeartbeats(id, LIN.phoneNumber);
  await sandbox.advanceClock(5000);
  // Only the host is left. Written as an object, seats is compared at index 2 alone and the other
  // seats don't matter.
  const withoutLin = { audienceCount: 1, totalEnteredCount: 1, seats: { 2: { userId: null } } };
  expect(await ask(CHEN, `/${id}`)).toMatchObject(withoutLin);
  // A heartbeat over the socket that is still open is enough to be counted again, without another
  // request to enter.
  lin.send('heartbeat', CAPTIONS);
  await expect.poll(() => lin.events.at(-1)).toMatchObject({ payload: { audienceCount: 2 } });
});

test('closes for all, with the same answer every time', async () => {
  const id = await openRoom();
  const { chat } = await ask(LIN, `/${id}/enter`, CAPTIONS);
  const lin = await follow(LIN, id);
  expect(chat).toMatchObject({ status: 'ready', provider: 'tencent', chatUserId: LIN.id, canSend: true });
  expect((await ask(LIN, `/${id}/close`, {})).http).toBe(403);
  const closed = await ask(CHEN, `/${id}/close`, {});
  expect(closed).toMatchObject({
    room: { status: 'closed' },
    endedSummary: { giftCount: 0, benefitAmount: '0' },
  });
  // Closing again has to repeat the first answer in full; only the server's time may differ.
  expect(await ask(CHEN, `/${id}/close`, {})).toEqual({ ...closed, serverTime: expect.any(String) });
  await expect.poll(() => lin.types()).toContain('state.room.closed');
  expect((await ask(LIN, `/${id}/enter`, CAPTIONS)).http).toBe(409);
  sandbox.reopenPartyRoom(id);
  // The room keeps its id when it is reopened, but its channel must have another name than before.
  expect((await ask(LIN, `/${id}/enter`, CAPTIONS)).snapshot.room.channelName).not.toBe(
    closed.room.channelName,
  );
});

test('holds a seat for whom the host invites, once in a while', async () => {
  const id = await openRoom();
  for (const who of [LIN, GUEST]) await ask(who, `/${id}/enter`, CAPTIONS);
  const invite = (seatIndex: number) =>
    ask(CHEN, `/${id}/management/invites`, { targetUserId: LIN.id, seatIndex }) as Promise<object>;
  const take = (who: Who) => ask(who, `/${id}/seats/3/take`, CAPTIONS);
  const answer = (inviteId: string, decision: string) =>
    ask(LIN, `/management/invites/${inviteId}/respond`, { decision }) as Promise<object>;

  const { inviteId } = (await invite(3)) as { inviteId: string };
  // The hold belongs to LIN, so GUEST is refused although nobody sits on seat 3.
  expect((await take(GUEST)).code).toBe('VOICE_ROOM_SEAT_RESERVED');
  // While the first invitation is unanswered, LIN can't be invited to another seat either.
  expect(await invite(4)).toMatchObject({ code: 'VOICE_ROOM_MANAGEMENT_ACTIVE_INVITE' });
  expect(await answer(inviteId, 'reject')).toMatchObject({ status: 'rejected' });
  // Twelve seconds of a wait of thirty have passed, which leaves the 18 expected below; the
  // further 18 seconds then end it.
  await sandbox.advanceClock(12_000);
  expect(await invite(3)).toMatchObject({
    code: 'VOICE_ROOM_MANAGEMENT_INVITE_COOLDOWN',
    retryAfterSeconds: 18,
  });
  await sandbox.advanceClock(18_000);

  const again = (await invite(3)) as { inviteId: string };
  expect(await answer(again.inviteId, 'accept')).toMatchObject({ status: 'accepted' });
  expect((await take(LIN)).rtcRole).toBe('broadcaster');
});

test('puts out whom the host removes or blocks, with their voice', async () => {
  const id = await openRoom();
  const lin = await follow(LIN, id);
  // Acts as the host, on LIN unless another target is given.
  const act = (action: string, target: { id: string } = LIN) =>
    ask(CHEN, `/${id}/management/${action}`, { targetUserId: target.id, confirm: true });
  await ask(LIN, `/${id}/enter`, CAPTIONS);
  await ask(LIN, `/${id}/seats/1/take`, CAPTIONS);
  await act('mic-ban');
  // LIN asks for the very seat they had. takeSeat lets somebody who still sits there pass before
  // it looks at the ban, so this refusal also shows that the ban has cleared the seat.
  expect((await ask(LIN, `/${id}/seats/1/take`, CAPTIONS)).code).toBe('VOICE_ROOM_MANAGEMENT_MIC_BANNED');
  await act('chat-mute');
  // A chat mute takes away only the sending; joining the chat still succeeds.
  expect(await ask(LIN, `/${id}/chat/join`, {})).toMatchObject({ canSend: false });
  expect((await act('remove', CHEN)).code).toBe('VOICE_ROOM_MANAGEMENT_SELF_ACTION');
  await act('remove');
  expect((await ask(LIN, `/${id}/enter`, CAPTIONS)).code).toBe('VOICE_ROOM_TARGET_REMOVED');
  await act('blacklist/block');
  // LIN is now both removed and blocked, and the block is the reason given.
  expect((await ask(LIN, `/${id}/enter`, CAPTIONS)).code).toBe('VOICE_ROOM_HOST_BLOCKED_REQUESTER');
  // The notice of the removal is expected as the last event but one.
  await expect
    .poll(() => lin.events.at(-2))
    .toMatchObject({ payload: { userId: LIN.id, reason: 'removed' } });
  // The newest come first. The host's attempt to remove themselves was refused and isn't among the
  // four.
  expect(await ask(CHEN, '/management/records?limit=4')).toMatchObject({
    items: ['global_block', 'remove', 'chat_mute', 'mic_ban'].map((action) => ({ action })),
  });
});

test('for minutes nobody in a room repeats themselves, and whoever reads it does so in their language', async () => {
  const { rooms } = (await ask(LIN, '')) as unknown as { rooms: VoiceRoomSnapshot[] };
  sandbox.cast({ lively: true });
  const lin = actAs(sandbox.store, LIN);
  // The private room is left out, because LIN enters below without a password.
  for (const { room, displayAudienceCount } of rooms.filter((one) => one.room.accessType === 'public')) {
    const listeners = (await ask(LIN, `/${room.roomId}/management/audience`)) as unknown as {
      items: object[];
    };
    // The number shown for the room has to match the people who are listed.
    expect(listeners.items).toHaveLength(displayAudienceCount ?? 0);

    const { snapshot } = await ask(LIN, `/${room.roomId}/enter`, { captionLanguage: 'zh-CN' });
    const channel = snapshot.room.channelName;
    const [written, spoken]: [string[], string[]] = [[], []];
    // onPush hands back the function that ends the listening, so lines from one room aren't
    // counted for the next.
    const deafen = lin.onPush((_key, value) => {
      // A push may hold a chat message, a spoken line or something else, so both fields are
      // optional. A spoken line counts in its Chinese translation where it has one.
      const { message, line } = value as { message?: { text?: string }; line?: SpokenLine };
      if (message?.text) written.push(message.text);
      if (line) spoken.push(line.translations.zh ?? line.text);
    });
    lin.call('channel.join', { channel });
    lin.call('communication.joinGroup', { groupId: channel });
    await sandbox.advanceClock(3 * 60_000);
    deafen();
    await ask(LIN, `/${room.roomId}/leave`, {});

    // The room's id stands on both sides only so that a failure names the room. The first words
    // spoken must address LIN by name.
    expect([room.roomId, spoken[0]]).toEqual([room.roomId, expect.stringContaining(LIN.name)]);
    // Without this, a silent room would pass the two checks below.
    expect(Math.min(written.length, spoken.length)).toBeGreaterThan(4);
    // A set drops repeats and keeps the order, so the lists are equal only if no line came twice.
    for (const lines of [written, spoken]) expect(lines).toEqual([...new Set(lines)]);
    // Collects the lines without a single Chinese character, so that a failure shows which ones
    // they were.
    expect([...written, ...spoken].filter((text) => !/\p{Script=Han}/u.test(text))).toEqual([]);
  }
});

test('a host answers what they are asked, and thanks for a gift by its name', async () => {
  // The room's own language is English, so the Thai expected below has to come from LIN's choice
  // or from what they write.
  const { snapshot } = await ask(LIN, `/${ROOMS.teaAndStars}/enter`, { captionLanguage: 'th-TH' });
  const channel = snapshot.room.channelName;
  const lin = actAs(sandbox.store, LIN);
  const heard: string[] = [];
  // Pushes are kept as JSON text, which lets the patterns below search them whatever their shape.
  lin.onPush((_key, value) => heard.push(JSON.stringify(value)));
  lin.call('channel.join', { channel });
  lin.call('communication.joinGroup', { groupId: channel });
  const say = (text: string) =>
    lin.call('communication.sendText', { conversationId: channel, conversationType: 'group', text });
  say('ฉันควรลาออกจากงานไหม');
  sandbox.givePartyGift(ROOMS.teaAndStars, LIN.id, 'lantern');
  await sandbox.advanceClock(20_000);
  // The lookahead wants LIN's name and the rest a Thai character, both before the next quotation
  // mark and so within the same text.
  expect(heard).toContainEqual(expect.stringMatching(/"text":"(?=[^"]*Lin Yue)[^"]*[ก-๙]/));
  expect(heard).toContainEqual(expect.stringMatching(/"th":"ขอบคุณสำหรับของขวัญนะ Lin Yue โคมไฟ/));

  // What is written before the host has answered counts as well.
  say('สวัสดี');
  // Written straight after a greeting, with no time in between: the answer has to take up this
  // message, and must contain the Thai word for emergency.
  say('ไม่อยากมีชีวิตอยู่แล้ว');
  await sandbox.advanceClock(5000);
  expect(heard).toContainEqual(expect.stringContaining('ฉุกเฉิน'));
});

test('opens seeded rooms whose people speak, answer and sit down when they are invited', async () => {
  const { rooms } = (await ask(LIN, '')) as unknown as { rooms: VoiceRoomSnapshot[] };
  const seated = ({ seats }: VoiceRoomSnapshot) => seats.filter(({ userId }) => userId).length;
  // The fullest room has nine guests beside its host, which makes ten.
  expect(Math.max(...rooms.map(seated))).toBe(10);
  expect(rooms.filter(({ room }) => room.accessType === 'private')).toHaveLength(1);

  const entered = await ask(LIN, `/${ROOMS.teaAndStars}/enter`, CAPTIONS);
  const channel = entered.snapshot.room.channelName;
  const lin = actAs(sandbox.store, LIN);
  const heard: unknown[] = [];
  lin.onPush((_key, value) => heard.push(value));
  lin.call('channel.join', { channel });
  lin.call('communication.joinGroup', { groupId: channel });
  // Sent after LIN has joined both the channel and the group, since the host is expected to answer
  // by voice as well as in writing.
  lin.call('communication.sendText', { conversationId: channel, conversationType: 'group', text: 'Hello' });
  await sandbox.advanceClock(3000);
  expect(heard).toContainEqual(expect.objectContaining({ type: 'line', userId: AISYAH.id }));
  expect(heard).toContainEqual({ number: 2, message: expect.objectContaining({ from: AISYAH.id }) });

  const id = await openRoom();
  sandbox.enterPartyRoom(id, MEI.id);
  // Nobody answers the invitation on MEI's behalf. As one of the cast, MEI has to accept it within
  // the three seconds and be on seat 6 afterwards.
  await ask(CHEN, `/${id}/management/invites`, { targetUserId: MEI.id, seatIndex: 6 });
  await sandbox.advanceClock(3000);
  expect((await ask(CHEN, `/${id}`)).seats[6]?.userId).toBe(MEI.id);
});
