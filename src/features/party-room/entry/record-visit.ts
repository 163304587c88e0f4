import { reportVisit } from '@/features/points/public/auto-report';
import { recordPartyHistoryId } from '@/features/viewing-history/public/rooms';
import { appI18n } from '@/i18n';

/** Notes a visit in the viewing history, and for the task of joining a room. Nobody waits for the latter. */
export function recordVoiceRoomVisit(roomId: string): void {
  recordPartyHistoryId(roomId);
  reportVisit(appI18n.resolvedLanguage ?? appI18n.language, {
    sourceId: roomId,
    sourceType: 'room',
    targetDomain: 'party_room',
  }).catch(() => {});
}
