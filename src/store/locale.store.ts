/*
 * Switches the app's language in a fixed order: load the catalogs, store the choice, update the
 * state, change the translations, then refetch. Until the catalogs are there nothing is changed,
 * so a failed load leaves the old language everywhere. Telling the widget and the server comes
 * last, and their failure is ignored.
 */
import { create } from 'zustand';
import { queryClient } from '@/core/query-client';
import {
  type AppLocale,
  appI18n,
  getInitialLocale,
  hasCatalogs,
  loadCatalogs,
  SUPPORTED_LOCALES,
  setStoredLocale,
} from '@/i18n';
import { useAuthStore } from './auth.store';
import { showErrorToast } from './toast.store';

interface LocaleState {
  locale: AppLocale;
  setLocale: (locale: AppLocale) => Promise<void>;
}

const LANGUAGES: readonly unknown[] = SUPPORTED_LOCALES;

/** The server answers in the reader's language. What names its language in its key is there for each of them. */
const refetchInNewLanguage = () =>
  queryClient.invalidateQueries({
    // ['banners'] is invalidated, ['articles', 'en'] is not. Only the key's own parts are
    // compared, not what lies inside an object among them.
    predicate: ({ queryKey }) => !queryKey.some((part) => LANGUAGES.includes(part)),
  });

let latestChoice = 0;

export const useLocaleStore = create<LocaleState>((set) => ({
  locale: getInitialLocale(),

  async setLocale(locale) {
    latestChoice += 1;
    const choice = latestChoice;
    if (!hasCatalogs(locale)) {
      try {
        await loadCatalogs(locale);
      } catch {
        showErrorToast(appI18n.t('common:unhandledApiError.network'));
        return;
      }
      // Another choice may have come during the load: the first call holds 1, finds 2 here and
      // gives way.
      if (choice !== latestChoice) return;
    }
    setStoredLocale(locale);
    set({ locale });
    await appI18n.changeLanguage(locale);
    void refetchInNewLanguage();
    if (!useAuthStore.getState().authSession) {
      import('@/services/today-fortune-widget')
        .then((widget) => widget.clearTodayFortuneWidgetSnapshot(locale))
        .catch(() => {});
    }
    // The server keeps the language of each device.
    import('@/services/auth').then((auth) => auth.syncCurrentAuthDeviceContext()).catch(() => {});
  },
}));
