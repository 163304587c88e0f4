/*
 * Keeps translations on the device, at most 500 and for seven days. The same pruning serves
 * reading from storage and writing, so malformed, old and surplus records drop out in both. A
 * look-up must bring the current source text, which makes an edited message a miss.
 */
import { z } from 'zod';
import { isRecord } from '@/core/is-record';
import { DAY_MS } from '@/core/time/duration';
import { areTranslationTextsEquivalent } from '@/i18n/translation-language';
import { storedRecord } from '@/store/stored/stored-record';

const USABLE_MS = 7 * DAY_MS;
const MOST_RECORDS = 500;

const recordSchema = z.object({ sourceText: z.string(), text: z.string(), updatedAt: z.number() });

function pruneCache(stored: unknown) {
  const now = Date.now();
  const usable = Object.entries(isRecord(stored) ? stored : {}).flatMap(([key, value]) => {
    const record = recordSchema.safeParse(value).data;
    // A record from the future, left by a clock that was set back, is dropped; it would otherwise
    // outlive its seven days.
    return record && record.updatedAt <= now && now - record.updatedAt <= USABLE_MS ? [{ key, record }] : [];
  });
  // Newest first, so the cut below takes the oldest.
  usable.sort((one, other) => other.record.updatedAt - one.record.updatedAt);
  return Object.fromEntries(usable.slice(0, MOST_RECORDS).map(({ key, record }) => [key, record]));
}

// These are private messages, so they go at sign-out.
const cache = storedRecord({ key: 'message-translation-cache.v1', lifetime: 'session', read: pruneCache });

export function getCachedTranslation(key: string, sourceText: string): string | null {
  const record = cache.get()[key];
  if (record?.sourceText !== sourceText || !record.text.trim()) return null;
  return areTranslationTextsEquivalent(record.text, sourceText) ? null : record.text;
}

export function setCachedTranslation(key: string, sourceText: string, text: string) {
  try {
    // The new record goes first: the sort is stable, so it stays ahead of others from the same
    // millisecond.
    cache.update(({ [key]: _replaced, ...others }) =>
      pruneCache({ [key]: { sourceText, text, updatedAt: Date.now() }, ...others }),
    );
  } catch {
    // The message is translated again another time.
  }
}
