import type { i18n } from 'i18next';
import { useTranslation } from 'react-i18next';
import { type KitTranslate, kitI18n } from './instance';

/** The texts of the live rooms, wherever the screen stands. */
export const useKitTranslation = () =>
  useTranslation('translation', { i18n: kitI18n as unknown as i18n }) as unknown as {
    t: KitTranslate;
    i18n: typeof kitI18n;
  };
