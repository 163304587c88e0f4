/*
 * Sorts a caption frame into JSON, binary or plain text and gives its records in one loose shape.
 * The order of the attempts matters, and a frame that fits none of them gives an empty list, not
 * an error.
 */
import { isRecord } from '@/core/is-record';
import { readTextMessage } from './read-text-message';
import { decodeUtf8 } from './utf8';

export type CaptionRecord = Record<string, unknown>;

// biome-ignore lint/suspicious/noControlCharactersInRegex: these tell a binary frame from a text.
const NOT_IN_A_TEXT = /[\u0000-\u0008\u000B\u000C\u000E-\u001F\uFFFD]/;

export const recordsIn = (value: unknown): CaptionRecord[] =>
  Array.isArray(value) ? value.filter(isRecord) : [];

/** A record may lie in another, alone or among several. */
function unpack(record: CaptionRecord): CaptionRecord[] {
  const { transcript, translation, results } = record;
  if (isRecord(transcript)) return [{ ...transcript, data_type: 'transcribe' }];
  if (isRecord(translation)) return [{ ...translation, data_type: 'translate' }];
  // Without a uid or sentence id the list is a mere envelope of records. With either, `results`
  // belongs to the sentence and must stay in place.
  if (Array.isArray(results) && !('uid' in record) && !('sentenceId' in record))
    return recordsIn(results).flatMap(unpack);
  return [record];
}

const finalText = (text: string): CaptionRecord[] => (text ? [{ text, isFinal: true }] : []);

function readJson(text: string): CaptionRecord[] {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    return [];
  }
  if (typeof value === 'string') return finalText(value.trim());
  return recordsIn(Array.isArray(value) ? value : [value]).flatMap(unpack);
}

function readBinary(bytes: Uint8Array): CaptionRecord | null {
  try {
    const record = readTextMessage(bytes);
    const { words, trans, original_transcript: original } = record;
    // Plain text can happen to parse as a binary message, so the record counts only if it brings
    // words, translations or an original.
    return recordsIn(words).length + recordsIn(trans).length > 0 || original ? record : null;
  } catch {
    return null;
  }
}

/** A frame is JSON, a transcriber's binary message or plain text. */
export function readCaptionRecords(bytes: Uint8Array): CaptionRecord[] {
  const text = decodeUtf8(bytes).trim();
  // The first character settles it: broken JSON such as `{"uid":7` gives nothing and is never
  // shown as plain text.
  if (/^[[{"]/.test(text)) return readJson(text);
  const record = readBinary(bytes);
  if (record) return [record];
  return NOT_IN_A_TEXT.test(text) ? [] : finalText(text);
}
