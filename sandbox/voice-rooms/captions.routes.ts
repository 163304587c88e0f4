/*
 * Turns a line announced by lineSpoken into two caption messages on the channel of the speaker's
 * party room. The first half goes out at once and the whole 800 ms later, both through the same
 * send; lines from channels without a room, or from people who are not visitors there, are
 * dropped.
 */
import { lineSpoken } from '../cast/speech';
import type { Sandbox } from '../domain';
import { sendData } from '../relay/channels';
import { captionStreamOf, isMuted } from './realtime/snapshots';
import { seatOf } from './room';
import { roomWithChannel } from './rooms';

const CAPTION_STREAM = 1;
const SETTLES_AFTER_MS = 800;

/** Transcribes whoever speaks on a seat. A line comes twice: its beginning, and then the whole with its translations. */
export default function captionsOfPartyRooms({ store, clock }: Sandbox) {
  let sentences = 0;

  lineSpoken.on(store, ({ channel, person, line }) => {
    const room = roomWithChannel(store, channel);
    const speaker = room?.visitors.get(person.id);
    if (!room || !speaker) return;
    const uid = speaker.rtcUid;
    // Taken once for both messages, so that the whole can be matched with its beginning.
    const sentenceId = ++sentences;
    const send = (text: string, isFinal: boolean) => {
      const seat = seatOf(room, person);
      // Asked anew for each message: whoever leaves the seat or is muted within the 800 ms gets no
      // final line.
      if (!room.isOpen || !seat || isMuted(room, seat)) return;
      const translations = Object.entries(isFinal ? line.translations : {});
      const record = {
        uid,
        sentence_id: sentenceId,
        text_ts: clock.now(),
        culture: line.language,
        words: [{ text, is_final: isFinal }],
        trans: translations.map(([lang, words]) => ({ lang, texts: [words], is_final: isFinal })),
      };
      const data = JSON.stringify(record);
      sendData(store, channel, { userId: `ct_${captionStreamOf(uid)}`, cmdId: CAPTION_STREAM, data });
    };
    // Rounded up: a line of 11 characters begins with 6.
    send(line.text.slice(0, Math.ceil(line.text.length / 2)), false);
    clock.after(SETTLES_AFTER_MS, () => send(line.text, true));
  });
}
