import { onAndroid } from '@orlavo/android';
import { useLocaleStore } from '@/store/locale.store';

// What carries marks above its letters and feet below them, on pages of every kind.
for (const locale of ['th', 'km', 'vi'] as const)
  onAndroid(`draws the letters of ${locale}`, {}, async ({ open }) => {
    await useLocaleStore.getState().setLocale(locale);
    for (const path of ['/profile', '/settings', '/wallet', '/party', '/reports', '/astrology'])
      await open(path);
  });
