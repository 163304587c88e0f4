/*
 * Maps the app's locale to the language for a room's captions, and reports when that language
 * changes.
 */
import { mapLocaleToLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import { useLocaleStore } from '@/store/locale.store';

/** The language in which the user reads a room's captions. */
export const getPartyCaptionRequest = () => ({
  captionLanguage: mapLocaleToLiveCaptionLanguage(useLocaleStore.getState().locale),
});

export const subscribePartyCaptionLanguage = (listener: () => void): (() => void) =>
  useLocaleStore.subscribe(({ locale }, previous) => {
    // Two locales may map to one caption language; a switch between them stays silent.
    if (mapLocaleToLiveCaptionLanguage(locale) !== mapLocaleToLiveCaptionLanguage(previous.locale))
      listener();
  });
