/*
 * Sends captions for the lines spoken in a call and describes the caption state to whoever asks
 * for the session. A spoken line is matched to its call by the room, paired with a translation for
 * the other side, and sent into the room as two packets. Both the description and the sending go
 * by `statusOf`, so nothing is sent while the state isn't 'active'.
 */
import type {
  RealtimeCallCaptionStatus,
  RealtimeCallSessionCaptions,
} from '@orlavo/shared-types/realtime-call';
import { lineSpoken } from '../cast/speech';
import { sendData } from '../relay/channels';
import type { Store } from '../store';
import { type Call, callInRoom, isInProgress, otherSide, type Side, sideOf, sidesOf } from './calls';

const CAPTION_PACKET = 10_000;
const CAPTION_STREAM = 1;

const streamUidOf = ({ rtcUid }: Side) => 9000 + rtcUid;

/**
 * Drops the region: 'zh-CN' and 'zh-TW' both become 'zh', so a translation for either serves the
 * other.
 */
const baseLanguage = (tag: string) => tag.split('-')[0] ?? tag;

function statusOf(call: Call): RealtimeCallCaptionStatus {
  if (!call.captions.enabled || !isInProgress(call)) return 'idle';
  return call.captions.hasFailed ? 'failed' : 'active';
}

export function captionsOf(call: Call): RealtimeCallSessionCaptions {
  const { enabled, revision } = call.captions;
  const status = statusOf(call);
  const speakers = (status === 'active' ? sidesOf(call) : []).map((side) => ({
    speakerRtcUid: side.rtcUid,
    streamUid: streamUidOf(side),
    sourceLanguage: side.captionLanguage,
    status,
  }));
  // Two speakers of the same language give one entry.
  const sourceLanguages = [...new Set(speakers.map(({ sourceLanguage }) => sourceLanguage))];
  return { enabled, revision, status, speakers, sourceLanguages, streamUid: speakers[0]?.streamUid ?? null };
}

/** A line comes twice, as a transcriber sends it: its beginning, and the whole with its translation once it is said. */
export function transcribeCalls(store: Store) {
  lineSpoken.on(store, ({ channel, person, line }) => {
    const call = callInRoom(store, channel);
    if (!call) return;
    const speaker = sideOf(call, person);
    const wanted = otherSide(call, speaker).captionLanguage;
    // The first match wins. If none is found, the final packet goes out without translation
    // fields.
    const translation = Object.entries(line.translations).find(
      ([tag]) => baseLanguage(tag) === baseLanguage(wanted),
    )?.[1];
    // Counted from when the call was created, ringing included, and not from when both sides met.
    const startMs = store.clock.now() - Date.parse(call.createdAt);
    const send = (lengthMs: number, words: object) => {
      // Checked anew for each packet: if the call ends or captions are turned off while a line is
      // being said, its final packet is dropped.
      if (statusOf(call) !== 'active') return;
      const payload = { start_time_ms: startMs, end_time_ms: startMs + lengthMs, ...words };
      const data = JSON.stringify({ type: CAPTION_PACKET, sender: person.id, payload });
      sendData(store, channel, { userId: `ct_${streamUidOf(speaker)}`, cmdId: CAPTION_STREAM, data });
    };
    // The half is rounded up, so a text of length 5 starts with its first 3.
    send(0, { text: line.text.slice(0, Math.ceil(line.text.length / 2)), end: false });
    store.clock.after(line.lengthMs, () =>
      send(line.lengthMs, {
        text: line.text,
        end: true,
        ...(translation && { translation_text: translation, translation_language: wanted }),
      }),
    );
  });
}
