/*
 * Feeds caption packets and state snapshots to CallCaptions and reads the result from its store.
 * Fake timers stand in for the passing of time, so the expiry of a sentence can be checked to the
 * second. Each test starts from revision 5, with the listener 'lin' as the local side and 'chen'
 * as the remote one.
 */
import type {
  RealtimeCallParticipant,
  RealtimeCallSessionCaptions,
} from '@orlavo/shared-types/realtime-call';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { CallCaptions } from './CallCaptions';
import { getRealtimeCallCaptionKey, selectCaptionTranslation, selectSpeakerRole } from './call-caption';

/**
 * The second number is the stream of the robot that writes down this speaker: packets from 'ct_9'
 * carry the words of speaker 7.
 */
const speaker = (speakerRtcUid: number, streamUid: number) =>
  ({ speakerRtcUid, streamUid, sourceLanguage: 'zh-CN', status: 'active' }) as const;
const SNAPSHOT: RealtimeCallSessionCaptions = {
  enabled: true,
  status: 'starting',
  revision: 5,
  sourceLanguages: ['zh-CN'],
  streamUid: 9,
  speakers: [speaker(7, 9), speaker(1, 3)],
};
const participants = [
  { rtcUserId: 'chen', rtcUid: 7, captionLanguage: 'zh-CN' },
  { rtcUserId: 'lin', rtcUid: 1, captionLanguage: 'en-US' },
] as RealtimeCallParticipant[];

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function setUp() {
  const captions = new CallCaptions(systemClock);
  captions.syncCaptionState(SNAPSHOT);
  // The defaults make a packet that is accepted, so a test overrides just the part it is about.
  function send(words: object, { userId = 'ct_9', streamId = 1, bytes = [] as number[], ...packet } = {}) {
    const payload = { start_time: '0:00:01.5', end_time: '0:00:02', end: false, ...words };
    const json = JSON.stringify({ type: 10000, sender: userId, receiver: [], payload, ...packet });
    // An encoder can't produce invalid UTF-8. A dollar sign, which is byte 36, marks the place
    // where the raw bytes go in.
    const data = Uint8Array.from(
      [...new TextEncoder().encode(json)].flatMap((byte) => (byte === 36 ? bytes : byte)),
    );
    captions.takePacket({ uid: 0, userId, streamId, data }, { rtcUid: 1, rtcUserId: 'lin', participants });
  }
  const state = captions.store.getState;
  const shown = () => state().captionTimeline.map(({ transcript }) => transcript.text);
  return { captions, send, state, shown };
}

test('a sentence grows in one entry, goes 8 seconds after its end, and never comes back', () => {
  const { send, state, shown } = setUp();
  send({ text: '你' });
  send({ text: '你好', end_time_ms: 2500 });
  // It ends at 2200 ms, before the 2500 ms already shown, so it is out of date and dropped.
  send({ text: 'late', end_time_ms: 2200 });
  expect(shown()).toEqual(['你好']);
  expect(state()).toMatchObject({ captionStatus: 'active', remoteCaptionTimeline: [] });
  expect(selectSpeakerRole(state().latestCaption)).toBe('remote');

  send({ text: '你好吗', end_time_ms: 3000, end: true });
  // A final sentence is closed to versions that aren't final, even with a later end.
  send({ text: 'no longer final', end_time_ms: 3500 });
  expect(selectSpeakerRole(state().latestCaption)).toBeNull();
  vi.advanceTimersByTime(7000);
  // The translation joins the entry with the same start, 0:00:01.5 or 1500 ms, as the key below
  // shows. Its 'en' is listed as 'en-US'.
  send({ translation_text: 'How are you', translation_language: 'en', end_time_ms: 3000, end: true });
  expect(state().captionTimeline.map(getRealtimeCallCaptionKey)).toEqual(['7:ct_9:1500']);
  expect(state().remoteCaptionTimeline.map((each) => selectCaptionTranslation(each, 'en'))).toEqual([
    'How are you',
  ]);
  expect([shown(), state().captionTranslationLanguages]).toEqual([['你好吗'], ['en-US']]);

  // Now 8 seconds have passed since the final text. The translation at 7 seconds didn't prolong
  // them, and a late correction doesn't bring the entry back.
  vi.advanceTimersByTime(1000);
  send({ text: '你好吗？', end_time_ms: 4000, end: true });
  expect(state()).toMatchObject({ latestCaption: null, captionTimeline: [], remoteCaptionTimeline: [] });
});

test.each<[string, object, object]>([
  ['invalid UTF-8', { text: '$' }, { bytes: [0xff] }],
  ['another type', {}, { type: 1 }],
  ['no end flag', { end: undefined }, {}],
  ['other receivers', {}, { receiver: ['chen'] }],
  ['another sender', {}, { sender: 'lin' }],
  ['an unknown robot', {}, { userId: 'ct_8' }],
  ['another stream', {}, { streamId: 2 }],
  ['sixty minutes', { start_time: '0:60:00', end_time: '2:00:00' }, {}],
  ['an end before its start', { start_time_ms: 3000 }, {}],
  ['a translation into no known language', { translation_text: 'Salut', translation_language: 'fr' }, {}],
])('drops a packet with %s', (_name, words, packet) => {
  const { send, state } = setUp();
  const before = state();
  send({ text: 'Hello', ...words }, packet);
  // Compares by identity: a dropped packet must not write to the store at all, not even equal
  // values.
  expect(state()).toBe(before);
});

test('follows the newest snapshot only, and lets captions go with their speaker or their task', () => {
  const { captions, send, state, shown } = setUp();
  send({ text: 'mine', end: true }, { userId: 'ct_3' });
  send({ text: 'theirs', end_time_ms: 5000 });
  const before = state();
  // Revision 4 is older than 5, so nothing of it is taken, although it would switch captions off.
  captions.syncCaptionState({ ...SNAPSHOT, revision: 4, enabled: false, speakers: [] });
  expect(state()).toBe(before);

  // The same revision is still accepted. Speaker 7 moves from stream 9 to 10, so the captions of
  // 'ct_9' go, while those of 'ct_3' stay.
  captions.syncCaptionState({ ...SNAPSHOT, speakers: [speaker(7, 10), speaker(1, 3)] });
  expect([shown(), state().latestCaption?.speakerRole, state().remoteCaptionTimeline]).toEqual([
    ['mine'],
    'local',
    [],
  ]);

  // A failed task clears the captions of both sides and leaves no expiry timer running.
  captions.syncCaptionState({ ...SNAPSHOT, revision: 6, status: 'failed' });
  expect([shown(), state().captionStatus, vi.getTimerCount()]).toEqual([[], 'failed', 0]);
});
