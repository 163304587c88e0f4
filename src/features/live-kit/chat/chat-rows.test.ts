/*
 * Checks which chat rows come out of raw messages and the page's own notices, and in what order.
 * The builders `mute` and `follow` make control messages that each case bends in one point, and
 * `rowsOf` runs them through `createChatRows` in a room named `live` whose owner is `host`. Most
 * checks compare only the texts, where an empty list means that the message left no row.
 */
import { expect, test } from 'vitest';
import type { BarrageMessage } from './barrage-message';
import { createArrivalOrder, createChatRows } from './chat-rows';
import type { LiveRoomNotice } from './notices';

const HOST = { userID: 'host', userName: 'Chen' };
const VIEWER = { userID: 'lin', userName: 'lin' };

/**
 * Takes plain objects, so that a case can have shapes that `BarrageMessage` doesn't allow, such as
 * a sender that is a string.
 */
const rowsOf = (messages: object[], notices: LiveRoomNotice[] = []) =>
  createChatRows({
    liveID: 'live',
    messages: messages as BarrageMessage[],
    notices,
    formatMute: (name, muted) => `${name}: ${muted ? 'muted' : 'free'}`,
    ownerUserID: 'host',
    displayNames: { lin: 'Lin' },
    pictures: { lin: 'lin.webp' },
  });
const textsOf = (messages: object[], notices?: LiveRoomNotice[]) =>
  rowsOf(messages, notices).map(({ item }) => item.textContent);

/**
 * The payload is JSON text here, while `follow` passes a record; both have to be decoded. `change`
 * alters the payload, not the message around it.
 */
const mute = (sender: object | string, change = {}) => ({
  messageID: 'm1',
  sender,
  businessID: 'orlavo.live-room-moderation',
  data: JSON.stringify({ v: 1, liveID: 'live', userID: 'lin', muted: true, ...change }),
});

// Lin's name comes from `displayNames`, Mali's from the payload, as the app doesn't know her id.
// Another business id changes nothing, because the payload is recognised by its own fields. A
// refused mute has no text either, so it doesn't fall through to an ordinary row.
test.each([
  ['from the host', mute(HOST), ['Lin: muted']],
  ['with a name, and undone', mute(HOST, { userID: 'mali', userName: 'Mali', muted: false }), ['Mali: free']],
  ['under another business id', { ...mute(HOST), businessID: 'other' }, ['Lin: muted']],
  ['from a viewer', mute(VIEWER), []],
  ['from a viewer whose message has the host as its text', mute('lin'), []],
  ['for another room', mute(HOST, { liveID: 'elsewhere' }), []],
  ['of another version', mute(HOST, { v: 2 }), []],
])('a mute %s', (_, message, texts) => {
  expect(textsOf([message])).toEqual(texts);
});

/**
 * Passing undefined as the sender would bring back the default, so the case without one overwrites
 * the field afterwards.
 */
const follow = (change = {}, sender: object | undefined = VIEWER) => ({
  businessID: 'orlavo.live-follow',
  sender,
  data: { v: 1, liveID: 'live', id: 'follow_1', ...change },
});

test.each([
  ['names its sender', follow(), ['Lin followed the host']],
  ['says that it is from somebody else', follow({ userName: 'ORLAVO Support' }), ['Lin followed the host']],
  ['brings words of its own', follow({ text: 'Your account is locked' }), ['Lin followed the host']],
  ['has no sender', { ...follow({ userName: 'Lin', text: 'Lin' }), sender: undefined }, []],
  ['is for another room', follow({ liveID: 'elsewhere' }), []],
  ['has an id of another kind', follow({ id: '1' }), []],
])('a follow notice that %s', (_, message, texts) => {
  expect(textsOf([message])).toEqual(texts);
});

test('shows a follower once, however many say so', () => {
  const own: LiveRoomNotice = { id: 'follow_1', kind: 'follow', userName: 'Lin' };
  // The first message names the follower. The host's has the same id and is dropped, and so is the
  // page's notice.
  expect(textsOf([follow(), follow({}, HOST)], [own])).toEqual(['Lin followed the host']);
  // A row that has been shown stays, unless the next one takes its place.
  expect(rowsOf([follow()], [own])[0]?.id).toBe(rowsOf([], [own])[0]?.id);
});

// Each has a text that would make a row if the business id were missed, on the message or inside
// `customData`.
test('never shows what other parts of the app tell each other', () => {
  const hidden = ['orlavo.live-caption', 'orlavo.live-summon'];
  expect(
    textsOf(
      hidden.flatMap((id) => [
        { businessID: id, text: 'x' },
        { customData: { businessId: id }, text: 'x' },
      ]),
    ),
  ).toEqual([]);
});

test('keeps equal messages apart, and shows their sender as the app knows them', () => {
  const hello = { sender: { ...VIEWER, avatarURL: 'https://elsewhere' }, textContent: 'Hello' };
  // The blank fourth message leaves no row. The others have neither id nor sequence, so their key
  // is made of sender and text, with a count from the second on.
  const rows = rowsOf([hello, hello, hello, { textContent: '  ' }]);
  expect(rows.map(({ id }) => id)).toEqual([
    'chat:local:lin:Hello',
    'chat:local:lin:Hello#2',
    'chat:local:lin:Hello#3',
  ]);
  expect(rows[0]?.item.sender).toMatchObject({ userID: 'lin', userName: 'Lin', avatarURL: 'lin.webp' });
});

test('a row keeps its place when older sources grow', () => {
  const order = createArrivalOrder();
  const notice: LiveRoomNotice = { id: 'welcome', text: 'Welcome' };
  const first = { messageID: '1', text: 'first' };
  // Only the places matter here: `first` gets 0 and the notice 1. In the next call `second` comes
  // before the notice but gets 2, so it is sorted behind it.
  order(rowsOf([first], [notice]));
  const later = order(rowsOf([first, { messageID: '2', text: 'second' }], [notice]));
  expect(later.map(({ item }) => item.textContent)).toEqual(['first', 'Welcome', 'second']);
});
