/*
 * Checks how fragments of one sentence are merged and how stamps are compared, including the
 * promise that an update without effect gives back the very same object.
 */
import { expect, test } from 'vitest';
import { mergeLiveCaptionMessage } from './merge';
import { compareLiveCaptionFreshness, type LiveCaptionMessage } from './message';

const fragment = (fragmentIndex: number, originalText: string, isFinal: boolean): LiveCaptionMessage => ({
  sentenceId: 's',
  packetId: 'p',
  speakerRtcUid: 7,
  sourceLanguage: 'en-US',
  originalText,
  translations: { 'ms-MY': originalText.toUpperCase() },
  isFinal,
  time: '1',
  textTs: '2',
  fragmentIndex,
});

test('joins fragments in their order, and is final when all are', () => {
  const both = mergeLiveCaptionMessage(fragment(1, 'world', true), fragment(0, 'hel', false));
  expect(both).toMatchObject({ originalText: 'hel world', isFinal: false });
  // `toBe` matters here: the held fragment is final, so an interim one with the same stamps
  // changes nothing.
  expect(mergeLiveCaptionMessage(both, fragment(1, 'word', false))).toBe(both);
  expect(mergeLiveCaptionMessage(both, fragment(0, 'hello', true))).toMatchObject({
    originalText: 'hello world',
    translations: { 'ms-MY': 'HELLO WORLD' },
    isFinal: true,
  });
});

test('compares stamps of any size, and takes the time where the text has none', () => {
  // Both stamps round to the same double, so comparing them as Numbers would give 0 and not -1.
  const huge = { textTs: '90071992547409930', time: '0' };
  expect(compareLiveCaptionFreshness(huge, { textTs: '0', time: '90071992547409931' })).toBe(-1);
});
