/*
 * Sends captions in the name of a played host whose room record doesn't have hasCaptions set.
 * Somebody's entry sends a message that captions are on, and each line spoken in the room then
 * follows as one finished segment with its translations. Both go through send, hence through
 * attempt, so a refused message is dropped silently.
 */
import {
  mapLocaleToLiveCaptionLanguage,
  normalizeLiveCaptionLanguage,
  TENCENT_LIVE_CAPTION_BUSINESS_ID,
  type TencentLiveCaptionEnvelope,
} from '@orlavo/shared-types/live-caption';
import { lineSpoken } from '../../cast/speech';
import type { Sandbox } from '../../domain';
import { type HubRoom, hubRooms, isOwner, memberEntered } from '../../live-hub/room';
import { newId } from '../../people/people';
import { attempt, isPlayed } from './cast';

/** Seeded hosts have captions switched on: this is what a host's phone sends for them. */
export default function castCaptionRoutes({ store, clock }: Sandbox) {
  const hasCastCaptions = ({ owner, record }: HubRoom) => isPlayed(store, owner) && !record.hasCaptions;

  const send = (room: HubRoom, envelope: TencentLiveCaptionEnvelope) =>
    attempt(store, room, room.owner, 'sendCustomMessage', {
      businessID: TENCENT_LIVE_CAPTION_BUSINESS_ID,
      data: JSON.stringify(envelope),
    });

  memberEntered.on(store, ({ room, member }) => {
    // The host's own entry sends nothing; any other member's does, played viewers included.
    if (!hasCastCaptions(room) || isOwner(room, member.person)) return;
    const state = { v: 1, kind: 'control', action: 'state', liveId: room.info.liveID } as const;
    send(room, { ...state, enabled: true, revision: 1, sentAt: clock.now() });
  });

  lineSpoken.on(store, ({ channel, person, line }) => {
    // The channel of a spoken line serves as the live ID here; a line from a channel that is no
    // hub room is ignored.
    const room = store.get(hubRooms).get(channel);
    if (!room || !hasCastCaptions(room)) return;
    // Tags that normalize to no caption language are dropped. If two tags normalize to the same
    // language, the later text wins in Object.fromEntries.
    const translations = Object.entries(line.translations).flatMap(([tag, text]) => {
      const language = normalizeLiveCaptionLanguage(tag);
      return language ? [[language, text]] : [];
    });
    send(room, {
      v: 1,
      kind: 'segment',
      liveId: channel,
      taskId: room.record.sessionId,
      segmentId: newId(),
      speakerUserId: person.id,
      speakerName: person.name,
      sourceLanguage: mapLocaleToLiveCaptionLanguage(line.language),
      sourceText: line.text,
      translations: Object.fromEntries(translations),
      timestamp: clock.now(),
      isCompleted: true,
    });
  });
}
