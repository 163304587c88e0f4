/*
 * Defines how fetched fortunes are cached, selected and read back from storage. Entries lie by
 * profile and language in three caches, one for each source. Selectors find the entry, check that
 * it belongs to the running period, and cut a bundle down to the payload asked for. Request states
 * live apart under a joined key with the same parts. Stored data is checked entry by entry before
 * it enters a cache again.
 */
import { z } from 'zod';
import { isRecord } from '@/core/is-record';
import type { FortuneMode } from '@/store/fortune-mode.store';
import {
  type FortuneBundle,
  type FortuneLang,
  type FortunePayload,
  type FortunePeriod,
  type FortuneSource,
  fortuneLangSchema,
  fortunePayloadSchema,
  mapLocaleToFortuneLang,
  resolveFortuneSource,
} from './fortune-payload';
import { getCacheKeyForScope } from './period-keys';
import { containsDynamicTranslationPlaceholder } from './translation-placeholder';

/**
 * The period keys say when the payload was valid. A bundle has one entry for four periods, so each
 * period is checked by its own key: after midnight its day can be out of date while its month
 * still holds.
 */
export interface FortuneCacheEntry<Payload = FortunePayload> {
  source: FortuneSource;
  profileId: string;
  lang: FortuneLang;
  dayKey: string;
  weekKey?: string;
  monthKey?: string;
  yearKey?: string;
  fetchedAt: string;
  payload: Payload;
}

export interface FortuneRequestState {
  isLoading: boolean;
  errorMessage: string | null;
  /** The failure itself: screens choose their sentence by it. */
  cause?: unknown;
}

/** By profile id, then by language. */
type FortuneCache<Payload> = Record<string, Partial<Record<FortuneLang, FortuneCacheEntry<Payload>>>>;

/**
 * The daily cache holds a single payload per entry, while the two bundles hold payloads by period
 * and may lack some.
 */
export interface FortuneCaches {
  baziDaily: FortuneCache<FortunePayload>;
  zodiacBundle: FortuneCache<Partial<FortuneBundle>>;
  unifiedBundle: FortuneCache<Partial<FortuneBundle>>;
}

export interface FortuneRequests {
  requestState: Record<string, FortuneRequestState>;
}

type ProfileId = string | null | undefined;

/** The error of an answer that still held placeholders. Screens show it as loading. */
export const FORTUNE_TRANSLATION_PENDING = 'Fortune translation is still pending';
/**
 * One shared object, so a selector that finds no request returns the same reference each time and
 * causes no needless render.
 */
export const IDLE_REQUEST: FortuneRequestState = { isLoading: false, errorMessage: null };
/**
 * Ties each period to the entry field that dates it. Annual goes with yearKey.
 */
export const KEY_FIELDS = {
  daily: 'dayKey',
  weekly: 'weekKey',
  monthly: 'monthKey',
  annual: 'yearKey',
} as const;

/**
 * Gives for example "bazi-daily:p1:en:daily" for a profile p1, if en is the language. Whoever
 * writes a request state must use this same key, or the selectors find nothing.
 */
export const getRequestStateKey = (
  source: FortuneSource,
  profileId: string,
  lang: FortuneLang,
  period: FortunePeriod,
) => [source, profileId, lang, period].join(':');

/** Narrowed entries keep their identity, so that a component may subscribe through the selectors. */
const narrowedEntries = new WeakMap<FortunePayload, { from: object; entry: FortuneCacheEntry | null }>();

function narrow(
  entry: FortuneCacheEntry<unknown> | undefined,
  period: FortunePeriod,
  payload?: FortunePayload,
) {
  // The period is checked before the remembered result, so an entry that was valid yesterday is
  // not served from memory today. An entry without the key for this period fails here too.
  if (!entry || !payload || entry[KEY_FIELDS[period]] !== getCacheKeyForScope(period)) return null;
  const known = narrowedEntries.get(payload);
  // The payload alone is not enough: a new entry around the same payload has other keys or times
  // and must be narrowed again.
  if (known?.from === entry) return known.entry;
  // A payload with untranslated placeholders counts as no fortune. That null is remembered as
  // well, so the text is searched once per payload and entry.
  const narrowed = containsDynamicTranslationPlaceholder(payload) ? null : { ...entry, payload };
  // Weakly held by payload, so a result can be collected once the cache drops its payload.
  narrowedEntries.set(payload, { from: entry, entry: narrowed });
  return narrowed;
}

const entryOf = <Payload>(cache: FortuneCache<Payload>, profileId: ProfileId, locale?: string) =>
  profileId ? cache[profileId]?.[mapLocaleToFortuneLang(locale)] : undefined;

/** The fortune of the running day, week, month or year. Its reader also takes `useServerDayKey()`, to see the next begin. */
export function selectCurrentFortune(
  state: FortuneCaches,
  mode: FortuneMode,
  period: FortunePeriod,
  profileId: ProfileId,
  locale?: string,
): FortuneCacheEntry | null {
  // The source depends on both mode and period, so one mode may read its day and its longer
  // periods from different caches.
  if (resolveFortuneSource(mode, period) === 'bazi-daily') {
    const entry = entryOf(state.baziDaily, profileId, locale);
    return narrow(entry, period, entry?.payload);
  }
  const entry = entryOf(state.zodiacBundle, profileId, locale);
  // A bundle without this period gives undefined, which narrow turns into null.
  return narrow(entry, period, entry?.payload[period]);
}

export function selectCurrentUnifiedFortune(
  state: FortuneCaches,
  period: FortunePeriod,
  profileId: ProfileId,
  locale?: string,
) {
  const entry = entryOf(state.unifiedBundle, profileId, locale);
  return narrow(entry, period, entry?.payload[period]);
}

/** The day's fortune is the same in every mode. */
export const selectCurrentDailyFortune = (
  state: FortuneCaches,
  _mode: FortuneMode,
  profileId: ProfileId,
  locale?: string,
) => selectCurrentFortune(state, 'eastern-fortune-telling', 'daily', profileId, locale);

export function selectFortuneRequestState(
  state: FortuneRequests,
  source: FortuneSource,
  profileId: ProfileId,
  locale?: string,
  period: FortunePeriod = 'daily',
): FortuneRequestState {
  // Without a profile nothing can have been requested, so the state is idle and not loading.
  if (!profileId) return IDLE_REQUEST;
  return (
    state.requestState[getRequestStateKey(source, profileId, mapLocaleToFortuneLang(locale), period)] ??
    IDLE_REQUEST
  );
}

export const selectDailyFortuneRequestState = (
  state: FortuneRequests,
  _mode: FortuneMode,
  profileId: ProfileId,
  locale?: string,
) => selectFortuneRequestState(state, 'bazi-daily', profileId, locale);

/**
 * Resolves the source just as selectCurrentFortune does, so that the loading state and the fortune
 * on one screen speak of the same request.
 */
export const selectCurrentFortuneRequestState = (
  state: FortuneRequests,
  mode: FortuneMode,
  period: FortunePeriod,
  profileId: ProfileId,
  locale?: string,
) => selectFortuneRequestState(state, resolveFortuneSource(mode, period), profileId, locale, period);

export const selectUnifiedFortuneRequestState = (
  state: FortuneRequests,
  period: FortunePeriod,
  profileId: ProfileId,
  locale?: string,
) => selectFortuneRequestState(state, 'unified-bundle', profileId, locale, period);

/**
 * Copies only the outer record and that profile's languages. Other entries keep their identity,
 * which the narrowed results rely on, and an earlier entry for the same profile and language is
 * replaced.
 */
export const withEntry = <Payload>(
  cache: FortuneCache<Payload>,
  entry: FortuneCacheEntry<Payload>,
): FortuneCache<Payload> => ({
  ...cache,
  [entry.profileId]: { ...cache[entry.profileId], [entry.lang]: entry },
});

/**
 * Covers all but the payload, whose shape depends on the cache. The longer period keys are
 * optional, and an entry without them is simply never current for those periods.
 */
const storedEntrySchema = z.object({
  source: z.enum(['bazi-daily', 'zodiac-bundle', 'unified-bundle']),
  profileId: z.string(),
  lang: fortuneLangSchema,
  dayKey: z.string(),
  weekKey: z.string().optional(),
  monthKey: z.string().optional(),
  yearKey: z.string().optional(),
  fetchedAt: z.string(),
});
/**
 * A period may be absent, but one that is present and malformed makes the whole bundle, and with
 * it the entry, invalid.
 */
const storedBundleSchema = z.partialRecord(
  z.enum(['daily', 'weekly', 'monthly', 'annual']),
  fortunePayloadSchema,
);

/**
 * Anything but a record counts as empty, so damaged storage yields no entries instead of an error.
 */
const valuesOf = (value: unknown) => (isRecord(value) ? Object.values(value) : []);

/** A damaged entry costs that entry. */
function readCache<Payload>(stored: unknown, payloadSchema: z.ZodType<Payload>): FortuneCache<Payload> {
  let cache: FortuneCache<Payload> = {};
  // Flattens profiles and then languages into one list of entries. The outer keys are dropped: the
  // entry's own profileId and lang decide where it goes, and of two with the same pair the later
  // wins.
  for (const found of valuesOf(stored).flatMap(valuesOf)) {
    const entry = storedEntrySchema.safeParse(found).data;
    // The payload is parsed separately and joined below, so an entry is kept only if both halves
    // pass.
    const payload = isRecord(found) ? payloadSchema.safeParse(found.payload).data : undefined;
    if (entry && payload) cache = withEntry(cache, { ...entry, payload });
  }
  return cache;
}

export const FORTUNE_CACHES_VERSION = 1;

/**
 * Accepts whatever storage returns, with undefined giving three empty caches. The version matters
 * to the unified bundles alone: they are dropped unless it is the current one, while the other two
 * are read from any version.
 */
export function readFortuneCaches(stored: unknown, version?: unknown): FortuneCaches {
  const found = isRecord(stored) ? stored : {};
  return {
    baziDaily: readCache(found.baziDaily, fortunePayloadSchema),
    zodiacBundle: readCache(found.zodiacBundle, storedBundleSchema),
    unifiedBundle:
      version === FORTUNE_CACHES_VERSION ? readCache(found.unifiedBundle, storedBundleSchema) : {},
  };
}
