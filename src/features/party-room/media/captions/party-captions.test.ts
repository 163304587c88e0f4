/*
 * Checks the choice of captions for the screen with a made-up snapshot and made-up sentences,
 * without the caption store.
 */
import { expect, test } from 'vitest';
import { roomSnapshot, takenSeat } from '../../testing/room';
import type { RoomCaption } from './caption-store';
import { selectPartyCaptionItems } from './party-captions';

test('shows the last two lines of this opening, by those who are captioned now', () => {
  const speaker = { streamUid: 1, sourceLanguage: 'th-TH', status: 'active' } as const;
  const snapshot = roomSnapshot({
    seats: [takenSeat(2, 'Mali', 5)],
    captions: {
      enabled: true,
      revision: 1,
      targetLanguages: [],
      speakers: [
        { ...speaker, speakerRtcUid: 5 },
        { ...speaker, speakerRtcUid: 6 },
        { ...speaker, speakerRtcUid: 7, status: 'failed' },
        { ...speaker, speakerRtcUid: 8, streamUid: null },
      ],
    },
  });
  const { roomId, createdAt } = snapshot.room;
  // The id begins with room id and creation time, as the selection expects; the cast leaves out
  // fields that it doesn't read.
  const say = (speakerRtcUid: number, text: string, opening = createdAt) =>
    ({
      id: `${roomId}:${opening}:${text}`,
      speakerRtcUid,
      originalText: text,
      translations: { 'en-US': `${text} in English` },
    }) as unknown as RoomCaption;
  // "four" falls out for its failed speaker and "five" for its missing stream. Of the other three
  // the last two stay, and uid 6 has no seat, hence the label "Speaker".
  const items = [say(5, 'one'), say(6, 'two'), say(5, 'three'), say(7, 'four'), say(8, 'five')];
  // Comes last in the list, so it would take one of the two places if the opening weren't checked
  // first.
  const earlier = say(5, 'old', '2026-02-01T20:00:00.000Z');

  const shown = selectPartyCaptionItems([...items, earlier], snapshot, 'en-US', 'Speaker');
  expect(shown.map(({ speakerLabel, translatedText }) => `${speakerLabel}: ${translatedText}`)).toEqual([
    'Speaker: two in English',
    'Mali: three in English',
  ]);
  const closed = roomSnapshot({ ...snapshot, room: { status: 'closed' }, seats: [] });
  expect(selectPartyCaptionItems(items, closed, 'en-US', 'Speaker')).toEqual([]);
});
