/*
 * Runs the host's and the viewers' sides of captions against each other in an imitated room chat,
 * on fake timers. Whatever one side sends is serialised, appended to a shared list and handed at
 * once to every joined reader. Speech is imitated too: a test puts words in through say, then
 * looks at the wishes, a viewer's state or the segments in the chat. Sending goes on in promises,
 * so a test awaits turn before it looks.
 */
import type { LiveCaptionLanguage, TencentLiveCaptionEnvelope } from '@orlavo/shared-types/live-caption';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import type { BarrageMessage } from '@/features/live-kit/chat/barrage-message';
import { createHostCaptions, type HostedRoomView } from './create-host-captions';
import { createViewerCaptions } from './create-viewer-captions';
import type { SpeechWish, TranscribedWords } from './speech/create-transcription';

// Vitest hoists this above the imports, so the modules under test already get the imitated bridge
// when they load.
vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const HOST = 'host';
/**
 * Lets pending promises settle while moving the clock by 1 ms, far less than the 400 ms before a
 * lost announcement is sent again.
 */
const turn = () => vi.advanceTimersByTimeAsync(1);

/** A chat like the room's: everybody gets the whole list at every change. */
function openRoom() {
  let messages: BarrageMessage[] = [];
  let toLose = 0;
  const readers = new Set<(list: BarrageMessage[]) => void>();
  const sendAs = (userID: string) => async (envelope: TencentLiveCaptionEnvelope) => {
    // A lost message never enters the list, and its sender is told so by false.
    if (toLose > 0) {
      toLose -= 1;
      return false;
    }
    const data = JSON.stringify(envelope);
    const messageID = `m${messages.length}`;
    messages = [...messages, { messageID, sender: { userID }, businessID: 'orlavo.live-caption', data }];
    // This runs inside the sender's call, so an answer sent during a read is delivered before that
    // read returns.
    for (const read of readers) read(messages);
    return true;
  };
  const portsOf = (userID: string) => ({
    clock: systemClock,
    liveID: 'live',
    hostID: HOST,
    userID,
    send: sendAs(userID),
  });

  function join(captions: { start: () => () => void; read: (list: BarrageMessage[]) => void }) {
    const end = captions.start();
    readers.add(captions.read);
    // Start has already sent messages while this reader was not yet in the set. Reading the list
    // now catches up on those and on everything said earlier.
    captions.read(messages);
    return () => {
      readers.delete(captions.read);
      end();
    };
  }

  return {
    loseNext: (count: number) => {
      toLose = count;
    },

    segments: () =>
      messages.map(({ data = '' }) => JSON.parse(data)).filter(({ kind }) => kind === 'segment'),

    enterHost() {
      let wishes: readonly SpeechWish[] = [];
      let hear: (words: TranscribedWords) => void = () => {};
      let view: HostedRoomView = {
        language: 'zh-CN',
        isOn: false,
        isShown: false,
        seats: [],
        audienceIDs: ['ploy', 'ben', 'dara'],
        host: { userID: HOST, name: 'Su', hasOpenMicrophone: true, mediaMode: 'video' },
      };
      const speech = {
        wantCaptions: (wanted: readonly SpeechWish[]) => {
          wishes = wanted;
        },
        noticeHost: () => {},
        subscribe(listener: typeof hear) {
          hear = listener;
          return () => {};
        },
      };
      const captions = createHostCaptions({ ...portsOf(HOST), speech, language: 'zh-CN' }, view);
      return {
        leave: join(captions),
        wishes: () => wishes,
        notice(change: Partial<HostedRoomView>) {
          view = { ...view, ...change };
          captions.notice(view);
        },
        // Each call has the same task and segment, so the host sees versions of one sentence,
        // remembered under task:s1.
        say: (sourceText: string, isCompleted = true) =>
          hear({
            type: 'message',
            roomId: 'live',
            robotId: 'task',
            taskGeneration: 'first',
            speakerUserId: HOST,
            segmentId: 's1',
            sourceText,
            translationTexts: { en: `en ${sourceText}`, th: `th ${sourceText}` },
            timestamp: Date.now(),
            isCompleted,
          }),
      };
    },

    enterViewer(userID: string, language: LiveCaptionLanguage) {
      const captions = createViewerCaptions(portsOf(userID), { language, isShown: true });
      return {
        leave: join(captions),
        show: (isShown: boolean) => captions.notice({ language, isShown }),
        state: captions.store.getState,
      };
    },
  };
}

test('a host translates for those who read, and viewers get captions again after the host has restarted', async () => {
  const room = openRoom();
  const ploy = room.enterViewer('ploy', 'th-TH');
  const ben = room.enterViewer('ben', 'en-US');
  room.enterViewer('dara', 'km-KH');
  const host = room.enterHost();
  await turn();
  // Three viewers are asking, but the host's switch is still off.
  expect(host.wishes()).toEqual([]);

  host.notice({ isOn: true, isShown: true });
  await turn();
  expect(host.wishes()).toEqual([
    { userID: HOST, sourceLanguage: 'zh', targetLanguages: expect.arrayContaining(['th', 'en']) },
  ]);
  // Dara's Khmer has no transcriber language, and the host's own Chinese is the source itself,
  // which leaves Thai and English.
  expect(host.wishes()[0]?.targetLanguages).toHaveLength(2);
  host.say('你好');
  await turn();
  expect(ploy.state().segments).toMatchObject([{ speakerName: 'Su', translations: { 'th-TH': 'th 你好' } }]);

  ben.leave();
  await turn();
  expect(host.wishes()).toMatchObject([{ targetLanguages: ['th'] }]);
  host.notice({ isOn: false, isShown: false });
  await turn();
  expect(ploy.state()).toEqual({ isOn: false, segments: [] });

  host.leave();
  // The first host's last revision is its start time plus 2, one for each switch. Five turns of 1
  // ms have passed since that start, so the new host begins above it and viewers accept what it
  // says.
  const restarted = room.enterHost();
  restarted.notice({ isOn: true, isShown: true });
  await turn();
  expect(ploy.state().isOn).toBe(true);
});

test('whoever wants captions asks the host once more, whose answer may have been lost', async () => {
  const room = openRoom();
  const host = room.enterHost();
  const ploy = room.enterViewer('ploy', 'th-TH');
  ploy.show(false);
  // The one message lost is the host's word that captions are on.
  room.loseNext(1);
  host.notice({ isOn: true });
  await turn();
  expect(ploy.state().isOn).toBe(false);
  // Showing captions while the known state is off makes the viewer ask, and the host answers with
  // the revision that was lost.
  ploy.show(true);
  await turn();
  expect(ploy.state().isOn).toBe(true);
});

test('a sentence that grows is sent now and then, and its end at once', async () => {
  const room = openRoom();
  room.enterViewer('ploy', 'th-TH');
  const host = room.enterHost();
  host.notice({ isOn: true });
  await turn();
  const startedAt = Date.now();
  // Parts come at 0, 100 and so on up to 700 ms. Parts 1 and 2 follow part 0 too closely to be
  // sent; part 3, at 300 ms, goes out.
  for (let part = 0; part < 8; part++) {
    host.say(`part ${part}`, false);
    await vi.advanceTimersByTimeAsync(100);
  }
  host.say('the whole');
  // Nothing may follow the completed version of a sentence.
  host.say('a late part', false);
  await turn();
  expect(room.segments().map(({ sourceText, timestamp }) => [sourceText, timestamp - startedAt])).toEqual([
    ['part 0', 0],
    ['part 3', 300],
    ['part 6', 600],
    ['the whole', 800],
  ]);
});
