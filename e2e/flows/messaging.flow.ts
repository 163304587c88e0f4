/*
 * Scenarios for written messages and pictures between two windows, sent through the app's own
 * messaging functions instead of its screens. Each side logs in first and then reads its incoming
 * events or its history. Lost connections, a second login and paged history show which messages
 * arrive, in what order and how often.
 */
import { CHEN, expect, flow, LIN, openDoors, type Stage, type Visitor } from '@orlavo/e2e';
import type { CommunicationEvent, ImHistoryPage } from '@orlavo/shared-types/im';

/**
 * The returned functions are bound to one conversation. The params are spread last in each call,
 * so a caller can replace the defaults, as the group flow does with its conversationType.
 */
async function logIn(sandbox: Stage['sandbox'], visitor: Visitor, phoneNumber: string, peerId: string) {
  const { call, events } = await openDoors(visitor);
  const { sdkAppId, userId, userSig } = sandbox.userSig(phoneNumber);
  expect(await call('login', { sdkAppID: sdkAppId, userID: userId, userSig })).toMatchObject({ code: 0 });
  const chat = (name: string, params: object) =>
    call(`communication.${name}`, { conversationId: peerId, conversationType: 'chat', ...params });
  // Only message events count; others, such as changes of the connection, yield an empty list and
  // vanish.
  const messages = async () =>
    ((await events()) as CommunicationEvent[]).flatMap((event) =>
      event.type === 'message' ? [event.message] : [],
    );
  return {
    chat,
    events,
    messages,
    texts: async () => (await messages()).map(({ text }) => text),
    async history(params: object) {
      const { messages, cursor } = (await chat('history', params)).data as ImHistoryPage;
      return { cursor, texts: messages.map(({ text }) => text) };
    },
  };
}

flow(
  'two people write to each other, and one who was offline gets exactly what they missed',
  {},
  async (stage) => {
    const { sandbox, invite, goOffline, goOnline } = stage;
    sandbox.admitPair(LIN.phoneNumber, CHEN.phoneNumber);
    const lin = await logIn(sandbox, stage, LIN.phoneNumber, CHEN.id);
    const chen = await logIn(sandbox, await invite(), CHEN.phoneNumber, LIN.id);

    const attributes = { binding: { generation: 1 } };
    await lin.chat('sendText', { text: 'Hello', attributes });
    await expect.poll(chen.messages).toMatchObject([{ from: LIN.id, text: 'Hello', attributes }]);
    await expect.poll(lin.texts).toEqual(['Hello']);

    await goOffline();
    await expect.poll(lin.events).toContainEqual({ type: 'connection', state: 'disconnected' });
    expect((await lin.chat('sendText', { text: 'Lost' })).code).not.toBe(0);
    // The early timestamp makes this failed message the oldest, which is why it ends the local
    // history below, listed newest first.
    await lin.chat('insertFailed', { text: 'Lost', clientMessageId: 'lost', timestamp: 1 });
    for (const text of ['你好', 'Still there?']) await chen.chat('sendText', { text });
    await goOnline();
    // The exact list rules out a second 'Hello' after coming back, as well as a missing message.
    await expect.poll(lin.texts).toEqual(['Hello', '你好', 'Still there?']);

    // Three messages in pages of two: the newest two come first, then 'Hello' with a null cursor,
    // which marks the end.
    const newest = await chen.history({ limit: 2 });
    expect(newest.texts).toEqual(['Still there?', '你好']);
    expect(await chen.history({ limit: 2, cursor: newest.cursor })).toEqual({
      texts: ['Hello'],
      cursor: null,
    });

    const reloaded = await logIn(sandbox, stage, LIN.phoneNumber, CHEN.id);
    // The history on the device also holds 'Lost', which never reached Chen.
    expect((await reloaded.history({ local: true })).texts).toEqual([
      'Still there?',
      '你好',
      'Hello',
      'Lost',
    ]);
    // Messages received before must not arrive as new events after another login.
    expect(await reloaded.texts()).toEqual([]);
  },
);

flow('a picture reaches the other member of a group', {}, async (stage) => {
  const { sandbox, invite, page } = stage;
  for (const { phoneNumber } of [LIN, CHEN]) sandbox.admitToGroup('call', phoneNumber, { asMember: true });
  const lin = await logIn(sandbox, stage, LIN.phoneNumber, 'call');
  const chen = await logIn(sandbox, await invite(), CHEN.phoneNumber, 'call');
  const path = await page.evaluate(async () => {
    const canvas = new OffscreenCanvas(40, 30);
    // The result is unused, but Chromium refuses to turn a canvas into a blob if it never had a
    // context.
    canvas.getContext('2d');
    return URL.createObjectURL(await canvas.convertToBlob());
  });
  // An object URL belongs to the page that made it, so the picture is sent from that same window.
  expect(await lin.chat('sendImage', { conversationType: 'group', path })).toMatchObject({ code: 0 });
  await expect
    .poll(chen.messages)
    .toMatchObject([{ conversationId: 'call', image: { width: 40, height: 30 } }]);
});
