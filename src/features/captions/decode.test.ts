/*
 * Checks the decoder from raw bytes to messages, with frames as plain text, JSON and hand-built
 * binary. The small encoder below writes binary fields byte by byte, so the reader is tested
 * without a Protocol Buffers library. The last table gathers frames which must give an empty list
 * and not an error.
 */
import { expect, test } from 'vitest';
import { captionDecimal, decodeLiveCaptionMessages } from './decode';

const bytesOf = (frame: unknown) =>
  new TextEncoder().encode(typeof frame === 'string' ? frame : JSON.stringify(frame));
const decode = (frame: unknown) => decodeLiveCaptionMessages(bytesOf(frame));

/** One field of a binary message. */
const field = (number: number, value: bigint | number[] | string) => {
  // Seven bits a byte, lowest first, with the high bit set while more follow: 300n becomes 0xAC,
  // 0x02.
  const varint = (rest: bigint): number[] =>
    rest < 0x80n ? [Number(rest)] : [Number(rest & 0x7fn) | 0x80, ...varint(rest >> 7n)];
  if (typeof value === 'bigint') return [...varint(BigInt(number << 3)), ...varint(value)];
  const content = typeof value === 'string' ? [...new TextEncoder().encode(value)] : value;
  // The 2 marks content with its length in front, so `field(1, 'hi')` is 10, 2, 104, 105.
  return [...varint(BigInt((number << 3) | 2)), ...varint(BigInt(content.length)), ...content];
};

// 2 ** 53 fails because it is past the safe integers, and the long positive text because it is one
// above the highest signed 64-bit number. The lowest negative one still fits.
test.each([
  [2 ** 53, null],
  ['12a', null],
  ['9223372036854775808', null],
  ['0012', '12'],
  ['-9223372036854775808', '-9223372036854775808'],
])('%s as a 64-bit number is %s', (value, expected) => {
  expect(captionDecimal(value)).toBe(expected);
});

test('a plain text is a final sentence of somebody unknown', () => {
  expect(decode(' hello ')).toMatchObject([
    { originalText: 'hello', isFinal: true, speakerRtcUid: null, sentenceId: 'unknown:0:hello' },
  ]);
  expect(decode('"hello"')).toEqual(decode('hello'));
});

test('reads a transcriber’s binary message, whose numbers may be larger than any of ours', () => {
  const word = (text: string) => field(10, [...field(1, text), ...field(4, 1n)]);
  const translation = field(14, [
    ...field(2, 'zh-CN'),
    ...field(3, '你'),
    ...field(3, ' '),
    ...field(3, '好'),
  ]);
  // This is 2 ** 53 + 1, which a double can't hold. It comes out unchanged only if it is never
  // turned into a Number on the way.
  const huge = 9_007_199_254_740_993n;
  const message = [
    ...field(4, 7n),
    ...field(99, 'of a later version'),
    ...word('hi'),
    ...translation,
    ...field(15, 'en'),
    ...field(16, huge),
    ...field(19, 3n),
  ];
  expect(decodeLiveCaptionMessages(Uint8Array.from(message))).toMatchObject([
    { speakerRtcUid: 7, sentenceId: '3', textTs: `${huge}`, originalText: 'hi', sourceLanguage: 'en-US' },
    { speakerRtcUid: 7, sentenceId: '3', translations: { 'zh-CN': '你 好' }, isFinal: false },
  ]);
  // Without its last byte the message ends after the tag of field 19. The control characters in
  // the rest also keep it from being taken for plain text.
  expect(decodeLiveCaptionMessages(Uint8Array.from(message.slice(0, -1)))).toEqual([]);
});

test('parts without words keep their places in the sentence', () => {
  const record = { uid: 7, sentenceId: 1, textTs: 5, words: [{ text: 'a' }, { text: ' ' }, { text: 'b' }] };
  expect(decode(record)).toMatchObject([
    { originalText: 'a', fragmentIndex: 0 },
    { originalText: 'b', fragmentIndex: 2 },
  ]);
});

test('a translation says nothing in its own language, unless it brings the original', () => {
  const record = {
    uid: 7,
    data_type: 'translate',
    text: 'no original',
    results: [{ lang: 'th', text: 'ครับ' }],
  };
  // The record's own `text` must not turn up as an original here; only the translation comes out.
  expect(decode(record)).toMatchObject([{ originalText: '', translations: { 'th-TH': 'ครับ' } }]);
  const original_transcript = { culture: 'ms', text: 'Ya' };
  expect(decode({ ...record, original_transcript })).toMatchObject([
    { originalText: 'Ya', sourceLanguage: 'ms-MY' },
    { translations: { 'th-TH': 'ครับ' } },
  ]);
});

// 4_294_967_296 is one above the highest uid allowed. In the last row the empty `results` silences
// the translation beside it too.
test.each([
  ['nothing', ''],
  ['broken JSON', '{"uid":7'],
  ['control characters', 'a\u0001b'],
  ['no UTF-8', Uint8Array.of(0xff, 0xfe)],
  ['uid 0', { uid: 0, text: 'a' }],
  ['a uid of 33 bits', { uid: 4_294_967_296, text: 'a' }],
  ['a time that is none', { uid: 7, time: 'soon', text: 'a' }],
  ['no results', { uid: 7, results: [], trans: [{ lang: 'th', text: 'a' }] }],
])('%s says nothing', (_what, frame) => {
  expect(frame instanceof Uint8Array ? decodeLiveCaptionMessages(frame) : decode(frame)).toEqual([]);
});
