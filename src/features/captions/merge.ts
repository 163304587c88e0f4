/*
 * Folds an incoming caption message into the one held for the same sentence. The original and each
 * translation have a version of their own, so a late translation can be taken while an outdated
 * original is refused. Parts with different indexes are kept as fragments and joined anew after
 * each change. Nothing held is mutated, which lets callers see by identity whether anything
 * changed.
 */
import type { LiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import {
  compareLiveCaptionFreshness,
  fragmentsOf,
  type LiveCaptionMessage,
  type LiveCaptionVersion,
  translationsOf,
} from './message';

const ownVersion = ({ textTs, time, isFinal }: LiveCaptionVersion) => ({ textTs, time, isFinal });

const originalVersionOf = (message: LiveCaptionMessage) => message.originalVersion ?? ownVersion(message);

const translationVersionOf = (message: LiveCaptionMessage, language: LiveCaptionLanguage) =>
  message.translationVersions?.[language] ?? ownVersion(message);

function replaces(next: LiveCaptionVersion, held: LiveCaptionVersion | undefined, isSameText: boolean) {
  if (!held) return true;
  // Older stamps never win, and a final text isn't reopened even by newer interim words: final at
  // 5 stands against interim at 9.
  if (compareLiveCaptionFreshness(next, held) < 0 || (held.isFinal && !next.isFinal)) return false;
  // With equal stamps a different text still wins. The same text counts as a change only when its
  // version differs, so an exact repeat is ignored.
  return (
    !isSameText || next.isFinal !== held.isFinal || next.textTs !== held.textTs || next.time !== held.time
  );
}

function fresherStamps(held: LiveCaptionMessage, incoming: LiveCaptionMessage) {
  const { time, textTs, packetId } = compareLiveCaptionFreshness(incoming, held) > 0 ? incoming : held;
  return { time, textTs, packetId };
}

function mergeFragment(held: LiveCaptionMessage, incoming: LiveCaptionMessage): LiveCaptionMessage {
  let merged = held;
  // A held message without an original has no version to defend, so the first original to arrive
  // is accepted whatever its stamps.
  let originalVersion = held.originalVersion ?? (held.originalText ? ownVersion(held) : undefined);

  const { originalText } = incoming;
  const sourceLanguage = incoming.sourceLanguage ?? held.sourceLanguage;
  const isSameText = originalText === held.originalText && sourceLanguage === held.sourceLanguage;
  // An empty incoming text never erases a held one; messages that carry just a translation come
  // with an empty original.
  if (originalText && replaces(originalVersionOf(incoming), originalVersion, isSameText)) {
    originalVersion = originalVersionOf(incoming);
    merged = { ...merged, originalText, sourceLanguage };
  }

  // Every held language gets a version here, borrowed from the message where it has none of its
  // own, because finality below may have to look at them all.
  const translationVersions: LiveCaptionMessage['translationVersions'] = Object.fromEntries(
    translationsOf(held).map(([language]) => [language, translationVersionOf(held, language)]),
  );
  for (const [language, text] of translationsOf(incoming)) {
    const version = translationVersionOf(incoming, language);
    if (!replaces(version, translationVersions[language], text === held.translations[language])) continue;
    translationVersions[language] = version;
    merged = { ...merged, translations: { ...merged.translations, [language]: text } };
  }

  if (merged === held) return held;
  // The original decides alone once there is one. Only a sentence known by its translations needs
  // each of them to be final.
  const isFinal =
    originalVersion?.isFinal ?? Object.values(translationVersions).every((each) => each.isFinal);
  return { ...merged, ...fresherStamps(held, incoming), originalVersion, translationVersions, isFinal };
}

function joinFragments(fragments: LiveCaptionMessage[], held: LiveCaptionMessage) {
  const spoken = fragments.filter(({ originalText }) => originalText);
  const translations: LiveCaptionMessage['translations'] = {};
  for (const [language, text] of fragments.flatMap(translationsOf)) {
    translations[language] = translations[language] ? `${translations[language]} ${text}` : text;
  }
  // The same rule across fragments: those with an original decide, and one that has only a
  // translation can't hold back finality unless nothing was spoken.
  return {
    fragments,
    translations,
    originalText: spoken.map(({ originalText }) => originalText).join(' '),
    sourceLanguage:
      spoken.find(({ sourceLanguage }) => sourceLanguage)?.sourceLanguage ?? held.sourceLanguage,
    isFinal: (spoken.length > 0 ? spoken.map(originalVersionOf) : fragments).every(({ isFinal }) => isFinal),
  };
}

/** Gives the held message itself exactly when the incoming one changes nothing. */
export function mergeLiveCaptionMessage(
  held: LiveCaptionMessage | null | undefined,
  incoming: LiveCaptionMessage,
): LiveCaptionMessage {
  // Another speaker or sentence replaces the held message outright.
  if (!held || held.speakerRtcUid !== incoming.speakerRtcUid || held.sentenceId !== incoming.sentenceId)
    return incoming;
  // Two versions of the same single part need no fragment list.
  if (!held.fragments && !incoming.fragments && held.fragmentIndex === incoming.fragmentIndex)
    return mergeFragment(held, incoming);

  const before = fragmentsOf(held);
  const byIndex = new Map(before.map((fragment) => [fragment.fragmentIndex, fragment]));
  for (const fragment of fragmentsOf(incoming)) {
    const known = byIndex.get(fragment.fragmentIndex);
    byIndex.set(fragment.fragmentIndex, known ? mergeFragment(known, fragment) : fragment);
  }
  const fragments = [...byIndex.values()].sort((one, other) => one.fragmentIndex - other.fragmentIndex);
  // `mergeFragment` returns a fragment itself when it is unchanged, so comparing identities is
  // enough to find both updated and added ones.
  if (fragments.every((fragment) => before.includes(fragment))) return held;
  return { ...held, ...joinFragments(fragments, held), ...fresherStamps(held, incoming) };
}
