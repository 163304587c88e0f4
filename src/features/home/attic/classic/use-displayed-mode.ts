/*
 * Decides which fortune mode the home shows and which it offers. A stored mode that isn't offered
 * is replaced twice: at once in the returned value, so it is never shown, and then in the store by
 * an effect.
 */
import { useEffect } from 'react';
import { getDeviceLocales } from '@/platform/app-info';
import {
  fortuneModeOptions,
  getDefaultFortuneModeForLocale,
  setFortuneMode,
  syncDefaultModeForLocale,
  useFortuneModeStore,
} from '@/store/fortune-mode.store';

/** The mode follows the language until the user chooses one. The Islamic calendar is Malaysia's alone. */
export function useDisplayedMode(locale: string) {
  // Only the device's first locale counts; a missing region means not in Malaysia.
  const isInMalaysia = getDeviceLocales()[0]?.regionCode?.trim().toUpperCase() === 'MY';
  const storedMode = useFortuneModeStore((state) => state.selectedMode);
  const options = fortuneModeOptions.filter(({ id }) => isInMalaysia || id !== 'islamic-calendar');
  const isOffered = options.some(({ id }) => id === storedMode);
  const defaultMode = getDefaultFortuneModeForLocale(locale);

  useEffect(() => syncDefaultModeForLocale(locale), [locale]);
  useEffect(() => {
    if (!isOffered) setFortuneMode(defaultMode);
  }, [isOffered, defaultMode]);

  return { mode: isOffered ? storedMode : defaultMode, options };
}
