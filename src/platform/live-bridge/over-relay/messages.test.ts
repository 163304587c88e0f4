/*
 * Drives whole bridges against a sandbox server that is started afresh for each test. windowOf
 * stands for one browser window: it logs a person in and records the events that the window hears.
 * A test acts through such a window or directly on the sandbox, then polls the records, because
 * pushes arrive some time after the call that caused them. Expected lists are mostly complete, so
 * a doubled or misplaced message fails as surely as a lost one.
 */
import {
  type CommunicationEvent,
  IM_CODE,
  type ImHistoryPage,
  type TencentNativeMessage,
} from '@orlavo/shared-types/im';
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import sharp from 'sharp';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { expelFromGroup, setMutedInGroup } from '../../../../sandbox/im/admission';
import { messageOffered, messageSent } from '../../../../sandbox/im/messages';
import { MEI } from '../../../../sandbox/people/friends';
import { CHEN, LIN, NURUL } from '../../../../sandbox/people/seed';
import { forbidden } from '../../../../sandbox/relay/refusal';
import { block } from '../../../../sandbox/safety/blocks';
import { type RunningSandbox, startSandbox } from '../../../../sandbox/server';
import { openWindow } from '../../relay/testing/open-window';
import type { HybridBridgeProxy } from '../types';
import { createBridgeOverRelay } from './create-bridge';

// Vitest lifts this above the imports. The sandbox is read only when a URL is resolved, by which
// time beforeEach has started it.
vi.mock('@/core/addresses/media-url', () => ({
  // Media addresses name a public host, so they are turned to the running sandbox.
  resolveMediaUrl: (url: string) => url.replace('https://media.orlavo.example', `${sandbox.url}/media`),
}));

type Somebody = { id: string; phoneNumber: string | null };

const SOON = { timeout: 20_000 };
const FORBIDDEN = { code: RELAY_CODE.forbidden };
const GROUP = { conversationId: 'tea-room', conversationType: 'group' };
const chatWith = ({ id }: Somebody) => ({ conversationId: id, conversationType: 'chat' });
const textsOf = (messages: TencentNativeMessage[]) => messages.map(({ text }) => text);

let sandbox: RunningSandbox;
let bridges: HybridBridgeProxy[];

beforeEach(async () => {
  sandbox = await startSandbox();
  // These two may write to each other from the start. The tests of refusals rely on nobody else
  // being admitted here.
  sandbox.admitPair(LIN.phoneNumber, CHEN.phoneNumber);
  bridges = [];
});
afterEach(async () => {
  // Windows log out while the server still runs. The faults are looked at afterwards, so one
  // caused by logging out counts too.
  await Promise.all(bridges.map((bridge) => bridge.callAPI({ api: 'logout' })));
  expect(sandbox.faults).toEqual([]);
  await sandbox.close();
});

/**
 * The map plays the device's storage. Left out, it makes a new device; the same map means the same
 * device, and a copy is what a reload would find there.
 */
async function windowOf(person: Somebody, device = new Map<string, string>()) {
  const bridge = createBridgeOverRelay(openWindow(sandbox.url), {
    get: (key) => device.get(key) ?? null,
    set: (key, value) => void device.set(key, value),
  });
  bridges.push(bridge);
  const events: CommunicationEvent[] = [];
  // Added before the login, so that its first 'connected' and the messages it brings are recorded.
  bridge.addListener('communication.events', (event) => events.push(event as CommunicationEvent));
  const call = (name: string, params: object) => bridge.callAPI({ api: `communication.${name}`, params });
  const messages = () => events.flatMap((event) => (event.type === 'message' ? [event.message] : []));

  // Kept apart from opening the window, because a test logs in again on the same bridge after an
  // expiry.
  async function logIn() {
    const { sdkAppId, userId, userSig } = sandbox.userSig(person.phoneNumber ?? '');
    const answer = await bridge.callAPI({
      api: 'login',
      params: { sdkAppID: sdkAppId, userID: userId, userSig },
    });
    expect(answer.code).toBe(0);
  }
  await logIn();
  return {
    bridge,
    events,
    call,
    logIn,
    messages,
    texts: () => textsOf(messages()),
    states: () => events.flatMap((event) => (event.type === 'connection' ? [event.state] : [])),
    history: async (params: object) => (await call('history', params)).data as ImHistoryPage,
  };
}

/**
 * Written on the server without a window of Chen's. The results are the messages' ids, which serve
 * as cursors and for marking as read.
 */
const chenWrites = (...texts: string[]) =>
  texts.map((text) => sandbox.writeMessage(CHEN.phoneNumber, LIN.phoneNumber, text));

test('carries a message and typing with their attributes, under the name of who is logged in', async () => {
  const [lin, chen] = [await windowOf(LIN), await windowOf(CHEN)];
  const attributes = { binding: { version: 1 }, context: '{"as":"text"}' };
  // The params claim to come from Mei, but the expected events name Lin, who is logged in.
  await lin.call('typing', { ...chatWith(CHEN), typing: true, attributes, from: MEI.id });
  const { data: sent } = await lin.call('sendText', {
    ...chatWith(CHEN),
    text: 'Hello',
    attributes,
    from: MEI.id,
  });

  const message = { from: LIN.id, to: CHEN.id, text: 'Hello', attributes, status: 'sent' };
  expect(sent).toMatchObject({ ...message, ...chatWith(CHEN), direction: 'send' });
  // The sender's own window hears the message too, and it equals the answer to the call.
  await expect.poll(lin.messages, SOON).toEqual([sent]);
  await expect
    .poll(() => chen.events.slice(1), SOON)
    .toMatchObject([
      { type: 'typing', typing: true, ...chatWith(LIN), from: LIN.id, attributes },
      { type: 'message', message: { ...message, ...chatWith(LIN), direction: 'receive', isRead: false } },
    ]);
});

// The local run reads the copies on the device, the other one the server's history. Both have to
// page alike.
test.each([false, true])('pages from the newest message back to an empty page (local: %s)', async (local) => {
  const [oldest] = chenWrites('1', '2', '3', '4', '5');
  const lin = await windowOf(LIN);
  const pages = [];
  let cursor: string | null = null;
  do {
    const page: ImHistoryPage = await lin.history({ ...chatWith(CHEN), cursor, limit: 2, local });
    pages.push(textsOf(page.messages));
    cursor = page.cursor;
    // New messages between two pages must not shift the next one, as they would if the cursor were
    // a position and not a message.
    chenWrites('later');
  } while (cursor);
  expect(pages).toEqual([['5', '4'], ['3', '2'], ['1']]);
  // Nothing is older than the oldest message, so a cursor on it gives an empty page and not the
  // first page again.
  expect(await lin.history({ ...chatWith(CHEN), cursor: oldest, local })).toEqual({
    messages: [],
    cursor: null,
  });
});

// Holds back the answer about missed messages while a newer one is pushed, which is the order of
// events most likely to lose or double something.
test('brings exactly what a lost socket missed, before what overtakes it', async () => {
  const lin = await windowOf(LIN);
  chenWrites('before');
  await expect.poll(lin.texts, SOON).toEqual(['before']);

  let answer = () => {};
  const until = new Promise<void>((resolve) => {
    answer = resolve;
  });
  sandbox.nextCall('communication.missed', { until, answerLast: true });
  sandbox.dropSockets(LIN.phoneNumber);
  chenWrites('missed', 'missed too');
  // One call belongs to the login and one to the new connection. Waiting for the second makes sure
  // that it is under way before 'after' is written.
  await expect
    .poll(() => sandbox.relayCalls().filter((name) => name.endsWith('missed')), SOON)
    .toHaveLength(2);
  // Its number isn't the next one for the inbox, which therefore asks again instead of handing it
  // on ahead of the two that are missing.
  chenWrites('after');
  answer();
  await expect.poll(lin.texts, SOON).toContain('after');
  // A message that closes the list: a late double of an earlier one would show up before it.
  chenWrites('last');
  await expect.poll(lin.texts, SOON).toEqual(['before', 'missed', 'missed too', 'after', 'last']);
  expect(lin.states()).toEqual(['connected', 'disconnected', 'connected']);
});

test('sends a message whose answer is lost once, and shows it to its sender afterwards', async () => {
  const [lin, chen] = [await windowOf(LIN), await windowOf(CHEN)];
  // The server takes the message, but the sender is told of a lost connection and can't know that
  // it went out.
  sandbox.nextCall('communication.sendText', { loseAnswer: true });
  expect(await lin.call('sendText', { ...chatWith(CHEN), text: 'Once' })).toMatchObject({
    code: RELAY_CODE.disconnected,
  });
  // The sender learns of it from the missed messages, and only once.
  await expect.poll(lin.texts, SOON).toEqual(['Once']);
  await expect.poll(chen.texts, SOON).toEqual(['Once']);
});

// Follows one window through an expiry, a new login and a kick by a second window of the same
// user.
test('tells rooms and chat of an expiry and of a kick, and hands no message out twice', async () => {
  chenWrites('while away');
  const first = await windowOf(LIN);
  const loginEvents: unknown[] = [];
  first.bridge.addListener('live.login.events', (event) => loginEvents.push(event));
  sandbox.expireSig(LIN.phoneNumber);
  // Nobody can receive this one now. It has to come with the next login.
  chenWrites('while expired');
  await expect.poll(first.states, SOON).toContain('tokenDidExpire');
  await first.logIn();

  const second = await windowOf(LIN);
  chenWrites('to the second');
  // What the first window was handed isn't repeated to the second, though that one has a storage
  // of its own.
  await expect.poll(second.texts, SOON).toEqual(['to the second']);
  await expect
    .poll(first.states, SOON)
    .toEqual(['connected', 'tokenDidExpire', 'connected', 'kickedOffline']);
  // Listeners of the rooms hear the same two happenings under other names.
  expect(loginEvents).toEqual([{ type: 'loginExpired' }, { type: 'kickedOffline' }]);
  expect(first.texts()).toEqual(['while away', 'while expired']);
});

test('keeps read marks for every device, and a failed message on its own device alone', async () => {
  const device = new Map<string, string>();
  const [read] = chenWrites('read', 'unread');
  const lin = await windowOf(LIN, device);
  await lin.call('markMessagesRead', { ...chatWith(CHEN), messageIds: [read] });
  // The timestamp of 1 makes it older than the others, so it comes last in the page.
  await lin.call('insertFailed', { ...chatWith(CHEN), text: 'unsent', clientMessageId: 'c1', timestamp: 1 });
  const onServer = [
    { text: 'unread', isRead: false },
    { text: 'read', isRead: true },
  ];
  const unsent = { text: 'unsent', status: 'failed', direction: 'send' };

  // The copy is taken while Lin is still logged in, so it holds what survives a reload and not
  // what a logout leaves.
  const reloaded = await windowOf(LIN, new Map(device));
  expect((await reloaded.history({ ...chatWith(CHEN), local: true })).messages).toMatchObject([
    ...onServer,
    unsent,
  ]);
  const elsewhere = await windowOf(LIN);
  // A new device has no copies of messages that were handed out before, while the server's history
  // below has both with their read marks.
  expect((await elsewhere.history({ ...chatWith(CHEN), local: true })).messages).toEqual([]);
  expect((await elsewhere.history(chatWith(CHEN))).messages).toMatchObject(onServer);

  // Logging out removes the copies and leaves the failed message, which exists nowhere else.
  await lin.bridge.callAPI({ api: 'logout' });
  // On the same device Mei sees nothing of it, because the storage key holds the user's id.
  const nextUser = await windowOf(MEI, device);
  expect((await nextUser.history({ ...chatWith(CHEN), local: true })).messages).toEqual([]);
  const back = await windowOf(LIN, device);
  expect((await back.history({ ...chatWith(CHEN), local: true })).messages).toMatchObject([unsent]);
});

test('lets nobody write to whom they were not admitted, past a block, or against a rule of another domain', async () => {
  const [lin, stranger] = [await windowOf(LIN), await windowOf(NURUL)];
  const kept: unknown[] = [];
  // Collects what was really sent, to show at the end that no refused message got that far.
  messageSent.on(sandbox.store, ({ text }) => kept.push(text));
  // Stands for a rule from another domain: throwing here refuses the message before it is sent.
  messageOffered.on(sandbox.store, ({ text }) => {
    if (text === 'too late') throw forbidden('The consultation has ended');
  });
  const [secret] = chenWrites('secret');

  expect(await stranger.call('sendText', { ...chatWith(LIN), text: 'Hi' })).toMatchObject(FORBIDDEN);
  expect(await stranger.call('typing', { ...chatWith(LIN), typing: true })).toMatchObject(FORBIDDEN);
  // Lin's chat with Chen must not show through here: the stranger gets an empty page of their own
  // chat with Lin.
  expect((await stranger.history(chatWith(LIN))).messages).toEqual([]);
  // The id of somebody else's message is no valid cursor, even for one who knows it.
  expect(await stranger.call('history', { ...chatWith(LIN), cursor: secret })).toMatchObject({
    code: RELAY_CODE.notFound,
  });
  // Nor may anybody change another user's profile by naming their id.
  expect(
    await stranger.bridge.callAPI({ api: 'setSelfInfo', params: { userProfile: { userID: LIN.id } } }),
  ).toMatchObject(FORBIDDEN);
  expect(await lin.call('sendText', { ...chatWith(CHEN), text: 'too late' })).toMatchObject(FORBIDDEN);
  // Five hundred objects, each inside the last, put together as text. They are valid JSON and
  // still refused for their depth.
  const attributes = JSON.parse(`${'{"a":'.repeat(500)}1${'}'.repeat(500)}`);
  expect(await lin.call('sendText', { ...chatWith(CHEN), text: 'deep', attributes })).toMatchObject({
    code: RELAY_CODE.invalid,
  });

  // Only now, since the block would otherwise hide the two refusals before it. It answers with a
  // code of its own and not with forbidden.
  block(sandbox.store, CHEN.id, LIN.id);
  expect(await lin.call('sendText', { ...chatWith(CHEN), text: 'Hi' })).toMatchObject({
    code: IM_CODE.blocked,
  });
  // Chen's message alone was sent, and the history below agrees.
  expect(kept).toEqual(['secret']);
  expect(textsOf((await lin.history(chatWith(CHEN))).messages)).toEqual(['secret']);
});

test('keeps a group to its members, and a muted one quiet', async () => {
  const [lin, chen] = [await windowOf(LIN), await windowOf(CHEN)];
  const membership = { groupId: GROUP.conversationId };
  const codeOf = async (name: string, params: object) => (await lin.call(name, params)).code;
  sandbox.admitToGroup(GROUP.conversationId, CHEN.phoneNumber, { asMember: true });
  await chen.call('sendText', { ...GROUP, text: 'before' });
  // Joining needs admission first. Reading and writing without membership give another code than
  // that refusal.
  expect(await codeOf('joinGroup', membership)).toBe(RELAY_CODE.forbidden);
  expect(await codeOf('history', GROUP)).toBe(10_010);
  expect(await codeOf('sendText', { ...GROUP, text: 'Hi' })).toBe(10_010);

  sandbox.admitToGroup(GROUP.conversationId, LIN.phoneNumber);
  // The second join is refused with a code of its own, so a repeated call can be told from a first
  // one.
  expect([await codeOf('joinGroup', membership), await codeOf('joinGroup', membership)]).toEqual([0, 10_013]);
  await chen.call('sendText', { ...GROUP, text: 'inside' });
  await lin.call('markRead', GROUP);
  // A new member also reads what was written before joining, and markRead covers it.
  expect((await lin.history(GROUP)).messages).toMatchObject([
    { ...GROUP, text: 'inside', isRead: true },
    { text: 'before', isRead: true },
  ]);

  // Set before Lin quits and joins again, to show that this doesn't lift it.
  setMutedInGroup(sandbox.store, GROUP.conversationId, LIN.id, true);
  expect([await codeOf('quitGroup', membership), await codeOf('quitGroup', membership)]).toEqual([0, 10_010]);
  await codeOf('joinGroup', membership);
  expect(await codeOf('sendText', { ...GROUP, text: 'Hi' })).toBe(RELAY_CODE.forbidden);
  // Expelling also ends the earlier admission, so joining fails where it worked before.
  expelFromGroup(sandbox.store, GROUP.conversationId, LIN.id);
  await chen.call('sendText', { ...GROUP, text: 'after' });
  expect(await codeOf('joinGroup', membership)).toBe(RELAY_CODE.forbidden);
  // 'before' came through the history alone, and 'after' not at all: pushes reach a member only
  // while they belong to the group.
  expect(lin.texts()).toEqual(['inside']);
});

test('sends a picture that the others can fetch, and refuses what only claims to be one', async () => {
  const [lin, chen] = [await windowOf(LIN), await windowOf(CHEN)];
  for (const { phoneNumber } of [LIN, CHEN])
    sandbox.admitToGroup(GROUP.conversationId, phoneNumber, { asMember: true });
  // A real picture with unequal sides, so that swapped width and height would show.
  const png = await sharp({ create: { width: 3, height: 2, channels: 3, background: 'red' } })
    .png()
    .toBuffer();
  // The type says PNG, but the content is plain words. The server has to look at the bytes.
  expect(await lin.call('sendImage', { ...GROUP, path: 'data:image/png,words' })).toMatchObject({
    code: RELAY_CODE.invalid,
  });
  await lin.call('sendImage', { ...GROUP, path: `data:image/png;base64,${png.toString('base64')}` });

  // The list has one entry, so the refused picture wasn't sent on either.
  await expect
    .poll(chen.messages, SOON)
    .toMatchObject([{ image: { width: 3, height: 2, fileSize: png.length } }]);
  // Only the path is taken, because the host isn't the sandbox's. The bytes that come back must be
  // exactly those that were sent.
  const { pathname } = new URL(chen.messages()[0]?.image?.uri ?? '');
  expect(Buffer.from(await (await fetch(`${sandbox.url}/media${pathname}`)).arrayBuffer())).toEqual(png);
});

test("gives a new listener a field's last value, whatever its id, and no past event", async () => {
  const { bridge } = await windowOf(LIN);
  // Both come before there is a listener. They differ in name alone, one an event and the other a
  // field, and each carries its own name as its value.
  for (const name of ['onReceiveGift', 'usableGifts'])
    sandbox.push(LIN.phoneNumber, { store: 'GiftStore', name, roomID: 'r' }, name);
  // The answer to this call comes after the two pushes, so they have arrived when the listeners
  // are added.
  await bridge.callAPI({ api: 'communication.translate', params: { text: 'Hi', targetLanguage: 'zh' } });

  const heard: unknown[] = [];
  // An event of the right room, a field of another room and the field that was pushed: just the
  // last may hear anything.
  for (const [name, roomID] of [
    ['onReceiveGift', 'r'],
    ['usableGifts', 'other'],
    ['usableGifts', 'r'],
  ]) {
    // The listener's id isn't in the pushed key and must not keep the two from matching.
    const key = JSON.stringify({ type: 'state', store: 'GiftStore', name, roomID, listenerID: 'mine' });
    bridge.addListener(key, (value) => heard.push(value));
  }
  // The kept value comes after addListener has returned, not during the call.
  expect(heard).toEqual([]);
  await expect.poll(() => heard).toEqual(['usableGifts']);
});
