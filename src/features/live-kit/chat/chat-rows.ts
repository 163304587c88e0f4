import { isRecord } from '@/core/is-record';
import { type BarrageMessage, barrageTextOf } from './barrage-message';
import {
  isUnseenMessage,
  type LiveRoomNotice,
  parseFollowNotice,
  parseLiveRoomModerationControl,
} from './notices';

export interface ChatSender {
  userID: string;
  userName?: string;
  avatarURL?: string;
}

/** What a row shows, with all that its message carries. */
export interface ChatItem extends Omit<BarrageMessage, 'sequence' | 'sender'> {
  sequence: string | number;
  sender?: ChatSender;
  textContent: string;
  /** Said by the room. */
  systemTip?: boolean;
}

export interface ChatRow {
  /** Names the row for as long as the list is there. */
  id: string;
  item: ChatItem;
  /** Missing where the page itself has added the row. */
  message?: BarrageMessage;
}

interface ChatSources {
  liveID: string;
  messages: readonly BarrageMessage[];
  /** What the page adds. One that is also a message shows once. */
  notices: readonly LiveRoomNotice[];
  formatNotice?: (notice: LiveRoomNotice) => string;
  /** Says that the host keeps somebody from writing, or lets them again. */
  formatMute: (name: string, muted: boolean) => string;
  ownerUserID: string | undefined;
  /** As the app knows people: by the ids of the live rooms. */
  displayNames: Readonly<Record<string, string | undefined>>;
  pictures: Readonly<Record<string, string | undefined>>;
}

type Fields = Record<string, unknown>;

function toText(notice: LiveRoomNotice, format: ChatSources['formatNotice']): string {
  if ('text' in notice) return notice.text;
  if (format) return format(notice);
  return notice.kind === 'welcome' ? `Welcome ${notice.userName}` : `${notice.userName} followed the host`;
}

/** A picture's address learns who looks at it, so it never comes from the message. */
function senderOf(fields: Fields, { displayNames, pictures }: ChatSources): ChatSender | undefined {
  const { sender, userID, nickname } = fields;
  const own = isRecord(sender) ? sender : sender ? {} : { userID, userName: nickname };
  const id = own.userID || userID || (typeof sender === 'string' ? sender : '');
  if (typeof id !== 'string' || !id) return undefined;
  const userName = displayNames[id] || own.userName;
  return {
    ...own,
    userID: id,
    userName: typeof userName === 'string' ? userName : undefined,
    avatarURL: pictures[id],
  };
}

/** The same message keeps its key, and equal ones without an id are told apart by their order. */
function createRowKeys() {
  const seen = new Map<string, number>();
  return (message: BarrageMessage, text: string) => {
    const { messageID, sequence, userID, sender } = message as Fields;
    const number = Number(sequence);
    const author = userID || (typeof sender === 'string' ? sender : isRecord(sender) && sender.userID) || '';
    const key = messageID
      ? `id:${messageID}`
      : Number.isFinite(number) && number !== 0
        ? `seq:${sequence}`
        : `local:${author}:${text}`;
    const count = (seen.get(key) ?? 0) + 1;
    seen.set(key, count);
    return count === 1 ? `chat:${key}` : `chat:${key}#${count}`;
  };
}

/** The same for the page's own notice and the room's echo of it: a row that has been shown stays. */
const keyOfNotice = ({ id }: { id: string }) => `system:${id}`;

/** The chat as it could be read, in the order of its messages; the page's own notices follow. */
export function createChatRows(sources: ChatSources): ChatRow[] {
  const { liveID, messages, notices, formatNotice, formatMute, displayNames } = sources;
  const keyOf = createRowKeys();
  const followed = new Set<string>();

  const toRow = (message: BarrageMessage, index: number): ChatRow | null => {
    const notice = parseFollowNotice(message, liveID);
    if (notice) {
      if (followed.has(notice.id)) return null;
      const userName = senderOf(message as Fields, sources)?.userName;
      if (!userName) return null;
      followed.add(notice.id);
      const text = toText({ ...notice, kind: 'follow', userName }, formatNotice);
      return { id: keyOfNotice(notice), item: toTip(notice.id, text), message };
    }

    const control = parseLiveRoomModerationControl(message, sources);
    if (control) {
      const { userID, userName, muted, sentAt = index } = control;
      const text = formatMute(displayNames[userID] || userName || userID, muted);
      const sequence = message.messageID ?? `moderation_${sentAt}_${userID}_${muted ? 'muted' : 'unmuted'}`;
      return { id: keyOf(message, text), item: toTip(sequence, text), message };
    }

    const fields = message as Fields;
    const textContent = String(barrageTextOf(message) ?? '');
    if (!message.gift && !textContent.trim()) return null;
    const item: ChatItem = {
      ...message,
      sequence: message.sequence ?? message.messageID ?? `msg_${index}`,
      sender: senderOf(fields, sources),
      textContent,
    };
    return { id: keyOf(message, textContent), item, message };
  };

  const rows = messages.filter((message) => !isUnseenMessage(message)).map(toRow);
  const added = notices
    .filter(({ id }) => !followed.has(id))
    .map((notice) => ({ id: keyOfNotice(notice), item: toTip(notice.id, toText(notice, formatNotice)) }));
  return [...rows.filter((row) => row !== null), ...added];
}

const toTip = (sequence: string, textContent: string): ChatItem => ({
  sequence,
  textContent,
  systemTip: true,
});

/** Rows from two sources stand in the order in which they were first seen. */
export function createArrivalOrder() {
  let places = new Map<string, number>();
  let next = 0;
  return (rows: readonly ChatRow[]): ChatRow[] => {
    places = new Map(rows.map(({ id }) => [id, places.get(id) ?? next++]));
    return [...rows].sort((a, b) => (places.get(a.id) ?? 0) - (places.get(b.id) ?? 0));
  };
}
