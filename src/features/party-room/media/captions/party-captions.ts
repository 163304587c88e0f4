/*
 * Chooses which stored captions the overlay shows. The selection is a pure function of the
 * sentences, the room's snapshot and the reader's language; the hook feeds it from the caption and
 * locale stores. Sentences of another opening or of speakers who aren't captioned now are dropped
 * before the last ones are taken.
 */
import { type LiveCaptionLanguage, mapLocaleToLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { useMemo } from 'react';
import { selectLiveCaptionTranslation } from '@/features/captions/public/messages';
import type { LiveCaptionItem } from '@/features/captions/public/overlay';
import { useLocaleStore } from '@/store/locale.store';
import { type RoomCaption, useLiveRoomCaptionStore } from './caption-store';

const SHOWN = 2;

/** The last words of those who are being captioned now. */
export function selectPartyCaptionItems(
  items: readonly RoomCaption[],
  snapshot: VoiceRoomSnapshot | null,
  language: LiveCaptionLanguage,
  unknownSpeaker: string,
): LiveCaptionItem[] {
  // No snapshot, captions switched off or a room that isn't open all give an empty list.
  if (!snapshot?.captions?.enabled || snapshot.room.status !== 'open') return [];
  const { room, seats, captions } = snapshot;
  const speaking = captions.speakers
    .filter(({ status, streamUid }) => (status === 'active' || status === 'starting') && streamUid !== null)
    .map(({ speakerRtcUid }) => speakerRtcUid);
  // A reopened room keeps its id, but not its captions.
  const opening = `${room.roomId}:${room.createdAt}:`;
  // The limit counts across all speakers and has to come after the filter, or stale sentences
  // could take both places.
  return items
    .filter(({ id, speakerRtcUid }) => id.startsWith(opening) && speaking.includes(speakerRtcUid))
    .slice(-SHOWN)
    .map((item) => ({
      id: item.id,
      speakerLabel: seats.find(({ rtcUid }) => rtcUid === item.speakerRtcUid)?.displayName || unknownSpeaker,
      originalText: item.originalText,
      translatedText: selectLiveCaptionTranslation(item, language),
    }));
}

export function usePartyCaptionItems(snapshot: VoiceRoomSnapshot | null, unknownSpeaker: string) {
  const items = useLiveRoomCaptionStore((state) => state.items);
  const language = mapLocaleToLiveCaptionLanguage(useLocaleStore((state) => state.locale));
  // The selection builds a new array at each call; the memo keeps the old one until an input
  // changes.
  return useMemo(
    () => selectPartyCaptionItems(items, snapshot, language, unknownSpeaker),
    [items, snapshot, language, unknownSpeaker],
  );
}
