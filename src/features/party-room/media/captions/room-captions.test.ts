/*
 * Runs the caption binding against the real runtime and caption stores, with a fake driver that
 * merely keeps the handler it is given. Tests send encoded messages through that handler and read
 * the original texts left in the store.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  clearActiveVoiceRoom,
  setActiveVoiceRoomEnvelope,
  setVoiceRoomRtcConnectionState,
} from '../../runtime/room';
import { roomEnvelope } from '../../testing/room';
import { useLiveRoomCaptionStore } from './caption-store';
import { startLiveRoomCaptions } from './room-captions';

/**
 * By default speaker 3 is transcribed by stream 9003, speaker 4 by 9004.
 */
const speaker = (speakerRtcUid: number, streamUid = 9000 + speakerRtcUid) => ({
  speakerRtcUid,
  streamUid,
  sourceLanguage: 'en-US' as const,
  status: 'active' as const,
});

let revision = 0;
function showRoom(speakers = [speaker(3), speaker(4)], enabled = true) {
  const captions = { enabled, revision: ++revision, targetLanguages: [], speakers };
  setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { captions } }));
}

let handle: ((streamUid: number, data: Uint8Array) => void) | null;
/**
 * Does nothing while no handler is set. `record` comes last, so a test can override `textTs`.
 */
const say = (uid: number, sentenceId: number, record: object, streamUid = 9000 + uid) =>
  handle?.(streamUid, new TextEncoder().encode(JSON.stringify({ uid, sentenceId, textTs: 1, ...record })));
const shown = () => useLiveRoomCaptionStore.getState().items.map(({ originalText }) => originalText);

beforeEach(() => {
  vi.useFakeTimers();
  clearActiveVoiceRoom();
  handle = null;
  // The room and its connection state are set before the start, so that the first look at the
  // store already binds the handler.
  showRoom();
  setVoiceRoomRtcConnectionState('connecting');
  const stop = startLiveRoomCaptions({
    setCaptionMessageHandler(next) {
      handle = next;
    },
  });
  // Vitest runs a function returned from `beforeEach` after the test, which ends the subscription.
  return stop;
});

test('shows two sentences of each speaker, from their own transcriber only', () => {
  say(3, 1, { text: 'one' });
  say(4, 1, { text: 'uno' });
  // Stream 9003 belongs to speaker 3, so its words for speaker 4 are dropped.
  say(4, 2, { text: 'forged' }, 9003);
  say(3, 2, { text: 'two' });
  say(3, 3, { text: 'three' });
  expect(shown()).toEqual(['uno', 'two', 'three']);
  // Sentence 1 was pushed out by sentence 3; even a newer `textTs` doesn't bring it back.
  say(3, 1, { text: 'one again', textTs: 9 });
  expect(shown()).toEqual(['uno', 'two', 'three']);
});

test('a final sentence goes after 8 seconds, also when its translation comes late', () => {
  say(3, 1, { text: 'one', isFinal: true });
  vi.advanceTimersByTime(5000);
  say(3, 1, { textTs: 2, trans: [{ lang: 'th', text: 'หนึ่ง', isFinal: true }] });
  expect(useLiveRoomCaptionStore.getState().items).toMatchObject([{ translations: { 'th-TH': 'หนึ่ง' } }]);
  // 5000 + 3000 = 8000 ms since the sentence became final: the translation at 5000 hasn't put off
  // the end.
  vi.advanceTimersByTime(3000);
  expect(shown()).toEqual([]);
  say(3, 1, { text: 'one, later', isFinal: true, textTs: 9 });
  expect(shown()).toEqual([]);
});

test('captions outlast a connection that is being restored, and not a lost one', () => {
  say(3, 1, { text: 'one' });
  setVoiceRoomRtcConnectionState('reconnecting');
  expect(shown()).toEqual(['one']);
  setVoiceRoomRtcConnectionState('failed');
  expect([shown(), handle]).toEqual([[], null]);
  setVoiceRoomRtcConnectionState('connecting');
  // The same sentence id counts again, because the new connection has a new generation.
  say(3, 1, { text: 'one again' });
  expect(shown()).toEqual(['one again']);
});

test('a speaker’s captions go with their transcriber, and may begin anew with another', () => {
  say(3, 1, { text: 'one' });
  say(4, 1, { text: 'uno' });
  // Speaker 3 gets another stream and speaker 4 is gone, so both lose their captions.
  showRoom([speaker(3, 9999)]);
  expect(shown()).toEqual([]);
  say(3, 1, { text: 'one again' }, 9999);
  expect(shown()).toEqual(['one again']);
  // The streams are as before; switching captions off is enough to empty the list.
  showRoom([speaker(3, 9999)], false);
  expect(shown()).toEqual([]);
});
