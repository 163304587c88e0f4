import type { TencentLiveCaptionSegment as Segment } from '@orlavo/shared-types/live-caption';

const SPOKEN = [
  'speakerUserId',
  'speakerName',
  'sourceLanguage',
  'sourceText',
  'isCompleted',
] as const satisfies (keyof Segment)[];

function saysTheSame(one: Segment, other: Segment) {
  const languages = Object.keys({
    ...one.translations,
    ...other.translations,
  }) as (keyof Segment['translations'])[];
  return (
    SPOKEN.every((name) => one[name] === other[name]) &&
    languages.every((language) => one.translations[language] === other.translations[language])
  );
}

export const isSameSentence = (one: Segment, other: Segment) =>
  one.taskId === other.taskId && one.segmentId === other.segmentId;

const isOutdated = (held: Segment, incoming: Segment) =>
  (held.isCompleted && !incoming.isCompleted) || incoming.timestamp < held.timestamp;

/** Of two versions of a sentence. Gives the held one itself when nothing changes. */
export function newerVersion(held: Segment, incoming: Segment): Segment {
  if (isOutdated(held, incoming)) return held;
  return held.timestamp === incoming.timestamp && saysTheSame(held, incoming) ? held : incoming;
}

const PARTS_EVERY_MS = 250;

export interface SentVersion {
  segment: Segment;
  sentAt: number;
}

/** A sentence grows quickly: only some of its versions are worth a message, and always the last. */
export function isWorthSending(sent: SentVersion | undefined, segment: Segment, now: number): boolean {
  if (!sent) return true;
  if (isOutdated(sent.segment, segment) || saysTheSame(sent.segment, segment)) return false;
  return segment.isCompleted || now - sent.sentAt >= PARTS_EVERY_MS;
}
