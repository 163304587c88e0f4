import { expect, inOneWorld, onPhone, shows } from '@orlavo/phone';
import { Platform } from 'react-native';
import { useAppFontsReady } from '@/platform/fonts';
import { useLocaleStore } from '@/store/locale.store';
import { Text } from '@/ui/text/Text';
import { MEI } from '../../../sandbox/people/friends';

const PAGES = [
  '/',
  '/party',
  '/profile',
  '/my-wallet',
  '/reports',
  '/invite-friends',
  '/user-profile-edit',
  '/master-detail?masterId=chen',
  `/direct-message?targetUserId=${MEI.id}`,
];

// What carries marks above its letters and feet below them, on pages of every kind.
for (const locale of ['th', 'km', 'vi'] as const)
  onPhone(`draws the letters of ${locale}`, {}, async ({ open }) => {
    await useLocaleStore.getState().setLocale(locale);
    for (const path of PAGES) await open(path);
  });

shows(
  'tall letters on a ground of their own',
  <Text variant="caption2" style={{ backgroundColor: '#F8F2FF' }}>
    ที่นี่
  </Text>,
);

if (Platform.OS === 'android')
  // A hook that loads them would throw here.
  inOneWorld('finds its fonts in the build, and reads none at the start', async () => {
    expect(useAppFontsReady()).toBe(true);
  });
