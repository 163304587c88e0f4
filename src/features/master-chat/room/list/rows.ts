/*
 * Turns messages into rows that know whether a day, a time or a person's card stands with them,
 * and words the dates. A single pass carries the last day, the last time shown and the latest card
 * along, so the messages must come in order of time.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { twoDigits } from '@/core/time/duration';
import { formatDate } from '@/core/time/format-date';
import type { MasterChatRoomMessage } from '../state/room-message';

/**
 * Counted from the last time shown, not from the message before: of 10:00, 10:03 and 10:06, the
 * first and the third show theirs.
 */
const TIME_GAP_MS = 5 * 60_000;

export interface MasterChatRoomRow {
  id: string;
  message: MasterChatRoomMessage;
  showDateDivider: boolean;
  showTime: boolean;
  /** The person whom the questions are about from here on. */
  cardProfile: UserProfile | null;
  isLatestCard: boolean;
}

/**
 * Only for comparing local days. Months count from 0, so 5 March 2024 gives 20240205.
 */
const dayOf = (date: Date) => date.getFullYear() * 10_000 + date.getMonth() * 100 + date.getDate();

export function buildRows(messages: readonly MasterChatRoomMessage[]): MasterChatRoomRow[] {
  let day: number | undefined;
  let timeShownAt = Number.NEGATIVE_INFINITY;
  let latestCard: MasterChatRoomRow | undefined;
  const rows: MasterChatRoomRow[] = [];
  for (const message of messages) {
    const ownDay = dayOf(new Date(message.timestamp));
    // A pair or a missing context brings no card and leaves the latest one in force.
    const profile = message.context?.profiles.length === 1 ? message.context.profiles[0] : undefined;
    const row = {
      id: message.id,
      message,
      showDateDivider: ownDay !== day,
      showTime: message.timestamp - timeShownAt >= TIME_GAP_MS,
      cardProfile: profile && profile.id !== latestCard?.cardProfile?.id ? profile : null,
      isLatestCard: false,
    };
    day = ownDay;
    if (row.showTime) timeShownAt = message.timestamp;
    // Messages about A, A, B and A get cards on the first, third and fourth.
    if (row.cardProfile) latestCard = row;
    rows.push(row);
  }
  // Known only after the loop. The row already pushed is this same object, so the mark shows up in
  // the result.
  if (latestCard) latestCard.isLatestCard = true;
  return rows;
}

export function formatDateDivider(timestamp: number, now = new Date()) {
  const date = new Date(timestamp);
  if (dayOf(date) === dayOf(now)) return 'Today';
  const monthAndDay = `${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
  return date.getFullYear() === now.getFullYear() ? monthAndDay : `${date.getFullYear()}-${monthAndDay}`;
}

export const formatMessageTime = (timestamp: number) =>
  formatDate(timestamp, 'en-GB', { hour: '2-digit', minute: '2-digit' });
