/*
 * Turns a flat list of moderation records into the sessions and texts that the records screen
 * shows. RECORD_LABELS both names the actions and decides which records count at all. The
 * formatters for sessions rely on the order that groupRecords gives to the records within a group.
 */
import type {
  VoiceRoomManagementAction,
  VoiceRoomManagementRecord,
} from '@orlavo/shared-types/voice-room-management';
import { formatDate } from '@/core/time/format-date';
import type { TextKey } from '@/i18n';

const MAX_SESSIONS = 10;

/** Invitations, and seats that were taken away, are not worth a record here. */
export const RECORD_LABELS: Partial<Record<VoiceRoomManagementAction, TextKey<'profile'>>> = {
  chat_mute: 'liveRoomManagement.recordActions.chatMute',
  chat_unmute: 'liveRoomManagement.recordActions.chatUnmute',
  mic_ban: 'liveRoomManagement.recordActions.micBan',
  mic_unban: 'liveRoomManagement.recordActions.micUnban',
  message_hide: 'liveRoomManagement.recordActions.messageHide',
  message_unhide: 'liveRoomManagement.recordActions.messageUnhide',
  remove: 'liveRoomManagement.recordActions.remove',
  global_block: 'liveRoomManagement.recordActions.globalBlock',
  global_unblock: 'liveRoomManagement.recordActions.globalUnblock',
};

interface RecordGroup {
  /** The room and its session. */
  key: string;
  /** The newest first, and at least one. */
  records: VoiceRoomManagementRecord[];
}

/** The last ten sessions, each with its records. */
export function groupRecords(records: readonly VoiceRoomManagementRecord[]): RecordGroup[] {
  // The filter returns a new array, so sorting leaves the caller's list alone. The times are
  // compared as strings, which follows the clock only while they share one ISO format and time
  // zone.
  const newestFirst = records
    .filter(({ action }) => action in RECORD_LABELS)
    .sort((one, other) => (one.createdAt < other.createdAt ? 1 : -1));
  // A Map keeps the order of insertion, so a session ranks by its newest record: s2 at 11:40, s1
  // at 11:20 and s2 at 11:05 give s2 first, with two records, then s1.
  const groups = new Map<string, RecordGroup>();
  for (const record of newestFirst) {
    const key = `${record.roomId}:${record.sessionId}`;
    const group = groups.get(key) ?? { key, records: [] };
    group.records.push(record);
    groups.set(key, group);
  }
  // Cut after the grouping, so that the limit counts sessions and a kept session has all its
  // records from the input.
  return [...groups.values()].slice(0, MAX_SESSIONS);
}

export function getRoomLabel({ metadata, roomId }: VoiceRoomManagementRecord): string {
  const title = metadata.roomTitle ?? metadata.roomName;
  return (typeof title === 'string' && title.trim()) || roomId;
}

const DAY = { day: '2-digit', month: '2-digit', year: 'numeric' } as const;
/**
 * With h23, midnight reads 00:00 and not 24:00.
 */
const CLOCK = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;

export const formatRecordTime = (time: string, locale: string): string =>
  formatDate(time, locale, { ...DAY, ...CLOCK, second: '2-digit' });

/** From the group's first record to its last. */
export function formatSession({ records }: RecordGroup, locale: string): string {
  // The newest record comes first, so the start of the session is the last element. A single
  // record is both, and gives the same time twice.
  const [newest = '', oldest = ''] = [records[0], records.at(-1)].map((record) => record?.createdAt);
  const clock = (time: string) => formatDate(time, locale, CLOCK);
  return `${formatDate(oldest, locale, DAY)} ${clock(oldest)} - ${clock(newest)}`;
}
