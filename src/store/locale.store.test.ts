import { expect, test, vi } from 'vitest';
import { appI18n, getInitialLocale } from '@/i18n';
import { useLocaleStore } from './locale.store';

const syncCurrentAuthDeviceContext = vi.hoisted(() => vi.fn().mockRejectedValue(new Error('offline')));
vi.mock('@/services/auth', () => ({ syncCurrentAuthDeviceContext }));

const { setLocale } = useLocaleStore.getState();
const shown = () => [useLocaleStore.getState().locale, getInitialLocale(), appI18n.language];

test('switches everywhere and tells the server, whose failure changes nothing', async () => {
  await setLocale('zh-CN');
  expect(shown()).toEqual(['zh-CN', 'zh-CN', 'zh-CN']);
  expect(appI18n.t('auth:loginPhone.continue')).toBe('继续');
  await vi.waitFor(() => expect(syncCurrentAuthDeviceContext).toHaveBeenCalledOnce());
});

test('the last of two quick choices wins, also when the first takes longer to load', async () => {
  const first = setLocale('th');
  const last = setLocale('en');
  await Promise.all([first, last]);
  expect(shown()).toEqual(['en', 'en', 'en']);
});
