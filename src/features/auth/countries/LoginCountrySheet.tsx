/*
 * Defers the country sheet's code until it is within reach or first opened, then passes it the
 * caller's props and the translated texts.
 */
import { lazy, Suspense, useEffect, useState } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { useTranslation } from '@/i18n';
import type { PhoneCountry } from './phone-countries';

const loadSheet = () => import('./PhoneCountryCodeSheet');
const PhoneCountryCodeSheet = lazy(async () => ({
  default: (await keepLoading(loadSheet)).PhoneCountryCodeSheet,
}));

interface LoginCountrySheetProps {
  visible: boolean;
  // Whether it may be opened next.
  isWithinReach: boolean;
  selectedCountry: PhoneCountry;
  onClose: () => void;
  onSelect: (country: PhoneCountry) => void;
}

export function LoginCountrySheet({ isWithinReach, ...sheet }: LoginCountrySheetProps) {
  const { t } = useTranslation('auth');
  const [hasOpened, setOpened] = useState(false);
  // Set during rendering and never unset: the sheet stays mounted after closing and sees visible
  // turn false.
  if (sheet.visible && !hasOpened) setOpened(true);

  useEffect(() => {
    // Only a head start. A failure is dropped here because the lazy component does its own loading
    // when it is opened.
    if (isWithinReach) loadSheet().catch(() => {});
  }, [isWithinReach]);

  if (!hasOpened) return null;
  return (
    <Suspense>
      <PhoneCountryCodeSheet
        {...sheet}
        title={t('loginPhone.countrySheet.title')}
        closeLabel={t('loginPhone.countrySheet.close')}
        closeAccessibilityLabel={t('loginPhone.countrySheet.closeAccessibilityLabel')}
        searchPlaceholder={t('loginPhone.countrySheet.searchPlaceholder')}
        selectedLabel={t('loginPhone.countrySheet.selected')}
      />
    </Suspense>
  );
}
