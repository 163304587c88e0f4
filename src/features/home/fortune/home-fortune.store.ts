/*
 * Holds the fetched fortunes and the state of each request, and hooks them up to the device's
 * storage. An `ensure…` action first looks for a current entry; only without one does it go
 * through `load`, which marks the request as running, fetches, and then stores entry and end state
 * together. Entries are stamped with their language and with the day, week, month or year of the
 * asking, so an outdated one may stay in the cache without being served. Clearing a profile also
 * cuts off its running requests.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { create } from 'zustand';
import { getErrorMessage } from '@/core/failure';
import { forgetReadingsOfSavedProfiles } from '@/features/user-profile/public/readings';
import type { FortuneMode } from '@/store/fortune-mode.store';
import { keepStored } from '@/store/stored/keep-stored';
import { storedRecord } from '@/store/stored/stored-record';
import {
  fetchBaziDailyFortune,
  fetchUnifiedFortuneBundle,
  fetchZodiacFortuneBundle,
} from './fortune.service';
import {
  FORTUNE_CACHES_VERSION,
  FORTUNE_TRANSLATION_PENDING,
  type FortuneCacheEntry,
  type FortuneCaches,
  type FortuneRequestState,
  type FortuneRequests,
  getRequestStateKey,
  IDLE_REQUEST,
  KEY_FIELDS,
  readFortuneCaches,
  selectCurrentFortune,
  selectCurrentUnifiedFortune,
  withEntry,
} from './fortune-cache';
import {
  FORTUNE_PERIODS,
  type FortuneBundle,
  type FortunePayload,
  type FortunePeriod,
  type FortuneSource,
  mapLocaleToFortuneLang,
  resolveFortuneSource,
} from './fortune-payload';
import { getCacheKeyForScope } from './period-keys';
import { containsDynamicTranslationPlaceholder } from './translation-placeholder';

type Profile = UserProfile | null | undefined;

/** The `ensure…` actions never reject: what went wrong stands in the request's state. */
interface HomeFortuneState extends FortuneCaches, FortuneRequests {
  ensureFortune(mode: FortuneMode, period: FortunePeriod, profile: Profile, locale?: string): Promise<void>;
  ensureDailyFortune(mode: FortuneMode, profile: Profile, locale?: string): Promise<void>;
  ensureUnifiedFortune(period: FortunePeriod, profile: Profile, locale?: string): Promise<void>;
  clearProfileFortuneCache(profileId: string): void;
  clearState(): void;
}

/** An answer: the record that was asked for, and how the caches take it. */
interface Fetched {
  /**
   * Only this record is searched for translation placeholders before the merge.
   */
  asked: FortunePayload;
  /**
   * Gets the caches as they are when the answer arrives, so entries that other requests stored in
   * the meantime aren't lost.
   */
  merge(caches: FortuneCaches): Partial<FortuneCaches>;
}

/** The periods are those of the asking: what was asked before midnight and answered after it is yesterday's. */
const stamp = (
  source: FortuneSource,
  profile: UserProfile,
  locale: string | undefined,
  askedAt: Date,
  periods: readonly FortunePeriod[],
) => ({
  source,
  profileId: profile.id,
  lang: mapLocaleToFortuneLang(locale),
  dayKey: '',
  ...Object.fromEntries(periods.map((period) => [KEY_FIELDS[period], getCacheKeyForScope(period, askedAt)])),
  fetchedAt: new Date().toISOString(),
});

/** An answer's other periods aren't served until they have been asked for themselves. */
function mergeZodiacFortunePeriod(
  { zodiacBundle }: FortuneCaches,
  fresh: FortuneCacheEntry<FortuneBundle>,
  period: FortunePeriod,
) {
  const field = KEY_FIELDS[period];
  // For the first answer of a profile and language, `fresh` itself is the base. It is spread last
  // so that the key it carries wins over the default, while the periods it wasn't stamped for keep
  // theirs.
  const before = zodiacBundle[fresh.profileId]?.[fresh.lang] ?? {
    weekKey: '',
    monthKey: '',
    yearKey: '',
    ...fresh,
  };
  // Text and key are replaced together and for one period only. A monthly answer leaves the weekly
  // text and `weekKey` alone, so last week's text can't pass for this week's.
  const payload = { ...before.payload, [period]: fresh.payload[period] };
  return {
    zodiacBundle: withEntry(zodiacBundle, {
      ...before,
      [field]: fresh[field],
      fetchedAt: fresh.fetchedAt,
      payload,
    }),
  };
}

/**
 * Builds a new record and leaves the old one untouched, since the store's state is replaced and
 * not changed in place.
 */
const without = <Value>(record: Record<string, Value>, isDropped: (key: string) => boolean) =>
  Object.fromEntries(Object.entries(record).filter(([key]) => !isDropped(key)));

export const useHomeFortuneStore = create<HomeFortuneState>((set, get) => {
  // Caches and request states go into a single `set`, so no subscriber sees a finished request
  // without its entry.
  function setRequestStates(keys: string[], state: FortuneRequestState, caches?: Partial<FortuneCaches>) {
    const states = Object.fromEntries(keys.map((key) => [key, state]));
    set({ ...caches, requestState: { ...get().requestState, ...states } });
  }

  // Runs one request that holds all `keys`. If one of them is already loading, it returns at once,
  // so the caller's promise can resolve before the answer is there.
  async function load(keys: string[], failure: string, fetchAnswer: (askedAt: Date) => Promise<Fetched>) {
    if (keys.some((key) => get().requestState[key]?.isLoading)) return;
    // This record is the request's epoch: a clear removes it, and the outcome is then dropped.
    const running = { isLoading: true, errorMessage: null };
    const end = (state: FortuneRequestState, caches?: Partial<FortuneCaches>) => {
      // Compared by identity, not by content: if a new request has started after a clear, its
      // record is another object, and the late answer of the old request can't end it.
      if (keys.some((key) => get().requestState[key] !== running)) return;
      setRequestStates(keys, state, caches);
    };
    // Set before the first await, so a second call right after this one already finds the request
    // running.
    setRequestStates(keys, running);
    try {
      const { asked, merge } = await fetchAnswer(new Date());
      // A pending translation ends like a failure and isn't merged, so what was cached before
      // stays. `useFortune` watches for this message and asks again later.
      if (containsDynamicTranslationPlaceholder(asked))
        end({ isLoading: false, errorMessage: FORTUNE_TRANSLATION_PENDING });
      else end(IDLE_REQUEST, merge(get()));
    } catch (error) {
      // Whatever is thrown above ends here, an unreadable birth time included. The general text
      // stands in when the error has no message.
      end({ isLoading: false, errorMessage: getErrorMessage(error) || failure, cause: error });
    }
  }

  return {
    ...readFortuneCaches(undefined),
    requestState: {},

    async ensureFortune(mode, period, profile, locale) {
      if (!profile || selectCurrentFortune(get(), mode, period, profile.id, locale)) return;
      const source = resolveFortuneSource(mode, period);
      // The period is part of the key, so the weekly and the monthly request of one profile can
      // run side by side.
      const key = getRequestStateKey(source, profile.id, mapLocaleToFortuneLang(locale), period);
      await load([key], 'Failed to load home fortune', async (askedAt) => {
        if (source === 'bazi-daily') {
          const payload = await fetchBaziDailyFortune(profile, locale);
          const entry = { ...stamp(source, profile, locale, askedAt, [period]), payload };
          return { asked: payload, merge: ({ baziDaily }) => ({ baziDaily: withEntry(baziDaily, entry) }) };
        }
        const payload = await fetchZodiacFortuneBundle(profile, locale, period);
        const entry = { ...stamp(source, profile, locale, askedAt, [period]), payload };
        return { asked: payload[period], merge: (caches) => mergeZodiacFortunePeriod(caches, entry, period) };
      });
    },

    // The mode passed in is ignored: this is the eastern daily fortune in every case.
    ensureDailyFortune: (_mode, profile, locale) =>
      get().ensureFortune('eastern-fortune-telling', 'daily', profile, locale),

    async ensureUnifiedFortune(period, profile, locale) {
      if (!profile || selectCurrentUnifiedFortune(get(), period, profile.id, locale)) return;
      const lang = mapLocaleToFortuneLang(locale);
      // One call answers all four periods, so it holds the keys of all four. While it runs, asking
      // for another period starts no second call.
      const keys = FORTUNE_PERIODS.map((each) =>
        getRequestStateKey('unified-bundle', profile.id, lang, each),
      );
      await load(keys, 'Failed to load unified fortune', async (askedAt) => {
        const payload = await fetchUnifiedFortuneBundle(profile, locale);
        const entry = { ...stamp('unified-bundle', profile, locale, askedAt, FORTUNE_PERIODS), payload };
        return {
          asked: payload[period],
          // Replaces the whole entry, unlike the zodiac merge, as all four periods were stamped at
          // the same asking.
          merge: ({ unifiedBundle }) => ({ unifiedBundle: withEntry(unifiedBundle, entry) }),
        };
      });
    },

    // The request states have to go with the caches. Otherwise an answer still on its way, asked
    // with the old birth data, would be stored after the clear. The colons keep profile "a1" from
    // clearing "a12".
    clearProfileFortuneCache(profileId) {
      const { baziDaily, zodiacBundle, unifiedBundle, requestState } = get();
      const isProfile = (id: string) => id === profileId;
      set({
        baziDaily: without(baziDaily, isProfile),
        zodiacBundle: without(zodiacBundle, isProfile),
        unifiedBundle: without(unifiedBundle, isProfile),
        requestState: without(requestState, (key) => key.includes(`:${profileId}:`)),
      });
    },

    // Emptying the request states also drops the answers still on their way.
    clearState: () => set({ ...readFortuneCaches(undefined), requestState: {} }),
  };
});

// Stored data passes through the same function that gives the empty start, so both have the shape
// of the caches.
keepStored(
  useHomeFortuneStore,
  storedRecord({
    key: 'home-fortune.store.v4',
    lifetime: 'device',
    version: FORTUNE_CACHES_VERSION,
    read: readFortuneCaches,
  }),
);

// The action is handed over without its object, which works because it uses `get` and `set` and
// not `this`.
forgetReadingsOfSavedProfiles(useHomeFortuneStore.getState().clearProfileFortuneCache);
