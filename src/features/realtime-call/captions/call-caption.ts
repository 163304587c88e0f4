/*
 * Derives the transcript, the translations and their finality from a live caption message, and
 * sets the rules for telling sentences apart, merging them and listing the remote ones. The live
 * message stays inside the derived one, because merging works on it and then derives everything
 * afresh. Functions that find nothing to change return the object they were given, and
 * CallCaptions relies on that to skip updates.
 */
import { type LiveCaptionLanguage, normalizeLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import {
  fragmentsOf,
  type LiveCaptionMessage,
  mergeLiveCaptionMessage,
  translationsOf,
} from '@/features/captions/public/messages';

export interface RealtimeCallCaptionMessage {
  packetId: string;
  speakerUid: number | null;
  liveMessage: LiveCaptionMessage;
  transcript: { text: string; language: LiveCaptionLanguage | null; isFinal: boolean };
  translations: { language: LiveCaptionLanguage; text: string; isFinal: boolean }[];
}

export interface CallCaption extends RealtimeCallCaptionMessage {
  speakerRole: 'local' | 'remote' | 'unknown';
}

const REMOTE_CAPTIONS_KEPT = 2;

export function toRealtimeCallCaptionMessage(liveMessage: LiveCaptionMessage): RealtimeCallCaptionMessage {
  const { packetId, speakerRtcUid, originalText, sourceLanguage } = liveMessage;
  // A sentence may consist of several fragments, and finality is judged over all of them. Those
  // without text don't hold it back: with one final fragment, one unfinished and one empty, the
  // transcript is unfinished until the second is final. An empty transcript is never final.
  const fragments = fragmentsOf(liveMessage);
  return {
    packetId,
    speakerUid: speakerRtcUid,
    liveMessage,
    transcript: {
      text: originalText,
      language: sourceLanguage,
      isFinal:
        originalText !== '' && fragments.every((each) => !each.originalText || each.originalVersion?.isFinal),
    },
    translations: translationsOf(liveMessage).map(([language, text]) => ({
      language,
      text,
      isFinal: fragments.every(
        (each) => !each.translations[language] || each.translationVersions?.[language]?.isFinal,
      ),
    })),
  };
}

/** The same for all updates of one sentence of one speaker. */
export const getRealtimeCallCaptionKey = ({ speakerUid, liveMessage }: RealtimeCallCaptionMessage): string =>
  `${speakerUid}:${liveMessage.sentenceId}`;

/** Gives the held message itself when nothing has changed. */
export function mergeRealtimeCallCaptionMessage(
  held: RealtimeCallCaptionMessage | null | undefined,
  incoming: RealtimeCallCaptionMessage,
): RealtimeCallCaptionMessage {
  // Messages of different sentences are never mixed. The incoming one is then returned as it is.
  if (!held || getRealtimeCallCaptionKey(held) !== getRealtimeCallCaptionKey(incoming)) return incoming;
  const merged = mergeLiveCaptionMessage(held.liveMessage, incoming.liveMessage);
  return merged === held.liveMessage ? held : toRealtimeCallCaptionMessage(merged);
}

export function toCaptionSpeakerRole(speakerUid: number | null, selfUid: number | null) {
  // Without both uids nobody can be called local or remote, and two nulls must not pass for the
  // same person.
  if (speakerUid === null || selfUid === null) return 'unknown';
  return speakerUid === selfUid ? 'local' : 'remote';
}

/**
 * The original words decide where there are any. A message with translations only is final when
 * all of them are, and the length check keeps a wholly empty message from counting as final.
 */
export const isFinalCaption = ({ transcript, translations }: RealtimeCallCaptionMessage): boolean =>
  transcript.text
    ? transcript.isFinal
    : translations.length > 0 && translations.every((each) => each.isFinal);

/** Who is in the middle of a sentence. */
export const selectSpeakerRole = (latest: CallCaption | null): CallCaption['speakerRole'] | null =>
  latest && !isFinalCaption(latest) ? latest.speakerRole : null;

/** A sentence enters only when it is final, and is kept up to date from then on. */
export function upsertRemoteCaptionTimeline(timeline: CallCaption[], caption: CallCaption): CallCaption[] {
  const key = getRealtimeCallCaptionKey(caption);
  const held = timeline.find((each) => getRealtimeCallCaptionKey(each) === key);
  // A final C added to A and B gives B and C. An unfinished sentence that isn't held leaves the
  // list untouched.
  if (!held) return isFinalCaption(caption) ? [...timeline, caption].slice(-REMOTE_CAPTIONS_KEPT) : timeline;
  const merged = mergeRealtimeCallCaptionMessage(held, caption);
  // A changed role is reason enough to replace the member, as the local uid may become known only
  // after the first words.
  if (merged === held && held.speakerRole === caption.speakerRole) return timeline;
  return timeline.map((each) => (each === held ? { ...merged, speakerRole: caption.speakerRole } : each));
}

/** None where the sentence was spoken in that language. */
export function selectCaptionTranslation(
  { transcript, translations }: RealtimeCallCaptionMessage,
  to: string,
) {
  // The app's language is normalized first, so that it can be compared with the codes in the
  // captions.
  const target = normalizeLiveCaptionLanguage(to);
  if (transcript.language === target) return null;
  return translations.find(({ language }) => language === target)?.text ?? null;
}
