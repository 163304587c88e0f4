/*
 * Runs the stores, their operations and their field readers against a fake native bridge. Requests
 * are checked by what reaches callAPI and the callbacks, pushes by what they change in a store or
 * hand to a reader. The stores live as long as the module, so state is reset before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { audience, liveAudienceStore, shownAudienceCount } from '../audience/audience-state';
import { battles } from '../battle/battle-state';
import { stateListenerKey } from '../bridge/listener-key';
import { isNativeTimeoutError } from '../calls/state-result';
import { type BarrageMessage, barrageMessageId, isBarrageTextMessage } from '../chat/barrage-message';
import { visibleBarrageMessages } from '../chat/barrage-visibility';
import { barrage } from '../chat/use-barrage-state';
import { DEVICE_FIELDS } from '../devices/use-device-state';
import { audioEffects } from '../effects/audio-effect-state';
import { beauty } from '../effects/beauty-state';
import { gifts } from '../gifts/gift-state';
import { coGuests } from '../guests/co-guest-state';
import { CoHostStatus, coHosts } from '../hosts/co-host-state';
import { liveListStore } from '../live-list/live-list-store';
import { seats } from '../seats/seat-state';
import { resetLiveRoomState, resetLiveSessionState } from '../session/resets';
import { holdNextCall, hybridBridgeProxy, push, pushField } from '../testing/native';
import { eventListenersOf } from './event-listeners';
import { followFields } from './pushed-fields';

vi.mock('@/platform/live-bridge', () => import('../testing/native'));
vi.mock('@/platform/media/permissions', () => ({ askBeforeOpening: vi.fn(async () => {}) }));

const { callAPI } = hybridBridgeProxy;

beforeEach(() => {
  // Lets the timeout test pass 30 seconds without waiting for them.
  vi.useFakeTimers();
  vi.resetAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  resetLiveSessionState();
});

/**
 * With never as its parameter, the type fits operations of differing requests, so one table can
 * hold them. The calls cast their request to match.
 */
type Operation = (request: never) => Promise<void>;

// Each row holds a request and the params that must reach the native side. Names may change on the
// way (userID becomes inviteeID), and so may values (UNLOCK_ONLY becomes 1). A list given as
// extensionInfo gives way to a record with the origin mark.
test.each<[Operation, object, object]>([
  [seats.operations.takeSeat, { liveID: 'a', seatIndex: 0 }, { liveID: 'a', seatIndex: 0 }],
  [seats.operations.openRemoteMicrophone, { userID: 'u', policy: 'UNLOCK_ONLY' }, { userID: 'u', policy: 1 }],
  [
    coGuests.operations.inviteToSeat,
    { userID: 'u', extension: 'audio' },
    { inviteeID: 'u', extraInfo: 'audio' },
  ],
  [gifts.operations.refreshUsableGifts, {}, {}],
  [beauty.operations.setSmoothLevel, { smoothLevel: 9 }, { smoothLevel: 9 }],
  [audioEffects.operations.setAudioChangerType, { changerType: 'HEAVY_MACHINERY' }, { changerType: 10 }],
  [
    barrage.operations.appendLocalTip,
    { liveID: 'a', message: { extensionInfo: ['list'] } },
    { liveID: 'a', message: { extensionInfo: { 'orlavo.barrage.origin': 'local-tip:v1' } } },
  ],
])('%o sends for %j', async (operate, request, params) => {
  const [onSuccess, onError] = [vi.fn(), vi.fn()];
  await operate({ ...request, onSuccess, onError } as never);
  // The params must come without the callbacks. Comparing onError's calls as well puts the message
  // of an unexpected failure into the diff.
  expect([callAPI.mock.lastCall?.[0].params, onError.mock.calls, onSuccess.mock.calls.length]).toEqual([
    params,
    [],
    1,
  ]);
});

// Requests that must fail before any native call. An empty userIDList counts as missing, and 10 is
// the first whole level above the range.
test.each<[Operation, object, string]>([
  [seats.operations.takeSeat, {}, 'Missing required parameter: seatIndex'],
  [gifts.operations.sendGift, { giftID: 'g' }, 'Missing required parameters: liveID, giftID or count'],
  [
    battles.operations.requestBattle,
    { liveID: 'a', userIDList: [] },
    'Missing required parameters: liveID or userIDList',
  ],
  [
    audience.operations.disableSendMessage,
    { userID: 'u' },
    'Missing required parameters: userID or isDisable',
  ],
  [beauty.operations.setRuddyLevel, { ruddyLevel: 10 }, 'ruddyLevel must be between 0 and 9'],
  [
    barrage.operations.sendTextMessage,
    { liveID: 'muted', text: 'Hi' },
    'Text messages are disabled in this live room',
  ],
])('%o refuses %j', async (operate, request, message) => {
  // Matters to the row that sends a text, whose liveID is that of the current live.
  liveListStore.setState({ currentLive: { liveID: 'muted', isMessageDisable: true } });
  const onError = vi.fn();
  await operate({ ...request, onError } as never);
  expect([onError.mock.lastCall, callAPI.mock.calls]).toEqual([[new Error(message)], []]);
});

test('tells a gift whose outcome is open from a refused message, which keeps its code', async () => {
  // The held call gets no answer, so sendGift isn't awaited: it ends only once the clock has moved
  // on. A count of 0 is sent like any other, not refused as missing.
  holdNextCall();
  const onError = vi.fn();
  void gifts.operations.sendGift({ liveID: 'a', giftID: 'g', count: 0, onError });
  await vi.advanceTimersByTimeAsync(30_000);
  expect(isNativeTimeoutError(onError.mock.lastCall?.[0])).toBe(true);

  // The native code must survive on the error, not just its text, so that callers can tell
  // refusals apart.
  callAPI.mockResolvedValueOnce({ code: 10_017, message: 'Muted' });
  await barrage.operations.sendTextMessage({ liveID: 'a', text: 'Hi', onError });
  expect(onError.mock.lastCall?.[0]).toMatchObject({ code: 10_017, message: 'Muted' });
});

test('hands on a new battle that comes as text', async () => {
  callAPI.mockResolvedValueOnce({ code: 0, message: '', data: { battleInfo: '{"battleID":"b"}' } });
  const onSuccess = vi.fn();
  await battles.operations.requestBattle({ liveID: 'a', userIDList: ['u'], onSuccess });
  // The parsed battle comes first, then the data as it arrived, with its text untouched.
  expect(onSuccess.mock.lastCall).toEqual([{ battleID: 'b' }, { battleInfo: '{"battleID":"b"}' }]);
});

// Bad values stay within their own field: the broken seatList turns into an empty list while
// speakingUsers in the same push is still read. In the first row "x" is no number, so u2 is
// dropped and u1 keeps 35; '[1,2]' holds no pairs and gives null. Unknown codes, such as
// microphoneStatus 7, leave their field out of the change. An empty coHostStatus isn't taken for
// 0: ' 0 ' means connected, '' disconnected.
test.each([
  [seats.fields, { speakingUsers: '{"u1":35,"u2":"x"}' }, { speakingUsers: new Map([['u1', 35]]) }],
  [
    seats.fields,
    {
      speakingUsers: [
        ['u1', 35],
        ['u2', 0],
      ],
      seatList: '{broken',
    },
    {
      speakingUsers: new Map([
        ['u1', 35],
        ['u2', 0],
      ]),
      seatList: [],
    },
  ],
  [
    seats.fields,
    { speakingUsers: '[1,2]', canvas: '{"w":1,"h":2}' },
    { speakingUsers: null, canvas: { w: 1, h: 2 } },
  ],
  [
    coHosts.fields,
    { applicant: 'null', coHostStatus: ' 0 ' },
    { applicant: undefined, coHostStatus: CoHostStatus.CONNECTED },
  ],
  [coHosts.fields, { coHostStatus: '' }, { coHostStatus: CoHostStatus.DISCONNECTED }],
  [audioEffects.fields, { audioChangerType: '7', audioReverbType: 8 }, { audioChangerType: 'TRAPPED_BEAST' }],
  [
    DEVICE_FIELDS,
    { cameraStatus: 1, microphoneStatus: 7, outputVolume: '5' },
    { cameraStatus: 'ON', outputVolume: 5 },
  ],
])('%o reads %j', (fields, pushed, change) => {
  const changes: object[] = [];
  followFields<object>('AnyStore', null, fields, (read) => changes.push(read));
  // The whole record goes out under the first field's key, as a push under one key may carry
  // several fields.
  push(stateListenerKey('AnyStore', Object.keys(fields)[0] ?? ''), pushed);
  // One push makes one change, however many fields it has.
  expect(changes).toEqual([change]);
});

test('keeps a removed viewer out of the lists from before, and shows them when they come back', async () => {
  const pushAudience = (...userIDs: string[]) =>
    pushField(
      'LiveAudienceStore',
      'audienceList',
      userIDs.map((userID) => ({ userID })),
      'a',
    );
  const listed = () => liveAudienceStore.getState('a').audienceList.map(({ userID }) => userID);
  const watch = () => liveAudienceStore.subscribe('a', () => {});
  // Two watchers of one room: the first to leave must not end the listening for the other.
  const ends = [watch(), watch()];
  pushAudience('u1', 'u2');
  const { kickUserOutOfRoom } = audience.forRoom(eventListenersOf('LiveAudienceStore', 'a'), 'a');
  await kickUserOutOfRoom({ userID: 'u1', onSuccess: () => expect(listed()).toEqual(['u2']) });
  // This list still names u1 after the removal, so it counts as one from before and u1 stays
  // hidden.
  pushAudience('u1', 'u3');
  expect(listed()).toEqual(['u3']);
  // A list without u1 shows that the removal has arrived. From then on, a list that names u1 means
  // they have come back.
  pushAudience('u3');
  pushAudience('u3', 'u1');
  expect(listed()).toEqual(['u3', 'u1']);
  // Here u1 has already left the list when the removal is sent, so there is nothing to wait for
  // and the next list may show them at once.
  pushAudience('u3');
  await kickUserOutOfRoom({ userID: 'u1' });
  pushAudience('u3', 'u1');
  expect(listed()).toEqual(['u3', 'u1']);

  // With both watchers gone the room's listening ends and its values are dropped, so u4 reaches
  // nobody.
  for (const end of ends) end();
  pushAudience('u4');
  expect(listed()).toEqual([]);
  // After the reset a new watcher starts afresh, with no viewer held back.
  resetLiveRoomState('a');
  watch();
  pushAudience('u1');
  expect(listed()).toEqual(['u1']);
});

// The two rows sit on either side of a limit: at 99 the length of the list is shown, at 100 the
// count.
test.each([
  [99, 57],
  [100, 100],
])('of 57 viewers in the list and %i counted, shows %i', (audienceCount, shown) => {
  const audienceList = Array.from({ length: 57 }, (_, index) => ({ userID: String(index) }));
  expect(shownAudienceCount({ audienceList, audienceCount })).toBe(shown);
});

// An ID is trimmed, and a whole sequence stands in when messageID is absent, but not when it is
// empty: sequence 4 gives null there, 42 gives 'seq:42'. Blank content, a messageType of 1, a
// businessID or the local tip's mark each keep a message from being a text.
test.each<[BarrageMessage, string | null, boolean]>([
  [{ messageID: ' m ', textContent: 'Hi' }, 'm', true],
  [{ messageID: '', sequence: 4, textContent: '  ' }, null, false],
  [{ sequence: 42, messageType: 1, textContent: 'Hi' }, 'seq:42', false],
  [{ sequence: 1.5, businessID: 'b', textContent: 'Hi' }, null, false],
  [
    {
      messageID: 'm'.repeat(129),
      extensionInfo: { 'orlavo.barrage.origin': 'local-tip:v1' },
      textContent: 'Hi',
    },
    null,
    false,
  ],
])('%j has the id %s, and is a text: %s', (message, id, isText) => {
  expect([barrageMessageId(message), isBarrageTextMessage(message)]).toEqual([id, isText]);
});

// Both messages share the ID m, yet only the text is hidden. For another room the very same array
// must come back, hence toBe.
test('hides the texts of its own room alone', () => {
  const messages = [
    { messageID: 'm', textContent: 'Hi' },
    { messageID: 'm', businessID: 'b' },
  ];
  const hidden = { liveID: 'a', hiddenMessageIds: new Set(['m']) };
  expect(visibleBarrageMessages(messages, 'a', hidden)).toEqual([messages[1]]);
  expect(visibleBarrageMessages(messages, 'b', hidden)).toBe(messages);
});
