/*
 * Turns the bytes of one caption frame into messages ready for merging. Each record first gives a
 * base with its speaker, sentence and stamps; the messages are copies of that base, carrying
 * either one part of the original or one translation in one language. A record with an unreadable
 * number is dropped whole. Fragment indexes tell the merging step which parts belong in the same
 * place and in which order to join them.
 */
import { type LiveCaptionLanguage, normalizeLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import { isRecord } from '@/core/is-record';
import type { LiveCaptionMessage } from './message';
import { type CaptionRecord, readCaptionRecords, recordsIn } from './read-records';

const HIGHEST_UID = 0xffff_ffffn;

/** A 64-bit number without its leading zeros, or null for anything else. */
export function captionDecimal(value: unknown): string | null {
  // An integer past the safe range may already be rounded, so it stays a number here and the type
  // check below refuses it.
  const text = Number.isSafeInteger(value) ? String(value) : value;
  if (typeof text !== 'string' || !/^-?\d+$/.test(text)) return null;
  const number = BigInt(text);
  // `asIntN` wraps whatever needs more than 64 bits: 9223372036854775808 turns negative, no longer
  // equals the input and gives null.
  return BigInt.asIntN(64, number) === number ? number.toString() : null;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');
const isFinal = (part: CaptionRecord) => part.is_final === true || part.isFinal === true;

const languageOf = (value: unknown): LiveCaptionLanguage | null =>
  typeof value === 'string' ? normalizeLiveCaptionLanguage(value) : null;
const spokenLanguageOf = ({ culture, language }: CaptionRecord) => languageOf(culture ?? language);

/** Who speaks which sentence, and when. Null where a number of it is wrong. */
function readBase(record: CaptionRecord): LiveCaptionMessage | null {
  // Undefined and null differ from here on: undefined is a missing uid and means an unknown
  // speaker, null is a uid that can't be read and drops the record.
  const uid = record.uid === undefined ? undefined : captionDecimal(record.uid);
  const ownId = record.sentence_id ?? record.sentenceId;
  const sentenceId = ownId === undefined ? undefined : captionDecimal(ownId);
  const textTs = captionDecimal(record.text_ts ?? record.textTs ?? 0);
  const time = captionDecimal(record.time ?? record.offset ?? 0);
  if (uid === null || sentenceId === null || textTs === null || time === null) return null;
  if (uid !== undefined && (BigInt(uid) < 1n || BigInt(uid) > HIGHEST_UID)) return null;

  // A text stamp of 0 counts as none. A record with uid 7, time 50 and no text stamp gets the
  // packet id `7:50`.
  const stamp = textTs === '0' ? time : textTs;
  const packetId = `${uid ?? 'unknown'}:${stamp}`;
  // With neither uid nor stamp the packet id is `unknown:0` for every such record. The text is
  // then added to the sentence id, or different sentences would be merged as one.
  const isPacketKnown = uid !== undefined || stamp !== '0';
  return {
    packetId,
    sentenceId: sentenceId ?? (isPacketKnown ? packetId : `${packetId}:${textOf(record.text)}`),
    speakerRtcUid: uid === undefined ? null : Number(uid),
    textTs,
    time,
    sourceLanguage: spokenLanguageOf(record),
    fragmentIndex: 0,
    originalText: '',
    translations: {},
    isFinal: false,
  };
}

function partsOf(source: CaptionRecord, isOnlyTranslation: boolean): CaptionRecord[] {
  const hasResults = Array.isArray(source.results) && !isOnlyTranslation;
  const parts = recordsIn(hasResults ? source.results : source.words);
  // The record's own text stands in as a single part only where neither a `results` list nor a
  // translation is being read. Otherwise translated text could pass for the original.
  if (parts.length > 0 || hasResults || isOnlyTranslation) return parts;
  return [{ ...source, text: textOf(source.text) || source.transcript }];
}

function readOriginals(record: CaptionRecord, base: LiveCaptionMessage, isTranslation: boolean) {
  const original = record.original_transcript ?? record.originalTranscript;
  const source = isRecord(original) ? original : record;
  const { textTs, time } = base;
  // A nested original is read in full even inside a translation. Blank parts are dropped after
  // they got their index, so "a", " ", "b" keep 0 and 2.
  return partsOf(source, isTranslation && source === record).flatMap((part, fragmentIndex) => {
    const originalText = textOf(part.text);
    if (!originalText) return [];
    const version = { textTs, time, isFinal: isFinal(part) };
    const sourceLanguage = spokenLanguageOf(source) ?? base.sourceLanguage;
    return [{ ...base, ...version, fragmentIndex, originalText, sourceLanguage, originalVersion: version }];
  });
}

function translationEntriesOf(record: CaptionRecord, isTranslation: boolean): CaptionRecord[] {
  // In a translation `results` holds translated entries; in other records the same name holds
  // parts of the original.
  if (isTranslation && Array.isArray(record.results)) return recordsIn(record.results);
  const { trans, translations, results0 } = record;
  const single = isTranslation && isRecord(results0) ? [{ ...results0, isFinal: record.isFinal }] : [];
  return [...recordsIn(trans), ...recordsIn(translations), ...single];
}

function readTranslations(record: CaptionRecord, base: LiveCaptionMessage, isTranslation: boolean) {
  const counts: Partial<Record<LiveCaptionLanguage, number>> = {};
  return translationEntriesOf(record, isTranslation).flatMap((entry) => {
    const language = languageOf(entry.lang ?? entry.language);
    const texts = Array.isArray(entry.texts) ? entry.texts : [];
    const text = textOf(entry.text) || texts.map(textOf).filter(Boolean).join(' ');
    if (!language || !text) return [];
    // Counted separately for each language, and only for entries with text: two Thai entries and a
    // Malay one get 0, 1 and 0.
    const fragmentIndex = counts[language] ?? 0;
    counts[language] = fragmentIndex + 1;
    const version = { textTs: base.textTs, time: base.time, isFinal: isFinal(entry) };
    const translation = { translations: { [language]: text }, translationVersions: { [language]: version } };
    return [{ ...base, ...version, ...translation, fragmentIndex }];
  });
}

/** What one data message of a room says. Whatever can't be read says nothing. */
export const decodeLiveCaptionMessages = (bytes: Uint8Array): LiveCaptionMessage[] =>
  readCaptionRecords(bytes).flatMap((record) => {
    const base = readBase(record);
    if (!base || (Array.isArray(record.results) && record.results.length === 0)) return [];
    const isTranslation = textOf(record.data_type).toLowerCase() === 'translate';
    return [...readOriginals(record, base, isTranslation), ...readTranslations(record, base, isTranslation)];
  });
