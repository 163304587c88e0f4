/*
 * Exercises the presentation store through its exported functions and its state: combos, repeated
 * and foreign events, and the limits on its lists. The tests share one store, so each starts with
 * a reset and with room r1 active. Times are handed in as milliseconds where they matter, so no
 * clock has to be faked.
 */
import type { VoiceRoomGiftEvent } from '@orlavo/shared-types/voice-room';
import { beforeEach, expect, test } from 'vitest';
import {
  activateLiveGiftPresentationRoom as activate,
  recordLiveGiftPresentationEvent as record,
  resetLiveGiftPresentationStore,
  useLiveGiftPresentationStore,
} from './presentation-store';

const state = useLiveGiftPresentationStore.getState;
const shown = () => state().banners.map(({ comboCount, visible }) => [comboCount, visible]);

/**
 * Goes on counting across the tests, so an id is never used twice by accident.
 */
let count = 0;

/** Each is an event and an order of its own. */
function gift(payload: Partial<VoiceRoomGiftEvent['payload']> = {}, roomId = 'r1'): VoiceRoomGiftEvent {
  count += 1;
  return {
    eventId: `e${count}`,
    roomId,
    sentAt: '2026-01-01T00:00:00Z',
    stream: 'gift',
    type: 'voice-room.gift.sent',
    payload: {
      schemaVersion: 1,
      giftOrderId: `o${count}`,
      giftId: 'tea',
      giftVersion: 1,
      giftName: 'Tea',
      giftIconUrl: 'https://media.example/tea.webp',
      quantity: 1,
      senderUserId: 'lin',
      senderName: 'Lin',
      hostUserId: 'chen',
      ...payload,
    },
  };
}

beforeEach(() => {
  resetLiveGiftPresentationStore();
  activate('r1');
});

test('counts on while the gifts follow each other, and hides what is over', () => {
  record(gift(), 0);
  const [first] = state().banners;
  // The first gift keeps the combo open until 5000, so this one counts on: 1 + 9 = 10.
  record(gift({ quantity: 9 }), 3000);
  const { key = '', presentationKey = 0 } = first ?? {};
  // This dismissal belongs to the first gift, and the second has renewed the banner since, so it
  // must stay visible.
  state().dismissBanner(key, presentationKey);
  expect(shown()).toEqual([[10, true]]);
  state().dismissBanner(key, state().nextPresentationKey);
  expect(shown()).toEqual([[10, false]]);
  record(gift({ giftId: 'kite' }), 7900);
  // The window from 3000 ends at 8000, and that moment still counts: the banner goes to 11 and its
  // window to 13,000. The gift at 13,001 is therefore too late and starts again at 2.
  record(gift(), 8000);
  record(gift({ quantity: 2 }), 13_001);
  expect(shown()).toEqual([
    [2, true],
    [1, true],
  ]);
});

test('shows each paid gift of this room once', () => {
  const one = gift();
  record(one);
  const before = state();
  // In turn: the same event, the same order under a new event id, another schema version and
  // another room.
  for (const other of [
    one,
    gift({ giftOrderId: one.payload.giftOrderId }),
    gift({ schemaVersion: 2 }),
    gift({}, 'r2'),
  ])
    record(other);
  expect(state()).toBe(before);
  activate(' r1 ');
  expect(state()).toBe(before);
  activate('r2');
  expect(state().banners).toEqual([]);
});

test('keeps its bounds in a storm of gifts', () => {
  for (let sender = 0; sender < 600; sender++) record(gift({ senderUserId: `s${sender}` }), sender);
  const { banners, animationQueue, processedEventIds } = state();
  expect([banners.length, animationQueue.length, processedEventIds.length]).toEqual([20, 50, 500]);
  expect(banners.at(-1)).toMatchObject({ senderUserId: 's599' });
  const [first, second] = animationQueue;
  // The second entry isn't playing, so its completion is ignored and only the next call shortens
  // the queue.
  state().completeAnimation(second?.key ?? '');
  state().completeAnimation(first?.key ?? '');
  expect(state().animationQueue[0]).toBe(second);

  // A dear gift has its film all the same, and soon.
  record(gift());
  // The queue is full again by now. The film comes right behind the playing entry, and the last in
  // line drops out.
  record(gift({ giftId: 'moon', animationType: 'mp4' }));
  expect(
    state()
      .animationQueue.map(({ animationType }) => animationType)
      .indexOf('mp4'),
  ).toBe(1);
  expect(state().animationQueue).toHaveLength(50);
});
