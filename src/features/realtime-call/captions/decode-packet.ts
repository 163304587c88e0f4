/*
 * Turns the bytes of a data-stream packet into a caption message for one speaker and one receiver.
 * The packet is decoded, parsed and checked against a schema, then matched with the call's
 * participants, and its times become the sentence's identity and version. Whatever fails a check
 * gives an empty list instead of an error, so callers can loop over the result without guarding.
 */
import { normalizeLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import { z } from 'zod';
import { decodeUtf8, INVALID_CHARACTER } from '@/features/captions/public/messages';
import type { RtcParticipant } from '../media/types';
import { type RealtimeCallCaptionMessage, toRealtimeCallCaptionMessage } from './call-caption';

interface CaptionPacketContext {
  /** The robot that has sent the packet. */
  senderUserId: string;
  receiverUserId: string;
  /** Whom that robot listens to. */
  speakerRtcUid: number;
  participants: (RtcParticipant & { captionLanguage: string })[];
}

const CAPTION_PACKET_TYPE = 10000;
const TIME_TEXT = /^(\d+):([0-5]\d):([0-5]\d)(?:\.(\d{1,3}))?$/;

const text = z.string().optional();
const milliseconds = z.number().nonnegative().optional();
const packetSchema = z.object({
  type: z.literal(CAPTION_PACKET_TYPE),
  sender: z.string().min(1),
  receiver: z.array(z.string()).default([]),
  payload: z.object({
    text: text.default(''),
    translation_text: text.default(''),
    translation_language: text,
    start_time: text,
    end_time: text,
    start_time_ms: milliseconds,
    end_time_ms: milliseconds,
    end: z.boolean(),
  }),
});

/**
 * Reads 00:01:02.5 as 62 seconds and pads the fraction to 500, which gives 62500. Text in another
 * form gives undefined. Hours of 00 pass the check because they are a non-empty string.
 */
function timestampMs(time = '') {
  const [, hours, minutes, seconds, fraction = ''] = TIME_TEXT.exec(time) ?? [];
  if (!hours) return undefined;
  return (
    (Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds)) * 1000 + Number(fraction.padEnd(3, '0'))
  );
}

function readPacket(data: Uint8Array) {
  try {
    const json = decodeUtf8(data);
    // Text with broken characters is refused whole, even if it would still parse as JSON.
    if (json.includes(INVALID_CHARACTER)) return null;
    return packetSchema.parse(JSON.parse(json));
  } catch {
    return null;
  }
}

/** One message, or none for whatever is no caption of this speaker for this user. */
export function decodeTencentRealtimeCallCaptionMessages(
  data: Uint8Array,
  { senderUserId, receiverUserId, speakerRtcUid, participants }: CaptionPacketContext,
): RealtimeCallCaptionMessage[] {
  const packet = readPacket(data);
  const speaker = participants.find(({ rtcUid }) => rtcUid === speakerRtcUid);
  // The packet may name either the speaker or the robot itself as its sender.
  if (!packet || !speaker || ![speaker.rtcUserId, senderUserId].includes(packet.sender)) return [];
  // An empty receiver list is taken as meant for everybody.
  if (packet.receiver.length > 0 && !packet.receiver.includes(receiverUserId)) return [];

  const { payload } = packet;
  const start = payload.start_time_ms ?? timestampMs(payload.start_time);
  const end = payload.end_time_ms ?? timestampMs(payload.end_time);
  // Millisecond fields win over the text times. A packet needs both times, and its end may equal
  // its start but not precede it.
  if (start === undefined || end === undefined || end < start || end > Number.MAX_SAFE_INTEGER) return [];

  const { text: originalText, translation_text: translation } = payload;
  const language = translation ? normalizeLiveCaptionLanguage(payload.translation_language) : null;
  // A translation needs a language that can be recognized, or the whole packet is dropped,
  // original words included. Without a translation there must be original words.
  if (translation ? !language : !originalText) return [];

  // Start 1200.7 and end 3400.2 give time 1200 and textTs 3400. The sentence id keeps the
  // unrounded start, so packets with the same start and a later end update one sentence.
  const version = { textTs: String(Math.floor(end)), time: String(Math.floor(start)), isFinal: payload.end };
  return [
    toRealtimeCallCaptionMessage({
      ...version,
      sentenceId: `${senderUserId}:${start}`,
      packetId: `${senderUserId}:${start}:${end}`,
      speakerRtcUid,
      sourceLanguage: normalizeLiveCaptionLanguage(speaker.captionLanguage),
      originalText,
      translations: language ? { [language]: translation } : {},
      fragmentIndex: 0,
      ...(originalText && { originalVersion: version }),
      ...(language && { translationVersions: { [language]: version } }),
    }),
  ];
}
