import { create } from 'zustand';
import {
  type AppLocale,
  appI18n,
  getInitialLocale,
  hasCatalogs,
  loadCatalogs,
  setStoredLocale,
} from '@/i18n';
import { useAuthStore } from './auth.store';
import { showErrorToast } from './toast.store';

interface LocaleState {
  locale: AppLocale;
  setLocale: (locale: AppLocale) => Promise<void>;
}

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
      if (choice !== latestChoice) return;
    }
    setStoredLocale(locale);
    set({ locale });
    await appI18n.changeLanguage(locale);
    if (!useAuthStore.getState().authSession) {
      import('@/services/today-fortune-widget')
        .then((widget) => widget.clearTodayFortuneWidgetSnapshot(locale))
        .catch(() => {});
    }
    // The server keeps the language of each device.
    import('@/services/auth').then((auth) => auth.syncCurrentAuthDeviceContext()).catch(() => {});
  },
}));
