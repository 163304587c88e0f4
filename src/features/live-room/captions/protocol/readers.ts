import type {
  LiveCaptionLanguage,
  TencentLiveCaptionDemandMessage,
  TencentLiveCaptionLanguageMessage,
} from '@orlavo/shared-types/live-caption';

/** What somebody in the room has announced. */
export interface Reader {
  language: LiveCaptionLanguage;
  wantsCaptions: boolean;
  /** By their clock, as is the next. */
  sentAt: number;
  demandSentAt?: number;
  receivedAt: number;
  /** They have been seen in the room. */
  hasBeenHere: boolean;
}

export type Readers = ReadonlyMap<string, Reader>;

const MOST_READERS = 256;
const ANNOUNCEMENT_LASTS_MS = 120_000;
const APPEARS_WITHIN_MS = 30_000;

/** Gives the same map back when the announcement is refused. */
export function noteAnnouncement(
  readers: Readers,
  announcement: TencentLiveCaptionLanguageMessage | TencentLiveCaptionDemandMessage,
  now: number,
): Readers {
  const { userId, language, sentAt } = announcement;
  const isDemand = announcement.kind === 'demand';
  const known = readers.get(userId);
  if (!known && readers.size >= MOST_READERS) return readers;
  if (known) {
    const isRepeated = isDemand ? sentAt <= (known.demandSentAt ?? -1) : sentAt === known.sentAt;
    if (sentAt < known.sentAt || isRepeated) return readers;
  }
  const isRefreshed = isDemand || known?.demandSentAt === undefined;
  return new Map(readers).set(userId, {
    language,
    wantsCaptions: isDemand ? announcement.enabled : (known?.wantsCaptions ?? true),
    sentAt,
    demandSentAt: isDemand ? sentAt : known?.demandSentAt,
    receivedAt: isRefreshed ? now : known.receivedAt,
    hasBeenHere: known?.hasBeenHere ?? false,
  });
}

/** Forgets who has left or fallen silent. Gives the same map back when nothing changes. */
export function pruneReaders(readers: Readers, present: ReadonlySet<string>, now: number): Readers {
  let pruned: Map<string, Reader> | undefined;
  for (const [userID, reader] of readers) {
    const ageMs = now - reader.receivedAt;
    const isHere = present.has(userID);
    const isGone = !isHere && (reader.hasBeenHere || ageMs > APPEARS_WITHIN_MS);
    if (isGone || ageMs > ANNOUNCEMENT_LASTS_MS) {
      pruned ??= new Map(readers);
      pruned.delete(userID);
    } else if (isHere && !reader.hasBeenHere) {
      pruned ??= new Map(readers);
      pruned.set(userID, { ...reader, hasBeenHere: true });
    }
  }
  return pruned ?? readers;
}
